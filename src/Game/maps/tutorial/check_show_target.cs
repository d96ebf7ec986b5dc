namespace EmberWilds;

/// <summary>Chooses which of two objects is there when the map is loaded.</summary>
public class check_show_target : Component
{
    /// <summary>The values of <see cref="type"/>.</summary>
    public const int OtherGame = 1,
        Guest = 2,
        OneDifficulty = 3,
        ChannelBadge = 9;

    public SceneObject? target_1;
    public SceneObject? target_2;

    public int type;

    /// <summary>The number of the game or the difficulty that the condition is about.</summary>
    public int sub_type;

    private static string? Badge =>
        Registry.ChannelNumber switch
        {
            ShopChannel.Site4399 => "4399",
            ShopChannel.Xiaomi => "xiaomi",
            ShopChannel.NineYou => "9you",
            ShopChannel.Huawei => "huawei",
            ShopChannel.Oppo => "oppo",
            ShopChannel.Vivo => "vivo",
            _ => null,
        };

    /// <summary>Whether the first or the second object is shown; null for neither.</summary>
    private bool? ShowsFirst =>
        (type, sub_type) switch
        {
            _ when !Registry.Player.OwnsShelter => null,
            // signs that advertise three other games; only scripts switch them on
            (OtherGame, 1) when Registry.Player.curLevel >= Consts.RealmsOpenAt => Registry.gb_link_game_1,
            (OtherGame, 2) => Registry.gb_link_game_2,
            (OtherGame, 3) => Registry.gb_link_game_3,
            (Guest, _) => GuestSeason.IsOn,
            _ => null,
        };

    protected override void Awake()
    {
        target_1?.Active = ShowsFirst == true;
        target_2?.Active = ShowsFirst == false;
        if (type == ChannelBadge && Badge is { } badge)
            Object.Child(badge)?.Active = true;
        if (type == OneDifficulty && Registry.Player.getCurDifficult() != sub_type)
            Object.Active = false;
    }
}
