using System.Globalization;

namespace EmberWilds;

/// <summary>A gift that can be taken once for each purchase that counts.</summary>
public abstract class PaidPack
{
    /// <summary>What the server tells of it.</summary>
    public HolidayRechargeGiftData data;

    /// <summary>Purchases that count, and gifts taken for them.</summary>
    public int validRechargeTimes,
        receivedTimes;

    /// <inheritdoc cref="receivedTimes"/>
    public ref int TakenGifts => ref receivedTimes;

    /// <summary>All counted purchases, also those whose gift was taken.</summary>
    public ref int CountedPurchases => ref validRechargeTimes;

    public int Yuan => int.Parse(data.charge, CultureInfo.InvariantCulture);

    /// <summary>Another purchase would count.</summary>
    public bool CanCharge() => CountedPurchases < data.maxCount;

    /// <summary>A gift waits for a purchase that was made.</summary>
    public bool CanReceive() => TakenGifts < CountedPurchases;
}

public class HolidayRechargeGiftObj : PaidPack;

public class AutoSellRechargeGiftObj : PaidPack;
