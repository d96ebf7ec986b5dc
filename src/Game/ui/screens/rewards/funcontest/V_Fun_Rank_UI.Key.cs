namespace EmberWilds;

// The button of the one-day contest at the top of the screen, which is shown while a contest runs
public sealed partial class V_Fun_Rank_UI
{
    /// <summary>The contest's button at the top of the screen.</summary>
    public SceneObject btn_ranking_open;
    public Label btn_ranking_open_txt;

    /// <summary>The seconds until the window checks again whether midnight has passed.</summary>
    public float time_tip = 1;

    /// <summary>
    /// Shows the button while a contest runs, if the player owns the shelter and is in his own camp or shelter.
    /// </summary>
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

    /// <summary>
    /// Hides the button at midnight, when the contest is over. This only runs while the window is open.
    /// </summary>
    protected override void Update()
    {
        if (!ranking_main.Active || (time_tip -= Clock.RealDelta) > 0)
            return;
        time_tip = SecondsBetweenLooks;
        if (Registry.ServerNow < _end)
            return;
        HideKey();
        Registry.Hud.ArrangeTopKeys();
    }
}
