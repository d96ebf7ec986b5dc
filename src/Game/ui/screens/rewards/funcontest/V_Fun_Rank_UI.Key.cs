/*
 * Shows the contest's button and takes it away when the day is over. checkShowBtn sets _end to the
 * next midnight by server time and renews an open window through BeginDay; Update compares the
 * clock with _end.
 */
namespace EmberWilds;

public sealed partial class V_Fun_Rank_UI
{
    public SceneObject btn_ranking_open;
    public Label btn_ranking_open_txt;

    public float time_tip = 1;

    public void checkShowBtn()
    {
        if (!Service.isOpen || !V_Gameing_UI_Root.HasEventKeys)
            return;
        btn_ranking_open.Active = true;
        _end = ClacUtil.NextMidnight(Registry.LastServerTime);
        if (FunContest.Of(Service.KindToday) is { } contest)
            btn_ranking_open_txt.Text = contest.Name;
        Registry.Hud.ArrangeTopKeys();
        BeginDay();
    }

    public void HideKey() => btn_ranking_open.Active = false;

    protected override void Update()
    {
        // The countdown runs only while the window is open, with a look every 3 seconds.
        if (!ranking_main.Active || (time_tip -= Clock.RealDelta) > 0)
            return;
        time_tip = SecondsBetweenLooks;
        if (Registry.ServerNow < _end)
            return;
        HideKey();
        Registry.Hud.ArrangeTopKeys();
    }
}
