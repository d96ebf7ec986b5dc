namespace EmberWilds;

/// <summary>Guild window shell.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component;
