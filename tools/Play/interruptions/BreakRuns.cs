/*
 * Plays stretches of the game several times undisturbed and then once for each fitting
 * interruption, and fails a run that ends with less than the calm ones. Of yields the runs lazily
 * and gathers the calm traces in a list that Compare reads later. Play moves a test player from
 * moment to moment, interrupts him there and then replaces him; ComeHome brings the game to a
 * comparable state before the traces are taken. What is missing may still be fetched by
 * VisitAgain.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>
/// Interrupts the player at every kind of moment; in the end he must have the same as after an undisturbed run.
/// </summary>
internal static class BreakRuns
{
    /// <summary>The number of undisturbed runs; what differs between them is chance.</summary>
    private const int CalmRuns = 3;
    private const float ArrivalSeconds = 6;
    private const string Nothing = "nothing";

    /// <summary>
    /// Zero stands here twice, so on average half of the interruptions come without a wait.
    /// </summary>
    private static readonly float[] WaitsSeconds = [0, 0, 0.3f, 1];
    private static readonly TimeSpan Sleep = TimeSpan.FromHours(12);

    public static IEnumerable<Run> Of(string[] names, PlayOptions options) =>
        ChapterStretches
            .Of(options.Difficulty)
            .Concat(GuidedStretches.All)
            .Where(stretch => names is [] || names.Contains(stretch.Name))
            .SelectMany(stretch => Of(stretch, options));

    /// <summary>Each run gets a copy of the setup, since runs with the same setup object would share a game.</summary>
    private static IEnumerable<Run> Of(Stretch stretch, PlayOptions options)
    {
        List<Traces> calm = [];
        // With a seed of 5 the calm runs use 5, 6 and 7.
        for (int seed = options.Seed; seed < options.Seed + CalmRuns; seed++)
            yield return new Run(
                $"{stretch.Name}-calm",
                stretch.Setup with
                { },
                trial => calm.Add(Play(trial, stretch))
            )
            {
                Seed = seed,
                AsksForPictures = true,
            };
        // The runs must be carried out while this sequence is being read: a calm run adds its
        // traces when it is played, and if none has by now, there is nothing to compare with and
        // the interrupted runs are left out.
        if (calm.Count == 0)
            yield break;
        foreach (
            var interruption in Interruption.All.Where(one =>
                (options.OnlyInterruption is null || one.Name == options.OnlyInterruption)
                && !stretch.Without.Contains(one.Name)
            )
        )
            yield return new Run(
                $"{stretch.Name}-{interruption.Name}",
                stretch.Setup with
                { },
                trial => Compare(calm, Play(trial, stretch, interruption, options), trial, stretch)
            )
            {
                AsksForPictures = true,
            };
    }

    /// <summary>People and items that the player has missed aren't lost as long as they wait for his next visit.</summary>
    private static void Compare(List<Traces> calm, Traces broken, Trial trial, Stretch stretch)
    {
        string[] lost = [.. broken.LackFrom(calm)],
            missed = [];
        // One thing that can't wait rules out the extra visits altogether. With nothing lost the
        // test is true as well, but the loop ends at once.
        if (trial.Session.Player.OwnsShelter && lost.All(Traces.MayWait))
            foreach (var wayBack in stretch.WaysBack)
            {
                if (lost is [])
                    break;
                missed = [.. missed.Union(lost)];
                lost = [.. VisitAgain(trial.Session, wayBack).LackFrom(calm)];
            }
        string[] found = [.. missed.Select(what => $"only on his next visit: {what}")];
        if (lost is [_, ..])
            throw trial.Session.Failure(
                string.Join('\n', ["after a calm run there is also:", .. lost, .. found, .. trial.Remarks])
            );
        (int all, int vain) = (trial.Remarks.Count, trial.Remarks.Count(remark => remark.StartsWith(Nothing)));
        trial.Remarks.Clear();
        trial.Remarks.Add($"{all - vain} interruptions, {vain} weren't possible");
        trial.Remarks.AddRange(found);
    }

    private static Traces Play(
        Trial trial,
        Stretch stretch,
        Interruption? interruption = null,
        PlayOptions? options = null
    )
    {
        var session = trial.Session;
        var moments = new Moments(session);
        // A fixed seed gives the same series of waits when the run is repeated.
        var random = new Random(options?.Seed ?? 0);
        var player = Hero(session, interruption);
        try
        {
            while (!stretch.IsOver(session))
            {
                string? moment = null;
                // The moment is asked for last, so it stays null when one of the other reasons has
                // stopped the player; the steps below tell the reasons apart by that.
                player.PlayUntil(() =>
                    stretch.IsOver(session)
                    || (!stretch.LeadsThroughHubs && IsAway(session))
                    || IsTired
                    || (moment = moments.Next()) != null
                );
                // Too little stamina for the next chapter: the game restarts as after 12 hours
                // away, and the old moments and test player go with the old game.
                if (IsTired)
                {
                    session.Restart(away: Sleep);
                    moments.BeginAnew();
                    player = Hero(session, interruption);
                    continue;
                }
                // Neither a moment nor the end, so he has landed in a hub that the stretch doesn't
                // lead through and must be led back.
                if (moment == null && !stretch.IsOver(session))
                    stretch.ComeBack(player);
                // Calm runs turn back here for want of an interruption, before options, which is
                // null for them, is read.
                if (
                    moment == null
                    || interruption == null
                    || !moment.Contains(options!.AtMoment, StringComparison.Ordinal)
                )
                    continue;
                session.Run(WaitsSeconds[random.Next(WaitsSeconds.Length)]);
                bool hasHappened = interruption.Happen(session);
                trial.Remarks.Add($"{(hasHappened ? interruption.Name : Nothing)} at {moment}");
                moments.BeginAnew();
                player = Hero(session, interruption);
            }
            ComeHome(session, player);
            return new(session);
        }
        catch (RehearsalException failure)
        {
            // The last five remarks show which interruptions came shortly before the failure.
            throw new RehearsalException(string.Join('\n', [failure.Message, .. trial.Remarks.TakeLast(5)]));
        }
    }

    private static Traces VisitAgain(Session session, Action<TestPlayer> wayBack)
    {
        if (Registry.Stamina < Stamina.ChapterCost)
            session.Restart(away: Sleep);
        var player = Hero(session, interruption: null);
        wayBack(player);
        player.PlayUntil(() => IsAway(session));
        ComeHome(session, player);
        return new(session);
    }

    /// <summary>Each new game needs a test player that knows nothing of the last game.</summary>
    private static TestPlayer Hero(Session session, Interruption? interruption) =>
        new(session)
        {
            Dodges = true,
            TalksToAll = true,
            DeathsBeforeRevival = interruption is { IsRevived: true } ? 0 : int.MaxValue,
        };

    /// <summary>
    /// Low stamina alone doesn't matter; it holds him up once the choice to go to the third chapter
    /// is open.
    /// </summary>
    private static bool IsTired =>
        Registry.OpenChoice == ChooseKind.GoToThirdChapter && Registry.Stamina < Stamina.ChapterCost;

    private static bool IsAway(Session session) =>
        MapId.IsHub(session.Player.getCurMapId())
        && MapScenes.IsOn(session.Player.getCurMapId())
        && Entrance.HasArrived
        && !Registry.IsMapChanging
        && !Registry.IsPlayerDead;

    /// <summary>Brings the player to his shelter, if he has one.</summary>
    private static void ComeHome(Session session, TestPlayer player)
    {
        player.WalksOn = false;
        player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        player.PlayFor(ArrivalSeconds);
        // Leaving a map may take him to some other hub first, so this repeats until the shelter is
        // on; without a shelter it is skipped.
        while (session.Player.OwnsShelter && !MapScenes.IsOn(MapId.Shelter))
        {
            new WayBack(session).LeaveMap();
            player.PlayUntil(() => IsAway(session));
            player.PlayFor(ArrivalSeconds);
        }
        new WayBack(session).CloseEverything();
        if (ArrivalGift.Shelter.State != ClaimState.Ready || !session.Find("new_day_reward_btn").Active)
            return;
        var gift = session.Find("new_day_reward_btn"); // its window opens by itself only once
        // Either the window has opened by itself or nothing covers the opener of the key bar any
        // more; a tap on the gift is needed in the second case alone.
        session.RunUntil(() =>
            Registry.Hud.IsAsideForWindow || Reach.Obstacle(Registry.Hud.KeyBarOpener) == null
        );
        if (!Registry.Hud.IsAsideForWindow)
            session.Tap(gift);
        new WayBack(session).CloseEverything();
        session.Run(seconds: 1);
        if (Registry.Hud.KeyBar.Active)
            session.Tap(Registry.Hud.btnBarClose);
        session.Run(seconds: 1);
    }
}
