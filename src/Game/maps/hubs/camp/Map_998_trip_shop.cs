using System.Globalization;

namespace EmberWilds;

/// <summary>The travelling merchant, who comes with new goods when the server's clock says so.</summary>
public class Map_998_trip_shop : Component
{
    private const int AskAgainSeconds = 10;

    public DateTime nextRefreshTime;

    public bool isInitSucc;

    /// <summary>The sign that the merchant is here.</summary>
    public SceneObject talk_icon;

    /// <summary>The sign that the merchant is away.</summary>
    public SceneObject talk_icon_2;

    public bool isNeting;

    /// <summary>Whether this is the merchant's first visit, with goods for a newcomer.</summary>
    public bool isFirstIn;

    public float updateDelayTip;

    public float curSkipTime = 5;
    public Figure anim;

    /// <summary>
    /// How long it takes until the merchant's next visit. <paramref name="secondsLate"/> says how late the present
    /// visit was noticed.
    /// </summary>
    public static double SecondsToNext(double secondsLate) =>
        Consts.const_trip_shop_time_long
        - Math.Round((secondsLate + Consts.const_shop_refresh_time_long) % Consts.const_trip_shop_time_long);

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

    protected override void Start()
    {
        if (!isInitSucc)
            BeHere(false);
    }

    protected override void Update()
    {
        if (isInitSucc && !isNeting && Clock.CountDown(ref updateDelayTip))
            CheckSchedule();
        if (Clock.CountDown(ref curSkipTime))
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
