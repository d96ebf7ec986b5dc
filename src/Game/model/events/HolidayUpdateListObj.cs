namespace EmberWilds;

/// <summary>Holiday chapter stages.</summary>
public partial class HolidayUpdateListObj;
