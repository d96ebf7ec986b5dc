using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A part of the game that is played first undisturbed, and then again with interruptions.</summary>
/// <param name="IsOver">Must give the right answer wherever the player stands.</param>
/// <param name="ComeBack">Leads the player back from the camp or the shelter after an interruption.</param>
internal sealed record Stretch(
    string Name,
    SessionSetup Setup,
    Func<Session, bool> IsOver,
    Action<TestPlayer> ComeBack
)
{
    /// <summary>True if the stretch itself leads through the camp and the shelter.</summary>
    public bool LeadsThroughHubs { get; init; }

    public IReadOnlyList<Action<TestPlayer>> WaysBack { get; init; } = [];

    /// <summary>Interruptions that can't happen in this stretch, or that may change its result.</summary>
    public IReadOnlyList<string> Without { get; init; } = [];
}
