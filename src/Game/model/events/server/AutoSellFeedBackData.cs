namespace EmberWilds;

/// <summary>A reward for a number of draws.</summary>
public partial class AutoSellFeedBackData
{
    public string key = "", amount = "";
    public List<HolidayItem> rewards = [];
}
