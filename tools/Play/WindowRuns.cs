using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Every window, opened by its way and closed again. What leads to its last step is only done, since other ways show that.</summary>
internal static class WindowRuns
{
    private const float LookSeconds = 0.2f;

    public static IEnumerable<Run> All() => All(OpenAndClose);

    /// <summary>Ways of the same player follow each other in one game.</summary>
    /// <param name="play">What is done with each; it begins wherever the last one has ended.</param>
    public static IEnumerable<Run> All(Action<Way, Trial> play)
    {
        var ordinary = Ways.All.Where(way => way is { Needs: null, BeginsAtTitle: false, Stays: false, IsQa: false });
        var together = ordinary
            .GroupBy(way => (way.Account, way.Day))
            .SelectMany(ways =>
            {
                var setup = SetupOf(ways.First());
                return ways.Select(way => Of(way, setup, play));
            });
        return together.Concat(Ways.All.Except(ordinary).Select(way => Of(way, SetupOf(way), play)));
    }

    /// <summary>At the rate of most screens.</summary>
    private static SessionSetup SetupOf(Way way) => way.Setup with { FramesASecond = 60 };

    private static Run Of(Way way, SessionSetup setup, Action<Way, Trial> play) =>
        new(way.Name, setup, trial => play(way, trial));

    /// <summary>From any window or map.</summary>
    public static void Open(Way way, Session session)
    {
        if (!way.BeginsAtTitle)
            ComeHome(session, way);
        way.Walk(session);
    }

    private static void OpenAndClose(Way way, Trial trial)
    {
        var session = trial.Session;
        trial.LookAway(() =>
        {
            if (!way.BeginsAtTitle)
                ComeHome(session, way);
            foreach (var step in way.Steps.SkipLast(1))
                step.Take(session);
        });
        (way with { Steps = [.. way.Steps.TakeLast(1)] }).Walk(session);
        if (way.Stays)
            return;
        session.Back();
        session.Run(LookSeconds);
        trial.LookAway(() => ClosingInspection.CloseAll(session));
    }

    /// <summary>The way before may have led to another map.</summary>
    private static void ComeHome(Session session, Way way)
    {
        var back = new WayBack(session);
        back.ComeToRest();
        if (way.Needs == null && session.Player.getCurMapId() != way.Account.Map)
            back.GoTo(way.Account.Map);
    }
}
