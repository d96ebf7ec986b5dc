using EmberWilds.Rehearsal;

namespace Play;

internal sealed record Stage(string Name, Account Account)
{
    /// <summary>The server's day, from 1.</summary>
    public int Day { get; init; } = 1;

    /// <summary>Leads from where the account begins to the stage itself. It is called at the start, and after every journey away.</summary>
    public Action<Session>? Begin { get; init; }
}
