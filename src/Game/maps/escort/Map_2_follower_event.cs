namespace EmberWilds;

/// <summary>Sits on somebody whose story ends with a survivor to be led out.</summary>
public class Map_2_follower_event : Component
{
    public SceneObject follower_pb,
        spawn_point;

    public void start_event() =>
        UltimatePool.spawn(follower_pb, nameof(Map_2_follower_event), false)?.Position = spawn_point.Position;
}
