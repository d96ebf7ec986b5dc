namespace Engine;

/// <summary>What the player's settings turn up, mute or pause as one: effects, ambience or music.</summary>
public sealed class SoundGroup
{
    public float Volume { get; set; } = 1;

    /// <summary>Time goes on, but nothing is heard.</summary>
    public bool Muted { get; set; }

    /// <summary>Everything in the group stands still until it is resumed.</summary>
    public bool Paused { get; set; }

    internal float Level => Muted ? 0 : Volume;
}
