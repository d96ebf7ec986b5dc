/*
 * Sets the axis once and lets the actor go on, while the shared reflexes turn it at walls, ledges
 * or intervals. The first way is the present facing, an explicit one, or the side of a found
 * target; in the last case UpdateAI makes the start, and hasStartedMoving records it. An optional
 * sine wave replaces the vertical way on each update.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Goes one way until something turns the actor round.</summary>
public sealed class PatrolMovement : KorruAIMovement
{
    public enum StartingDirectionType
    {
        AlreadyFacing,
        Explicit,
        Target,
    }

    public sealed class StartingMovement
    {
        public Direction.Horizontal horizontal;
        public Direction.Vertical vertical;
    }

    public StartingDirectionType startingDirectionType;
    public bool moveInWave;
    public float sineWaveAmount = 0.2f;
    public bool hasStartedMoving;

    public float fixedTime;
    public StartingMovement startingMovement = new();

    public override void OnBegin()
    {
        ResetTimer();
        switch (startingDirectionType)
        {
            case StartingDirectionType.Target:
                // Only requests the target. UpdateAI sets off once hasFoundTarget is true.
                findTargetMethods.GetTarget(findTargetData);
                break;
            case StartingDirectionType.Explicit:
                Go(new((int)startingMovement.horizontal, (int)startingMovement.vertical));
                break;
            default:
                Go(Facing);
                break;
        }
        base.OnBegin();
    }

    private Vector2 Facing =>
        Controller is { direction: var way } ? new((int)way.horizontal, (int)way.vertical) : default;

    private void Go(Vector2 way)
    {
        hasStartedMoving = true;
        Controller?.SetAxis(way);
    }

    /// <summary>
    /// Waiting centred the axis, so it must be set again. The way comes from the controller's
    /// direction, which keeps turns made since the start.
    /// </summary>
    public override void OnModeSetToActive() => Controller?.SetAxis(Facing);

    public override void UpdateAI()
    {
        if (!findTargetData.hasFoundTarget || mode == Mode.Wait || Controller is not { } controller)
            return;
        // A target at the same X, or one that has gone, counts as lying to the right.
        if (!hasStartedMoving)
            Go(new(findTargetData.Target?.Position.X < Position.X ? -1 : 1, Facing.Y));
        if (moveInWave)
        {
            // Seconds go into the sine unscaled, so one wave takes about 6.28 seconds of active
            // movement. At an amount of 0.2 the vertical way swings between -0.2 and 0.2.
            fixedTime += Clock.StepSeconds;
            controller.WantedWay.Y = MathF.Sin(fixedTime) * sineWaveAmount;
        }
        durationInThisDirection += Clock.StepSeconds;
        CheckTurnsAndJumps();
    }
}
