namespace EmberWilds;

/// <summary>A gift for a purchase of a price, or for a total.</summary>
public partial class HolidayRechargeGiftData
{
    public string key = "";

    /// <summary>Price or total in whole yuan.</summary>
    public string charge = "";
    public string amount = "";
    public List<HolidayItem> rewards = [];
}
