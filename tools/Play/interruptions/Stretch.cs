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
);
