namespace EmberWilds.KorruEngine;

/// <summary>
/// One way to move, such as idle, jumping or on a ladder. A state sits on its controller's object and tries to begin by
/// itself; the controller only decides whether it may. States refer to each other by id.
/// </summary>
public abstract class KorruState : Stepped
{
    /// <summary>The changes of state that the controller doesn't make by itself while this state is current. True blocks a change.</summary>
    public sealed class BlockAutoChange
    {
        /// <summary>Whether a landing leaves the state as it is.</summary>
        public bool toDefaultOnLanding = true;

        /// <summary>Whether the beginning of a fall leaves the state as it is.</summary>
        public bool toFalling = true;
    }

    public string id = "";

    /// <summary>True when the state was ended, though it may still be the current one.</summary>
    public bool hasEnded;

    /// <summary>Whether the actor can use the state.</summary>
    public bool isEnabled = true;

    /// <summary>Name of the animation that the actor's figure plays; empty = the figure goes on with the last one.</summary>
    public string animation = "";

    /// <summary>The sound at the state's beginning.</summary>
    public string audioClip = "";
    public bool willPlayAnimationOnBegin = true;

    /// <summary>Whether a blow can throw the actor back during the state.</summary>
    public bool isKnockbackEnabled = true;

    /// <summary>Whether the actor can turn round during the state.</summary>
    public bool willAllowDirectionChange = true;

    /// <summary>Whether this state also moves the actor while another state is current.</summary>
    public bool isConcurrent;
    public KorruController controller = null!;

    /// <summary>True when the actor can't walk while this is the current state. MovingState, which makes him walk, then does nothing.</summary>
    public bool blockMovingStateMovement;
    public BlockAutoChange blockAutoChange = new();

    /// <summary>Whether the clip of turning round is played in place of the state's clip.</summary>
    public bool doesTurnAnimationHavePriority;

    protected KorruActor Actor => controller.slots.actor!;
    protected KorruPhysics Body => controller.slots.physicsObject!;
    protected KorruInput? Controls => controller.slots.input;
    protected bool IsCurrent => controller.currentState == this;

    /// <summary>Finds the controller and registers the state there. Each state must set its id and flags first.</summary>
    public void GetController()
    {
        controller ??= Object.Find<KorruController>()!;
        controller?.AddState(this);
    }

    // ---- beginning and ending

    /// <summary>
    /// Makes this the current state, if it may begin. If it is already current, it begins anew only with
    /// <paramref name="canInterruptSelf"/>.
    /// </summary>
    public void Begin(bool canInterruptSelf = false)
    {
        if (CanInitiate())
            controller.SetState(this, canInterruptSelf);
    }

    /// <summary>Makes this the current state or begins it anew, even where it could not begin by itself.</summary>
    public void ForceBegin() => controller.SetState(this, canInterruptSelf: true);

    /// <summary>Ends the state. It stays the current one until another begins.</summary>
    public void End()
    {
        StopRoutines();
        hasEnded = true;
        OnEnded();
    }

    /// <summary>Lets the actor stand or fall again.</summary>
    protected void ToDefault() =>
        controller.SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );

    /// <summary>Lets the actor stand or fall again, unless another state has taken the place of this one.</summary>
    protected void ToDefaultIfCurrent()
    {
        if (IsCurrent)
            ToDefault();
    }

    /// <summary>Runs a routine until the state ends. The routine yields the seconds that it wants to wait.</summary>
    protected StepRoutine Run(IEnumerator<float> steps) => PhysicsManager.Instance.Routines.Run(this, steps);

    protected void StopRoutines() => PhysicsManager.Instance.Routines.StopAll(this);

    /// <summary>Called at each time step (0.02 s), for a state that moves the actor.</summary>
    public virtual void UpdateMovement() { }

    public virtual bool CanInitiate() => true;

    public virtual void OnNewStateAdded(KorruState state) { }

    public virtual void OnBegin() { }

    public virtual void OnEnded() { }

    /// <summary>Called when another state has taken the place of this one.</summary>
    public virtual void OnStateChanged() { }

    public virtual void OnAttackComplete(Attack attack)
    {
        if (attack == Actor.currentAttack)
            PlayAnimationForSubstate();
    }

    /// <inheritdoc cref="PlayAnimation"/>
    public virtual void PlayAnimationForSubstate() => PlayAnimation();

    /// <summary>Tries to act on somebody whom the actor touches, for example to bounce off his head. Returns whether it did.</summary>
    public virtual bool AttemptContactEffect(Collider own, Collider other) => true;

    public virtual void OnDoContactDamage(KorruActor damagedActor) { }

    // ---- questions

    public bool IsTurnAnimationOverriding() =>
        controller is { slots.actor: not null, isTurning: true } && doesTurnAnimationHavePriority;

    public bool IsFrozen() =>
        Clock.Scale <= 0 || controller.slots.actor is not { timeStop.isTimeStopped: false };

    public bool TimeStandsStill() => IsFrozen();

    /// <summary>Whether the actor is making an attack that forbids this action.</summary>
    public bool IsLockedForAttack(Attack.ActionType action) =>
        Actor.currentAttack is { } attack && !attack.CanInterrupt(action);

    protected void DoContactDamage(Collider collider)
    {
        if (collider.Object.Find<KorruActor>() is { } actor)
            OnDoContactDamage(actor);
    }

    /// <summary>
    /// Whether the actor's collision box lies above another one. A unit of overlap is allowed: at full speed two
    /// collision boxes overlap by that much before they touch.
    /// </summary>
    public bool IsColliderBelow(Collider own, Collider other)
    {
        const float Tolerance = 1;
        Box mine = Box.Of(own),
            theirs = Box.Of(other);
        return PhysicsManager.Instance.gravityScale >= 0
            ? !IsNextToCollider(own, other) && mine.Bottom >= theirs.Top - Tolerance
            : mine.Top <= theirs.Bottom + Tolerance;
    }

    public bool IsNextToCollider(Collider own, Collider other)
    {
        Box mine = Box.Of(own),
            theirs = Box.Of(other);
        return theirs.Right == mine.Left || theirs.Left == mine.Right;
    }

    // ---- animation

    /// <summary>Plays the state's clip. During an attack, plays the attack's clip instead, and begins where the figure's present clip has come to.</summary>
    public virtual void PlayAnimation()
    {
        if (controller.slots.anim is not { } figure)
            return;
        string? attack = Actor is { currentAttack: { isAttackActive: true } current }
            ? current.GetActorAnimationClip()
            : null;
        string clip = attack ?? animation;
        if (clip.Length == 0 || IsTurnAnimationOverriding() || controller.isOverridingAnimationInProgress)
            return;
        if (figure.HasState(clip))
            figure.Play(clip, attack == null ? 0 : figure.Progress);
    }

    /// <summary>Plays a clip for the state, and returns how long it takes.</summary>
    protected float PlayFor(string clip)
    {
        PlaySecondaryAnimation(clip);
        return SecondsOf(clip);
    }

    protected float SecondsOf(string clip) =>
        clip.Length > 0 && controller.slots.anim is { } figure ? figure.SecondsOf(clip) : 0;

    /// <summary>Plays another clip of this state, unless a blow throws the actor back or another clip plays in place of those of the states.</summary>
    protected void PlaySecondaryAnimation(string clip)
    {
        if (
            clip.Length > 0
            && controller
                is { isKnockbackActive: false, isOverridingAnimationInProgress: false, slots.anim: { } figure }
            && !IsTurnAnimationOverriding()
        )
            figure.Play(clip, from: 0);
    }
}
