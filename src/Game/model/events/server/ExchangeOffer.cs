namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange, and how often it was taken.</summary>
public abstract class ExchangeOffer
{
    /// <summary>The offer as the server describes it.</summary>
    public HolidayExchangeData data;

    /// <summary>How often the player has taken the offer: today, or in the whole event.</summary>
    public int get_times;

    /// <summary>Whether the player can still take the offer.</summary>
    public bool CanChange() => get_times < data.maxCount;

    /// <summary>Renews the offer for a new day, if its limit is a daily one.</summary>
    public void ResetTimes()
    {
        if (data.resetType == HolidayExchangeData.Daily)
            get_times = 0;
    }
}

public class HolidayExchangeObj : ExchangeOffer;

public class AutoSellExchangeObj : ExchangeOffer;
