namespace Engine;

public sealed record WindowSetup(string Title, int Width = 1280, int Height = 720)
{
    /// <summary>Whether the window has exactly this size.</summary>
    public bool IsSizeFixed { get; init; }

    /// <summary>The file for a picture, after which the program ends; null = no picture is taken.</summary>
    public string? ShotFile { get; init; }

    public float ShotAfterSeconds { get; init; } = 1;
    public Action? FirstFrame { get; init; }
}
