using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Opens every window as a player does, and closes it again.</summary>
internal static class WindowRuns
{
    private const float LookSeconds = 0.2f;

    public static IEnumerable<Run> All() => All(Ways.All, OpenAndClose);

    public static IEnumerable<Run> OnAllAccounts(Action<Way, Trial> play) =>
        All(Ways.All.SelectMany(way => way.Accounts.Select(account => way with { Account = account })), play);

    /// <summary>If a window isn't open for this account, the run fails.</summary>
    public static IEnumerable<Run> On(Account account, Action<Way, Trial> play) =>
        account == Account.Late
            ? OnAllAccounts(play)
            : All(
                Ways.All.Where(way => way is { OnlyForItsAccount: false, BeginsAtTitle: false })
                    .Select(way => way with { Account = account }),
                play
            );

    /// <summary>Windows that need the same account on the same day are opened in one game.</summary>
    public static IEnumerable<Run> All(IEnumerable<Way> ways, Action<Way, Trial> play)
    {
        var all = ways.ToList();
        var ordinary = all.Where(way => way.SharesItsGame);
        var together = ordinary
            .GroupBy(way => (way.Account, way.Day))
            .SelectMany(same =>
            {
                var setup = SetupOf(same.First());
                return same.Select(way => Of(way, setup, play));
            });
        return together.Concat(all.Except(ordinary).Select(way => Of(way, SetupOf(way), play)));
    }

    private static SessionSetup SetupOf(Way way) => way.Setup with { FramesASecond = 60 };

    private static Run Of(Way way, SessionSetup setup, Action<Way, Trial> play) =>
        new(way.Name, setup, trial => play(way, trial));

    /// <summary>Opens the window, whatever other window or map the player is in.</summary>
    public static void Open(Way way, Session session)
    {
        way.ComeToItsBeginning(session);
        way.Walk(session);
    }

    private static void OpenAndClose(Way way, Trial trial)
    {
        var session = trial.Session;
        trial.LookAway(() =>
        {
            way.ComeToItsBeginning(session);
            foreach (var step in way.Steps.SkipLast(1))
                step.Take(session);
        });
        (way with { Steps = [.. way.Steps.TakeLast(1)] }).Walk(session);
        if (way.ClosingIsntTried)
            return;
        session.Back();
        session.Run(LookSeconds);
        trial.LookAway(() => ClosingInspection.CloseAll(session));
    }
}
