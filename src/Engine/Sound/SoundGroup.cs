namespace Engine;

/// <summary>A group of sounds that the player's settings turn up, mute or pause together: effects, ambience or music.</summary>
public sealed class SoundGroup
{
    public float Volume { get; set; } = 1;

    /// <summary>Muted sounds play on unheard.</summary>
    public bool Muted { get; set; }

    public bool Paused { get; set; }

    internal float Level => Muted ? 0 : Volume;
}
