/*
 * Runs an actor's hold on a wall: sliding, climbing, hanging from an edge and jumping off.
 * StepMind drives it in a fixed order: FeelWalls sets the wall flags, CheckForWallCling decides
 * from them whether he holds on and answers the jump button, CatchEdge may snap him to an end of
 * the wall, and isClingingToWall then chooses between Cling and ToDefaultIfCurrent. Decide repeats
 * only CheckForWallCling, with the wall flags the last StepMind left. Three counters, lowered at
 * the end of StepMind, block a new hold or jump for a while and keep a jump possible shortly after
 * a hold.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor hold on to a wall against which he presses in the air.</summary>
public partial class WallClingState : KorruState
{
    public const string idString = "WallCling";

    /// <summary>The actor notices an edge that is at most this high above his head.</summary>
    private const float EdgeReach = 0.25f;

    /// <summary>Two jumps count as jumps off the same wall if they begin at most this far apart to the side.</summary>
    private const float SameWall = 0.6f;

    public RequireWallTag requireSpecificTagOnWalls = new();
    public WallJump wallJump = new();
    public WallClimb wallClimb = new();
    public LedgeGrab ledgeGrab = new();

    public bool enableClingWhileJumping;
    public bool willFaceWallOnCling = true,
        clingRequiresDirectionalHold = true,
        canDisengageWithDirectionalPress = true;

    /// <summary>0 = the actor never slides, and holds on only to climb or to hang.</summary>
    public float wallSlideSpeed = 1;

    public bool attacksReverseOnWall = true;
    public Animations animations = new();
    public bool faceAwayFromWallOnJump;

    public Substate substate;
    /// <summary>
    /// Worked out anew from false in each CheckForWallCling; later parts of StepMind may still
    /// change it.
    /// </summary>
    public bool isClingingToWall;

    /// <summary>In time steps (0.02 s).</summary>
    public int cooldownFrames = 20;
    public int currentClingCooldownFrame,
        currentJumpCooldownFrame,
        currentWallJumpGraceFrame;

    /// <summary>
    /// Set when the jump button makes the actor drop. It keeps CatchEdge from catching him again
    /// and lets IsClingAllowed pass only while the player presses into the wall.
    /// </summary>
    public bool isDropping;
    /// <summary>
    /// Points away from the wall last touched and stays so after contact ends, which gives a jump
    /// in the grace steps its direction.
    /// </summary>
    public Direction.Horizontal mostRecentWallJumpDirection;
    public JumpState? jumpState;
    public bool isAgainstRightWall,
        isAgainstLeftWall;
    public Collider? boxCollider;

    /// <summary>
    /// Where the actor last jumped off a wall; null once he has stood on the ground, bounced off somebody or held on to
    /// a ladder.
    /// </summary>
    private Vector2? _jumpedOffAt;

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = blockAutoChange.toDefaultOnLanding = false;
        boxCollider = Object.Find<Collider>();
        GetController();
    }

    public override void OnNewStateAdded(KorruState state)
    {
        if (state is JumpState { id: BaseJumpState.idString } jump)
            jumpState ??= jump;
    }

    // ---- questions

    private float UpSign => controller.UpSign();
    private float Height => Actor.Position.Y;

    /// <summary>The horizontal direction that the player presses now: -1, 0 or 1.</summary>
    private float PressedX => Controls?.horizontalAxis ?? 0;
    private bool IsHanging => substate == Substate.LedgeHanging;
    private bool IsAgainstWall => isAgainstLeftWall || isAgainstRightWall;
    /// <summary>
    /// With UpSign 1 and a jump off at (3, 5): at (3.2, 6) the wall is used up, at (3.2, 4.8) he
    /// may hold it again because he is lower, and at (3.7, 6) it counts as another wall.
    /// </summary>
    private bool IsWallUsedUp =>
        wallJump.needsAnotherWall
        && _jumpedOffAt is { } left
        && MathF.Abs(Actor.Position.X - left.X) < SameWall
        && (Height - left.Y) * UpSign > 0;
    private bool MayHoldNow => enableClingWhileJumping || !IsJumpActive();

    private int IntoWall =>
        isAgainstRightWall ? 1
        : isAgainstLeftWall ? -1
        : 0;

    public bool IsJumpActive() => (jumpState ??= Object.Find<JumpState>())?.IsJumpActive() == true;

    /// <summary>Whether the next jump leads off a wall.</summary>
    public bool IsWallJumpPossible() =>
        (wallJump.enableWallJump && currentWallJumpGraceFrame > 0) || IsHanging;

    public bool IsClingCooldownComplete() => currentClingCooldownFrame < 1;

    public bool IsJumpCooldownComplete() => currentJumpCooldownFrame < 1;

    public void ResetCooldownFrames() => currentClingCooldownFrame = currentJumpCooldownFrame = cooldownFrames;

    public bool IsPressingIntoWall()
    {
        if (!IsAgainstWall)
            return false;
        bool faces = (int)controller.direction.horizontal == IntoWall,
            isPressing = faces && (!clingRequiresDirectionalHold || controller.WantedWay.X == IntoWall);
        if (willFaceWallOnCling)
        {
            if (!faces && (isAgainstRightWall || controller.StateID() != DashState.idString))
                controller.Turn();
            isPressing = true;
        }
        return isPressing && (!clingRequiresDirectionalHold || PressedX != 0);
    }

    /// <summary>Turns the actor to the wall beside him if he shall face it. Returns whether he presses into the wall.</summary>
    private bool PressIntoWall() => IsPressingIntoWall();

    /// <summary>Whether the actor can take hold of the wall.</summary>
    public bool IsClingAllowed() =>
        IsClingCooldownComplete() && !IsWallUsedUp && (!isDropping || (IsAgainstWall && PressedX == IntoWall));

    public BufferZoneInfo GetBufferZoneInfo(float upSign, Direction.Vertical verticalDirection)
    {
        // Without climbing and ledge grab no edge is looked for; the default result reads as no
        // edge found and none passed.
        if (!wallClimb.enableClimbing && !ledgeGrab.enableLedgeGrab)
            return default;
        var own = Actor.slots.collider!;
        int end = -(int)verticalDirection;
        float move = Body.properties.velocity.Y * PhysicsManager.Instance.fixedDeltaTime * end;
        RaycastHelper.LedgeInfo Look(float offset) =>
            RaycastHelper.DetectLedgeOnWall(
                controller.direction.horizontal,
                (Direction.Vertical)(int)((int)verticalDirection * upSign),
                own,
                move,
                offset
            );
        var edge = Look(EdgeReach) is { didHit: true } near ? near : Look(offset: 0);
        if (!edge.didHit)
            return default;
        // With upSign 1, a wall's upper end at Y 5 and a box 2 high, end is 1 and the cutoff 5 - 1
        // = 4. At rest (move 0), a height of 4.1 is in the zone and 4 is not. For a lower end at Y
        // 0, end is -1 and the cutoff 0 + 1 = 1, so a height of 0.9 is in the zone.
        float cutoff = edge.hitY - own.Size.Y / 2 * upSign * end;
        return new(isLedgeDetected: true, isInBufferZone: (Height + move - cutoff) * upSign * end > 0, cutoff);
    }

    // ---- holding on, letting go and jumping off

    protected internal override void Decide()
    {
        if (isEnabled && controller.isEnabled)
            CheckForWallCling();
        else
            isClingingToWall = false;
    }

    public void CheckForWallCling()
    {
        isClingingToWall = false;
        if (
            controller.StateID() == KnockbackState.idString
            || controller.isStunned
            || (
                requireSpecificTagOnWalls.requiresSpecificTag
                && Body.properties.wallTag != requireSpecificTagOnWalls.tag
            )
        )
            return;
        if (IsAgainstWall)
            mostRecentWallJumpDirection = (Direction.Horizontal)(-IntoWall);
        // PressIntoWall can turn the actor, so it stands behind the tests for ground, cooldown and
        // jump state: an actor who fails one of these isn't turned by asking.
        if (
            !Body.IsOnSurface()
            && IsClingCooldownComplete()
            && (enableClingWhileJumping || controller.StateID() != BaseJumpState.idString)
            && PressIntoWall()
            && IsClingAllowed()
        )
        {
            isClingingToWall = true;
            currentWallJumpGraceFrame = wallJump.wallJumpGraceFrames;
        }
        // Comes after the decision above, because JumpOrDrop reads isClingingToWall, and both it
        // and LetGo may take the hold back.
        if (Controls is { isJumpButtonDownThisFrame: true })
            JumpOrDrop();
        if (IsCurrent && IsLettingGo())
            LetGo();
        if (isClingingToWall)
            isDropping = false;
    }

    private void JumpOrDrop()
    {
        // While hanging, only canLedgeJump counts; cooldown, grace and a used-up wall are ignored.
        // Otherwise contact isn't needed as long as the grace counter is at least 1.
        bool isAllowed =
            !Body.IsOnSurface()
            && (
                IsHanging
                    ? ledgeGrab.canLedgeJump
                    : wallJump.enableWallJump
                        && (IsAgainstWall || currentWallJumpGraceFrame >= 1)
                        && MayHoldNow
                        && !IsWallUsedUp
                        && IsJumpCooldownComplete()
            );
        // If the jump is refused, the same press lets go of the wall, but only where wall jumps
        // are off or the actor hangs. A jump that merely has to cool down doesn't cost him the
        // hold.
        if (isAllowed && (!wallJump.requireHorizontalPressForJump || IsPressingAway()))
            JumpOff();
        else if (isClingingToWall && (!wallJump.enableWallJump || IsHanging))
        {
            if (substate != Substate.None)
            {
                isDropping = true;
                jumpState?.BlockForFrame(); // for ten time steps
            }
            LetGo();
        }
    }

    private bool IsPressingAway() =>
        (PressedX == -1 && Body.CheckForWallContact(Direction.Horizontal.Right))
        || (PressedX == 1 && Body.CheckForWallContact(Direction.Horizontal.Left))
        || (currentWallJumpGraceFrame >= 1 && PressedX == (int)mostRecentWallJumpDirection);

    private void JumpOff()
    {
        if ((jumpState ??= Object.Find<JumpState>()) is not { } jump)
            return;
        if (faceAwayFromWallOnJump)
            controller.Turn();
        // A jump from an edge stores null, so needsAnotherWall doesn't bar the wall after it.
        _jumpedOffAt = IsHanging ? null : Actor.Position;
        currentJumpCooldownFrame = cooldownFrames;
        currentWallJumpGraceFrame = Math.Max(currentWallJumpGraceFrame, 1); // so that the jump state doesn't answer the same press of the button
        jump.NotifyOfWallJump(
            wallJump.wallJumpKickbackFrames,
            mostRecentWallJumpDirection,
            upwardSpeed: wallJump.speed
        );
        isClingingToWall = false;
    }

    /// <summary>
    /// Against a right wall (IntoWall 1), an input of 0 gives 0 and lets go if the hold is
    /// required, while 0.5 keeps it. The first test needs the full opposite press, -1.
    /// </summary>
    private bool IsLettingGo() =>
        (canDisengageWithDirectionalPress && IsAgainstWall && controller.WantedWay.X == -IntoWall)
        || (clingRequiresDirectionalHold && IsAgainstWall && controller.WantedWay.X * IntoWall <= 0);

    private void LetGo()
    {
        isClingingToWall = false;
        // Without the cooldown, the next check could take the same wall again at once. The default
        // of 20 steps is 0.4 s.
        currentClingCooldownFrame = cooldownFrames;
        ToDefaultIfCurrent();
    }

    // ---- each time step

    protected internal override void StepMind()
    {
        if (!isEnabled || Actor.currentAttack is { cancels.wallClinging: true })
        {
            currentWallJumpGraceFrame = currentClingCooldownFrame = currentJumpCooldownFrame = 0;
            isClingingToWall = false;
            ToDefaultIfCurrent();
            return;
        }
        if (
            controller.StateID() != FallingState.idString
            && controller is { isKnockbackActive: false, isStunned: false }
        )
            isDropping = false;
        if (Body.IsOnSurface() || controller.currentState is BounceState or LadderState)
            _jumpedOffAt = null;
        FeelWalls();
        CheckForWallCling();
        BufferZoneInfo top = GetBufferZoneInfo(UpSign, Direction.Vertical.Down),
            bottom = GetBufferZoneInfo(UpSign, Direction.Vertical.Up);
        CatchEdge(top, bottom);
        if (wallSlideSpeed == 0 && !wallClimb.enableClimbing && !IsHanging)
            isClingingToWall = false;
        // CheckForWallCling has reset the flag and may have refused the hold; a hang goes on
        // regardless until something such as LetGo ends the state.
        isClingingToWall |= IsCurrent && IsHanging;
        if (isClingingToWall)
            Cling(top, bottom);
        else
            ToDefaultIfCurrent();
        UpdateCooldownFrames();
    }

    private void FeelWalls()
    {
        var now = Body.properties;
        // When he doesn't move sideways, contact is probed as well, so a wall he is merely beside
        // is found. The sum counts: 2 of his own and -2 from outside are rest.
        bool rests = now.velocity.X + now.externalVelocity.X == 0;
        isAgainstLeftWall =
            now.isAgainstLeftWall || (rests && Body.CheckForWallContact(Direction.Horizontal.Left));
        isAgainstRightWall =
            now.isAgainstRightWall || (rests && Body.CheckForWallContact(Direction.Horizontal.Right));
    }

    private void CatchEdge(BufferZoneInfo top, BufferZoneInfo bottom)
    {
        if (IsCurrent || isDropping || !MayHoldNow || !IsClingCooldownComplete() || Body.IsOnSurface())
            return;
        if (!PressIntoWall() || !IsClingAllowed())
            return;
        float rise = Body.properties.velocity.Y * UpSign;
        if (top is { isLedgeDetected: true, isInBufferZone: false })
        {
            // While rising he may still get past the edge, so only a falling actor is caught.
            // Setting him to the cutoff brings his box level with the wall's end.
            if (rise >= 0)
                return;
            SetHeight(top.bufferCutoff);
            if (ledgeGrab.enableLedgeGrab)
                Hang();
        }
        else if (
            bottom is { isLedgeDetected: true, isInBufferZone: false }
            && wallClimb.enableClimbing
            && rise > 0
        )
            SetHeight(bottom.bufferCutoff);
    }

    private void SetHeight(float height) => Actor.SetPosition(Actor.Position with { Y = height });

    private void Hang()
    {
        Begin();
        if (!IsCurrent)
            return;
        Body.properties.isFalling = false;
        Show(Substate.LedgeHanging);
    }

    private void Cling(BufferZoneInfo top, BufferZoneInfo bottom)
    {
        // Refilled in each step of the hold, so the grace runs out only after the hold ends.
        currentWallJumpGraceFrame = wallJump.wallJumpGraceFrames;
        // The range of the actor's Y along the wall: the wall's height less his own. A wall from 0
        // to 6 and a box 2 high give 5 - 1 = 4. A wall 3 high gives 1, less than the box, so Climb
        // gets a velocity of 0. If an end isn't found, span is the box height and doesn't stop
        // him.
        float span =
            top.isLedgeDetected && bottom.isLedgeDetected
                ? UpSign * (top.bufferCutoff - bottom.bufferCutoff)
                : boxCollider!.Size.Y;
        bool isPastBottom = bottom.isInBufferZone && span >= 0 && wallClimb.enableClimbing;
        if (
            !IsCurrent
            && MayHoldNow
            && controller.StateID() != LadderState.idString
            && IsClingCooldownComplete()
            && !top.isInBufferZone
            && !isPastBottom
        )
        {
            // Show ignores a substate that is already set, so a leftover Stopped would keep its
            // clip from playing.
            if (substate == Substate.Stopped)
                substate = Substate.None;
            Begin();
            Body.SetVelocityX(0);
        }
        if (!IsCurrent)
            return;
        controller.aerialPeak = Height;
        // Must come before Climb: with climbing enabled, Slide sets the vertical speed to 0, and
        // Climb then puts in its own.
        Slide();
        if (wallClimb.enableClimbing && Controls is { verticalAxis: not 0 and var up })
            Climb(
                top,
                bottom,
                velocity: span < boxCollider!.Size.Y ? 0 : UpSign * up * wallClimb.climbSpeed,
                up
            );
        else if (
            wallClimb.enableClimbing
            && !top.isInBufferZone
            && substate is Substate.None or Substate.Climbing
        )
            Show(Substate.Stopped);
    }

    private void Slide()
    {
        bool rests = wallClimb.enableClimbing || IsHanging;
        if (!rests && wallSlideSpeed == 0)
            return;
        Body.FreezeGravityForSingleFrame();
        Body.SetVelocityY(rests ? 0 : -UpSign * wallSlideSpeed);
        if (!rests)
            Show(Substate.Sliding);
    }

    private void Climb(BufferZoneInfo top, BufferZoneInfo bottom, float velocity, float up)
    {
        // With up 1 and climbSpeed 5, a step of 0.02 s leads from 4.95 to 5.05. That is past a
        // cutoff of 5, so he is set to 5 and stopped instead of climbing off the wall. Contact
        // with a ceiling rules this snap out.
        float next = Height + velocity * PhysicsManager.Instance.fixedDeltaTime;
        if (
            top.isLedgeDetected
            && (next - top.bufferCutoff) * UpSign > 0
            && !Body.CheckForCeilingFloorContact((Direction.Vertical)(int)UpSign, willDetectWithMargin: true)
        )
        {
            SetHeight(top.bufferCutoff);
            if (ledgeGrab.enableLedgeGrab)
                Hang();
            velocity = 0;
        }
        else if (bottom.isLedgeDetected && (next - bottom.bufferCutoff) * UpSign < 0)
        {
            SetHeight(bottom.bufferCutoff);
            velocity = 0;
        }
        Body.SetVelocityY(velocity);
        // Pressing up while hanging keeps the hang; pressing down turns it back into climbing.
        if (!IsHanging || up < 0)
            Show(Substate.Climbing);
    }

    /// <summary>
    /// Runs last in StepMind, so a counter set to 20 during the step stands at 19 when it ends.
    /// </summary>
    public void UpdateCooldownFrames()
    {
        currentClingCooldownFrame = Math.Max(currentClingCooldownFrame - 1, 0);
        currentJumpCooldownFrame = Math.Max(currentJumpCooldownFrame - 1, 0);
        currentWallJumpGraceFrame = Math.Max(currentWallJumpGraceFrame - 1, 0);
    }

    // ---- clips, beginning and end

    private void Show(Substate now)
    {
        // An unchanged substate must not start its clip over in each step.
        if (now == substate)
            return;
        substate = now;
        if (!Actor.IsAttacking())
            PlayAnimationForSubstate();
    }

    public override void PlayAnimationForSubstate() =>
        PlaySecondaryAnimation(
            substate switch
            {
                Substate.Stopped => animations.climbWallStopped,
                Substate.Climbing => animations.climbWallMoving,
                Substate.LedgeHanging => animations.ledgeHang,
                _ => animation,
            }
        );

    public override void OnBegin()
    {
        if (Actor.currentAttack is { canceledBy.onWallCling: true } attack)
            attack.Cancel();
    }

    public override void OnEnded()
    {
        isClingingToWall = false;
        substate = Substate.None;
    }

    public override void OnStateChanged()
    {
        OnEnded();
        // If a dash has taken over, both cooldowns start, so it can't pass straight back into a
        // hold or a wall jump.
        if (controller.StateID() == DashState.idString)
            ResetCooldownFrames();
    }
}
