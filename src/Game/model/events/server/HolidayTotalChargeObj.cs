namespace EmberWilds;

/// <summary>A reward for the total of all purchases during the event.</summary>
public partial class HolidayTotalChargeObj
{
    public HolidayRechargeGiftData data;
    public int canGet, hasGet, chargeNumber;

    public void CheckCanReceive() => NotBuilt.Yet();
    public bool CanReceive() => canGet == 1 && hasGet == 0;
}
