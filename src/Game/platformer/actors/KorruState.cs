namespace EmberWilds.KorruEngine;

/// <summary>One way to move, such as idle, jumping or on a ladder.</summary>
public abstract class KorruState : Stepped
{
    /// <summary>Changes that the controller may not make while this state is current: true blocks a change.</summary>
    public sealed class BlockAutoChange
    {
        public bool toDefaultOnLanding = true;
        public bool toFalling = true;
    }

    public string id = "";

    /// <summary>True when the state was ended, even if it is still the current one.</summary>
    public bool hasEnded;

    public bool isEnabled = true;

    public string animation = "";

    public string audioClip = "";
    public bool willPlayAnimationOnBegin = true;

    public bool isKnockbackEnabled = true;

    public bool willAllowDirectionChange = true;

    /// <summary>Whether this state also moves the actor while another state is current.</summary>
    public bool isConcurrent;
    public KorruController controller = null!;

    /// <summary>True when the actor can't walk while this is the current state.</summary>
    public bool blockMovingStateMovement;
    public BlockAutoChange blockAutoChange = new();

    public bool doesTurnAnimationHavePriority;

    protected KorruActor Actor => controller.slots.actor!;
    protected KorruPhysics Body => controller.slots.physicsObject!;
    protected KorruInput? Controls => controller.slots.input;
    protected bool IsCurrent => controller.currentState == this;

    /// <summary>
    /// Finds the controller and adds the state to it. The state must have set its id and flags before.
    /// </summary>
    public void GetController()
    {
        controller ??= Object.Find<KorruController>()!;
        controller?.AddState(this);
    }

    // ---- beginning and ending

    /// <summary>
    /// Makes this the current state, if it can begin. If it is current already, it begins anew only with
    /// <paramref name="canInterruptSelf"/>.
    /// </summary>
    public void Begin(bool canInterruptSelf = false)
    {
        if (CanInitiate())
            controller.SetState(this, canInterruptSelf);
    }

    /// <summary>Makes this the current state or begins it anew, without asking <see cref="CanInitiate"/>.</summary>
    public void ForceBegin() => controller.SetState(this, canInterruptSelf: true);

    /// <summary>Ends the state. It stays the current one until another begins.</summary>
    public void End()
    {
        StopRoutines();
        hasEnded = true;
        OnEnded();
    }

    protected void ToDefault() =>
        controller.SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );

    protected void ToDefaultIfCurrent()
    {
        if (IsCurrent)
            ToDefault();
    }

    /// <summary>Runs a routine that ends with the state. It yields the seconds that it wants to wait.</summary>
    protected StepRoutine Run(IEnumerator<float> steps) => PhysicsManager.Instance.Routines.Run(this, steps);

    protected void StopRoutines() => PhysicsManager.Instance.Routines.StopAll(this);

    public virtual void UpdateMovement() { }

    public virtual bool CanInitiate() => true;

    public virtual void OnNewStateAdded(KorruState state) { }

    public virtual void OnBegin() { }

    public virtual void OnEnded() { }

    public virtual void OnStateChanged() { }

    public virtual void OnAttackComplete(Attack attack)
    {
        if (attack == Actor.currentAttack)
            PlayAnimationForSubstate();
    }

    public virtual void PlayAnimationForSubstate() => PlayAnimation();

    public virtual bool AttemptContactEffect(Collider own, Collider other) => true;

    public virtual void OnDoContactDamage(KorruActor damagedActor) { }

    // ---- questions

    public bool IsTurnAnimationOverriding() =>
        controller is { slots.actor: not null, isTurning: true } && doesTurnAnimationHavePriority;

    public bool IsFrozen() =>
        Clock.Scale <= 0 || controller.slots.actor is not { timeStop.isTimeStopped: false };

    public bool TimeStandsStill() => IsFrozen();

    public bool IsLockedForAttack(Attack.ActionType action) =>
        Actor.currentAttack is { } attack && !attack.CanInterrupt(action);

    protected void DoContactDamage(Collider collider)
    {
        if (collider.Object.Find<KorruActor>() is { } actor)
            OnDoContactDamage(actor);
    }

    /// <summary>
    /// Whether the other collider lies below. An overlap of up to one unit is allowed: at full speed, two collision
    /// boxes overlap by that much before their contact is noticed.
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

    protected float PlayFor(string clip)
    {
        PlaySecondaryAnimation(clip);
        return SecondsOf(clip);
    }

    protected float SecondsOf(string clip) =>
        clip.Length > 0 && controller.slots.anim is { } figure ? figure.SecondsOf(clip) : 0;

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
