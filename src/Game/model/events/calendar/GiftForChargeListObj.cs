namespace EmberWilds;

/// <summary>Gifts that come with purchases for some hours, on certain days of the server; the coins spent meanwhile are counted.</summary>
public partial class GiftForChargeListObj
{
    private const int Hours = 17;

    /// <summary>Coins to spend for the first pot.</summary>
    public const int FirstPotGoal = 3000;

    /// <summary>What lies in the first pot.</summary>
    public const int FirstPotCoins = 6000;

    /// <summary>Coins to spend for the second pot.</summary>
    public const int SecondPotGoal = 6000;

    /// <summary>What lies in the second pot.</summary>
    public const int SecondPotCoins = 18000;

    /// <summary>Gifts of gems and of cores are drawn from two levels before the player can use them.</summary>
    private const int LevelsAhead = 2;
    private const string SmallPrice = "6";

    /// <summary>The other prices in yuan, on odd and on even days of the month.</summary>
    private static readonly string[] OddDays = ["60", "198", "648"],
        EvenDays = ["30", "98", "328"];

    /// <summary>They stay after the end, until the next ones come.</summary>
    public List<GiftForChargeObj> allGiftForChargeList = [];

    /// <summary>When the offer ends, or the last one has ended.</summary>
    public DateTime endTime;

    /// <summary>Server day on which the last offer began.</summary>
    public int lastDay;

    /// <summary>1 once the first gift of coins was taken.</summary>
    public int hasBuyOne;

    /// <summary>1 once the first pot of free coins was taken.</summary>
    public ref int FirstPotTaken => ref hasBuyOne;

    /// <summary>1 once the second gift of coins was taken.</summary>
    public int hasBuyTwo;

    /// <summary>1 once the second pot of free coins was taken.</summary>
    public ref int SecondPotTaken => ref hasBuyTwo;

    /// <summary>Coins spent since it began.</summary>
    public int coinUseCount;

    /// <summary>Since the event began.</summary>
    public ref int CoinsSpent => ref coinUseCount;

    /// <summary>An offer runs.</summary>
    public bool isFireIng;

    /// <inheritdoc cref="isFireIng"/>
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

    /// <summary>The last offer may have begun while the clock was ahead: it ends after its hours, and the next one comes.</summary>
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

    /// <summary>While the player is being loaded, he holds no list yet that could be saved.</summary>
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
            Log.Warn($"gift for charging: the save names \"{saved.Text(0)}\", which there isn't");
    }

    /// <summary>Begins a new offer when its day has come and the last one is over.</summary>
    /// <param name="isLoading">The player is being loaded.</param>
    public void checkGiftForChargeRefresh(bool isLoading = false)
    {
        IsRunning = Registry.LastServerTime < endTime;
        if (!IsRunning && HasForgottenGifts)
        {
            if (isLoading)
                return; // the next look can send them, and begins the new offer
            MailForgottenGifts();
        }
        int day = Registry.ServerDay;
        // A day that comes again when the clock was set back brings no second offer
        // Days 3, 5, 8, 10, 13…
        bool isDayOfGifts = day % 5 is 0 or 3;
        if (IsRunning || day <= lastDay || !isDayOfGifts)
            return;
        fireNow();
        if (isLoading)
            SaveSoon();
        else
            SaveUtil.saveGiftForChargeAbout();
    }

    /// <summary>Begins a new offer at once, with gifts that are drawn anew. <paramref name="tipDay"/> changes nothing.</summary>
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

    /// <summary>How many of the five gifts of a price are of use; the smallest price has one more.</summary>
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
