namespace EmberWilds;

/// <summary>Player record.</summary>
public partial class PlayerObj;
