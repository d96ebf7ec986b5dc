/*
 * Moves the spot along a figure of eight, and turns and stretches the beam so that it reaches from
 * the lamp to the spot.
 */
namespace EmberWilds;

/// <summary>A spot of light that moves over the ground round this object.</summary>
public class Searchlight : Component
{
    /// <summary>In world units.</summary>
    private const float BeamLength = 1000 / Units.PerWorldUnit;

    public Vector2 lamp;
    public Vector2 sweep;

    public float seconds = 11;
    public SceneObject? spot,
        beam;

    private float _round;

    protected override void Start() => _round = Util.rndFloat(0, 1);

    protected override void Update()
    {
        _round = (_round + Clock.Delta / seconds) % 1;
        var (sin, cos) = MathF.SinCos(_round * MathF.Tau);
        // Twice sin times cos is the sine of the doubled angle. At _round 0 the spot is at
        // (sweep.X, 0), at 0.125 near (0.71 sweep.X, sweep.Y), and at 0.25 in the middle.
        spot!.LocalPosition = new Vector2(cos, 2 * sin * cos) * sweep;

        var way = spot.Position - lamp;
        beam!.Position = lamp;
        beam.Angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        beam.LocalScale = new(way.Length() / BeamLength, 1);
    }
}
