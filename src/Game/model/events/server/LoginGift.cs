namespace EmberWilds;

/// <summary>A gift for logging in, and whether it was taken.</summary>
public abstract class LoginGift
{
    public HolidayLoginGiftData data;

    /// <summary>1 once it was taken; 1 once its date has come.</summary>
    public int hasGet, canGet;

    public void CheckCanReceive() => NotBuilt.Yet();
    public bool CanReceive() => hasGet == 0 && canGet == 1;
    public bool HasReceive() => hasGet == 1;
}

public class HolidayLoginGiftObj : LoginGift;
public class AutoSellLoginGiftObj : LoginGift;
