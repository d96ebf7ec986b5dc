/*
 * Runs the countdown in the open hunt window, about once a second, and at the hunt's end also
 * takes away the button that opens the window. BeginDay redraws the kind and the entry button.
 */
namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    public float time_tip = 0.1f;

    /// <summary>When the hunt ends. The next one begins a day later.</summary>
    private static DateTime End =>
        Registry.RegionOpenedAt.AddDays(DaysOfRound * Registry.Account.HuntingContest.ContestId + 1);

    public void BeginDay()
    {
        if (!HuntDoor.IsOpen)
            return;
        ShowKind();
        btn_hunting_rank_click();
    }

    protected override void Update()
    {
        // While the window is hidden the short circuit leaves time_tip as it is.
        if (!ranking_main.Active || (time_tip -= Clock.RealDelta) > 0)
            return;
        time_tip = 1;
        if (Registry.ServerNow < End)
        {
            string left = ClacUtil.DaysAndHours(End, Registry.ServerNow);
            title_time_txt.Text = LangUtil.getStr("距离竞技结束剩余: {0}", left);
            return;
        }
        title_time_txt.Text = "活动已结束";
        btn_ranking_open.Active = false;
        Registry.Hud.ArrangeTopKeys();
    }
}
