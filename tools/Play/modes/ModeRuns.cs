using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The modes: entered by their windows, as a player does, and played to the reward and home again, on each of their maps.</summary>
internal static class ModeRuns
{
    private const float RewardSeconds = 20;

    /// <summary>Ten maps have come long before.</summary>
    private const int MostDraws = 150;

    public static IEnumerable<Run> Of(string[] names, PlayOptions options) =>
        ModeList
            .All.Where(mode => Commands.IsChosen(mode.Name, names))
            .SelectMany(mode =>
                OnEachMap(options.Level is { } level ? mode with { Level = level } : mode, options.Seed)
            )
            .Concat(Commands.Chosen([MazeRun.Once, RescueRun.Once], names));

    /// <summary>The game draws the map, so he begins anew with other seeds until each has come.</summary>
    private static IEnumerable<Run> OnEachMap(Mode mode, int firstSeed)
    {
        HashSet<string> seen = [];
        bool setsOut = true;
        for (int seed = firstSeed; setsOut && seen.Count < mode.Maps; seed++)
        {
            setsOut = false;
            yield return new Run(mode.Name, mode.Setup, seed < firstSeed + MostDraws ? Play : GiveUp) { Seed = seed };
        }

        void Play(Trial trial)
        {
            long before = mode.SetOut(trial.Session);
            setsOut = true;
            if (seen.Add(mode.Place()))
                ModeRuns.Play(trial, mode, seen, before);
            else
                trial.IsTold = false;
        }

        void GiveUp(Trial trial) =>
            throw trial.Player.Failure($"only {string.Join(", ", seen)} came in {MostDraws} games");
    }

    /// <param name="before">What he had of the mode's reward when he set out.</param>
    private static void Play(Trial trial, Mode mode, HashSet<string> seen, long before)
    {
        var (session, player) = (trial.Session, trial.Player);
        trial.Places.Add(mode.Place());
        player.Dodges = true;
        player.PlayUntil(() => !IsUnderWay() || player.Deaths > 0);
        if (player.Deaths > 0 && !mode.MayBeLost)
            throw player.Failure("the player has lost");
        player.PlayUntil(() => !mode.IsOn && Entrance.HasArrived && MyGameGolbal.isGuide != 1);
        if (!MapId.IsHub(session.Player.getCurMapId()) && session.Player.getCurMapId() != MapId.SurvivalBase)
            throw player.Failure("the mode doesn't lead home");
        trial.Expect(() => mode.Reward() > before, RewardSeconds, "the mode has brought nothing");
        trial.Remarks.Add($"reward {mode.Reward() - before}; {player.HealthsLost:0.0} healths lost");

        bool IsUnderWay()
        {
            if (!mode.IsOn)
                return false;
            if (mode.LeadsOn && Entrance.HasArrived && seen.Add(mode.Place()))
                trial.Places.Add(mode.Place());
            return true;
        }
    }
}
