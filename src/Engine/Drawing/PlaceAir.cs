namespace Engine;

/// <summary>Sets the colour of the air when this component is switched on.</summary>
public sealed class PlaceAir : Component
{
    public Colour Ground { get; set; } = Colour.White;
    public Colour Actors { get; set; } = Colour.White;
    public Colour Sun { get; set; } = Colour.Black;
    public float SunStrength { get; set; }

    /// <summary>The seconds in which the air changes from its former colour to this one.</summary>
    public float Seconds { get; set; }

    private AmbientLight _before;
    private float _share;

    protected internal override void OnEnable()
    {
        (_before, _share) = (World.Lights.AmbientLight, Seconds > 0 ? 0 : 1);
        Blend();
    }

    protected internal override void Update()
    {
        if (_share >= 1)
            return;
        _share = Math.Min(1, _share + Clock.Delta / Seconds);
        Blend();
    }

    private void Blend() =>
        World.Lights.AmbientLight = new AmbientLight(
            Colour.Lerp(_before.Ground, Ground, _share),
            Colour.Lerp(_before.Actors, Actors, _share),
            Colour.Lerp(_before.Sun, Sun, _share),
            float.Lerp(_before.SunStrength, SunStrength, _share)
        );
}
