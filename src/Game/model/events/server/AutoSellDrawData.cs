namespace EmberWilds;

/// <summary>A slot of the vending machine.</summary>
public partial class AutoSellDrawData
{
    public string key = "";
    public List<HolidayItem> rewards = [];
}
