namespace EmberWilds;

/// <summary>Stops the balls of ice when the player reaches the far end of their channel.</summary>
public class Map_7_ice_ball_event_end_1 : EventStop
{
    public Map_7_ice_ball_event_1 map_7_event_1;

    protected override IAreaEvent Stopped => map_7_event_1;
}
