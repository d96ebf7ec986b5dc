/*
 * Runs a dash beside the controller's current state, with controller.isDashing as the shared sign
 * that one is under way. Decide picks a direction and calls Begin, and OnBegin sets the first
 * velocity. UpdateMovement then leads to ContinueDash, where PassFrame counts the step and judges
 * whether the dash is over, and Advance renews the speed if it is not. OnEnded starts the
 * cooldown, which StepMind runs down. A new dash needs a finished cooldown, a released button and,
 * in open air, a dash left to spend.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A short burst of speed in a straight line, on the ground or in the air.</summary>
public class DashState : KorruState
{
    public const string idString = "Dashing";
    /// <summary>
    /// About 1/√2, which keeps a diagonal dash as fast as a straight one: at speed 10 each axis
    /// gets 7.07, together about 10.
    /// </summary>
    private const float diagonalMultiplier = 0.707f;

    public sealed class DashDirectionsAllowed
    {
        public bool horizontal = true,
            up,
            down,
            diagonalUp,
            diagonalDown;
    }

    public float speed;

    /// <summary>How many time steps (0.02 s) the dash lasts at least, even if the button is released before.</summary>
    public int minFrames;

    public int maxFrames;
    public bool canJump,
        isCanceledByJump,
        isMomentumRetainedOnJump,
        requireDirectionalHoldToRetainMomentumOnJump,
        canChangeDirection,
        isCanceledByDirectionChange,
        canStartDashInAir;

    /// <summary>0 = any number.</summary>
    public int maxAirDashes;
    public bool resetAirDashesOnClimb = true;
    public bool canDashFromLadders,
        canDashFromCrouch,
        canDashFromWallCling,
        willStopDashUponLanding;
    public bool freezeVerticalMovementOnAirDash = true,
        freezeVerticalMovementWhenDashingOffLedge = true;
    public bool isCanceledByWallContact;
    public bool killAccelerationOnStart = true;
    public bool killAccelerationOnEnd;

    public float cooldownTime = 0.2f;
    public DashDirectionsAllowed dashDirectionsAllowed = new();

    public int currentAirDash,
        currentFrame;
    public bool didCurrentDashStartInAir,
        hasReleasedButtonSinceDash;

    public float currentCooldownTime;
    public bool isCooldownComplete = true;
    public Vector2 dashStartDirection;
    public float currentDiagonalMultiplier = 1;
    public bool wasJumpingWhenDashBegan,
        didJumpOutOfDash;
    public Vector2 dashStartPosition;

    protected override void Awake()
    {
        id = idString;
        isConcurrent = true;
        blockAutoChange.toDefaultOnLanding = false;
        GetController();
    }

    public int GetCurrentFrame() => currentFrame;

    private bool IsLevel => dashStartDirection is { X: not 0, Y: 0 };

    private float UpSign => controller.UpSign();

    // ---- the beginning of the dash

    protected internal override void Decide()
    {
        if (!isEnabled || TimeStandsStill() || controller.isKnockbackActive)
            return;
        // Set before the button test, so that it follows isDashing on steps without a press too.
        willAllowDirectionChange = canChangeDirection || !controller.isDashing;
        if (
            Controls is not { isDashButtonDownThisFrame: true }
            || (controller.currentState is CrouchState && !canDashFromCrouch)
        )
            return;
        SetDashStartDirection();
        // No allowed direction fits the input, so there is nothing to begin.
        if (dashStartDirection == default)
            return;
        wasJumpingWhenDashBegan = !Body.IsOnSurface() && controller.StateID() == BaseJumpState.idString;
        if (wasJumpingWhenDashBegan)
            Object.Find<JumpState>()?.End();
        Begin();
    }

    /// <summary>
    /// Tries a diagonal, then a vertical, then a level dash, and takes the first that is allowed.
    /// With up and a side held and UpSign 1, diagonalUp gives (facing, 1); without it, up gives (0,
    /// 1); without both, horizontal gives (facing, 0). Lacking Controls, the input counts as
    /// sideways, so only a level dash can result.
    /// </summary>
    public void SetDashStartDirection()
    {
        int facing = (int)controller.direction.horizontal;
        bool isAside = Controls is null or { horizontalAxis: not 0 };
        float up = Controls?.verticalAxis ?? 0;
        var allowed = dashDirectionsAllowed;
        bool isSlanting = isAside && (up > 0 ? allowed.diagonalUp : up < 0 && allowed.diagonalDown),
            isSteep = up > 0 ? allowed.up : up < 0 && allowed.down;
        currentDiagonalMultiplier = isSlanting ? diagonalMultiplier : 1;
        dashStartDirection =
            isSlanting ? new(facing, up * UpSign)
            : isSteep ? new(0, up * UpSign)
            : allowed.horizontal ? new(facing, 0)
            : default;
        // Sends the dash away from the side the actor faces; OnBegin then turns him to match.
        if (controller.StateID() == WallClingState.idString)
            dashStartDirection.X = -facing;
    }

    /// <summary>
    /// hasReleasedButtonSinceDash starts out false and is raised in ContinueDash, so a step outside
    /// a dash with the button up must come before the first dash too. The limit on air dashes does
    /// not apply on a surface or from a wall cling.
    /// </summary>
    public override bool CanInitiate() =>
        controller is { isDashing: false, isStunned: false }
        && hasReleasedButtonSinceDash
        && isCooldownComplete
        && !IsHeldBack()
        && !IsLockedForAttack(Attack.ActionType.Dashing)
        && (Body.IsOnSurface() || controller.currentState is WallClingState || CanDashInAir);

    /// <summary>
    /// The jump is matched by id, not by type: FlutterJumpState also derives from BaseJumpState but
    /// registers under another id, and does not hold the dash back.
    /// </summary>
    private bool IsHeldBack() =>
        controller.currentState switch
        {
            StairClimbingState or GlideState or PushingState => true,
            LadderState => !canDashFromLadders,
            WallClingState => !canDashFromWallCling,
            GroundPoundState pound => !pound.canCancelWithDash,
            { id: BaseJumpState.idString } => isCanceledByJump,
            _ => false,
        };

    /// <summary>
    /// With maxAirDashes at 2, counts of 0 and 1 pass and 2 is refused.
    /// </summary>
    private bool CanDashInAir => canStartDashInAir && (maxAirDashes == 0 || currentAirDash < maxAirDashes);

    public override void OnBegin()
    {
        // With Controls, Decide has already chosen the direction before calling Begin.
        if (Controls == null)
            SetDashStartDirection();
        controller.isDashing = true;
        hasReleasedButtonSinceDash = didJumpOutOfDash = false;
        currentFrame = 0;
        dashStartPosition = Actor.Position;
        if (dashStartDirection.X != 0)
            controller.FaceDirection((Direction.Horizontal)(int)dashStartDirection.X);
        if (killAccelerationOnStart)
            Body.properties.acceleration.X = 0;
        // Drops the rise or fall the actor came with, so that it does not bend the dash.
        Body.SetVelocityY(0);
        var velocity = dashStartDirection * (currentDiagonalMultiplier * speed);
        Body.MoveX(velocity.X);
        Body.MoveY(velocity.Y);
        controller.WantedWay = dashStartDirection;
        if (dashStartDirection.Y != 0)
            Body.FreezeGravityForSingleFrame();
        if (Actor.currentAttack is { canceledBy.onDash: true } attack)
            attack.Cancel();
        // Only dashes begun off the ground go on to the lines below and use up the air count.
        didCurrentDashStartInAir = !Body.IsOnSurface();
        if (!didCurrentDashStartInAir)
            return;
        controller.aerialPeak = Actor.Position.Y;
        currentAirDash++;
        if (freezeVerticalMovementOnAirDash && IsLevel)
            Body.FreezeYMovementForSingleFrame();
    }

    // ---- during the dash

    protected internal override void StepMind() => CheckCooldown();

    /// <summary>
    /// With a cooldown of 0.2 s and steps of 0.02 s this takes about ten calls. The timer returns
    /// to 0 at the end, ready for the next dash.
    /// </summary>
    public void CheckCooldown()
    {
        if (isCooldownComplete)
            return;
        currentCooldownTime += Clock.StepSeconds;
        if (currentCooldownTime >= cooldownTime)
            (isCooldownComplete, currentCooldownTime) = (true, 0);
    }

    public override void UpdateMovement() => ContinueDash(controller.WantedWay.X);

    public void ContinueDash(float inputDirection)
    {
        // Outside a dash the method still runs, to notice that the button is up.
        if (!controller.isDashing)
            hasReleasedButtonSinceDash |= Controls is not { isDashButtonDown: true };
        else if (PassFrame(inputDirection))
        {
            if (!hasEnded)
                ToDefaultIfCurrent();
            End();
        }
        else
            Advance();
        if (
            Body.IsOnSurface()
            || (
                resetAirDashesOnClimb
                && controller.StateID() is LadderState.idString or WallClingState.idString
            )
        )
            currentAirDash = 0;
    }

    /// <summary>
    /// Counts the step and returns whether the dash is over. With minFrames 5 and maxFrames 10, a
    /// button released at step 3 ends it at step 5, and a held one at step 10.
    /// </summary>
    private bool PassFrame(float inputDirection)
    {
        currentFrame++;
        bool isTurning =
                inputDirection != 0 && MathF.Sign(inputDirection) != (int)controller.direction.horizontal,
            isTurnedAway = isTurning && isCanceledByDirectionChange,
            isOver =
                currentFrame >= maxFrames
                || (currentFrame >= minFrames && Controls is { isDashButtonDown: false })
                || (isTurnedAway && canChangeDirection);
        if (isTurning && canChangeDirection)
            controller.FaceDirection((Direction.Horizontal)MathF.Sign(inputDirection));
        // After a jump out of a level ground dash, the speed outlasts maxFrames while the actor is
        // in the air. Turning away, or letting go where a held direction is required, ends it. The
        // else belongs to the inner if.
        if (isMomentumRetainedOnJump && didJumpOutOfDash && !Body.IsOnSurface())
            if (isTurnedAway || (inputDirection == 0 && requireDirectionalHoldToRetainMomentumOnJump))
                isOver = true;
            else if (!didCurrentDashStartInAir && IsLevel)
                isOver = false;
        // The reasons after isOver end the dash even if retained momentum has just set it to
        // false.
        return isOver
            || controller.isKnockbackActive
            || controller.currentState is LadderState
            || Actor.currentAttack is { cancels.dash: true }
            || (willStopDashUponLanding && Body.DidLandThisFrame())
            || (isCanceledByWallContact && Body.IsAgainstEitherWall());
    }

    private void Advance()
    {
        float velocity = currentDiagonalMultiplier * speed;
        if (dashStartDirection.X != 0)
        {
            // Uses the present facing, not dashStartDirection, so that a turn allowed in PassFrame
            // reverses the dash.
            Body.MoveX(velocity * (int)controller.direction.horizontal);
            Body.properties.FloorAcceleration.X = 0;
        }
        if (dashStartDirection.Y != 0)
        {
            Body.MoveY(velocity * dashStartDirection.Y);
            Body.properties.FloorAcceleration.Y = 0;
            // The freeze holds for a single frame, so it must be renewed at each step.
            Body.FreezeGravityForSingleFrame();
        }
        else if (!Body.IsOnSurface() && KeepsHeight())
            Body.FreezeYMovementForSingleFrame();
    }

    /// <summary>
    /// A dash begun in the air and one that ran off a ledge have separate settings. After a jump
    /// out of a ground dash the height is left free, or the jump could not rise.
    /// </summary>
    private bool KeepsHeight() =>
        didCurrentDashStartInAir
            ? freezeVerticalMovementOnAirDash && IsCurrent
            : freezeVerticalMovementWhenDashingOffLedge && !didJumpOutOfDash && currentFrame < maxFrames;

    // ---- the end of the dash

    public override void OnEnded()
    {
        // If a canceling jump has already cleared the flag in OnStateChanged, velocity and
        // cooldown are left alone.
        if (!controller.isDashing)
            return;
        var now = Body.properties;
        if (killAccelerationOnEnd && now.FloorDeceleration.X == 0 && dashStartDirection.X != 0)
            Body.SetVelocityX(0);
        bool isStoppedInRise =
            killAccelerationOnEnd && now.FloorDeceleration.Y == 0 && dashStartDirection.Y == UpSign;
        // A level dash that turned into a jump keeps its vertical speed, since zeroing it would
        // cut the jump short.
        if ((IsLevel && !didJumpOutOfDash) || isStoppedInRise)
            Body.SetVelocityY(0);
        (isCooldownComplete, currentCooldownTime) = (false, 0);
        controller.isDashing = false;
        currentFrame = 0;
    }

    /// <summary>
    /// Reacts to the state the controller is in: a ladder ends the dash, while a jump is noted in
    /// didJumpOutOfDash for PassFrame, KeepsHeight and OnEnded to read.
    /// </summary>
    public override void OnStateChanged()
    {
        switch (controller.StateID())
        {
            case LadderState.idString:
                End();
                break;
            case BaseJumpState.idString:
                didJumpOutOfDash = true;
                if (isCanceledByJump)
                    controller.isDashing = false;
                break;
        }
    }
}
