namespace EmberWilds;

/// <summary>A person with a story. At its end a survivor joins the player, who leads her out of the map.</summary>
public class Map_2_follower_event : Component
{
    public SceneObject follower_pb,
        spawn_point;

    /// <summary>The area at whose beginning the player meets the survivor.</summary>
    public int area;

    public void start_event() => UltimatePool.spawn(follower_pb)?.Position = spawn_point.Position;

    /// <summary>Lets the survivor come at once to a player who has met her already.</summary>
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
