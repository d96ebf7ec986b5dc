namespace Engine;

/// <summary>A lamp, a fire, the glow of a pit.</summary>
public sealed class Lamp : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>In world units.</summary>
    public float Radius { get; set; } = 2.2f;
    public float Strength { get; set; } = 0.9f;

    /// <summary>How long it takes to shine with its whole strength once it is there.</summary>
    public float LightsUpSeconds { get; set; }

    private float _litAt;

    /// <summary>Its strength at this moment.</summary>
    internal float StrengthNow =>
        LightsUpSeconds > 0 ? Strength * Math.Min(1, (Clock.RealNow - _litAt) / LightsUpSeconds) : Strength;

    protected internal override void OnEnable()
    {
        _litAt = Clock.RealNow;
        World.Lights.Lamps.Add(this);
    }

    protected internal override void OnDisable() => World.Lights.Lamps.Remove(this);
}
