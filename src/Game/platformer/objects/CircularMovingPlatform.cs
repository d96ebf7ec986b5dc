/*
 * Moves a platform by advancing an angle in each step and placing the body at that point of a
 * circle. Awake stores the centre, Start sets the angle and puts the platform on the circle, and
 * Move does the rest.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A platform that circles round the place where it stands in the level.</summary>
public sealed class CircularMovingPlatform : MovingPlatform
{
    public enum CircularMovementDirection
    {
        Clockwise,
        CounterClockwise,
    }

    public CircularMovementDirection circularMovementDirection;

    public float duration = 5;
    public float radius = 2.5f;

    /// <summary>In degrees; 90 is straight above.</summary>
    public float startingAngle;
    public float currentAngle;
    public Vector2 startingPosition;

    protected override void Awake()
    {
        // Has to be read before Start moves the platform onto the circle, or the centre would
        // shift by the radius.
        startingPosition = Position;
        FindBody();
    }

    protected override void Start()
    {
        currentAngle = startingAngle / KorruMath.DegreesInRadian;
        SetToStartingPosition();
        StartUnlessAwaited();
    }

    public static float RadiansPerRotation() => 6.2831855f;

    private Vector2 PlaceOnCircle =>
        startingPosition + new Vector2(MathF.Cos(currentAngle), MathF.Sin(currentAngle)) * radius;

    public void SetToStartingPosition() => SetPosition(PlaceOnCircle.X, PlaceOnCircle.Y);

    public override void StartMoving() => isMoving = true;

    protected override void Move() => MoveInCircle();

    public void MoveInCircle()
    {
        // In radians for one step. A duration of 5 seconds gives about 1.257 radians, or 72
        // degrees, in a second.
        float turn = RadiansPerRotation() / duration * Clock.StepSeconds;
        // Angles grow counterclockwise, so a clockwise turn is subtracted.
        currentAngle += circularMovementDirection == CircularMovementDirection.Clockwise ? -turn : turn;
        SetToPosition(PlaceOnCircle);
    }

    public void SetToPosition(Vector2 point)
    {
        // The body takes a shift and not a place, hence the difference from its present position.
        if (physicsObject is { } body)
            body.ApplyDirectTranslation(point - body.properties.position);
    }

    /// <summary>Returns the direction of the platform's way, not its speed.</summary>
    public override Vector2 GetVelocity()
    {
        var way = physicsObject?.GetPositionChangeFromLastFrame() ?? default;
        // Each axis becomes -1, 0 or 1: a change of (0.03, -0.01) gives (1, -1).
        return new(MathF.Sign(way.X), MathF.Sign(way.Y));
    }
}
