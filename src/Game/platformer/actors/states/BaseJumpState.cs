/*
 * Carries a jump from the press of the button to its crest. Decide buffers presses and begins the
 * state, OnBegin resets the counters and starts the clip routine, and UpdateMovement then adds
 * upward speed in each step until the button is released, the time is up or a ceiling is hit. The
 * state is concurrent, so the rise goes on while another state is current. isJumpActive marks the
 * rise itself, while substate selects the clip and, once cresting, allows the hangtime.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A jump.</summary>
public class BaseJumpState : KorruState
{
    public const string idString = "BaseJump";

    public enum JumpType
    {
        Finite,
        Infinite,
        None,
    }

    public enum Substate
    {
        Starting,
        Body,
        Cresting,
    }

    public sealed class Animations
    {
        public string startingJump = "",
            jumpBody = "",
            crestingJump = "";
    }

    public bool killJumpOnCeilingHit = true;

    /// <summary>
    /// Register copies this into adjustedSpeed, which Rise uses, so a later change here has no
    /// effect on the rise.
    /// </summary>
    public float speed = 12;

    /// <summary>
    /// An early release is remembered but waits for this count: with 12, a button let go in step 3
    /// still gives 12 steps of upward speed.
    /// </summary>
    public int minFrames = 12;

    /// <summary>
    /// The step that reaches this count crests without adding speed, so 15 gives 14 rising steps
    /// while the button is held.
    /// </summary>
    public int maxFrames = 15;

    /// <summary>
    /// For how many steps the actor hovers after the crest, counted only once he has stopped moving
    /// up.
    /// </summary>
    public int hangtimeFrames;

    /// <summary>A press of the button still counts if the actor lands within this many seconds.</summary>
    public float buttonBufferDuration = 0.1f;
    public Animations animations = new(),
        secondaryAnimations = new(),
        wallJumpAnimations = new();

    public Substate substate;

    public Direction.Horizontal direction;
    public bool isGroundedWithJumpButtonUp,
        hasReleasedButtonSinceJump;

    /// <summary>For how many more time steps the actor flies away from a wall, whatever the player presses.</summary>
    public int framesFrozenForWallJump;

    public int currentJumpFrame;

    public int currentHangtimeFrame;

    /// <summary>
    /// Values below 2 select the clips of the first jump, higher ones the secondary clips, unless a
    /// wall jump's kickback is active.
    /// </summary>
    public int currentJump;

    public bool isJumpActive;

    public float adjustedSpeed;

    public bool isWallJumpKickbackActive;
    /// <summary>
    /// Seconds since the buffered press; compared with buttonBufferDuration.
    /// </summary>
    public float currentButtonBuffer;

    public bool isJumpBuffered;

    /// <summary>True when the jump button was pressed while a blow threw the actor back.</summary>
    protected bool wasThrownBackAtPress;

    /// <summary>For how many more time steps no jump may begin, and the number from which this counts down.</summary>
    public int currentBlockForFrames,
        maxBlockForFrames = 10;

    private StepRoutine? _routine;

    protected override void Awake() => Register(idString);

    protected void Register(string name)
    {
        id = name;
        isConcurrent = true;
        // JumpRoutine picks the clips itself, so SetState needn't. Clearing the two block flags
        // lets the controller change to falling or default while this state is current.
        willPlayAnimationOnBegin = blockAutoChange.toDefaultOnLanding = blockAutoChange.toFalling = false;
        adjustedSpeed = speed;
        GetController();
    }

    public bool IsJumpActive() => isJumpActive;

    public bool CanEnd() => currentJumpFrame > 1;

    public void BlockForFrame() => currentBlockForFrames = maxBlockForFrames;

    public void ForgetPress() => isJumpBuffered = false;

    public void OnBounce() => currentJump = 1;

    public void OnLadderExit() => currentJump = 0;

    protected Vector2 Upwards(float speed) => new(0, speed * controller.UpSign());

    // ---- wanting to jump

    protected internal override void Decide()
    {
        if (TimeStandsStill() || !controller.isEnabled)
            return;
        // Runs before the attempt to begin, so a press in the air that CanInitiate refuses is
        // already stored and tried again in the next steps.
        CheckJumpBuffer();
        if (IsWanted())
            Begin(canInterruptSelf: true);
        // Stays set until the next jump, so pressing the button again in the air can't prolong
        // this one.
        if (isJumpActive && Controls is { isJumpButtonDown: false })
            hasReleasedButtonSinceJump = true;
    }

    protected virtual bool IsWanted() => Controls is { isJumpButtonDownThisFrame: true } || isJumpBuffered;

    public void CheckJumpBuffer()
    {
        if (!isJumpBuffered)
        {
            wasThrownBackAtPress = controller.isKnockbackActive;
            if (
                Controls is { isJumpButtonDownThisFrame: true }
                && (wasThrownBackAtPress || !Body.IsOnSurface())
            )
                (isJumpBuffered, currentButtonBuffer) = (true, 0);
            return;
        }
        if (controller.isKnockbackActive && Controls is { isJumpButtonDown: true })
            return; // a press is kept for as long as the button is held
        // With 0.1 s and steps of 0.02 s, a press lasts about five more steps. A second press in
        // that time doesn't restart the count.
        currentButtonBuffer += Clock.StepSeconds;
        if (currentButtonBuffer > buttonBufferDuration)
            isJumpBuffered = false;
    }

    public override void OnBegin()
    {
        // Must precede BeginClip, because JumpRoutine stops after its first wait if isJumpActive
        // is false.
        Restart();
        BeginClip();
        Actor.NotifyOfControllerJumping(currentJump);
    }

    protected void Restart()
    {
        currentJumpFrame = currentHangtimeFrame = 0;
        isJumpActive = true;
        isJumpBuffered = false;
        // Clearing isFalling keeps the controller from taking a jump begun in mid-fall for a fall.
        hasReleasedButtonSinceJump = Body.properties.isFalling = false;
        if (Actor.currentAttack is { canceledBy.onJump: true } attack)
            attack.Cancel();
    }

    protected void BeginClip()
    {
        _routine?.Stop();
        _routine = Run(JumpRoutine());
    }

    // ---- rising

    public override void UpdateMovement()
    {
        // A blow ends the rise but not the extras, which run in either case.
        if (controller.isKnockbackActive)
            (currentJumpFrame, isJumpActive) = (0, false);
        else
            Rise();
        HandleJumpExtras();
    }

    private void Rise()
    {
        bool isReleased = Controls is not { isJumpButtonDown: true } || hasReleasedButtonSinceJump;
        if (!isJumpActive)
        {
            // With the rise over, only the hangtime is left to do.
            if (substate == Substate.Cresting && currentHangtimeFrame < hangtimeFrames)
                CheckHangtimeFrames();
            return;
        }
        if (isReleased && currentJumpFrame >= minFrames)
        {
            Crest();
            if (controller.StateID() == FlutterJumpState.idString)
                End();
            return;
        }
        if (Actor.currentAttack is { cancels.flutterJump: true })
        {
            if (!hasEnded && IsCurrent)
                ToDefault();
            End();
            return;
        }
        currentJumpFrame++;
        // Crest comes before End so that it still sees the jump as it was; the hangtime count then
        // starts from 0.
        if (currentJumpFrame >= maxFrames || (killJumpOnCeilingHit && Body.DidHitCeilingThisFrame()))
        {
            Crest();
            End();
            currentHangtimeFrame = 0;
        }
        else
            Body.ApplySingleFrameVelocityAddition(Upwards(adjustedSpeed));
    }

    private void Crest()
    {
        substate = Substate.Cresting;
        isJumpActive = false;
        if (!Actor.IsAttacking() && controller.StateID() == id)
            PlaySecondaryAnimation(Clips.crestingJump);
        Actor.NotifyOfControllerJumpCresting();
    }

    public void CheckHangtimeFrames()
    {
        // Multiplying by the sign makes a positive result mean "still moving up" under either
        // gravity. Hovering waits until that is over, then cancels speed and gravity one step at a
        // time.
        if (Body.properties.velocity.Y * controller.UpSign() > 0)
            return;
        currentHangtimeFrame++;
        Body.SetVelocityY(0);
        Body.FreezeGravityForSingleFrame();
    }

    protected virtual void HandleJumpExtras() { }

    // ---- clips

    private Animations Clips =>
        isWallJumpKickbackActive ? wallJumpAnimations
        : currentJump < 2 ? animations
        : secondaryAnimations;

    /// <summary>
    /// Shows the starting clip for one step, then the body clip, unless the jump has ended
    /// meanwhile.
    /// </summary>
    protected virtual IEnumerator<float> JumpRoutine()
    {
        substate = Substate.Starting;
        if (!Actor.IsAttacking())
            PlaySecondaryAnimation(Clips.startingJump);
        yield return StepRoutines.NextStep;
        if (!isJumpActive)
            yield break;
        substate = Substate.Body;
        if (!Actor.IsAttacking())
            PlayBody();
    }

    private void PlayBody()
    {
        // Falls back from the chosen set to the first jump's body clip, and then to the state's
        // general animation.
        string clip = Clips.jumpBody.Length > 0 ? Clips.jumpBody : animations.jumpBody;
        if (clip.Length > 0)
            PlaySecondaryAnimation(clip);
        else
            PlayAnimation();
    }

    /// <summary>
    /// Brings back the clip that fits the phase of the jump once an attack is complete.
    /// </summary>
    public override void PlayAnimationForSubstate()
    {
        if (controller.StateID() != id)
            return;
        if (substate == Substate.Starting)
            PlaySecondaryAnimation(Clips.startingJump);
        else if (substate == Substate.Cresting)
            PlaySecondaryAnimation(Clips.crestingJump);
        else
            PlayBody();
    }

    // ---- the end of the jump

    public override void OnStateChanged() => EndOtherStates();

    /// <summary>
    /// Despite its name, this method ends the jump itself, when the actor has taken hold of a ladder or a blow has thrown
    /// him back.
    /// </summary>
    public void EndOtherStates()
    {
        switch (controller.StateID())
        {
            case DashState.idString:
                // A dash resets the step count but leaves isJumpActive alone, so it doesn't end
                // the rise here.
                currentJumpFrame = framesFrozenForWallJump = 0;
                break;
            case LadderState.idString or KnockbackState.idString:
                End();
                break;
        }
    }

    /// <summary>
    /// Leaves substate untouched, so the hangtime in Rise can still follow a jump that has ended at
    /// maxFrames.
    /// </summary>
    public override void OnEnded()
    {
        currentJumpFrame = 0;
        isJumpActive = false;
        _routine?.Stop();
    }
}
