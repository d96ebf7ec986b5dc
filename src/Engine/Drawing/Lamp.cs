namespace Engine;

/// <summary>A lamp, a fire, the glow of a pit.</summary>
public sealed class Lamp : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>In world units.</summary>
    public float Radius { get; set; } = 2.2f;
    public float Strength { get; set; } = 0.9f;

    protected internal override void OnEnable() => World.Lights.Lamps.Add(this);

    protected internal override void OnDisable() => World.Lights.Lamps.Remove(this);
}
