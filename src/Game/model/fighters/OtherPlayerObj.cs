namespace EmberWilds;

/// <summary>Other player record.</summary>
public partial class OtherPlayerObj;
