namespace Engine;

/// <summary>A source of light, such as a lamp, a fire or the glow of a pit.</summary>
public sealed class Lamp : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Radius of the light in world units.</summary>
    public float Radius { get; set; } = 2.2f;
    public float Strength { get; set; } = 0.9f;

    /// <summary>Seconds that the lamp takes from being switched on to its whole strength.</summary>
    public float LightsUpSeconds { get; set; }

    private float _litAt;

    internal float StrengthNow =>
        LightsUpSeconds > 0 ? Strength * Math.Min(1, (Clock.RealNow - _litAt) / LightsUpSeconds) : Strength;

    protected internal override void OnEnable()
    {
        _litAt = Clock.RealNow;
        World.Lights.Lamps.Add(this);
    }

    protected internal override void OnDisable() => World.Lights.Lamps.Remove(this);
}
