namespace EmberWilds;

/// <summary>An offer of an event's shop or exchange.</summary>
public partial class HolidayExchangeData
{
    public string price = "", discount = "", amount = "", reset = "", price_type = "";
    public List<HolidayItem> rewards = [];
    public string key = "", level = "";
}
