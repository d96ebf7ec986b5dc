namespace EmberWilds;

/// <summary>Gifts that come with purchases, offered for some hours on certain days of the server.</summary>
public partial class GiftForChargeListObj
{
    private const int Hours = 17;

    public const int FirstPotGoal = 3000;

    public const int FirstPotCoins = 6000;

    public const int SecondPotGoal = 6000;

    public const int SecondPotCoins = 18000;

    /// <summary>Gifts of gems and of cores are offered this many levels before the player can use them.</summary>
    private const int LevelsAhead = 2;
    private const string SmallPrice = "6";

    private static readonly string[] OddDays = ["60", "198", "648"],
        EvenDays = ["30", "98", "328"];

    public List<GiftForChargeObj> allGiftForChargeList = [];

    /// <summary>When the running offer ends; while none is running, when the last one ended.</summary>
    public DateTime endTime;

    public int lastDay;

    public int hasBuyOne;

    public ref int FirstPotTaken => ref hasBuyOne;

    public int hasBuyTwo;

    public ref int SecondPotTaken => ref hasBuyTwo;

    public int coinUseCount;

    public ref int CoinsSpent => ref coinUseCount;

    public bool isFireIng;

    public ref bool IsRunning => ref isFireIng;

    public GiftForChargeListObj()
    {
        loadData();
        checkGiftForChargeRefresh(isLoading: true);
    }

    public void loadData()
    {
        allGiftForChargeList.Clear();
        var saved = new SavedRecord("gifts for charging", SaveUtil.loadGiftForChargeAbout(), separator: '#');
        var head = saved.Group(0);
        IsRunning = false;
        if (head.Text(0).Length == 0)
            return;
        endTime = head.Time(0);
        (FirstPotTaken, SecondPotTaken, CoinsSpent, lastDay) = (
            head.Amount(1),
            head.Amount(2),
            head.Amount(3),
            head.Amount(4)
        );
        foreach (string gift in saved.Text(1).Split('|', StringSplitOptions.RemoveEmptyEntries))
            LoadGift(gift);
        BringBack();
    }

    /// <summary>Shortens an offer that began while the clock was ahead.</summary>
    private void BringBack()
    {
        int today = Registry.ServerDay;
        if (
            !SavedWaits.CutToLatest(ref endTime, latest: Registry.LastServerTime.AddHours(Hours))
            && lastDay <= today
        )
            return;
        lastDay = Math.Min(lastDay, today);
        SaveSoon();
    }

    /// <summary>Saves the gifts some seconds later, once the player is loaded.</summary>
    private static void SaveSoon()
    {
        const float secondsOfLoading = 5;
        Timeline.Plan(secondsOfLoading, SaveUtil.saveGiftForChargeAbout);
    }

    private void LoadGift(string text)
    {
        var saved = new SavedRecord("gift for charging", text, separator: '@');
        if (GdeRootUtil.getRootData<GDESellRootData>("gift_for_charge_" + saved.Text(0)) is { } row)
            allGiftForChargeList.Add(
                new GiftForChargeObj(row, timesTaken: saved.Amount(1), purchaseMade: saved.Amount(2))
            );
        else
            Log.Warn($"gift for charging: the save names \"{saved.Text(0)}\", which doesn't exist");
    }

    public void checkGiftForChargeRefresh(bool isLoading = false)
    {
        IsRunning = Registry.LastServerTime < endTime;
        if (!IsRunning && HasForgottenGifts)
        {
            if (isLoading)
                return; // the list can't be saved while the player is being loaded: the next call mails the gifts
            MailForgottenGifts();
        }
        int day = Registry.ServerDay;
        // A day that comes again, since the clock was set back, brings no second offer
        bool isDayOfGifts = day % 5 is 0 or 3;
        if (IsRunning || day <= lastDay || !isDayOfGifts)
            return;
        fireNow();
        if (isLoading)
            SaveSoon();
        else
            SaveUtil.saveGiftForChargeAbout();
    }

    public void fireNow(int tipDay = 0)
    {
        var now = Registry.LastServerTime;
        (IsRunning, endTime, lastDay) = (true, now.AddHours(Hours), Registry.ServerDay);
        FirstPotTaken = SecondPotTaken = CoinsSpent = 0;

        int gifts = GiftsFor(Registry.Player.curLevel);
        allGiftForChargeList =
        [
            Draw(SmallPrice, gifts + 1),
            .. (now.Day % 2 == 1 ? OddDays : EvenDays).Select(price => Draw(price, gifts)),
        ];
    }

    public static int GiftsFor(int level) =>
        level < Consts.GemsOpenAt - LevelsAhead ? 3
        : level < Consts.CoresOpenAt - LevelsAhead ? 4
        : 5;

    private static GiftForChargeObj Draw(string price, int gifts) =>
        new(
            GdeRootUtil.Needed<GDESellRootData>($"gift_for_charge_{price}_{Util.rndInt(1, gifts + 1)}"),
            timesTaken: 0,
            purchaseMade: 0
        );
}
