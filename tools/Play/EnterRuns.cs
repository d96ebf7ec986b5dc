/*
 * Walks to each window that the given account's level allows, and fails the run if EnterInspection
 * finds a fault there.
 */
using EmberWilds.Rehearsal;

namespace Play;

internal static class EnterRuns
{
    /// <summary>Opens each window in a new game, since Enter changes what the player owns.</summary>
    public static IEnumerable<Run> All(Account account) =>
        from way in Ways.All
        where !way.BeginsAtTitle && way.Account.Level <= account.Level
        from player in account == Account.Late ? way.Accounts
        : way.OnlyForItsAccount ? []
        : [account]
        let its = way with
        {
            // Account.Late stands for each of the window's own accounts; another account is used
            // as it is, unless the window is only for its own.
            Account = player,
        }
        select new Run(way.Name, its.Setup, trial => Press(its, trial.Session));

    private static void Press(Way way, Session session)
    {
        way.Walk(session);
        if (EnterInspection.Fault(session) is { } fault)
            throw session.Failure($"{way.Account.Name}: {fault}");
    }
}
