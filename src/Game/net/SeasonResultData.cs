namespace EmberWilds;

/// <summary>Net data records.</summary>
public partial class SeasonResultData;
