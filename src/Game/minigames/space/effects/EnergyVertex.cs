/*
 * Draws sparks into a point, then stretches a beam and takes the ship along. Update keeps one
 * spark pending at a time; CreateVertex makes it and lets the next one be scheduled. After
 * ChargeSeconds, go sets enabled_, and Stretch widens the beam each frame until it is long enough,
 * attaches the ship to this object and schedules Travel, which destroys the object. Nothing in
 * Update advances while the game is paused.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The ship jumps away in a beam.</summary>
public sealed class EnergyVertex : Component
{
    private const float ChargeSeconds = 4,
        DiscBehind = 1.3f, // the sparks begin this far to the left, and fly to the middle
        TravelSeconds = 0.1f,
        WidestDisc = 2,
        FastestSpark = 1.2f,
        LongestBeam = 500,
        BeamStep = 30;

    public bool creating;
    public float ratio = 0.001f;

    /// <summary>
    /// Another name for ratio: a write to either changes both.
    /// </summary>
    public ref float SparkSeconds => ref ratio;

    public float radio = 0.1f;

    /// <summary>In units a second.</summary>
    public float speed;
    public SceneObject? VertexLaser,
        White;

    public bool enabled_;

    protected override void Start()
    {
        VertexLaser = PlaneUtil.getChildFrom("VertexLaser", Object);
        White = PlaneUtil.getChildFrom("White", Object);
        After(ChargeSeconds, go);
    }

    public void go() => enabled_ = true;

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false } field)
            return;
        if (!creating)
        {
            creating = true;
            After(SparkSeconds, CreateVertex);
            radio = Math.Min(WidestDisc, radio + 0.02f * Clock.ThirtyFifthsPassed);
            speed = Math.Min(FastestSpark, speed + 0.01f * Clock.ThirtyFifthsPassed);
        }
        if (enabled_ && VertexLaser is { } beam)
            Stretch(beam, field.Player);
    }

    public void CreateVertex()
    {
        creating = false;
        var from = PlaneUtil.getPointArond(Position - new Vector2(DiscBehind, 0), radio);
        if (PlaneUtil.Make("Bullet/LoadingEnergy", Object, from) is { } spark)
            spark.Get<VertexParticle>().speed = speed;
    }

    public void Travel() => Object.Destroy();

    private void Stretch(SceneObject beam, SceneObject ship)
    {
        if (beam.LocalScale.X < LongestBeam)
        {
            // Growing by 500 at 30 per 1/35 s takes about half a second.
            beam.LocalScale += new Vector2(BeamStep * Clock.ThirtyFifthsPassed, 0);
            return;
        }
        // Without this, Stretch would run again in the next frame and schedule Travel anew.
        enabled_ = false;
        White?.Active = true;
        ship.SetParent(Object);
        After(TravelSeconds, Travel);
    }
}
