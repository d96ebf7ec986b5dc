namespace Engine;

/// <summary>One finger on the screen. The mouse counts as a finger while its left button is held.</summary>
public sealed class Finger(int id)
{
    public int Id { get; } = id;

    /// <summary>In pixels from the upper left corner.</summary>
    public Vector2 At { get; internal set; }

    public Vector2 Start { get; internal set; }

    public bool Began { get; internal set; }

    /// <summary>True in the frame in which the finger was lifted.</summary>
    public bool Ended { get; internal set; }
}
