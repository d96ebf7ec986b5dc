using System.Globalization;

namespace EmberWilds;

/// <summary>The travelling merchant. He comes with new stock when the server's clock says so, and stays until the player leaves.</summary>
public class Map_998_trip_shop : Component
{
    private const int AskAgainSeconds = 10;

    public DateTime nextRefreshTime;

    /// <summary>The time of his next coming is known.</summary>
    public bool isInitSucc;

    /// <summary>The sign for "here".</summary>
    public SceneObject talk_icon;

    /// <summary>The sign for "away".</summary>
    public SceneObject talk_icon_2;

    /// <summary>The server is being asked for the time.</summary>
    public bool isNeting;

    /// <summary>He has never been here: his first goods are chosen for a newcomer.</summary>
    public bool isFirstIn;

    /// <summary>Seconds until his schedule is looked at.</summary>
    public float updateDelayTip;

    /// <summary>Seconds until he moves.</summary>
    public float curSkipTime = 5;
    public Figure anim;

    /// <summary>Seconds until the merchant's next coming, when this one was noticed so late: an hour when it was noticed at once. The shelter shop's three hours in the sum shift his grid of two hours by one.</summary>
    public static double SecondsToNext(double secondsLate) =>
        Consts.const_trip_shop_time_long
        - Math.Round((secondsLate + Consts.const_shop_refresh_time_long) % Consts.const_trip_shop_time_long);

    /// <summary>The server told the time: he is here, or comes later.</summary>
    public void init(GetTimeResultData reply)
    {
        BeHere(false);
        isInitSucc = DateTime.TryParse(
            SaveUtil.getTripShopTime(),
            CultureInfo.InvariantCulture,
            out nextRefreshTime
        );
        isFirstIn = !isInitSucc;
        if (isFirstIn)
            Arrive(reply.Time.AddSeconds(Consts.const_trip_shop_time_long));
        else if (Registry.ServerNow >= nextRefreshTime)
            Decide(reply.Time);
    }

    /// <summary>Until the server has answered he is away, whatever the last visit left behind.</summary>
    protected override void Start()
    {
        if (!isInitSucc)
            BeHere(false);
    }

    protected override void Update()
    {
        if (isInitSucc && !isNeting && Clock.IsDueInRealTime(ref updateDelayTip))
            CheckSchedule();
        if (Clock.IsDueInRealTime(ref curSkipTime))
            Fidget();
    }

    private void Fidget()
    {
        curSkipTime = Util.rndFloat(5, 10);
        if (Registry.IsMerchantHere)
            anim.Play(Util.rndInt(0, 2) == 0 ? "action1" : "action2", from: 0);
    }

    private void CheckSchedule()
    {
        updateDelayTip = 1;
        if (Registry.ServerNow < nextRefreshTime)
            return;
        isNeting = true;
        MyHttpUtil.getServerTime(reply => Decide(reply.Time), _ => isNeting = false);
    }

    private void Decide(DateTime now)
    {
        isNeting = false;
        if (!Exists)
            return;
        if (now < nextRefreshTime)
            nextRefreshTime = nextRefreshTime.AddSeconds(AskAgainSeconds);
        else
            Arrive(now.AddSeconds(SecondsToNext((now - nextRefreshTime).TotalSeconds)));
    }

    private void Arrive(DateTime next)
    {
        (nextRefreshTime, isInitSucc) = (next, true);
        if (Registry.ShelterWindows is { MerchantWindow.Active: true } windows)
            windows.tripShopCloseBtnClick();
        Registry.Account.MerchantShop.genNewShopList(isFirstIn);
        isFirstIn = false;
        BeHere(true);
        SaveUtil.saveTripShopTime(next);
    }

    private void BeHere(bool isHere)
    {
        (Registry.IsMerchantHere, talk_icon.Active, talk_icon_2.Active) = (isHere, isHere, !isHere);
        anim.Play(isHere ? "idle" : "idle_null");
    }
}
