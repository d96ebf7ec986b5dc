using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A moment of a player's life at which any key may be pressed.</summary>
internal sealed record Stage(string Name, Account Account)
{
    /// <summary>The server's day, counted from its opening as 1: the events of its first weeks go by it.</summary>
    public int Day { get; init; } = 1;

    /// <summary>Leads from where the account has begun to the moment itself, once and after every journey away.</summary>
    public Action<Session>? Begin { get; init; }
}
