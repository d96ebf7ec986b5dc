namespace EmberWilds;

// Small packs, drawn anew every day
public partial class SysObj
{
    private const int DrawnGoods = 6;

    /// <summary>The day's gift, and its parcels for 1, 3 and 6 yuan: a state of <see cref="DailyDeal"/> for each.</summary>
    public string dayChargeFreeHasGet = DailyDeal.ForSale,
        dayCharge1HasGet = DailyDeal.ForSale,
        dayCharge2HasGet = DailyDeal.ForSale,
        dayCharge3HasGet = DailyDeal.ForSale;

    /// <summary>Of the free gift beside the day's parcels: <see cref="DailyDeal.ForSale"/> until it is taken.</summary>
    public ref string DailyGiftState => ref dayChargeFreeHasGet;

    /// <summary>Of the parcel for 1 yuan; the next two are those for 3 and 6. Each is <see cref="DailyDeal.ForSale"/>, <see cref="DailyDeal.Taken"/> or <see cref="DailyDeal.Prepaid"/>.</summary>
    public ref string SmallDealState => ref dayCharge1HasGet;

    /// <summary>Of the 3-yuan parcel, as <see cref="SmallDealState"/>.</summary>
    public ref string MiddleDealState => ref dayCharge2HasGet;

    /// <summary>Of the 6-yuan parcel, as <see cref="SmallDealState"/>.</summary>
    public ref string LargeDealState => ref dayCharge3HasGet;

    /// <summary>The day that they belong to.</summary>
    public int dayChargeCheckSkipDay;

    /// <summary>The day that they belong to.</summary>
    public ref int DailyDealsDay => ref dayChargeCheckSkipDay;

    /// <summary>Days left of a pack paid for a week, today included.</summary>
    public int dayChargeDay7LastDay;

    /// <summary>Of a pack that has paid for a week, today included.</summary>
    public ref int PrepaidDaysLeft => ref dayChargeDay7LastDay;

    /// <summary>Places in the table of goods: two for each pack.</summary>
    public List<int> dayChargeRewardKeyArr = [];

    /// <summary>Places in the table of goods: two for each pack.</summary>
    public ref List<int> DailyDealGoods => ref dayChargeRewardKeyArr;

    /// <summary>The goods.</summary>
    public string[] day_charge_item_key_arr =
    [
        ItemKey.PetFood,
        ItemKey.BlueStoneBox,
        ItemKey.BluePetBox,
        ItemKey.Electronics,
        ItemKey.StoneTicket,
        ItemKey.FirstAidKit,
        ItemKey.BodyToolFood,
        ItemKey.GearAdvance,
        ItemKey.GearBreak,
        ItemKey.PetAdvance,
        ItemKey.PetBreak,
        ItemKey.PurpleAttackGem,
    ];

    /// <summary>How many of each, in the same order.</summary>
    public int[] day_charge_item_key_count = [10, 5, 1, 6, 1, 6, 1, 12, 2, 10, 1, 1];

    public void initDayCharge()
    {
        var saved = new SavedRecord("daily offers", SaveUtil.LoadDayChargeInfo());
        DailyDealsDay = saved.Amount(0);
        DailyGiftState = Claim(saved, position: 1);
        SmallDealState = Claim(saved, position: 2);
        MiddleDealState = Claim(saved, position: 3);
        LargeDealState = Claim(saved, position: 4);
        var goods = saved.Group(5, separator: '#');
        DailyDealGoods =
        [
            .. Enumerable
                .Range(0, DrawnGoods)
                .Select(i => Math.Min(goods.Amount(i, otherwise: 1), day_charge_item_key_arr.Length - 1)),
        ];
        PrepaidDaysLeft = saved.Amount(6);
        if (SavedWaits.CutToLatest(ref DailyDealsDay, latest: Registry.PlayerDay))
            SaveUtil.saveDayChargeInfo();
    }

    /// <summary>A new day has begun: it has other deals.</summary>
    public void BeginDayOfDeals() => dayChargeSkipDay();

    public void dayChargeSkipDay()
    {
        DailyDealsDay = Registry.PlayerDay;
        DailyGiftState = DailyDeal.ForSale;
        bool isPaid = PrepaidDaysLeft >= 2;
        PrepaidDaysLeft = isPaid ? PrepaidDaysLeft - 1 : 0;
        SmallDealState = MiddleDealState = LargeDealState = isPaid ? DailyDeal.Prepaid : DailyDeal.ForSale;
        DailyDealGoods = ClacUtil.DrawDifferent(
            DrawnGoods,
            least: 0,
            most: LastGoodsFor(Registry.Player.curLevel)
        );
        SaveUtil.saveDayChargeInfo();
    }

    /// <summary>The last place in the table of goods from which is drawn. Beginners draw from more kinds.</summary>
    private static int LastGoodsFor(int level)
    {
        const int last = 6,
            lastForBeginners = 10,
            levelAfterBeginners = Consts.RealmsOpenAt;
        return level >= levelAfterBeginners ? last : lastForBeginners;
    }

    /// <summary>Anything unknown is open again.</summary>
    private static string Claim(SavedRecord saved, int position) =>
        saved.Text(position) is DailyDeal.Taken or DailyDeal.Prepaid
            ? saved.Text(position)
            : DailyDeal.ForSale;
}
