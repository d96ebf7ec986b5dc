/*
 * Yields games of a mode with rising seeds until each of its maps has been seen, since the game
 * draws the map. The Play inside OnEachMap enters the mode, skips a map that is already done and
 * lets Win play the rest. It shares done, defeats and setsOut with the loop, which reads them to
 * decide on another game. So each run must be played before the next one is requested; collecting
 * them first would end the loop after one.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays the modes. The player enters them by their windows, and plays to the reward and home again, on each of their maps.</summary>
internal static class ModeRuns
{
    private const float RewardSeconds = 20;

    /// <summary>How many games are begun to see all maps of a mode.</summary>
    private const int MostDraws = 150;

    /// <summary>When the player has lost this often on a map, the map is too hard, and the run fails.</summary>
    private const int MostDefeats = 3;

    /// <summary>
    /// A level from the options replaces that of the listed modes, but not that of the maze and
    /// rescue runs.
    /// </summary>
    public static IEnumerable<Run> Of(string[] names, PlayOptions options) =>
        ModeList
            .All.Where(mode => Commands.IsChosen(mode.Name, names))
            .SelectMany(mode =>
                OnEachMap(options.Level is { } level ? mode with { Level = level } : mode, options)
            )
            .Concat(Commands.Chosen([MazeRun.Once, RescueRun.Once], names));

    /// <summary>Plays a mode on each of its maps.</summary>
    private static IEnumerable<Run> OnEachMap(Mode mode, PlayOptions options)
    {
        int firstSeed = options.Seed;
        HashSet<string> done = [];
        List<string> defeats = [];
        bool setsOut = true;
        for (int seed = firstSeed; setsOut && done.Count < mode.Maps; seed++)
        {
            // Play sets this again once the player is inside; a game that doesn't get so far ends
            // the loop, as does GiveUp.
            setsOut = false;
            yield return new Run(mode.Name, mode.Setup, seed < firstSeed + MostDraws ? Play : GiveUp)
            {
                Seed = seed,
            };
        }

        void Play(Trial trial)
        {
            long before = mode.SetOut(trial.Session);
            setsOut = true;
            string map = mode.Place();
            trial.IsReported = !done.Contains(map);
            if (!trial.IsReported)
                return;
            trial.Places.Add(map);
            // Counted as done before the fight; a defeat takes it out again, so that a later seed
            // can bring it back.
            done.Add(map);
            if (options.StandsStill)
                trial.Player.Temper = Temper.KeepsFiring;
            if (Win(trial, mode, before))
            {
                // Adds the maps that Win met on the way, which matters for modes that go from map
                // to map.
                done.UnionWith(trial.Places);
                return;
            }
            // A mode that goes from map to map collects its defeats under one name, others for
            // each map.
            defeats.Add(mode.GoesFromMapToMap ? mode.Name : map);
            trial.Remarks.Add("lost");
            if (defeats.Count(lost => lost == defeats[^1]) < MostDefeats)
            {
                done.Remove(map);
                return;
            }
            // After the third defeat other maps are still tried, as this one stays in done; a mode
            // that goes from map to map ends here.
            setsOut = !mode.GoesFromMapToMap;
            throw trial.Player.Failure($"the player has lost {MostDefeats} times");
        }

        void GiveUp(Trial trial) =>
            throw trial.Player.Failure($"only {string.Join(", ", done)} came in {MostDraws} games");
    }

    /// <summary>
    /// Returns false only for a death in a mode that may not be lost; other failures throw.
    /// </summary>
    private static bool Win(Trial trial, Mode mode, long before)
    {
        var (session, player) = (trial.Session, trial.Player);
        player.Dodges = true;
        float fought = 0;
        session.BeforeFrame += CountFight;
        player.PlayUntil(() => !IsUnderWay() || player.Deaths > 0);
        session.BeforeFrame -= CountFight;
        if (player.Deaths > 0 && !mode.MayBeLost)
            return false;
        player.PlayUntil(() => !mode.IsOn && Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // The survival modes lead back to their base, which isn't a hub.
        if (!MapId.IsHub(session.Player.getCurMapId()) && session.Player.getCurMapId() != MapId.SurvivalBase)
            throw player.Failure("the mode doesn't lead home");
        trial.Expect(() => mode.Reward() > before, RewardSeconds, otherwise: "the mode has brought nothing");
        trial.Remarks.Add(
            $"reward {mode.Reward() - before}; {player.FullHealthsLost:0.0} healths lost in {fought:0} s of fighting"
        );
        return true;

        void CountFight() => fought += TestPlayer.Living.Any() ? session.World.Clock.RealDelta : 0;

        bool IsUnderWay()
        {
            if (!mode.IsOn)
                return false;
            // The check also notes each new map, but only after the arrival.
            if (mode.GoesFromMapToMap && Entrance.HasArrived && !trial.Places.Contains(mode.Place()))
                trial.Places.Add(mode.Place());
            return true;
        }
    }
}
