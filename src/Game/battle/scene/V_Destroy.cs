namespace EmberWilds;

/// <summary>Destructibles.</summary>
public partial class V_Destroy : Component;
