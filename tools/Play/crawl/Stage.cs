using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A stage of a player's life at which any button may be pressed.</summary>
internal sealed record Stage(string Name, Account Account)
{
    /// <summary>The server's day, from 1.</summary>
    public int Day { get; init; } = 1;

    /// <summary>Leads from where the account begins to the stage itself. It is called at the start, and after every journey away.</summary>
    public Action<Session>? Begin { get; init; }
}
