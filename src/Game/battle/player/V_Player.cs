namespace EmberWilds;

/// <summary>Player actor.</summary>
public partial class V_Player : Component;
