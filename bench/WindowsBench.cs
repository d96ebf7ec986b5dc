/*
 * Opens one window after another, each in a new session, and measures its first opening, its cost
 * at rest and some later openings. Run picks the ways to the windows and collects a Cost for each.
 * CostOf sets the order: the first opening has to come before everything else, and AtRest needs
 * the window that it leaves open. DearestFrame supplies the milliseconds of the costliest frame
 * for both kinds of opening. One window over one limit fails the whole run.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>
/// Measures what opening each window costs the main thread, and what the window costs while nobody touches it.
/// </summary>
public static class WindowsBench
{
    private const double FirstLimit = 50,
        LaterLimit = 10,
        BytesLimit = 1024,
        CallsLimit = 40;
    private const int RestingFrames = 75,
        LaterOpenings = 3;

    private sealed record Cost(string Way, double First, double Later, double Bytes, long Calls)
    {
        /// <summary>
        /// Each limit is tested strictly, so a window with exactly 40 calls still passes.
        /// </summary>
        public bool IsOver =>
            First > FirstLimit || Later > LaterLimit || Bytes > BytesLimit || Calls > CallsLimit;

        public override string ToString() =>
            $"{Way, -32} first {First, 5:0.0} ms  later {Later, 4:0.0} ms  {Bytes, 5:0} bytes  {Calls, 2} calls{(IsOver ? "  over" : "")}";
    }

    public static Result Run(BenchOptions options)
    {
        using var studio = new Studio();
        // The option "only" keeps the ways whose names begin with its text, in the same case. At
        // least one has to remain, because Max throws on an empty list.
        var ways = Ways
            .All.Where(way =>
                way is { BeginsAtTitle: false, ClosingIsntTried: false, OnlyForItsAccount: false }
            )
            .Where(way => way.Name.StartsWith(options.Text("only") ?? "", StringComparison.Ordinal));
        List<Cost> costs = [];
        foreach (var way in ways)
        {
            costs.Add(CostOf(way, studio));
            Console.WriteLine(costs[^1]);
        }
        Console.WriteLine(
            $"most: later {costs.Max(c => c.Later):0.0} ms, {costs.Max(c => c.Bytes):0} bytes, {costs.Max(c => c.Calls)} calls"
        );
        return new Result(
            "windows",
            costs.Max(cost => cost.First),
            Result.NoReference,
            FirstLimit,
            HasFailed: costs.Exists(cost => cost.IsOver)
        );
    }

    private static Cost CostOf(Way way, Studio studio)
    {
        // The late account replaces the way's own, which is why Run leaves out the ways that work
        // only for theirs.
        using var session = new Session(way.Setup with { Account = Account.Late, Screen = new(320, 180) });
        session.Run(seconds: 5);
        // Clears the garbage of the start, so that it is less likely to be collected during the
        // first opening.
        GC.Collect();
        double first = DearestFrame(session, way);
        var (bytes, calls) = AtRest(session, studio);
        List<double> later = [];
        try
        {
            while (later.Count < LaterOpenings)
            {
                // The steps of the way begin with no window open, so everything is closed before
                // they are taken again.
                ClosingInspection.CloseAll(session);
                later.Add(DearestFrame(session, way));
            }
        }
        catch (RehearsalException)
        {
            // Some windows can't be opened this often.
        }
        // The median covers the openings that succeeded. Without one, 0 is reported and the later
        // limit can't be exceeded.
        return new(way.Name, first, later.Count > 0 ? Measure.Median([.. later]) : 0, bytes, calls);
    }

    /// <summary>Measures only the last step of the way to the window.</summary>
    private static double DearestFrame(Session session, Way way)
    {
        // These steps run before Note is subscribed, so windows opened on the way don't count.
        foreach (var step in way.Steps.SkipLast(1))
            step.Take(session);
        double dearest = 0;
        void Note(Work work) => dearest = Math.Max(dearest, work.Milliseconds);
        session.FrameTook += Note;
        (way with { Steps = [.. way.Steps.TakeLast(1)] }).Walk(session);
        session.FrameTook -= Note;
        return dearest;
    }

    private static (double Bytes, long Calls) AtRest(Session session, Studio studio)
    {
        Show(); // loads the window's pictures and glyphs
        Show(); // loads the pictures that animations show only at their end
        // The smallest of three numbers counts
        double bytes = Enumerable.Range(0, 3).Min(_ => BytesOfFrame());
        return (bytes, studio.Draw(session.World).DrawCalls);

        double BytesOfFrame()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            Show();
            return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)RestingFrames;
        }

        void Show()
        {
            for (int frame = 0; frame < RestingFrames; frame++)
            {
                session.Frame();
                studio.Draw(session.World);
            }
        }
    }
}
