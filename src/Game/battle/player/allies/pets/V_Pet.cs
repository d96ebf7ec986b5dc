namespace EmberWilds;

/// <summary>Pet at the player's side.</summary>
public partial class V_Pet : Component;
