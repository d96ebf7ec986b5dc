namespace Engine;

/// <summary>The game can't show itself: there is no display, or no driver that draws on it.</summary>
public sealed class NoScreenException(string message, Exception? inner = null) : Exception(message, inner);
