namespace EmberWilds;

/// <summary>Another player's avatar at the player's side.</summary>
public partial class V_OtherPlayer : Component;
