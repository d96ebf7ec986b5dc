namespace EmberWilds;

/// <summary>Holiday activity.</summary>
public partial class HolidayActivityObj;
