/*
 * Decides whether the actor may jump, which jump of a multi-jump comes next, and how fast it goes
 * up. StepMind keeps the counters for each time step; IsWanted and CanInitiate answer whether a
 * jump starts, and OnBegin launches the body. currentJump links them: ResetFlags sets it to 0 on a
 * surface, CanInitiate raises it, and GetAdjustedSpeed reads it. Wall jumps come in through
 * NotifyOfWallJump with their own speed and direction.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The jump of the player's actor and of enemies.</summary>
public sealed class JumpState : BaseJumpState
{
    public sealed class JumpHigherAtFasterSpeeds
    {
        public bool isEnabled,
            isEnabledForMultiJump;

        /// <summary>
        /// Rows must be in rising order of moveSpeedThreshhold, since GetAdjustedSpeed takes the
        /// last row that fits.
        /// </summary>
        public List<JumpHeightForSpeed> heightForSpeed = [];
    }

    public sealed class JumpHeightForSpeed
    {
        public float moveSpeedThreshhold,
            jumpSpeed;
    }

    public JumpType type;

    public int multipleJumpNumber = 1;
    public bool canMultiJumpOutOfFall = true;

    /// <summary>
    /// How long an actor who has run over an edge may still jump. Counted by two at each time step (0.02 s), so 10
    /// stands for 0.1 seconds.
    /// </summary>
    public int graceFrames = 1;

    public bool freezeHorizontalMovement;
    public JumpHigherAtFasterSpeeds jumpHigherAtFasterSpeeds = new();
    public DashState? dashState;
    public WallClingState? wallClingState;
    public float wallJumpSpeed;
    public int currentGraceFrame;

    protected override void Awake()
    {
        dashState = Object.Find<DashState>();
        wallClingState = Object.Find<WallClingState>();
        base.Awake();
    }

    public override void OnNewStateAdded(KorruState state)
    {
        dashState ??= state as DashState;
        wallClingState ??= state as WallClingState;
    }

    protected internal override void Decide()
    {
        willAllowDirectionChange = !isJumpActive || !freezeHorizontalMovement;
        base.Decide();
    }

    /// <summary>
    /// A buffered press counts once the actor is on a surface, or at once if he was thrown back
    /// when he pressed.
    /// </summary>
    protected override bool IsWanted() =>
        Controls is { isJumpButtonDownThisFrame: true }
        || (isJumpBuffered && (wasThrownBackAtPress || Body.IsOnSurface()));

    protected internal override void StepMind()
    {
        ResetFlags();
        // Freezing for 3 steps leaves 2, 1 and 0 here, and the kickback ends at the fourth step.
        // Setting the counter back to 0 keeps it from sinking further.
        if (--framesFrozenForWallJump >= 0)
            return;
        framesFrozenForWallJump = 0;
        isWallJumpKickbackActive = false;
    }

    private bool WallJumpsItself => wallClingState?.IsWallJumpPossible() == true;

    private void ResetFlags()
    {
        currentGraceFrame++;
        if (currentBlockForFrames >= 1)
            currentBlockForFrames--;
        bool stands = Body.IsOnSurface(),
            isReady = stands || currentGraceFrame < graceFrames;
        // The button must have been up before the flag is set. While the actor stands, pressing it
        // leaves the flag as it is, so the new press can still use it.
        if (isReady && Controls is { isJumpButtonDown: false } && !isJumpActive)
            isGroundedWithJumpButtonUp = true;
        else if (!isReady || !stands || isJumpActive)
            isGroundedWithJumpButtonUp = false;
        // The body may still touch the surface when a jump has just begun; without the test of
        // isJumpActive the jump would be counted as 0 again.
        if ((stands && !isJumpActive) || (controller.StateID() == WallClingState.idString && WallJumpsItself))
            currentJump = currentGraceFrame = 0;
        else
            currentGraceFrame++;
    }

    /// <summary>
    /// Saying yes also raises currentJump, so ask only when the jump will really begin; a second
    /// yes would use up another jump.
    /// </summary>
    public override bool CanInitiate()
    {
        if (type == JumpType.None || currentBlockForFrames >= 1 || IsHeldBack() || WantsToDropThrough())
            return false;
        if (controller is { isKnockbackActive: true } or { isStunned: true })
            return false;
        if (controller.isDashing && dashState is { canJump: false })
            return false;
        // A jump from a ladder returns before NextJump and leaves currentJump unchanged. With
        // Drop, LadderState handles the button itself.
        if (controller.currentState is LadderState ladder)
            return ladder.onJump == LadderState.OnJump.Jump;
        if (controller.StepsSinceLadder <= 1 || WallJumpsItself)
            return false;
        int next = NextJump();
        if (next == 0)
            return false;
        currentJump = next;
        return true;
    }

    private bool IsHeldBack() =>
        controller.currentState switch
        {
            CrouchState crouch => !crouch.CanExitCrouch() || !crouch.canJump,
            StairClimbingState stairs => !stairs.canJump,
            GroundPoundState pound => !pound.canCancelWithJump,
            _ => false,
        } || IsLockedForAttack(Attack.ActionType.Jumping);

    /// <summary>
    /// Down together with jump means dropping through the floor below, so no jump may start. While
    /// gravity is reversed the ray goes up.
    /// </summary>
    private bool WantsToDropThrough()
    {
        float upSign = controller.UpSign();
        return Controls is { verticalAxis: -1 }
            && Actor.Object.Find<Collider>() is { } box
            && RaycastHelper.DropThroughFloorRaycast((Direction.Vertical)(int)-upSign, box, upSign);
    }

    /// <summary>The number of the jump that the actor can make now; 0 = none is left.</summary>
    private int NextJump()
    {
        if (type == JumpType.Infinite)
            return currentJump + 1;
        if (currentJump == 0)
        {
            if (multipleJumpNumber < 1)
                return 0;
            if (
                isGroundedWithJumpButtonUp
                || currentGraceFrame < graceFrames
                || (Controls == null && Body.IsOnSurface())
            )
                return 1;
            // A fall uses up the first jump: with multipleJumpNumber 2, an actor who fell gets
            // jump 2, and after it 0.
            return multipleJumpNumber >= 2 && !isJumpActive && canMultiJumpOutOfFall ? 2 : 0;
        }
        return currentJump < multipleJumpNumber ? currentJump + 1 : 0;
    }

    public override void OnBegin()
    {
        Restart();
        isGroundedWithJumpButtonUp = false;
        adjustedSpeed = GetAdjustedSpeed();
        Body.ApplySingleFrameVelocityAddition(Upwards(adjustedSpeed));
        // The direction is taken once at takeoff, and MovingState keeps to it. The cast drops
        // fractions, so 0.6 becomes 0.
        if (freezeHorizontalMovement)
            direction = (Direction.Horizontal)(int)(Controls?.horizontalAxis ?? controller.WantedWay.X);
        BeginClip();
        Actor.NotifyOfControllerJumping(currentJump);
    }

    public float GetAdjustedSpeed()
    {
        if (isWallJumpKickbackActive)
            return wallJumpSpeed;
        var higher = jumpHigherAtFasterSpeeds;
        float now = MathF.Abs(Body.properties.velocity.X);
        // With rows 5 → 14 and 10 → 16, moving at 7 gives 14 and at 12 gives 16; at 3 no row fits
        // and speed is used.
        return higher.isEnabled && (currentJump < 2 || higher.isEnabledForMultiJump)
            ? higher.heightForSpeed.FindLast(row => row.moveSpeedThreshhold <= now)?.jumpSpeed ?? speed
            : speed;
    }

    public void NotifyOfWallJump(int framesToFreeze, Direction.Horizontal kickbackDirection, float upwardSpeed)
    {
        (framesFrozenForWallJump, direction, wallJumpSpeed) = (framesToFreeze, kickbackDirection, upwardSpeed);
        // Set before ForceBegin, because GetAdjustedSpeed then returns wallJumpSpeed instead of
        // the usual speed.
        isWallJumpKickbackActive = true;
        currentJump = 0;
        ForceBegin();
    }

    public bool IsHorizontalMovementFrozen() => freezeHorizontalMovement || isWallJumpKickbackActive;

    public void StopFrozenHorizontalMovement()
    {
        if (freezeHorizontalMovement && Controls != null)
            direction = Direction.Horizontal.Neutral;
    }
}
