namespace EmberWilds;

/// <summary>Sits on somebody whose story leaves a survivor to lead out.</summary>
public class Map_2_follower_event : Component
{
    public SceneObject follower_pb,
        spawn_point;

    /// <summary>The number of the area before whose first save point they meet.</summary>
    public int area;

    /// <summary>His story is told: the survivor stands there, and follows the player.</summary>
    public void start_event() => UltimatePool.spawn(follower_pb)?.Position = spawn_point.Position;

    /// <summary>A player who takes up the chapter further on, or quit after her story, has met her already, and she catches up with him.</summary>
    protected override void Start()
    {
        if (Registry.Player is not { } player)
            return;
        int savedArea = EnterAreaSetNormal.NumberOf(player.getCurAreaId());
        bool isBefore =
            savedArea < area || (savedArea == area && player.getCurAreaSavePointId() == SavePoint.StartOfArea);
        if (isBefore && !ChapterTraces.Has(Object))
            return;
        start_event();
        Object.Active = false;
    }
}
