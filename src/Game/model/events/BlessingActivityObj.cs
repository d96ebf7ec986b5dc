namespace EmberWilds;

/// <summary>Blessing draw activity.</summary>
public partial class BlessingActivityObj;
