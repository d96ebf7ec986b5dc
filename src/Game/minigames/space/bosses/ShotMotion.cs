/*
 * Poses a boss part anew each frame from its resting place and angle, lifted and trembling before
 * a volley and kicked back after it, with timing from a ShotController.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A part of a boss that announces its shots.</summary>
public sealed class ShotMotion : Component
{
    private const float TellSeconds = 0.4f,
        BackSeconds = 0.25f,
        Trembles = 14;

    public ShotController shots;

    /// <summary>In degrees.</summary>
    public float lift,
        tremble;

    /// <summary>In units, to the right.</summary>
    public float kick;

    private Vector2 _place;
    /// <summary>
    /// _since starts at BackSeconds, so no kick shows before the first shot.
    /// </summary>
    private float _angle,
        _since = BackSeconds;

    protected override void Awake() => (_place, _angle) = (Object.LocalPosition, Object.LocalAngle);

    protected override void Start() => shots.Fired += () => _since = 0;

    protected override void Update()
    {
        _since += Clock.Delta;
        // With 0.1 s to go, tell is 1 - 0.1 / 0.4 = 0.75; 0.05 s after a shot, after is 0.8.
        float tell = Math.Clamp(1 - shots.UntilVolley / TellSeconds, 0, 1),
            after = Math.Clamp(1 - _since / BackSeconds, 0, 1);
        Object.LocalAngle =
            _angle
            + lift * MathF.Max(tell, after)
            + tremble * tell * MathF.Sin(Clock.Now * Trembles * MathF.Tau);
        Object.LocalPosition = _place + new Vector2(kick * after, 0);
    }
}
