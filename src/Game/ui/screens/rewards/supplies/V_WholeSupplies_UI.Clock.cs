namespace EmberWilds;

public partial class V_WholeSupplies_UI
{
    private const float SecondsToAskAgain = 5;

    /// <summary>True when the day is over and the server was asked for the next one.</summary>
    public bool isSkipDay;

    public float oneSecTip = 1;

    /// <summary>The seconds since the day ended; below 0 while it goes on.</summary>
    public double skipSecond;
    public string timeStr = "";

    protected override void Update()
    {
        if (!whole_supplies_main.Active)
            return;
        oneSecTip -= Clock.RealDelta;
        if (oneSecTip <= 0 && !isSkipDay)
            CountDown();
        AskForNames();
    }

    private void CountDown()
    {
        oneSecTip = 1;
        skipSecond = (Registry.ServerNow - endTime.Date.AddDays(1)).TotalSeconds;
        if (skipSecond >= 0)
        {
            isSkipDay = true;
            MyHttpUtil.getNotice(getNoticeTimeSucc, _ => (isSkipDay, oneSecTip) = (false, SecondsToAskAgain));
            return;
        }
        timeStr = ClacUtil.DurationText(skipSecond);
        tip_txt_2.Text = LangUtil.getStr(
            "[85FFF5]报名人数越多，支援物资越多[-]\n[36FF48]{0}[-]后将分配物资！\n本区所有人共同分配全部物资（每人数量随机）[-]",
            timeStr
        );
    }
}
