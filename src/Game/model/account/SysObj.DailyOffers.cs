/*
 * Runs the daily free gift and three parcels of goods that can be bought singly or prepaid for
 * several days. initDayCharge restores their states from the save, while dayChargeSkipDay starts a
 * new day: it uses up a prepaid day, renews the states, draws new goods and saves. The goods are
 * kept as indexes into two arrays that run side by side, one of keys and one of counts.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>
    /// Two for each of the three parcels. Drawing and loading both use this number, so the list
    /// keeps its length.
    /// </summary>
    private const int DrawnGoods = 6;

    public string dayChargeFreeHasGet = DailyDeal.ForSale,
        dayCharge1HasGet = DailyDeal.ForSale,
        dayCharge2HasGet = DailyDeal.ForSale,
        dayCharge3HasGet = DailyDeal.ForSale;

    /// <summary><see cref="DailyDeal.ForSale"/> until the gift is taken.</summary>
    public ref string DailyGiftState => ref dayChargeFreeHasGet;

    /// <summary>The parcel for 1 yuan: a state of <see cref="DailyDeal"/>.</summary>
    public ref string SmallDealState => ref dayCharge1HasGet;

    /// <summary>The parcel for 3 yuan: a state of <see cref="DailyDeal"/>.</summary>
    public ref string MiddleDealState => ref dayCharge2HasGet;

    /// <summary>The parcel for 6 yuan: a state of <see cref="DailyDeal"/>.</summary>
    public ref string LargeDealState => ref dayCharge3HasGet;

    public int dayChargeCheckSkipDay;

    public ref int DailyDealsDay => ref dayChargeCheckSkipDay;

    /// <summary>For how many days the parcels are still prepaid, today included.</summary>
    public int dayChargeDay7LastDay;

    /// <inheritdoc cref="dayChargeDay7LastDay"/>
    public ref int PrepaidDaysLeft => ref dayChargeDay7LastDay;

    /// <summary>What the day's parcels hold: indexes into <see cref="day_charge_item_key_arr"/>, two for each parcel.</summary>
    public List<int> dayChargeRewardKeyArr = [];

    /// <inheritdoc cref="dayChargeRewardKeyArr"/>
    public ref List<int> DailyDealGoods => ref dayChargeRewardKeyArr;

    /// <summary>
    /// The save holds indexes into this array, and the draw picks by a range of them. Moving an
    /// entry would change both the parcels already saved and the goods that a level can get.
    /// </summary>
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

    /// <summary>
    /// Each count belongs to the key at the same index: index 0 is 10 pet food and index 3 is 6
    /// electronics. The two arrays must stay equally long.
    /// </summary>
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
        // Gives six indexes whatever the save holds. A number past the end is cut to the last
        // index, 11, so that it can't run beyond the arrays.
        DailyDealGoods =
        [
            .. Enumerable
                .Range(0, DrawnGoods)
                .Select(i => Math.Min(goods.Amount(i, otherwise: 1), day_charge_item_key_arr.Length - 1)),
        ];
        PrepaidDaysLeft = saved.Amount(6);
        // The saved day may not lie after the player's present day. If it had to be cut back, the
        // corrected record is written at once.
        if (SavedWaits.CutToLatest(ref DailyDealsDay, latest: Registry.PlayerDay))
            SaveUtil.saveDayChargeInfo();
    }

    public void BeginDayOfDeals() => dayChargeSkipDay();

    public void dayChargeSkipDay()
    {
        DailyDealsDay = Registry.PlayerDay;
        DailyGiftState = DailyDeal.ForSale;
        // The number still includes the day that has just ended, so 2 or more are needed for today
        // to be paid. From 7 it goes to 6 with the parcels prepaid; from 1 it goes to 0 and they
        // are for sale again.
        bool isPaid = PrepaidDaysLeft >= 2;
        PrepaidDaysLeft = isPaid ? PrepaidDaysLeft - 1 : 0;
        SmallDealState = MiddleDealState = LargeDealState = isPaid ? DailyDeal.Prepaid : DailyDeal.ForSale;
        // The range depends on the player's level, so the player has to be loaded before a day
        // begins.
        DailyDealGoods = ClacUtil.DrawDifferent(
            DrawnGoods,
            least: 0,
            most: LastGoodsFor(Registry.Player.curLevel)
        );
        SaveUtil.saveDayChargeInfo();
    }

    private static int LastGoodsFor(int level)
    {
        const int last = 6,
            lastForBeginners = 10,
            levelAfterBeginners = Consts.RealmsOpenAt;
        // Beginners draw from indexes 0 to 10. From the level at which the realms open, the range
        // ends at 6, which leaves out the materials for advancing and breaking gear and pets.
        return level >= levelAfterBeginners ? last : lastForBeginners;
    }

    /// <summary>
    /// Just the two states that matter are taken over from the save. Any other text, an empty one
    /// included, means that the parcel or gift is still to be had.
    /// </summary>
    private static string Claim(SavedRecord saved, int position) =>
        saved.Text(position) is DailyDeal.Taken or DailyDeal.Prepaid
            ? saved.Text(position)
            : DailyDeal.ForSale;
}
