namespace EmberWilds;

/// <summary>Service of a map: where to revive, which monsters come.</summary>
public partial class V_MapService_Main : Component
{
    /// <summary>Moves the player to a point of a hub.</summary>
    public void goToPoint(int idx) => NotBuilt.Yet();
}
