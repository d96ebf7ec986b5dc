using System.Globalization;

namespace EmberWilds;

/// <summary>The travelling merchant. He comes with new goods when the server's clock says so, and stays until the player leaves.</summary>
public class Map_998_trip_shop : Component
{
    private const int AskAgainSeconds = 10;

    public DateTime nextRefreshTime;

    /// <summary>Whether the time of the merchant's next visit is known.</summary>
    public bool isInitSucc;

    /// <summary>The sign that the merchant is here.</summary>
    public SceneObject talk_icon;

    /// <summary>The sign that the merchant is away.</summary>
    public SceneObject talk_icon_2;

    /// <summary>Whether the server is being asked for the time.</summary>
    public bool isNeting;

    /// <summary>Whether this is the merchant's first visit, with goods for a newcomer.</summary>
    public bool isFirstIn;

    /// <summary>Seconds until the merchant's schedule is checked again.</summary>
    public float updateDelayTip;

    /// <summary>Seconds until the merchant's next movement.</summary>
    public float curSkipTime = 5;
    public Figure anim;

    /// <summary>
    /// Returns the seconds until the merchant's next visit. <paramref name="secondsLate"/> says how late the
    /// present visit was noticed. The next visit follows one hour after the time at which the present one was due. If
    /// that has passed, it follows three hours after that time, or five, and so on.
    /// </summary>
    public static double SecondsToNext(double secondsLate) =>
        Consts.const_trip_shop_time_long
        - Math.Round((secondsLate + Consts.const_shop_refresh_time_long) % Consts.const_trip_shop_time_long);

    /// <summary>Decides by the server's time whether the merchant is here or comes later.</summary>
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

    /// <summary>Shows the merchant as away until the server has answered.</summary>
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
