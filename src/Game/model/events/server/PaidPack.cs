namespace EmberWilds;

/// <summary>A gift that can be taken once for each counted purchase.</summary>
public abstract class PaidPack
{
    public HolidayRechargeGiftData data;
    public int validRechargeTimes, receivedTimes;

    public bool CanCharge() => NotBuilt.Yet<bool>();
    public bool CanReceive() => receivedTimes < validRechargeTimes;
}

public class HolidayRechargeGiftObj : PaidPack;
public class AutoSellRechargeGiftObj : PaidPack;
