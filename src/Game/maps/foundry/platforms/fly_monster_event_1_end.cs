namespace EmberWilds;

/// <summary>Ends the event of the platforms with monsters when the player reaches its far end.</summary>
public class fly_monster_event_1_end : PlayerZone, IAreaEvent
{
    /// <summary>The barrier that shuts the way back over the pit.</summary>
    public SceneObject ob;

    public void reset() => ob.Active = false;

    protected override void PlayerEnters()
    {
        Object.FindInParents<fly_monster_event_1>()!.endEvent();
        ob.Active = true;
    }
}
