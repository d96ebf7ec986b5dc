namespace EmberWilds;

/// <summary>Monster actor.</summary>
public partial class V_Monster : Component;
