namespace EmberWilds;

/// <summary>Holiday chapter stages.</summary>
public partial class HolidayUpdateListObj
{
    public void skipDay() => NotBuilt.Yet();
}
