/*
 * Searches maps for traps by letting 300 Strays run about at random for 20 seconds and listing
 * those who ended far from walkable ground. Of builds the runs, one for each map, or one for each
 * scene where the game draws among several. Search travels there and looks twice, first with the
 * obstacles and then without, while a frame handler keeps monsters away. Both results go into one
 * failure, which shows whether a place depends on an obstacle.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Looks for places on the maps that a player can enter but never leave, and for ways out of the world.</summary>
internal static class NookRuns
{
    private const int Crowd = 300;
    private const float StraysFor = 20,
        ShutInAfter = 8;

    private static readonly SessionSetup Setup = new()
    {
        Account = Account.Mid,
        Date = SessionSetup.UsualOpening.AddDays(1), // a Tuesday: on Mondays the guilds' mine sends everybody home
        FramesASecond = SessionSetup.FewestFramesASecond,
    };

    private static readonly IEnumerable<int> Maps =
    [
        .. ChapterRuns.All,
        .. Enumerable.Range(MapId.FirstSecretRealm, 10),
        .. Enumerable.Range(MapId.FirstSpecialQuest, 7),
        .. Enumerable.Range(MapId.FirstLimitChallenge, 5),
        .. Enumerable.Range(MapId.FirstArchery, 5),
        .. Enumerable.Range(MapId.BusStop, 5),
        MapId.Rescue,
        MapId.Rainbow,
        MapId.WorldBoss,
        .. Enumerable.Range(MapId.LumberCamp, 5),
        MapId.MineEntrance,
        MapId.MineFloor,
        MapId.CoreBattle,
        MapId.GuildChapter,
        MapId.SecondMaze,
        MapId.GuildMine,
        MapId.MechBattle,
        MapId.StageChallenge,
        MapId.GameRoom,
        MapId.Graveyard,
        MapId.GuildBoss,
        .. Enumerable.Range(MapId.HuntArena, 3),
        MapId.NewYear,
        .. Enumerable.Range(MapId.SurvivalBase, 11),
    ];

    /// <summary>
    /// An empty choice means all maps of the list.
    /// </summary>
    public static IEnumerable<Run> Of(int[] maps) => (maps is [] ? Maps : maps).SelectMany(Of);

    private static IEnumerable<Run> Of(int map) =>
        map switch
        {
            MapId.MechBattle => OfDrawn(map, "ji_jia_battle_", scenes: 4),
            MapId.StageChallenge => OfDrawn(map, "Activity_Chapter_", scenes: 2),
            _ => [new Run($"nooks_{map}", Setup, trial => Search(trial, map, MapScenes.Of(map)))],
        };

    /// <summary>The game draws one of the map's scenes by lot, so each run puts one scene in the place of all others.</summary>
    private static IEnumerable<Run> OfDrawn(int map, string name, int scenes) =>
        Enumerable
            .Range(1, scenes)
            .Select(wanted => new Run(
                $"nooks_{name}{wanted}",
                Setup,
                trial =>
                {
                    // Whichever scene the game draws, the wanted one is loaded, so the walkable
                    // ground read for the search fits the map. The round in which other equals
                    // wanted changes nothing.
                    for (int other = 1; other <= scenes; other++)
                        trial.Session.World.Scenes.Substitute($"{name}{other}", by: $"{name}{wanted}");
                    Search(trial, map, $"{name}{wanted}");
                }
            ));

    private static void Search(Trial trial, int map, string scene)
    {
        Provisions.Refill(trial.Session.Player);
        MapRuns.Travel(trial, map);
        // Has to run in each frame, because new monsters may appear during the search.
        trial.Session.BeforeFrame += SendMonstersAway;
        string shutIn = PlacesOfShutIn(trial, scene);
        // Copied to a list first, so that switching obstacles off can't disturb the walk through
        // the map's objects.
        foreach (var obstacle in Registry.CurrentMap!.Object.AllBelow<PathObstacle>().ToList())
            obstacle.Object.Active = false;
        string withAllOpen = PlacesOfShutIn(trial, scene);
        trial.Session.BeforeFrame -= SendMonstersAway;
        // The joined text is empty just when both searches found nobody.
        if (shutIn + withAllOpen != "")
            throw trial.Player.Failure($"no way back from {shutIn}; without obstacles: {withAllOpen}");
    }

    private static void SendMonstersAway()
    {
        foreach (var monster in Registry.Monsters.ToList())
            monster.Object.Active = false;
    }

    /// <summary>
    /// Lets a crowd of figures run about blindly. Returns the places of those who haven't touched the walkable
    /// ground for a long time.
    /// </summary>
    private static string PlacesOfShutIn(Trial trial, string scene)
    {
        var world = trial.Session.World;
        // This ground comes from the scene's file, while world.Paths below is the running game's
        // view, which may differ where obstacles stand. A start must be walkable in both.
        var ground = WalkableGround.Load(Path.Combine(world.Setup.ContentFolder, "scenes", $"{scene}.walk"));
        Vector2 size = new Vector2(ground.Width, ground.Height) / WalkableGround.CellsInUnit;
        // Seeded anew for each search, so the same seed draws the same points again.
        var chance = new Chance(world.Setup.Seed);
        List<Stray> crowd = [];
        // Draws points in the whole rectangle and keeps the fitting ones until the crowd is full.
        // It needs a scene with walkable cells at an edge, or it doesn't end. Edges are chosen
        // because gaps in the walls are found there.
        while (crowd.Count < Crowd)
        {
            var at = ground.Origin + new Vector2(chance.Range(0, size.X), chance.Range(0, size.Y));
            if (world.Paths.IsWalkable(at) && Stray.IsAtEdge(ground, at))
                crowd.Add(new(at, ground, chance));
        }
        // One frame lets the physics push out figures that began inside a wall. They are dropped,
        // since a push may have put them where no player could get. The list is copied because the
        // loop removes from the crowd.
        trial.Session.Frame();
        foreach (var stray in crowd.Where(stray => stray.WasPushed).ToList())
        {
            stray.Leave();
            crowd.Remove(stray);
        }
        string map = Registry.MapScene;
        float now = 0;
        for (; now < StraysFor; now += 1 / Setup.FramesASecond)
        {
            foreach (var stray in crowd)
                stray.GoOn(now);
            trial.Session.Frame();
            // On another map the loaded ground would no longer fit, and the places would mean
            // nothing.
            if (Registry.MapScene != map)
                throw trial.Player.Failure($"the search ended early, on {Registry.MapScene}");
        }
        // At the end now is about 20, so a figure last on the ground at 11 is lost, and one at 13
        // isn't.
        var lost = crowd.Where(stray => stray.LastOnGround < now - ShutInAfter);
        // The filter is lazy, so the text has to be built before the figures are destroyed.
        string places = string.Join(", ", lost.Select(stray => $"{stray.At.X:0.0} {stray.At.Y:0.0}"));
        foreach (var stray in crowd)
            stray.Leave();
        return places;
    }
}
