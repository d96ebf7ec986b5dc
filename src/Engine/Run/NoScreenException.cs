namespace Engine;

/// <summary>Thrown when the game can't open its window: there is no display, or no graphics driver for it.</summary>
public sealed class NoScreenException(string message, Exception? inner = null) : Exception(message, inner);
