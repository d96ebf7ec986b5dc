namespace EmberWilds;

/// <summary>A rescued woman is led out of the mine.</summary>
public partial class Map_2_follower_event : Component
{
    public void start_event() => NotBuilt.Yet();
}
