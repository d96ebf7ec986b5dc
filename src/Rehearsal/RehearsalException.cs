namespace EmberWilds.Rehearsal;

/// <summary>The game hasn't done what was expected, or a player couldn't have done what was asked of him.</summary>
public sealed class RehearsalException(string message) : Exception(message);
