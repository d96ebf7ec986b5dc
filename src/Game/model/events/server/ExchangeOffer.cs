namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange, and how often it was taken.</summary>
public abstract class ExchangeOffer
{
    public HolidayExchangeData data;
    public int get_times;

    /// <summary>It hasn't been taken as often as it may be.</summary>
    public bool CanChange() => get_times < data.maxCount;

    public void ResetTimes()
    {
        if (data.resetType == HolidayExchangeData.Daily)
            get_times = 0;
    }
}

public class HolidayExchangeObj : ExchangeOffer;

public class AutoSellExchangeObj : ExchangeOffer;
