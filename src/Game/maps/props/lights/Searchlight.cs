namespace EmberWilds;

/// <summary>A spot of light that wanders over the ground round this object, at the end of the beam of a lamp.</summary>
public class Searchlight : Component
{
    /// <summary>How long the drawing of the beam is, in world units.</summary>
    private const float BeamLength = 1000 / Units.PerWorldUnit;

    /// <summary>Where the lamp hangs.</summary>
    public Vector2 lamp;

    /// <summary>How far the spot goes to each side, and up and down.</summary>
    public Vector2 sweep;

    /// <summary>For one round.</summary>
    public float seconds = 11;
    public SceneObject? spot,
        beam;

    private float _round;

    protected override void Start() => _round = Util.rndFloat(0, 1);

    protected override void Update()
    {
        _round = (_round + Clock.Delta / seconds) % 1;
        // An eight lying on its side, as a bored guard would draw it
        var (sin, cos) = MathF.SinCos(_round * MathF.Tau);
        spot!.LocalPosition = new Vector2(cos, 2 * sin * cos) * sweep;

        var way = spot.Position - lamp;
        beam!.Position = lamp;
        beam.Angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        beam.LocalScale = new(way.Length() / BeamLength, 1);
    }
}
