/*
 * Keeps marks at places 200, 400 and so on, so that Ranking can find a place far down without
 * counting from the top. A changed score queues its board through NoteChange; KeepFresh looks at
 * the queue every two seconds, takes the boards that are due and has Count walk through each of
 * them, zone by zone, with SetNext. The queue is a table, so servers that share the database also
 * share this work.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Social;

/// <summary>Marks every two hundredth place of changed rankings. Other places are counted from the nearest mark.</summary>
internal static class PlaceMarks
{
    /// <summary>
    /// A queued board waits 300 seconds, so that many changes lead to one count.
    /// </summary>
    private const int Every = 200,
        SecondsUntilCounted = 300;
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(2);

    /// <summary>
    /// A row that is already queued keeps its time, so a board that changes without pause still
    /// becomes due.
    /// </summary>
    public static void NoteChange(Actor actor, string board) =>
        actor.Store.OncePerTransaction(
            $"change of {board}",
            () =>
                actor.Store.Run(
                    $"INSERT INTO changed_boards(board, since) VALUES({board}, {actor.Now}) ON CONFLICT(board) DO NOTHING"
                )
        );

    public static async Task KeepFresh(Database store, GameClock clock, CancellationToken end)
    {
        using var looks = new PeriodicTimer(BetweenLooks);
        // Disposing the timer makes the wait below return false, which ends the loop without a
        // cancellation exception.
        using var ending = end.Register(looks.Dispose);
        while (await looks.WaitForNextTickAsync(CancellationToken.None))
        {
            try
            {
                long now = clock.Now();
                while (
                    !end.IsCancellationRequested
                    && await store.Work(session => TakeDue(session, now)) is { } board
                )
                    await Count(store, board, now);
            }
            catch (Exception error)
            {
                // An error ends only this round; the loop goes on with the next tick.
                await Console.Error.WriteLineAsync($"Counting a ranking has failed: {error}");
            }
        }
    }

    /// <summary>Null when no ranking is due; of several servers that ask, only one gets the ranking.</summary>
    private static string? TakeDue(Session session, long now) =>
        session.Text(
            $"""
            DELETE FROM changed_boards
            WHERE board = (SELECT board FROM changed_boards WHERE abs({now} - since) >= {SecondsUntilCounted} LIMIT 1) RETURNING board
            """
        );

    /// <summary>Each stretch of places is a transaction of its own.</summary>
    public static async Task Count(Database store, string board, long now)
    {
        var zones = await store.Work(session =>
            session.Rows($"SELECT id FROM zones", row => row.GetString(0))
        );
        foreach (string zone in zones.Append(Ranking.AllZones))
        {
            // With 450 scores, the first step marks place 200, the second 400, and the third finds
            // only 50 left and returns null.
            FormattableString? last = Ranking.BeforeAll;
            for (long place = Every; last is { } from; place += Every)
                last = await store.Work(session => SetNext(session, board, zone, from, place, now));
        }
    }

    /// <summary>Marks the place one stretch after <paramref name="last"/>, and returns it; null when the ranking ends before that.</summary>
    private static FormattableString? SetNext(
        Session session,
        string board,
        string zone,
        FormattableString last,
        long place,
        long now
    )
    {
        var order = Ranking.Order;
        var next = session
            .Rows(
                $"SELECT {order} FROM {Ranking.ScoresOf(board, zone)} AND ({order}) > ({last}) ORDER BY {order} LIMIT 1 OFFSET {Every - 1}",
                Ranking.Position
            )
            .FirstOrDefault();
        FormattableString later = $"{Ranking.MarksOf(board, zone)} AND ({order}) > ({last})";
        if (next == null)
        {
            // Fewer than 200 scores follow, so marks beyond this point are left over from a longer
            // ranking.
            session.Run($"DELETE FROM {later}");
            return null;
        }
        // Removes old marks up to and including the new position; those further on stay until
        // their own step.
        session.Run($"DELETE FROM {later} AND ({order}) <= ({next})");
        session.Run(
            $"INSERT INTO milestones(board, zone, {order}, place, counted) VALUES({board}, {zone}, {next}, {place}, {now})"
        );
        return next;
    }
}
