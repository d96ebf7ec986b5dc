namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange, and how often it was taken.</summary>
public abstract class ExchangeOffer
{
    public HolidayExchangeData data;

    /// <summary>How often the player has taken the offer: today, or in the whole event.</summary>
    public int get_times;

    public bool CanChange() => get_times < data.maxCount;

    public void ResetTimes()
    {
        if (data.resetType == HolidayExchangeData.Daily)
            get_times = 0;
    }
}

public class HolidayExchangeObj : ExchangeOffer;

public class AutoSellExchangeObj : ExchangeOffer;
