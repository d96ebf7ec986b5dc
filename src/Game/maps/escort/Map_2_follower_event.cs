namespace EmberWilds;

/// <summary>A person with a story. At its end a survivor joins the player, who leads her out of the map.</summary>
public class Map_2_follower_event : Component
{
    public SceneObject follower_pb,
        spawn_point;

    /// <summary>The player meets the survivor before this area's first save point.</summary>
    public int area;

    public void start_event() => UltimatePool.spawn(follower_pb)?.Position = spawn_point.Position;

    /// <summary>
    /// A player who continues the chapter further on, or has quit after the survivor's story, has met her already.
    /// </summary>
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
