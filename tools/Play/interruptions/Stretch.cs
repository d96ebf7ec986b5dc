using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A part of the game that is played in peace and with interruptions.</summary>
/// <param name="Setup">Who plays it, and where he begins.</param>
/// <param name="IsOver">Nothing of it is left to play, wherever the player stands.</param>
/// <param name="ComeBack">From the camp or the shelter, if an interruption has brought him there.</param>
internal sealed record Stretch(
    string Name,
    SessionSetup Setup,
    Func<Session, bool> IsOver,
    Action<TestPlayer> ComeBack
)
{
    /// <summary>Camp and shelter are a part of it, and nobody has to be brought back from there.</summary>
    public bool LeadsThroughHubs { get; init; }

    /// <summary>From the shelter to each place where he may have missed somebody.</summary>
    public IReadOnlyList<Action<TestPlayer>> WaysBack { get; init; } = [];

    /// <summary>Interruptions that never come there, or rightly change how it ends.</summary>
    public IReadOnlyList<string> Without { get; init; } = [];
}
