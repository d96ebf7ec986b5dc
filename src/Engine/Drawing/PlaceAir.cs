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

/// <summary>Keeps the camera from looking past the painted ground of a place, which begins at 0 0.</summary>
public sealed class PlaceEdge : Component
{
    public Vector2 Size { get; set; }

    protected internal override void OnEnable() => World.Camera.Edge = (default, Size);
    protected internal override void OnDisable()
    {
        if (World.Camera.Edge == (default, Size)) World.Camera.Edge = null;     // the next place may be there already
    }
}
