namespace Engine;

/// <summary>One finger on the screen, or the mouse while its button is held.</summary>
public sealed class Finger(int id)
{
    public int Id { get; } = id;

    /// <summary>In pixels from the upper left corner.</summary>
    public Vector2 At { get; internal set; }

    /// <summary>Where it came down, in the same pixels.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>It came down in this frame.</summary>
    public bool Began { get; internal set; }

    /// <summary>It was lifted, and is gone with the next frame.</summary>
    public bool Ended { get; internal set; }
}
