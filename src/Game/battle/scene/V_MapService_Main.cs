namespace EmberWilds;

/// <summary>Service of a map: where to revive, which monsters come.</summary>
public partial class V_MapService_Main : Component;
