using EmberWilds.Rehearsal;

namespace Play;

internal sealed record Stage(string Name, Account Account)
{
    /// <summary>From 1.</summary>
    public int Day { get; init; } = 1;

    /// <summary>Called at the start, and after every journey away and every restart.</summary>
    public Action<Session>? Begin { get; init; }
}
