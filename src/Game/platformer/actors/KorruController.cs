/*
 * Keeps track of the one state an actor is in and moves him on to the next. States register
 * through AddState, and the changes made here go through SetState, which may refuse them.
 * ReadInput fills the wanted direction, Decide handles dropping through a platform, and
 * StepMovement checks for landing and falling before it lets the current state and then the
 * concurrent ones move the body. Landing depends on aerialPeak, which FollowPeak updates in each
 * of these steps. While isKnockbackActive is set, SetStateToDefault does nothing, so whoever ends
 * a knockback must clear the flag first.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Leads an actor through his states.</summary>
public partial class KorruController : Stepped
{
    /// <summary>
    /// The count starts at this cap, so an actor who has not yet held a ladder counts as long off
    /// it.
    /// </summary>
    private const int MostStepsSinceLadder = 10;

    /// <summary>Only a fall of at least this height ends in a landing.</summary>
    private const float LowestFall = 0.125f;

    public Slots slots = new();
    public Animations animations = new();
    public TurnAnimations turnAnimations = new();
    public AudioClips audioClips = new();
    public bool isTurningAllowed = true;

    /// <summary>
    /// The body's highest speed of falling once this controller takes over; 0 = the highest speed stays as it was.
    /// </summary>
    public float overrideMaxFallSpeed;

    public bool willPausePhysicsOnEnable;

    /// <summary>How many seconds the stun after a long fall lasts.</summary>
    public float stunDuration = 1;

    /// <summary>The height from which the actor's fall is measured.</summary>
    public float aerialPeak;

    /// <summary>How many time steps (0.02 s) ago the actor let go of a ladder, counted up to 10.</summary>
    public int framesSinceDrop = MostStepsSinceLadder;

    public ref int StepsSinceLadder => ref framesSinceDrop;
    public bool isEnabled = true,
        isTurning;

    /// <summary>
    /// While this is set, the states' own animation methods play nothing, and an attack is blocked
    /// unless canAttackThroughOverridingAnimation is set as well.
    /// </summary>
    public bool isOverridingAnimationInProgress;

    /// <summary>True while a blow throws the actor back, and he can't be steered.</summary>
    public bool isKnockbackActive;

    public bool isStunned;

    public Vector2 axis;

    /// <summary>The direction in which the player or the AI wants the actor to move.</summary>
    public ref Vector2 WantedWay => ref axis;
    public bool isDashing;
    public KorruState? currentState,
        previousState;

    public Direction direction = new();
    public BounceState? bounceState;
    public GroundPoundState? groundPoundState;

    /// <summary>For how many time steps (0.02 s) the actor has been falling.</summary>
    public int currentFallFrame;
    /// <summary>
    /// AddState keeps ids unique within each of these two lists, not across both.
    /// </summary>
    public readonly List<KorruState> states = [];
    public readonly List<KorruState> concurrentStates = [];
    /// <summary>
    /// Null until Awake has created them. SetStateToDefault passes one of the two on unchecked, so
    /// it mustn't run earlier.
    /// </summary>
    public KorruState defaultState = null!,
        fallingState = null!;
    public MovingState? movingState;
    public LandingState? landingState;
    public bool canAttackThroughOverridingAnimation;

    private StepRoutines Routines => PhysicsManager.Instance.Routines;

    protected override void Awake()
    {
        // Without this, an actor placed at height 50 who lands in his first step would seem to
        // have fallen 50 units, because Land runs before FollowPeak.
        aerialPeak = Position.Y;
        // The actor must be found first, since the lookups of body, input and figure start from
        // his object.
        slots.actor ??= Object.FindInParents<KorruActor>();
        slots.physicsObject ??= slots.actor?.Object.Find<KorruPhysics>();
        slots.input ??= slots.actor?.Object.Find<KorruInput>();
        slots.anim ??= slots.actor?.Object.FindBelow<Figure>();
        movingState = Object.Find<MovingState>();
        landingState = Object.Find<LandingState>();
        defaultState = Object.Add(new DefaultState { animation = animations.defaultAnimation });
        fallingState = Object.Add(new FallingState { animation = animations.fallingAnimation });
        Object.Add(new DeathState { animation = animations.deathAnimation, audioClip = audioClips.deathClip });
        // A scale of 0 or more faces right; a negative scale or a missing actor gives left.
        direction.horizontal = slots.actor is { Object.LocalScale.X: >= 0 }
            ? Direction.Horizontal.Right
            : Direction.Horizontal.Left;
    }

    protected override void Start() => SetState(defaultState, canInterruptSelf: false);

    // ---- the states

    public void AddState(KorruState state)
    {
        var list = state.isConcurrent ? concurrentStates : states;
        if (list.Exists(known => known.id == state.id))
            return;
        list.Add(state);
        // The new state is already in its list, so it is also told of itself. OnNewStateAdded
        // mustn't add to the list being walked, because ForEach throws when its list changes.
        concurrentStates.ForEach(known => known.OnNewStateAdded(state));
        states.ForEach(known => known.OnNewStateAdded(state));
        bounceState ??= state as BounceState;
        groundPoundState ??= state as GroundPoundState;
    }

    public string StateID() => currentState?.id ?? "";

    /// <summary>
    /// Makes the state current, or returns silently if the change is refused. A caller that relies
    /// on the change has to look at currentState afterwards.
    /// </summary>
    public void SetState(KorruState state, bool canInterruptSelf)
    {
        bool isKnockback = state.id == KnockbackState.idString;
        if (isKnockback && currentState is { isKnockbackEnabled: false })
            return;
        // A crouch that can't be left yet holds against every change, knockback included.
        if (currentState is CrouchState crouch && !crouch.CanExitCrouch())
            return;
        if (
            slots.actor is { isDead: true }
            || !state.isEnabled
            || (state == currentState && !canInterruptSelf)
        )
            return;
        state.hasEnded = false;
        (previousState, currentState) = (currentState, state);
        if (previousState != null)
        {
            // Only a knockback ends the previous state. Other changes merely notify it, which is
            // why a concurrent jump can go on rising under a new state.
            if (isKnockback)
            {
                isKnockbackActive = true;
                previousState.End();
            }
            // currentState is already the new state here, so the old one can read StateID() to
            // learn what replaced it. A state that restarts itself gets this call before its own
            // OnBegin.
            previousState.OnStateChanged();
        }
        if (!state.IsTurnAnimationOverriding())
            CancelTurn();
        slots.actor?.OnStateChanged(state);
        slots.actor?.OnStateEntered(state);
        slots.actor?.OnStateExited(previousState);
        state.OnBegin();
        if (!isKnockback)
            slots.actor?.PlaySound(state.audioClip);
        // A running attack forces the call even for states that choose their own clips, because
        // PlayAnimation prefers the clip of an active attack. During a knockback, only the
        // knockback's own clip may start.
        if (
            (state.willPlayAnimationOnBegin || slots.actor?.currentAttack != null)
            && (!isKnockbackActive || isKnockback)
        )
            state.PlayAnimation();
    }

    public virtual void SetStateToDefault(
        bool canInterruptSelf,
        bool disallowFallingState,
        bool allowTransitionFromDeath
    )
    {
        if (
            slots.actor is { Object.ActiveInHierarchy: false }
            || (StateID() == DeathState.idString && !allowTransitionFromDeath)
            || isKnockbackActive
        )
            return;
        // Falling needs a body with gravity, no surface beneath it and no free vertical movement.
        // If one of these is missing, or there is no body, the default state is chosen.
        bool falls =
            !disallowFallingState
            && slots.physicsObject is { gravitySettings.usesGravity: true } body
            && !body.IsOnSurface()
            && movingState is not { canMoveVertically: true };
        SetState(falls ? fallingState : defaultState, canInterruptSelf);
    }

    /// <summary>
    /// Ends the states but leaves currentState as it is; BeginAnew and SetToDead choose the next
    /// one afterwards.
    /// </summary>
    public void EndAllStates()
    {
        isOverridingAnimationInProgress = canAttackThroughOverridingAnimation = false;
        CancelTurn();
        Routines.StopAll(this);
        states.ForEach(static state => state.End());
        concurrentStates.ForEach(static state => state.End());
    }

    public void BeginAnew()
    {
        EndAllStates();
        // The knockback flag has to be cleared before SetStateToDefault below, which returns early
        // while it is set.
        isDashing = isKnockbackActive = isStunned = false;
        // Ending a jump doesn't clear a buffered press, which could otherwise make the actor jump
        // right after the restart.
        Object.Find<JumpState>()?.ForgetPress();
        slots.physicsObject?.EnableOneWayPlatforms();
        SetStateToDefault(canInterruptSelf: true, disallowFallingState: true, allowTransitionFromDeath: true);
    }

    public void SetToDead()
    {
        EndAllStates();
        slots.physicsObject?.ClearForces();
        if (StateID() != DeathState.idString)
            Object.Find<DeathState>()?.Begin();
    }

    /// <summary>
    /// The change of state only works once the actor's isDead is cleared, because SetState refuses
    /// a dead actor. A physics object is required.
    /// </summary>
    public void SetToAlive()
    {
        SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: true
        );
        slots.physicsObject!.isEnabled = true;
    }

    public void Knockback(Direction.Horizontal horizontal)
    {
        if (Object.Find<KnockbackState>() is not { } knockback)
            return;
        // Must be set before Begin, which runs the state's OnBegin at once.
        knockback.knockbackDirection = horizontal;
        knockback.Begin();
    }

    public void PlayDamagedSound()
    {
        if (Object.Find<KnockbackState>() is { } knockback)
            slots.actor?.PlaySound(knockback.audioClip);
    }

    public void OnAttackComplete(Attack attack) => currentState?.OnAttackComplete(attack);

    public bool IsOverridingAnimationBlockingAttack() =>
        isOverridingAnimationInProgress && !canAttackThroughOverridingAnimation;

    public bool IsOveriddenByCrouch() => currentState is CrouchState crouch && !crouch.WillAllowMovement();

    /// <summary>
    /// A scale of 2 gives 1; a scale of 0 or -2, or a missing body, gives -1, since comparing null
    /// with 0 is false.
    /// </summary>
    public float GravityScaleMultiplier() => slots.physicsObject?.GravityScale() > 0 ? 1 : -1;

    /// <summary>1 while things fall down, -1 while they fall up.</summary>
    public float UpSign() => GravityScaleMultiplier();

    public int GetCurrentFallFrame() => currentFallFrame;

    /// <summary>Sets the direction in which the actor is steered: -1, 0 or 1 for each axis.</summary>
    public void SetAxis(Vector2 way) => WantedWay = way;

    // ---- each time step

    protected internal override void ReadInput()
    {
        // Without an input slot, the direction last given to SetAxis stays in force.
        if (slots.input is { } input)
            WantedWay = new(input.horizontalAxis, input.verticalAxis);
    }

    protected internal override void Decide()
    {
        if (
            slots is { input: { isJumpButtonDownThisFrame: true, verticalAxis: -1 }, physicsObject: { } body }
            && body.IsOnSurface()
        )
            DropThroughOneWayPlatform();
    }

    protected internal override void StepMovement()
    {
        if (!isEnabled || slots.actor is not { isDead: false, timeStop.isTimeStopped: false })
            return;
        // Comes first so that a landing or fall noticed in this step already decides which state
        // moves the actor below.
        ApplyPhysicsObjectFlags();
        if (currentState is { isEnabled: true })
            currentState.UpdateMovement();
        // The index loop tolerates a state being added during UpdateMovement, where foreach would
        // throw. The current state is skipped because it has just moved: a jump can be both
        // current and concurrent.
        for (int i = 0; i < concurrentStates.Count; i++)
            if (concurrentStates[i] is { isEnabled: true } state && state != currentState)
                state.UpdateMovement();
    }

    private void ToDefault() =>
        SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );

    private bool MovesFreely => movingState is { canMoveVertically: true };

    public virtual void ApplyPhysicsObjectFlags()
    {
        if (slots.physicsObject is not { } body)
            return;
        // The second case catches a jump that is past its first step but still on a surface.
        // Comparing the exact id leaves out jumps registered under another name.
        if (
            body.DidLandThisFrame()
            || (
                currentState is BaseJumpState jump
                && jump.CanEnd()
                && jump.id == BaseJumpState.idString
                && body.IsOnSurface()
            )
        )
            Land(body);
        // Must follow Land: on a surface it sets the peak to the present height, and Land would
        // then measure a fall of 0.
        FollowPeak(body);
        // May ask again in each step of a fall, because SetState ignores a state that is already
        // current.
        if (
            body.properties.isFalling
            && !isKnockbackActive
            && currentState is not { blockAutoChange.toFalling: true }
            && (StateID() != MovingState.idString || !MovesFreely)
        )
            ToDefault();
        currentFallFrame = body.properties.isFalling ? currentFallFrame + 1 : 0;
        StepsSinceLadder = Math.Min(StepsSinceLadder + 1, MostStepsSinceLadder);
    }

    private void Land(KorruPhysics body)
    {
        // The absolute value also covers falling upwards. From a peak of 3 to a height of 2.9 the
        // fall is 0.1, below LowestFall, so no landing state begins, but the steps after this
        // check still run.
        float fallen = MathF.Abs(aerialPeak - Position.Y);
        if (fallen > LowestFall)
            if (
                body.GetSurfaceTag() == TagLayerHelper.Tag_Name.Stairs
                && Object.Find<StairClimbingState>() is { } stairs
            )
                stairs.Begin();
            else if (
                landingState != null
                && !MovesFreely
                && !isKnockbackActive
                && StateID() is not (DefaultState.idString or GroundPoundState.idString)
            )
            {
                landingState.CheckStun(fallen);
                landingState.Begin();
            }
        Object.Find<JumpState>()?.StopFrozenHorizontalMovement();
        // Reads currentState anew, so a landing or stair state begun above is judged by its own
        // flag, which is true unless the state clears it.
        if (!isKnockbackActive && currentState is not { blockAutoChange.toDefaultOnLanding: true })
            ToDefault();
    }

    private void FollowPeak(KorruPhysics body)
    {
        // On ladders and walls the peak follows the actor, so a later fall is measured from where
        // he lets go. In the air it keeps the highest point, or the lowest while gravity is
        // reversed.
        if (body.IsOnSurface() || StateID() is LadderState.idString or WallClingState.idString)
        {
            aerialPeak = Position.Y;
            // Ends the falling state on a surface even when no landing was reported.
            if (StateID() == FallingState.idString)
                ToDefault();
        }
        else
            aerialPeak =
                body.GravityScale() > 0
                    ? MathF.Max(aerialPeak, Position.Y)
                    : MathF.Min(aerialPeak, Position.Y);
    }
}
