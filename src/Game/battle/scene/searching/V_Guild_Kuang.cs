namespace EmberWilds;

/// <summary>Ore vein of the guild.</summary>
public partial class V_Guild_Kuang : Component;
