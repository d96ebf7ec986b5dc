namespace Engine;

/// <summary>How the game's window opens.</summary>
public sealed record WindowSetup(string Title, int Width = 1280, int Height = 720)
{
    /// <summary>Exactly this large, whatever the display has room for and wherever the player has left the window.</summary>
    public bool IsSizeFixed { get; init; }

    /// <summary>Saves a picture here and ends; null = plays on.</summary>
    public string? ShotFile { get; init; }

    /// <summary>Game seconds before the picture is taken.</summary>
    public float ShotAfterSeconds { get; init; } = 1;

    /// <summary>Called once the first frame is on the screen.</summary>
    public Action? FirstFrame { get; init; }
}
