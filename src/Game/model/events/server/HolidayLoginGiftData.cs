namespace EmberWilds;

/// <summary>A gift for logging in from a date on.</summary>
public partial class HolidayLoginGiftData
{
    public string key = "";

    /// <summary>Month and day: "10.1".</summary>
    public string date = "";
    public List<HolidayItem> rewards = [];
}
