namespace Engine;

/// <summary>Makes calls later. Each call runs once, when its time has come, but never while the code that plans it still runs.</summary>
public sealed class Delays(Clock clock)
{
    /// <param name="Owner">
    /// The call is dropped when this component is gone, or when a pool has given out its object again; null = the call
    /// always runs.
    /// </param>
    private readonly record struct Planned(Action Call, Component? Owner, int Life)
    {
        public bool IsVoid => Owner != null && (!Owner.Exists || Owner.Object.TimesReused != Life);
    }

    private readonly PriorityQueue<Planned, (double Time, long Order)> _game = new(),
        _real = new();
    private long _order;

    public bool Has(Predicate<Action> call) =>
        _game.UnorderedItems.Any(planned => call(planned.Element.Call))
        || _real.UnorderedItems.Any(planned => call(planned.Element.Call));

    public void Plan(float seconds, Action call, bool realTime = false) =>
        Plan(seconds, new Planned(call, Owner: null, Life: 0), realTime);

    internal void PlanFor(Component owner, float seconds, Action call, bool realTime) =>
        Plan(seconds, new Planned(call, owner, owner.Object.TimesReused), realTime);

    private void Plan(float seconds, Planned call, bool realTime)
    {
        if (realTime)
            _real.Enqueue(call, (clock.RealSeconds + Math.Max(0, seconds), _order++));
        else
            _game.Enqueue(call, (clock.Seconds + Math.Max(0, seconds), _order++));
    }

    /// <summary>Drops the calls that will never run.</summary>
    internal void Sweep()
    {
        Sweep(_game);
        Sweep(_real);
    }

    private static void Sweep(PriorityQueue<Planned, (double Time, long Order)> queue)
    {
        var kept = queue.UnorderedItems.Where(planned => !planned.Element.IsVoid).ToList();
        queue.Clear();
        queue.EnqueueRange(kept);
    }

    internal void Frame()
    {
        Run(_game, clock.Seconds);
        Run(_real, clock.RealSeconds);
    }

    private void Run(PriorityQueue<Planned, (double Time, long Order)> queue, double now)
    {
        long planned = _order;
        while (queue.TryPeek(out var next, out var due) && due.Time <= now && due.Order < planned)
        {
            queue.Dequeue();
            if (next.IsVoid)
                continue;
            var call = next.Call;
            try
            {
                call();
            }
            catch (Exception error)
            {
                Log.Error($"delayed call {call.Method.DeclaringType?.Name}.{call.Method.Name}", error);
            }
        }
    }
}
