namespace Engine;

/// <summary>The settings with which the game's window opens.</summary>
public sealed record WindowSetup(string Title, int Width = 1280, int Height = 720)
{
    /// <summary>Whether the window has exactly this size. Otherwise its size depends on the display and on how the player has left it.</summary>
    public bool IsSizeFixed { get; init; }

    /// <summary>File for a picture, after which the program ends; null = no picture, and the game plays on.</summary>
    public string? ShotFile { get; init; }

    public float ShotAfterSeconds { get; init; } = 1;
    public Action? FirstFrame { get; init; }
}
