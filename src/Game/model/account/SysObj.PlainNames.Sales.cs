namespace EmberWilds;

// Plain names for what is on sale
public partial class SysObj
{
    /// <inheritdoc cref="eqGroupSellEndTime"/>
    public ref DateTime SetSaleEnd => ref eqGroupSellEndTime;

    /// <summary>Whether the low price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int CheapSetState => ref eqGroupSellType1;

    /// <summary>Whether the high price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int DearSetState => ref eqGroupSellType2;

    /// <summary>One of the two sets of gear from which he chooses.</summary>
    public ref int FirstSetOnSale => ref eqGroupSell_G_TYPE_1;

    /// <inheritdoc cref="eqGroupSell_G_TYPE_2"/>
    public ref int SecondSetOnSale => ref eqGroupSell_G_TYPE_2;

    /// <summary>The days since the pack for 6 yuan was bought, from 1; 0 = never.</summary>
    public ref int DaysWithSwordPack => ref playerHasBuyFirstCharge;

    /// <summary>The days since the pack with a pet, for 1 yuan, was bought, from 1; 0 = never.</summary>
    public ref int DaysWithPetPack => ref playerHasBuyPetFirstCharge;

    /// <summary>By tier: "0" while the next purchase doubles its bonus.</summary>
    public ref string[] DoublingUsed => ref playerGoldDoubleArr;

    /// <summary>Of a pack that has paid for a week, today included.</summary>
    public ref int PrepaidDaysLeft => ref dayChargeDay7LastDay;

    /// <summary>The day that they belong to.</summary>
    public ref int DailyDealsDay => ref dayChargeCheckSkipDay;

    /// <summary>Places in the table of goods: two for each pack.</summary>
    public ref List<int> DailyDealGoods => ref dayChargeRewardKeyArr;

    /// <summary>One entry a group: 1 = taken today.</summary>
    public ref List<int> WeekCardGifts => ref weekDayGiftStatusList;

    /// <summary>Of the free gift beside the day's parcels: <see cref="DailyDeal.ForSale"/> until it is taken.</summary>
    public ref string DailyGiftState => ref dayChargeFreeHasGet;

    /// <summary>Of the parcel for 1 yuan; the next two are those for 3 and 6. Each is <see cref="DailyDeal.ForSale"/>, <see cref="DailyDeal.Taken"/> or <see cref="DailyDeal.Prepaid"/>.</summary>
    public ref string SmallDealState => ref dayCharge1HasGet;

    /// <summary>Of the 3-yuan parcel, as <see cref="SmallDealState"/>.</summary>
    public ref string MiddleDealState => ref dayCharge2HasGet;

    /// <summary>Of the 6-yuan parcel, as <see cref="SmallDealState"/>.</summary>
    public ref string LargeDealState => ref dayCharge3HasGet;
}
