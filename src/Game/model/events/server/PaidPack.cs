using System.Globalization;

namespace EmberWilds;

/// <summary>A gift that the player can take once for each purchase that counts.</summary>
public abstract class PaidPack
{
    /// <summary>The gift as the server describes it.</summary>
    public HolidayRechargeGiftData data;

    /// <summary>How many purchases have counted, and how many gifts were taken for them.</summary>
    public int validRechargeTimes,
        receivedTimes;

    /// <summary>How many gifts were taken.</summary>
    public ref int TakenGifts => ref receivedTimes;

    /// <summary>How many purchases have counted, including those whose gift was taken.</summary>
    public ref int CountedPurchases => ref validRechargeTimes;

    public int Yuan => int.Parse(data.charge, CultureInfo.InvariantCulture);

    /// <summary>Whether another purchase would count.</summary>
    public bool CanCharge() => CountedPurchases < data.maxCount;

    /// <summary>Whether the player can take a gift for a purchase that he has made.</summary>
    public bool CanReceive() => TakenGifts < CountedPurchases;
}

public class HolidayRechargeGiftObj : PaidPack;

public class AutoSellRechargeGiftObj : PaidPack;
