namespace EmberWilds.Rehearsal;

/// <summary>The game didn't do what was expected of it, or a player couldn't have done what was asked.</summary>
public sealed class RehearsalException(string message) : Exception(message);
