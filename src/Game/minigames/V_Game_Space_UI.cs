namespace EmberWilds;

/// <summary>Space shooter entry window and HUD.</summary>
public partial class V_Game_Space_UI : Component;
