/*
 * Decides on arrival at a map which event buttons show, from three things: whether the map is the
 * player's own hub, what the player owns, and the server's day. ShowEventKeys sets the plain
 * buttons first, then hides the events' buttons, refreshes the marks, and lets the event windows
 * show their own buttons again before the row is arranged.
 */
namespace EmberWilds;

// The buttons of events, which are shown in the camp, the shelter and other safe places
public partial class V_Gameing_UI_Root
{
    public void ShowEventKeys(int map)
    {
        bool isHome = IsOwnHub(map),
            hasEvents = isHome && Registry.Player.OwnsShelter;
        passBtn.Active = isHome && Registry.Player.KnowsCamp;
        if (passBtn.Active)
            MyHttpUtil.TakeUpSeason();
        // Up to First.LastDay only this button can show, from the day after until Second.LastDay
        // both this and the theme days' button, and later only the latter.
        NewServerWindow.btnDay7Btn.Active = hasEvents && Registry.ServerDay <= ServerWeek.Second.LastDay;
        NewServerWindow.btnDay7BtnTxt.Text = LangUtil.getStr(
            Registry.ServerDay <= ServerWeek.First.LastDay ? "新服活动" : "半月活动"
        );
        ThemeDaysWindow.btnTwoDayBtn.Active = hasEvents && Registry.ServerDay > ServerWeek.First.LastDay;
        // Must come before the checkShowBtn and openEnterBtn calls below, or it would hide what
        // they have just shown.
        CloseEventKeys();
        MarkEventKeys();
        Registry.Account.OneDayContest.SettleOrOpen();
        OneDayContestWindow.HideKey();
        if (isHome)
            Announce.To(() => Registry.ZoneSuppliesWindow?.checkShowBtn());
        if (hasEvents)
        {
            Announce.To(() => Registry.HuntingContestWindow?.checkShowBtn());
            Announce.To(() => Registry.StageChallengeWindow?.openEnterBtn());
            OneDayContestWindow.checkShowBtn();
        }
        ArrangeTopKeys();
        // Before this day the festival, vending machine and blessing data aren't requested, and
        // their buttons stay hidden by CloseEventKeys.
        if (Registry.ServerDay < Map_99X_Load.FirstDayOfEvents)
            return;
        MyHttpUtil.getFestival();
        MyHttpUtil.AskForVendingMachine();
        MyHttpUtil.getBlessingData();
    }

    public static bool HasEventKeys =>
        Registry.Player is { OwnsShelter: true } player && IsOwnHub(player.getCurMapId());

    /// <summary>Hides the buttons of all events.</summary>
    private static void CloseEventKeys()
    {
        Registry.ZoneSuppliesWindow?.btn_whole_supplies_open.Active = false;
        Registry.HuntingContestWindow?.btn_ranking_open.Active = false;
        Announce.To(() => Registry.HolidayWindow?.closeEnterBtn());
        Announce.To(() => Registry.VendingMachineWindow?.closeEnterBtn());
        Announce.To(() => Registry.BlessingWindow?.closeEnterBtn());
        Announce.To(() => Registry.StageChallengeWindow?.closeEnterBtn());
    }

    /// <summary>
    /// Reads the buttons' Active flags, so ShowEventKeys must set them first.
    /// </summary>
    private void MarkEventKeys()
    {
        if (passBtn.Active)
            Announce.To(() => SeasonPassWindow?.checkPassAlert());
        if (NewServerWindow.btnDay7Btn.Active)
            Registry.Player.NewServerEvent.RefreshMarks();
        if (!ThemeDaysWindow.btnTwoDayBtn.Active)
            return;
        Registry.Player.ThemeDays.BeginTodaysTheme();
        Announce.To(ThemeDaysWindow.updateMainBtnShow);
        Registry.Player.ThemeDays.RefreshMarks();
    }
}
