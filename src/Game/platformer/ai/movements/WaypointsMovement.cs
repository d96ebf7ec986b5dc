/*
 * Steers the controller to one waypoint at a time. Each UpdateAI tests for arrival, steers or
 * calls Arrive, and last notes the direction to the goal, by which the next update detects an
 * overshoot. A waypoint without a sequence leads straight on; one with a sequence halts the
 * movement until NotifyOfSequenceEnd reports its end. Both paths go through GoesOn, which chooses
 * the next index and applies the loop rule.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Leads the actor from place to place, on foot or in the air.</summary>
public sealed class WaypointsMovement : KorruAIMovement
{
    public enum CoordinateType
    {
        World,
        Relative,
    }

    public sealed class Waypoints
    {
        public Vector2 position;
        public KorruAISequence? waypointReachedSequence;
    }

    private const float Near = 0.1f;

    public CoordinateType coordinateType;
    public List<Waypoints> waypoints = [];
    public UseDimensions useDimensions;
    public int numberOfLoops,
        numberOfLoopsLow,
        numberOfLoopsHigh;
    public bool randomizeLoops;
    /// <summary>
    /// Counts finished rounds from 0, and only under Loop.Limited.
    /// </summary>
    public int currentLoop;
    public KorruAISequence.Loop loop;
    /// <summary>
    /// False while a waypoint's sequence plays, after the last waypoint, and with an empty list.
    /// </summary>
    public bool isMovingToWaypoint = true;
    public int currentWaypointIndex;
    public KorruAISequence? currentSequence;

    /// <summary>
    /// The direction of the next place. When this direction changes, the actor has reached that place.
    /// </summary>
    public Direction.Horizontal horizontal;

    public Direction.Vertical vertical;

    /// <summary>
    /// Stays zero for World coordinates, so Goal can add it in either case. It is taken once, in
    /// Awake, so the places do not move along with the actor.
    /// </summary>
    private Vector2 _origin;

    private bool UsesX => useDimensions != UseDimensions.Y;
    private bool UsesY => useDimensions != UseDimensions.X;

    protected override void Awake()
    {
        base.Awake();
        if (coordinateType == CoordinateType.Relative)
            _origin = Position;
    }

    /// <summary>
    /// The remainder keeps the index valid after the last waypoint, when it equals the count and
    /// UpdateAI still calls NoteWay. The list must not be empty.
    /// </summary>
    private Vector2 Goal => _origin + waypoints[currentWaypointIndex % waypoints.Count].position;

    public override void OnBegin()
    {
        if (randomizeLoops)
            numberOfLoops = KorruMath.RandomInt(numberOfLoopsLow, numberOfLoopsHigh);
        ResetTimer();
        currentWaypointIndex = 0;
        isMovingToWaypoint = waypoints.Count > 0;
        if (Controller is { } controller && isMovingToWaypoint)
            NoteWay(controller.Position);
        base.OnBegin();
    }

    /// <summary>
    /// A goal at the same X counts as right, and one at the same Y as up.
    /// </summary>
    private void NoteWay(Vector2 from)
    {
        horizontal = Goal.X < from.X ? Direction.Horizontal.Left : Direction.Horizontal.Right;
        vertical = Goal.Y < from.Y ? Direction.Vertical.Down : Direction.Vertical.Up;
    }

    public override void UpdateAI()
    {
        if (mode == Mode.Wait || !isMovingToWaypoint || Controller is not { } controller)
            return;
        if (IsReached(controller))
            Arrive(controller);
        else
            MoveToWaypoint(controller);
        // Must follow the arrival test. Noted before it, the direction would agree with the
        // present offset and an overshoot would not show.
        NoteWay(controller.Position);
    }

    /// <summary>
    /// An axis is done when it is near or has been passed, and an unused axis counts as done. With
    /// the goal at X 5 and Right noted, an actor now at 5.3 has an offset of -0.3: not near, but
    /// the product with 1 is negative, so it has arrived. Knockback blocks arrival.
    /// </summary>
    private bool IsReached(KorruController controller)
    {
        var away = Goal - controller.Position;
        return !controller.isKnockbackActive
            && (!UsesX || MathF.Abs(away.X) < Near || away.X * (int)horizontal <= 0)
            && (!UsesY || MathF.Abs(away.Y) < Near || away.Y * (int)vertical <= 0);
    }

    /// <summary>
    /// An axis that is already near gets 0, so the actor finishes the other one alone.
    /// </summary>
    private void MoveToWaypoint(KorruController controller)
    {
        var away = Goal - controller.Position;
        controller.SetAxis(
            new(
                UsesX && MathF.Abs(away.X) >= Near ? MathF.Sign(away.X) : 0,
                UsesY && MathF.Abs(away.Y) >= Near ? MathF.Sign(away.Y) : 0
            )
        );
    }

    private void Arrive(KorruController controller)
    {
        isMovingToWaypoint = false;
        // Stops only the axes in use; the other keeps the way it has.
        controller.SetAxis(new(UsesX ? 0 : controller.WantedWay.X, UsesY ? 0 : controller.WantedWay.Y));
        // The index moves on at once, so GoesOn judges the next waypoint, now or after the
        // sequence.
        var played = waypoints[currentWaypointIndex++].waypointReachedSequence;
        if (played == null)
        {
            // Steers to the new goal within the same update, so the actor does not pause between
            // waypoints.
            if (GoesOn())
                MoveToWaypoint(controller);
            return;
        }
        currentSequence = played;
        aiRoutine?.ChangeSequence(played);
    }

    private bool GoesOn()
    {
        if (currentWaypointIndex < waypoints.Count)
            return isMovingToWaypoint = true;
        // numberOfLoops counts whole rounds. With 3, rounds that end at currentLoop 0 and 1 are
        // followed by another, and the one that ends at 2 is the last.
        if (
            loop == KorruAISequence.Loop.None
            || (loop == KorruAISequence.Loop.Limited && currentLoop >= numberOfLoops - 1)
        )
            return false;
        if (loop == KorruAISequence.Loop.Limited)
            currentLoop++;
        currentWaypointIndex = 0;
        return isMovingToWaypoint = true;
    }

    public override void NotifyOfSequenceEnd(KorruAISequence sequence)
    {
        // Only the end of the sequence that Arrive started lets the actor go on; the next UpdateAI
        // does the steering.
        if (sequence == currentSequence && !isMovingToWaypoint)
            GoesOn();
    }
}
