namespace EmberWilds;

/// <summary>Item record.</summary>
public partial class CollectObj;
