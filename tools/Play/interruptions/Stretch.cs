using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A part of the game that is played undisturbed and with interruptions.</summary>
/// <param name="IsOver">Whether nothing of the stretch is left to play, wherever the player stands.</param>
/// <param name="ComeBack">Brings the player back from the camp or the shelter after an interruption.</param>
internal sealed record Stretch(
    string Name,
    SessionSetup Setup,
    Func<Session, bool> IsOver,
    Action<TestPlayer> ComeBack
)
{
    /// <summary>Whether the camp and the shelter belong to the stretch, so that the player needn't be brought back from there.</summary>
    public bool LeadsThroughHubs { get; init; }

    public IReadOnlyList<Action<TestPlayer>> WaysBack { get; init; } = [];

    /// <summary>The names of interruptions that can't happen in this stretch, or that may change its result.</summary>
    public IReadOnlyList<string> Without { get; init; } = [];
}
