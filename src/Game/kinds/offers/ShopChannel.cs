namespace EmberWilds;

/// <summary>The shop from which the player has the game: <see cref="Registry.ChannelNumber"/>.</summary>
public static class ShopChannel
{
    public const string Own = "1000";
    public const string NineYou = "110003",
        Xiaomi = "110006",
        Oppo = "130002",
        Huawei = "130005",
        Vivo = "130008",
        Site4399 = "130009";
}
