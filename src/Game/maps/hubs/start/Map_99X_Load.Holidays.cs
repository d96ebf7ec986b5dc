namespace EmberWilds;

// How the shelter and the camp are decorated through the year
public partial class Map_99X_Load
{
    private const int FirstHalloweenLevel = 20,
        FirstNewYearLevel = 15;

    private static readonly DateTime HalloweenBegins = new(2021, 10, 28),
        HalloweenEnds = new(2021, 11, 3);

    /// <summary>The decoration for a holiday, and the person with its quests.</summary>
    public SceneObject? jie_ri_show,
        jie_ri_npc;

    /// <summary>The decoration for Halloween.</summary>
    public SceneObject? wan_sheng_jie_show;

    /// <summary>The decoration for the new year, which a quest of the event unlocks, and the person with its quests.</summary>
    public SceneObject? new_year_show,
        new_year_npc;

    /// <summary>Whether a holiday event runs and this is the player's own shelter.</summary>
    private static bool IsOwnHoliday => Registry.HolidayEvent is { IsOpen: true } && !Registry.IsVisiting;

    private static bool IsNow(DateTime from, DateTime to) =>
        Registry.LastServerTime >= from && Registry.LastServerTime <= to;

    /// <summary>Decorates the hub. Halloween and the new year come before any other holiday.</summary>
    private void Dress()
    {
        var newYear = Registry.Player.NewYearEvent;
        bool isHalloween =
                Registry.Player.curLevel >= FirstHalloweenLevel && IsNow(HalloweenBegins, HalloweenEnds),
            isInvited = Registry.Player.curLevel >= FirstNewYearLevel,
            isNewYear = isInvited && IsNow(Registry.NewYearEventStart, Registry.NewYearEventEnd);
        if (isNewYear)
            newYear.checkRefreshDay();
        else if (isInvited && !Registry.HasServerOpenedNewYear)
            newYear.isOpenBaseCityShow = false;

        wan_sheng_jie_show?.Active = isHalloween;
        new_year_npc?.Active = isNewYear || (isInvited && Registry.HasServerOpenedNewYear);
        new_year_show?.Active = newYear.isOpenBaseCityShow;
        if (IsOwnHoliday && !isHalloween && !isNewYear)
            jie_ri_show?.Active = true;
        if (!Registry.IsVisiting)
            Announce.To(() => Registry.ShelterWindows?.checkShowSkinBtnAlertPoint());
    }
}
