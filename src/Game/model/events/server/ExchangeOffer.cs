namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange, and how often it was taken.</summary>
public abstract class ExchangeOffer
{
    /// <summary>What the server tells of it.</summary>
    public HolidayExchangeData data;

    /// <summary>How often it was taken: today, or in the whole event.</summary>
    public int get_times;

    /// <summary>It hasn't been taken as often as it may be.</summary>
    public bool CanChange() => get_times < data.maxCount;

    /// <summary>A new day has begun. Some offers count it, others don't.</summary>
    public void ResetTimes()
    {
        if (data.resetType == HolidayExchangeData.Daily)
            get_times = 0;
    }
}

public class HolidayExchangeObj : ExchangeOffer;

public class AutoSellExchangeObj : ExchangeOffer;
