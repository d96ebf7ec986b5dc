using System.Globalization;

namespace EmberWilds;

/// <summary>A reward for the total of all purchases during the event.</summary>
public class HolidayTotalChargeObj(HolidayRechargeGiftData data)
{
    public HolidayRechargeGiftData data = data;

    public int canGet;

    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    /// <summary>The total that earns the reward, in yuan.</summary>
    public int chargeNumber = int.Parse(data.charge, CultureInfo.InvariantCulture);

    /// <summary>The reward's place in a sorted list: claimable rewards first, claimed ones last.</summary>
    public int PlaceInList =>
        RewardTaken == 1 ? 2
        : canGet == 1 ? 0
        : 1;

    public void CheckCanReceive() => canGet = Registry.HolidayEvent!.YuanPaid >= chargeNumber ? 1 : 0;

    public void NoteIfReached() => CheckCanReceive();

    public bool CanReceive() => canGet == 1 && RewardTaken == 0;
}
