namespace EmberWilds;

/// <summary>Keeps the server's clock running between two answers of the server, and notices a new day.</summary>
public partial class Front_Time : Component
{
    private const float BetweenOrders = 1,
        BetweenQuestions = 2,
        UploadAfterNewDay = 2;

    public DateTime lastDayTime;

    /// <summary>Seconds until the server is asked about a purchase.</summary>
    public float chargeCheckTip = 5;

    /// <summary>Seconds before the first look at the date.</summary>
    public float checkSkipDelayTip = 2.5f;

    /// <summary>Game time at which the server can be asked again.</summary>
    public float nextGetTime;

    protected override void Start()
    {
        string saved = SaveUtil.LoadLastNewDay();
        lastDayTime = saved.Length == 0 ? DateTime.MinValue : ClacUtil.strToTime(saved);
    }

    protected override void Update()
    {
        Registry.ServerNow = Registry.ServerNow.AddSeconds(Clock.RealDelta);
        chargeCheckTip -= Clock.RealDelta;
        if (chargeCheckTip <= 0)
        {
            chargeCheckTip = BetweenOrders;
            Announce.To(() => Registry.Hud?.PurchaseWindow.checkChargeOver());
        }
        if (checkSkipDelayTip >= 0)
            checkSkipDelayTip -= Clock.RealDelta;
        if (checkSkipDelayTip < 0)
            CheckDay();
    }

    private void CheckDay()
    {
        if (Registry.ServerNow.Date == lastDayTime.Date || Clock.Now <= nextGetTime)
            return;
        MyHttpUtil.getServerTime(getTimeSucc, getTimeError);
        nextGetTime = Clock.Now + BetweenQuestions;
    }

    public void getTimeSucc(GetTimeResultData result)
    {
        if (result.Time.Date == lastDayTime.Date)
            return;
        lastDayTime = result.Time;
        SaveUtil.SaveLastNewDay(lastDayTime);
        BeginDay();
        if (Registry.Hud is { } hud)
            hud.reportAllInfoDelayTimeTip = UploadAfterNewDay;
    }

    private static void BeginDay()
    {
        Registry.Account.BeginDay();
        Registry.Account.OneDayContest.SettleOrOpen(); // otherwise a player who is in a chapter at midnight would go on scoring for yesterday's contest
        int map = Registry.Player.getCurMapId();
        Announce.To(() => Registry.Hud?.ShowKeysOfDay(map));
        // The windows below can also be open outside the hubs
        Announce.To(() => Registry.SurvivalIslandsWindow?.BeginDay());
        Announce.To(() => Registry.Hud?.RescueWindow.BeginDay());
        Announce.To(() => Registry.MilestonesWindow?.BeginDay());
        Announce.To(() => Registry.Hud?.AskForOthersAgain());
        if (MapId.IsHub(map))
            BeginDayInHub(map);
    }

    private static void BeginDayInHub(int map)
    {
        Announce.To(() => Registry.MainScene?.updateTopBtnFor999(map));
        Announce.To(() => Registry.Hud?.TurnPagesOfDay());
        Announce.To(() => Registry.GuildWindows?.BeginDay());
        Announce.To(() => Hub.Here?.BeginDay());
        foreach (var point in Registry.CurrentMap?.Object.AllBelow<M_Can_Talk>() ?? [])
            Announce.To(point.BeginDay);
    }

    public void getTimeError(GetResultError error) => Log.Warn("跨天获取时间失败: " + error.e.Message);
}
