namespace EmberWilds;

/// <summary>A reward as the server names it: the key of an item and its count as text.</summary>
public class HolidayItem
{
    public string name { get; set; } = "";

    public string count { get; set; } = "";

    public HolidayItem() { }

    public HolidayItem(string name, string count) => (this.name, this.count) = (name, count);
}
