using System.Globalization;

namespace EmberWilds;

/// <summary>A gift that the player can take once for each purchase that counts.</summary>
public abstract class PaidPack
{
    public HolidayRechargeGiftData data;

    public int validRechargeTimes,
        receivedTimes;

    public ref int TakenGifts => ref receivedTimes;

    /// <summary>How many purchases have counted, including those whose gift was taken.</summary>
    public ref int CountedPurchases => ref validRechargeTimes;

    public int Yuan => int.Parse(data.charge, CultureInfo.InvariantCulture);

    public bool CanCharge() => CountedPurchases < data.maxCount;

    public bool CanReceive() => TakenGifts < CountedPurchases;
}

public class HolidayRechargeGiftObj : PaidPack;

public class AutoSellRechargeGiftObj : PaidPack;
