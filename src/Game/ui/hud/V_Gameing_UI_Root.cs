namespace EmberWilds;

/// <summary>HUD root and its wiring.</summary>
public partial class V_Gameing_UI_Root : Component;
