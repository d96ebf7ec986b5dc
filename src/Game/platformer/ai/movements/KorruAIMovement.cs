/*
 * Defines the life cycle of a movement and the reflexes that subclasses can share. OnBegin arms
 * the events, UpdateAI steers, OnEnded disarms the events and centres the axis, and SetMode pauses
 * or resumes in between. A subclass that wants the reflexes adds step time to
 * durationInThisDirection and calls CheckTurnsAndJumps, which may turn the actor round or start a
 * jump.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Leads an actor as a player's stick would: it sets the controller's axis, and the states do the moving.</summary>
public abstract partial class KorruAIMovement : Component
{
    /// <summary>
    /// The drop that still counts as a slope: one and a half tiles for moderate, two for severe.
    /// </summary>
    private const float ModerateSlope = 1.5f * GlobalValues.tileSize,
        SevereSlope = 2 * GlobalValues.tileSize;

    public KorruAIRoutine? aiRoutine;

    public List<KorruAIEvent> events = [];
    public Turn turn = new();
    public Slopes slopes = new();
    public Jump jump = new();

    public float durationInThisDirection;
    public FindTargetData findTargetData = new();
    public Mode mode;
    public FindTargetMethods findTargetMethods = null!;

    protected KorruController? Controller => aiRoutine?.slots.controller;
    protected KorruPhysics? Body => Controller?.slots.physicsObject;

    protected override void Awake()
    {
        findTargetMethods = Object.Add<FindTargetMethods>();
        SetTurnRaycastLength();
    }

    /// <summary>
    /// The length is stored, so call this again after a change of allowSlopesOfSize. Manual keeps
    /// the present length, and None sets it to 0.
    /// </summary>
    public void SetTurnRaycastLength() =>
        slopes.ledgeDetectionRaycastLength = slopes.allowSlopesOfSize switch
        {
            AllowSlopeType.None => 0,
            AllowSlopeType.Moderate => ModerateSlope,
            AllowSlopeType.Severe => SevereSlope,
            _ => slopes.ledgeDetectionRaycastLength,
        };

    // ---- called by the AI

    public virtual void OnBegin()
    {
        // Events are armed in Wait mode too, so they can happen while the actor stands still.
        events.ForEach(static each => each.Enable());
        if (mode == Mode.Wait)
            OnModeSetToWait();
    }

    public virtual void OnEnded()
    {
        events.ForEach(static each => each.Disable());
        // Without this, the controller would keep the last way it was given.
        Controller?.SetAxis(default);
    }

    public virtual void UpdateAI() { }

    public virtual void NotifyOfSequenceEnd(KorruAISequence sequence) { }

    public virtual void OnModeSetToWait() => Controller?.SetAxis(default);

    public virtual void OnModeSetToActive() { }

    public void SetMode(Mode now)
    {
        // The mode is set before the hook, because a hook may restart the movement through
        // OnBegin, which reads it.
        mode = now;
        if (now == Mode.Wait)
            OnModeSetToWait();
        else
            OnModeSetToActive();
    }

    public void ToggleMode() => SetMode(mode == Mode.Wait ? Mode.Active : Mode.Wait);

    // ---- reflexes

    public void ResetTimer()
    {
        durationInThisDirection = 0;
        // A fresh draw at each reset makes successive stretches differ in length.
        if (turn.useRandomInterval)
            turn.interval = KorruMath.RandomFloat(turn.intervalLow, turn.intervalHigh);
    }

    public void CheckTurnsAndJumps()
    {
        if (Controller is not { } controller || Body is not { } body)
            return;
        // Wall contact is read once, before any turn, so that the turn and the jump below act on
        // the same answer.
        bool isTime = turn.atTimerIntervals && durationInThisDirection >= turn.interval,
            meetsWall = (turn.onWallContact || jump.onWallContact) && CheckForWallContact(),
            turns = isTime || (turn.onWallContact && meetsWall) || (turn.onLedgeContact && CheckForLedges());
        if (turn.onCeilingFloorContact && CheckForFloorCeilingContact())
        {
            ResetTimer();
            controller.WantedWay.Y = -controller.WantedWay.Y;
        }
        if (turns)
        {
            ResetTimer();
            controller.Turn();
        }
        if (controller.Object.Find<JumpState>() is not { } legs)
            return;
        // Here the body is already off the surface, so at least one grace frame is granted before
        // the jump begins. A larger number is kept.
        if (jump.onLedgeContact && !body.IsOnSurface())
        {
            legs.graceFrames = Math.Max(legs.graceFrames, 1);
            legs.Begin();
        }
        else if (jump.onWallContact && meetsWall)
            legs.Begin();
    }

    private bool IsClimbing => Controller?.StateID() == LadderState.idString;

    /// <summary>
    /// A climbing actor ignores walls, or a wall beside the ladder would turn it round.
    /// </summary>
    public bool CheckForWallContact() => !IsClimbing && Body?.IsAgainstEitherWall() == true;

    /// <summary>
    /// Needs a sideways way, ground below and no wall, so an actor that stands still or is in the
    /// air meets no ledge. The vertical probe goes against UpSign, towards the feet: with an UpSign
    /// of 1 it points down.
    /// </summary>
    public bool CheckForLedges() =>
        Controller is { WantedWay.X: not 0 and var ahead, slots.actor: { } actor } controller
        && Body is { } body
        && !body.IsAgainstEitherWall()
        && body.IsOnSurface()
        && actor.Object.Find<Collider>() is { } box
        && RaycastHelper.IsNextToLedge(
            (Direction.Horizontal)(int)ahead,
            (Direction.Vertical)(int)-controller.UpSign(),
            box,
            upSign: 1,
            slopes.ledgeDetectionRaycastLength
        );

    /// <summary>
    /// Counts only contact that the actor moves into. After the way is flipped, the surface it
    /// still touches therefore does not flip it back on the next step.
    /// </summary>
    public bool CheckForFloorCeilingContact() =>
        Controller is { } controller
        && Body is { properties: var now }
        && !IsClimbing
        && (
            (controller.WantedWay.Y < 0 && now.isGrounded)
            || (controller.WantedWay.Y > 0 && now.isAgainstCeiling)
        );
}
