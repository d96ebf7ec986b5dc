namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange, and how often it was taken.</summary>
public abstract class ExchangeOffer
{
    public HolidayExchangeData data;
    public int get_times;

    public bool CanChange() => NotBuilt.Yet<bool>();
    public void ResetTimes() => NotBuilt.Yet();
}

public class HolidayExchangeObj : ExchangeOffer;
public class AutoSellExchangeObj : ExchangeOffer;
