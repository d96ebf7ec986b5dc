namespace Engine;

/// <summary>Sets the colour of the air when its scene loads.</summary>
public sealed class PlaceAir : Component
{
    public Colour Ground { get; set; } = Colour.White;
    public Colour Actors { get; set; } = Colour.White;
    public Colour Sun { get; set; } = Colour.Black;
    public float SunStrength { get; set; }

    protected internal override void OnEnable() => World.Lights.Air = new Air(Ground, Actors, Sun, SunStrength);
}
