/*
 * Places the waiting survivors of a rescue run and points the way to them. PlaceSurvivor enters
 * each follower with his spot in _waiting, and Update removes that entry once
 * Registry.EscortedSurvivor is this follower. ShowWay reads both: with someone in tow it leads to
 * the door, otherwise to the nearest spot still waiting.
 */
namespace EmberWilds;

public partial class Map_1300_Event
{
    /// <summary>How near a survivor must be for the player to see him, in world units.</summary>
    private const float Sight = 6;

    public SceneObject[] spawnNpcPosArr = [];
    public List<SceneObject> npcList = [];

    private readonly Dictionary<V_Follower, SceneObject> _waiting = [];
    private Beat _looks = new(realSeconds: 0.5f);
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

    private void ShowWay()
    {
        if (Registry.EscortedSurvivor != null)
            WayAhead.LeadTo(door);
        else
            WayAhead.LeadToNearest(_waiting.Values);
    }

    private void LookRound()
    {
        var feet = Registry.Hero.getFootPos();
        var nearest = _waiting.Values.MinBy(spot => Vector2.DistanceSquared(spot.Position, feet));
        // MinBy gives null when no spot is left. Comparing with _seen keeps the way from being set
        // again while the same spot stays nearest.
        if (nearest == null || nearest == _seen || Vector2.Distance(nearest.Position, feet) > Sight)
            return;
        _seen = nearest;
        ShowWay();
    }
}
