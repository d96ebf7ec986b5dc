/*
 * Yields a single run, as host or as guest, depending on whether the options name a folder to
 * join. Both sides play the same TwoPlayers script through Turns, and the host then waits for the
 * guest's process to end.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays two whole games on one server, each in a process of its own.</summary>
internal static class TogetherRuns
{
    public static IEnumerable<Run> Of(PlayOptions options)
    {
        // Lives until the caller asks for the next run. The run must be played while the runs are
        // being enumerated: putting them in a list first would stop the server before the game
        // begins.
        using var meeting = options.Joins is { } folder ? new Meeting(folder) : new Meeting(options);
        bool isGuest = options.Joins != null;
        yield return new Run(
            isGuest ? "together, the guest" : "together, the host",
            new SessionSetup
            {
                Account = Account(isGuest),
                Server = meeting.Server,
                Prepare = _ =>
                {
                    MyHttpUtil.updateBaseCityLevelForRank(); // in real play the game reports this after each new level
                    Ways.ChargeMotor(TwoPlayers.MostRides);
                },
            },
            trial => Play(new Turns(meeting, trial, isGuest))
        );
    }

    private static Account Account(bool isGuest) =>
        EmberWilds.Rehearsal.Account.Mid with
        {
            Guild = GuildRole.None,
            PlayerName = isGuest ? TwoPlayers.Guest : TwoPlayers.Host,
        };

    private static void Play(Turns turns)
    {
        try
        {
            TwoPlayers.Play(turns);
            turns.Meeting.AwaitGuest();
        }
        catch (Exception failure) when (turns.Meeting.Failure == null)
        {
            // The filter lets the first failure stand. If the other side has already noted one,
            // the exception passes on and the file isn't overwritten.
            turns.Meeting.Fail(failure.Message);
            throw;
        }
    }
}
