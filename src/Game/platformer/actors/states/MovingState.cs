/*
 * Turns the wanted direction into speed, acceleration and deceleration for the body, at each time
 * step and for each axis. UpdateMovement calls ApplyMovement, which leaves the body alone if
 * another state moves it, then picks walking or running and goes on to Move or SlowDown. It also
 * works while another state is current, for example in a jump or a crouch, so it checks the
 * controller's state before changing animation or state. currentMoveType and isSlowingDownFromRun
 * carry the run from one step to the next.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Walking and running.</summary>
public sealed class MovingState : KorruState
{
    public const string idString = "Moving";
    /// <summary>
    /// About 1 / √2: at speed 20 each axis gets 14.14, which together make about 20 again.
    /// </summary>
    private const float Diagonal = 0.707f;

    public enum MoveType
    {
        Walking,
        Running,
    }

    public enum MovementAxis
    {
        Horizontal,
        Vertical,
    }

    public sealed class MovementSpeed
    {
        public float speed = 20;

        /// <summary>How much the speed changes at each time step (0.02 s); 0 = at once.</summary>
        public float acceleration,
            deceleration;
    }

    public sealed class RunProperties
    {
        public bool canRun,
            canInitiateInAir;
        public string runAnimation = "";
    }

    public sealed class FootstepSounds
    {
        public bool useFootstepSounds;
        public float durationBetweenFootsteps = 0.35f,
            footstepVolume = 0.125f;
        public List<FootstepSoundWithTag> sounds = [];
        public float timeSinceLastFootstep;
    }

    public sealed class FootstepSoundWithTag
    {
        public string surfaceTag = "Terrain",
            sound = "";
    }

    public MovementSpeed movementProperties = new();

    public MovementSpeed runProperties = new();
    public RunProperties runSettings = new();

    /// <summary>Whether the actor also moves up and down.</summary>
    public bool canMoveVertically;
    public bool willMaintainSpeedOnDiagonal = true;
    public FootstepSounds footstepSounds = new();

    /// <summary>The direction in which the actor always runs, whatever the player presses; neutral = the player decides.</summary>
    public Direction.Horizontal autorun;
    public JumpState? jumpState;
    public MoveType currentMoveType;
    public bool isSlowingDownFromRun;

    protected override void Awake()
    {
        id = idString;
        isConcurrent = doesTurnAnimationHavePriority = willAllowDirectionChange = true;
        blockAutoChange.toDefaultOnLanding = blockAutoChange.toFalling = false;
        jumpState = Object.Find<JumpState>();
        GetController();
    }

    public override void OnNewStateAdded(KorruState state)
    {
        // Keeps a jump state found earlier, and takes a new one only if it has the common jump id.
        if (state is JumpState { id: BaseJumpState.idString } jump)
            jumpState ??= jump;
    }

    public override void UpdateMovement()
    {
        ApplyMovement(
            autorun != Direction.Horizontal.Neutral ? (int)autorun : controller.WantedWay.X,
            MovementAxis.Horizontal
        );
        if (canMoveVertically)
            ApplyMovement(controller.WantedWay.Y, MovementAxis.Vertical);
        if (footstepSounds.useFootstepSounds && IsCurrent && Body.IsOnSurface())
            CheckFootstepSounds();
    }

    public void ApplyMovement(float inputDirection, MovementAxis movementAxis)
    {
        // An attack can lock movement on the ground and in the air separately. A locked actor
        // isn't stopped dead but goes through SlowDown.
        bool isLocked = IsLockedForAttack(
            Body.IsOnSurface() ? Attack.ActionType.GroundMoving : Attack.ActionType.AirMoving
        );
        string state = controller.StateID();
        if (
            state == StairClimbingState.idString
            || controller.currentState is { blockMovingStateMovement: true }
        )
            return;
        // Comes before the test for dash, knockback and stun, so the run button is followed during
        // those too and the right type is set when they end.
        ChooseMoveType(inputDirection);
        if (
            controller is { isDashing: true } or { isKnockbackActive: true } or { isStunned: true }
            || state == WallClingState.idString
        )
            return;
        // The input is ignored here: the direction stored in the jump drives the actor, also while
        // he falls afterwards.
        if (
            jumpState is { } jump
            && state is BaseJumpState.idString or FallingState.idString
            && jump.IsHorizontalMovementFrozen()
        )
        {
            ApplyHorizontalJump(jump);
            return;
        }
        var (speed, acceleration, deceleration) = ChooseSpeed();
        // While he slows down from a run, even a held direction doesn't drive him; Move takes over
        // again once he is down to walking speed.
        if (inputDirection != 0 && !isLocked && !controller.IsOveriddenByCrouch() && !isSlowingDownFromRun)
            Move(inputDirection, movementAxis, speed, acceleration, deceleration);
        else
            SlowDown(state, movementAxis, deceleration);
    }

    private float SpeedX => MathF.Abs(Body.properties.velocity.X);

    private void ChooseMoveType(float inputDirection)
    {
        if (runSettings.canRun && Controls is { isRunButtonDown: true })
        {
            // A run that has begun goes on in the air, but starting one there needs
            // canInitiateInAir.
            if (Body.IsOnSurface() || runSettings.canInitiateInAir || currentMoveType == MoveType.Running)
            {
                isSlowingDownFromRun = false;
                // Plays the run animation only at the change from walking, or it would start anew
                // at each step.
                if (
                    inputDirection != 0
                    && currentMoveType != MoveType.Running
                    && Body.IsOnSurface()
                    && IsCurrent
                )
                    PlaySecondaryAnimation(runSettings.runAnimation);
                currentMoveType = MoveType.Running;
            }
        }
        else
        {
            // With walking speed 20, letting go of the button at 28 on the ground starts the
            // slowdown, and it lasts until the speed is 20 or less. In the air he just counts as
            // walking.
            if (currentMoveType == MoveType.Running && SpeedX > movementProperties.speed && Body.IsOnSurface())
            {
                isSlowingDownFromRun = true;
                PlayAnimation();
            }
            currentMoveType = MoveType.Walking;
        }
        if (SpeedX <= movementProperties.speed)
            isSlowingDownFromRun = false;
    }

    private (float Speed, float Acceleration, float Deceleration) ChooseSpeed()
    {
        bool runs = currentMoveType == MoveType.Running;
        var way = runs ? runProperties : movementProperties;
        // The deceleration stays that of the run during the slowdown, though speed and
        // acceleration are already those of walking.
        float speed = way.speed,
            acceleration = way.acceleration,
            deceleration = (runs || isSlowingDownFromRun ? runProperties : movementProperties).deceleration;
        if (canMoveVertically && willMaintainSpeedOnDiagonal && controller.WantedWay is { X: not 0, Y: not 0 })
            (speed, acceleration) = (speed * Diagonal, acceleration * Diagonal);
        // Comes after the diagonal factor, so the crouch's speed replaces the reduced one. Zero
        // acceleration means that it is reached at once.
        if (controller.currentState is CrouchState { isSkidComplete: true } crouch)
        {
            speed = crouch.moveSpeed;
            if (!crouch.allowAccelerationOnMove)
                acceleration = deceleration = 0;
        }
        return (speed, acceleration, deceleration);
    }

    private void Move(
        float input,
        MovementAxis movementAxis,
        float speed,
        float acceleration,
        float deceleration
    )
    {
        if (movementAxis == MovementAxis.Horizontal)
            controller.FaceDirection(input > 0 ? Direction.Horizontal.Right : Direction.Horizontal.Left);
        // Arms SlowDown, which goes to the default state only while hasEnded is false.
        hasEnded = false;
        // The body moves below even if the animation may not start, as in a jump.
        if (CanPlayAnimation(movementAxis))
            Begin();
        if (Actor.currentAttack is { canceledBy.onMove: true } attack)
            attack.Cancel();
        var now = Body.properties;
        // The acceleration has the sign of the input, the deceleration is a plain amount: input -1
        // with 2 and 3 gives -2 and 3.
        if (movementAxis == MovementAxis.Horizontal)
        {
            Body.MoveX(speed * input);
            (now.acceleration.X, now.deceleration.X) = (acceleration * input, MathF.Abs(deceleration * input));
        }
        else
        {
            Body.MoveY(speed * input);
            (now.acceleration.Y, now.deceleration.Y) = (acceleration * input, MathF.Abs(deceleration * input));
        }
    }

    private void SlowDown(string state, MovementAxis movementAxis, float deceleration)
    {
        var now = Body.properties;
        // Only the horizontal axis decides when moving ends; the vertical one just stops
        // accelerating.
        if (movementAxis == MovementAxis.Vertical)
        {
            (now.acceleration.Y, now.deceleration.Y) = (0, deceleration);
            return;
        }
        (now.acceleration.X, now.deceleration.X) = (0, deceleration);
        // Waits until the actor has come to rest. One who can't move vertically must also be on a
        // surface, so a standstill in the air ends nothing.
        if (now.velocity.X != 0 || !(Body.IsOnSurface() || canMoveVertically))
            return;
        // The states listed here stay current when the actor stands still; going to the default
        // state would break them off.
        if (
            !hasEnded
            && !controller.isKnockbackActive
            && state
                is not (
                    LadderState.idString
                    or StairClimbingState.idString
                    or CrouchState.idString
                    or PushingState.idString
                    or LandingState.idString
                )
        )
            ToDefault();
        End();
    }

    /// <summary>
    /// On the ground, walking starts the animation; in the air only an actor who moves vertically
    /// gets it, through the horizontal axis. The ids keep the state from restarting itself or
    /// replacing a state with its own animation.
    /// </summary>
    public bool CanPlayAnimation(MovementAxis movementAxis) =>
        (
            Body.IsOnSurface()
                ? !canMoveVertically || movementAxis == MovementAxis.Horizontal
                : canMoveVertically && movementAxis == MovementAxis.Horizontal
        )
        && controller.StateID()
            is not (
                idString
                or BaseJumpState.idString
                or LadderState.idString
                or CrouchState.idString
                or PushingState.idString
            );

    /// <summary>
    /// Uses walking speed even after a run. With acceleration and deceleration at 0 the speed
    /// applies at once.
    /// </summary>
    public void ApplyHorizontalJump(JumpState jump)
    {
        float speed = movementProperties.speed * (int)jump.direction;
        var now = Body.properties;
        now.TargetVelocity.X = speed;
        Body.MoveX(speed);
        now.acceleration.X = now.deceleration.X = 0;
    }

    public void CheckFootstepSounds()
    {
        footstepSounds.timeSinceLastFootstep += Clock.StepSeconds;
        // With 0.35 s between footsteps and steps of 0.02 s, a sound is due at the 18th step, at
        // 0.36 s. The time starts over even if no sound fits the surface.
        if (footstepSounds.timeSinceLastFootstep < footstepSounds.durationBetweenFootsteps)
            return;
        footstepSounds.timeSinceLastFootstep = 0;
        if (footstepSounds.sounds.Find(step => step.surfaceTag == Body.properties.surfaceTag) is { } found)
            Actor.PlaySound(found.sound, footstepSounds.footstepVolume);
    }

    public override void PlayAnimationForSubstate()
    {
        if (currentMoveType == MoveType.Running && runSettings.runAnimation.Length > 0)
            PlaySecondaryAnimation(runSettings.runAnimation);
        else
            PlayAnimation();
    }

    /// <summary>
    /// As the state starts out walking, a held run button counts as a change at the next step, and
    /// ChooseMoveType then plays the run animation.
    /// </summary>
    public override void OnBegin() => (currentMoveType, isSlowingDownFromRun) = (MoveType.Walking, false);

    public override void OnEnded()
    {
        OnBegin();
        footstepSounds.timeSinceLastFootstep = 0;
    }

    public override void OnStateChanged()
    {
        if (controller.StateID() == LadderState.idString)
            End();
    }
}
