namespace EmberWilds;

public partial class Map_99X_Load
{
    private const int FirstHalloweenLevel = 20,
        FirstNewYearLevel = 15;

    private static readonly DateTime HalloweenBegins = new(2021, 10, 28),
        HalloweenEnds = new(2021, 11, 3);

    /// <summary>
    /// <c>jie_ri_show</c> is the decoration for a holiday, and <c>jie_ri_npc</c> the person who gives the holiday's
    /// quests.
    /// </summary>
    public SceneObject? jie_ri_show,
        jie_ri_npc;

    public SceneObject? wan_sheng_jie_show;

    /// <summary>
    /// A quest unlocks <c>new_year_show</c>, the decoration for the new year. <c>new_year_npc</c> gives the new year's
    /// quests.
    /// </summary>
    public SceneObject? new_year_show,
        new_year_npc;

    private static bool IsOwnHoliday => Registry.HolidayEvent is { IsOpen: true } && !Registry.IsVisiting;

    private static bool IsNow(DateTime from, DateTime to) =>
        Registry.LastServerTime >= from && Registry.LastServerTime <= to;

    /// <summary>Decorates the shelter for the holiday.</summary>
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
