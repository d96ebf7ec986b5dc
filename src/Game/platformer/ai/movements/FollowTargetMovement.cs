/*
 * Looks the target up on each update and sets the controller's wanted way towards it, on the axes
 * that useDimensions allows. Afterwards the shared reflexes of the base class may start a jump or
 * a timed turn. Ladders have a vertical rule of their own, so that the actor does not stop just
 * short of an end.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Walks and climbs towards the target.</summary>
public sealed class FollowTargetMovement : KorruAIMovement
{
    /// <summary>
    /// This near to a ladder's end, the actor climbs on in the same direction, and so leaves the ladder.
    /// </summary>
    private const float LadderEnd = 1.5f;

    /// <summary>Distance from the target at which the actor stops.</summary>
    public float buffer = 0.5f;
    public UseDimensions useDimensions;

    protected override void Awake()
    {
        base.Awake();
        // Turning back at a ledge or wall would work against the steering towards the target. The
        // jump settings stay as they are.
        turn.onLedgeContact = turn.onWallContact = turn.onCeilingFloorContact = false;
    }

    public override void OnBegin()
    {
        ResetTimer();
        findTargetMethods.Find(findTargetData);
        base.OnBegin();
    }

    public override void UpdateAI()
    {
        if (mode == Mode.Wait)
            return;
        durationInThisDirection += Clock.StepSeconds;
        if (findTargetMethods.Find(findTargetData) is { } target)
            MoveTowards(target.Position);
        // Also runs when no target is found, so jumps and timed turns go on without one.
        CheckTurnsAndJumps();
    }

    private void MoveTowards(Vector2 target)
    {
        if (Controller is not { } controller)
            return;
        var away = target - Position;
        // Only a wall on the target's side stops the actor; it can still walk away from a wall
        // behind it.
        if (useDimensions != UseDimensions.Y)
            controller.WantedWay.X = IsWallTowards(away.X) ? 0 : Way(away.X);
        if (useDimensions != UseDimensions.X)
            controller.WantedWay.Y = controller.currentState is LadderState ladder
                ? WayOnLadder(ladder, away.Y, controller.WantedWay.Y)
                : Way(away.Y);
    }

    /// <summary>
    /// Inside the buffer the way is 0, which keeps the actor from stepping to and fro across the
    /// target. With a buffer of 0.5, an offset of -0.4 gives 0 and -0.6 gives -1.
    /// </summary>
    private int Way(float away) => MathF.Abs(away) > buffer ? MathF.Sign(away) : 0;

    private bool IsWallTowards(float away) =>
        away != 0
        && Body?.CheckForWallContact(away > 0 ? Direction.Horizontal.Right : Direction.Horizontal.Left)
            == true;

    private float WayOnLadder(LadderState ladder, float away, float now)
    {
        bool isNearTop = ladder.GetDistanceFromTop() < LadderEnd,
            isNearBottom = ladder.GetDistanceFromBottom() < LadderEnd;
        // Near the top, an actor that already climbs up goes on, even if the target is below. With
        // the top 1 away and now at 1, an offset of 0.2 lies inside the buffer but still gives 1.
        if (away > buffer || (isNearTop && now > 0))
            return 1;
        if (away < -buffer || (isNearBottom && now < 0))
            return -1;
        // Inside the buffer the actor stops in the middle of a ladder, but near an end it keeps
        // its present way.
        return isNearTop || isNearBottom ? now : 0;
    }
}
