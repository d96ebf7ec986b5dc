namespace EmberWilds;

public partial class Map_1300_Event
{
    /// <summary>How near a survivor must be for the player to see him, in world units.</summary>
    private const float Sight = 6;

    /// <summary>The spots where a survivor may wait. A spot is shown while a survivor waits there.</summary>
    public SceneObject[] spawnNpcPosArr = [];

    /// <summary>All survivors who were placed on the map for this run, also those whom the player has already led away.</summary>
    public List<SceneObject> npcList = [];

    /// <summary>The survivors who still wait, with their spots.</summary>
    private readonly Dictionary<V_Follower, SceneObject> _waiting = [];
    private Beat _looks = new(realSeconds: 0.5f);

    /// <summary>The spot of the survivor whom the player saw last.</summary>
    private SceneObject? _seen;

    [TemplateName]
    private static string SurvivorTemplate([CheckedWith("0..4")] int number) =>
        "LoadPrefab/npc/" + Consts.RescueSurvivors[number];

    private void PlaceSurvivor(SceneObject spot)
    {
        string template = SurvivorTemplate(Util.rndInt(0, Consts.RescueSurvivors.Length));
        if (World.Templates.Make(template, spot.Parent) is not { } survivor)
            return;
        npcList.Add(survivor);
        var follower = survivor.Get<V_Follower>();
        follower.Enabled = true;
        follower.disableAi();
        survivor.Position = spot.Position;
        spot.Active = true;
        _waiting[follower] = spot;
    }

    /// <summary>
    /// Lets the arrow lead to the nearest survivor, and back to the tent as soon as one follows the player.
    /// </summary>
    private void ShowWay()
    {
        if (Registry.EscortedSurvivor != null)
            WayAhead.LeadTo(door);
        else
            WayAhead.LeadToNearest(_waiting.Values);
    }

    /// <summary>Shows the way anew when another survivor is now the nearest to the player, and within sight.</summary>
    private void LookRound()
    {
        var feet = Registry.Hero.getFootPos();
        var nearest = _waiting.Values.MinBy(spot => Vector2.DistanceSquared(spot.Position, feet));
        if (nearest == null || nearest == _seen || Vector2.Distance(nearest.Position, feet) > Sight)
            return;
        _seen = nearest;
        ShowWay();
    }
}
