namespace EmberWilds;

/// <summary>Battle scene root.</summary>
public partial class V_GameingMainService : Component;
