namespace EmberWilds;

/// <summary>Icon of a buff on the HUD.</summary>
public partial class UI_PlayerBuff : Component;
