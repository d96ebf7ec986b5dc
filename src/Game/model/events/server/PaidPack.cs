using System.Globalization;

namespace EmberWilds;

/// <summary>A gift that can be taken once for each purchase that counts.</summary>
public abstract class PaidPack
{
    public HolidayRechargeGiftData data;

    /// <summary>Purchases that count, and gifts that were taken for them.</summary>
    public int validRechargeTimes,
        receivedTimes;

    public int Yuan => int.Parse(data.charge, CultureInfo.InvariantCulture);

    public bool CanCharge() => validRechargeTimes < data.maxCount;

    public bool CanReceive() => receivedTimes < validRechargeTimes;
}

public class HolidayRechargeGiftObj : PaidPack;

public class AutoSellRechargeGiftObj : PaidPack;
