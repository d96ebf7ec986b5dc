namespace Engine;

/// <summary>Calls that wait: each runs once, when its time has come, never inside the call that planned it.</summary>
public sealed class Delays(Clock clock)
{
    private readonly PriorityQueue<Action, (double Time, long Order)> _game = new(),
        _real = new();
    private long _order;

    public int Count => _game.Count + _real.Count;

    public void Plan(float seconds, Action call, bool realTime = false)
    {
        if (realTime)
            _real.Enqueue(call, (clock.RealSeconds + Math.Max(0, seconds), _order++));
        else
            _game.Enqueue(call, (clock.Seconds + Math.Max(0, seconds), _order++));
    }

    internal void Frame()
    {
        Run(_game, clock.Seconds);
        Run(_real, clock.RealSeconds);
    }

    private void Run(PriorityQueue<Action, (double Time, long Order)> queue, double now)
    {
        long planned = _order;
        while (queue.TryPeek(out var call, out var due) && due.Time <= now && due.Order < planned)
        {
            queue.Dequeue();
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
