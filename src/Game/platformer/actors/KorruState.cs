namespace EmberWilds.KorruEngine;

/// <summary>
/// One way to move: idle, jumping, on a ladder. It sits on its controller's object and begins itself; the controller only decides
/// whether it may. States know each other by their ids.
/// </summary>
public abstract class KorruState : Stepped
{
    /// <summary>True blocks the change that the controller makes by itself while this state is current.</summary>
    public sealed class BlockAutoChange
    {
        /// <summary>Landing doesn't end the state.</summary>
        public bool toDefaultOnLanding = true;

        /// <summary>Beginning to fall doesn't end the state.</summary>
        public bool toFalling = true;
    }

    public string id = "";

    /// <summary>It was ended, though it may still be the current one.</summary>
    public bool hasEnded;

    /// <summary>Off: the actor can't do this.</summary>
    public bool isEnabled = true;

    /// <summary>State of the actor's figure; empty = it plays on.</summary>
    public string animation = "";

    /// <summary>The sound that is heard when it begins.</summary>
    public string audioClip = "";
    public bool willPlayAnimationOnBegin = true;

    /// <summary>Off: no blow throws the actor back meanwhile.</summary>
    public bool isKnockbackEnabled = true;

    /// <summary>Off: the actor can't turn round meanwhile.</summary>
    public bool willAllowDirectionChange = true;

    /// <summary>It moves the actor in every step, also while another state is current.</summary>
    public bool isConcurrent;
    public KorruController controller = null!;

    /// <summary>While it is the current state, the actor doesn't also walk: MovingState lets him be.</summary>
    public bool blockMovingStateMovement;
    public BlockAutoChange blockAutoChange = new();

    /// <summary>The clip of turning round comes before its own.</summary>
    public bool doesTurnAnimationHavePriority;

    protected KorruActor Actor => controller.slots.actor!;
    protected KorruPhysics Body => controller.slots.physicsObject!;
    protected KorruInput? Controls => controller.slots.input;
    protected bool IsCurrent => controller.currentState == this;

    /// <summary>Each state sets its id and flags, and then registers.</summary>
    public void GetController()
    {
        controller ??= Object.Find<KorruController>()!;
        controller?.AddState(this);
    }

    // ---- beginning and ending

    /// <summary>Becomes the current state, if it may. Only with true it begins anew if it is that.</summary>
    public void Begin(bool canInterruptSelf = false)
    {
        if (CanInitiate())
            controller.SetState(this, canInterruptSelf);
    }

    /// <summary>Becomes the current state or begins anew, even where it would not begin by itself.</summary>
    public void ForceBegin() => controller.SetState(this, canInterruptSelf: true);

    /// <summary>It stays the current state until another begins.</summary>
    public void End()
    {
        StopRoutines();
        hasEnded = true;
        OnEnded();
    }

    /// <summary>Stands or falls again.</summary>
    protected void ToDefault() =>
        controller.SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );

    /// <summary>Stands or falls again, unless another state has taken the place of this one.</summary>
    protected void ToDefaultIfCurrent()
    {
        if (IsCurrent)
            ToDefault();
    }

    /// <summary>Runs a method that yields how many seconds it waits, until the state ends.</summary>
    protected StepRoutine Run(IEnumerator<float> steps) => PhysicsManager.Instance.Routines.Run(this, steps);

    protected void StopRoutines() => PhysicsManager.Instance.Routines.StopAll(this);

    /// <summary>In each fixed step, for a state that moves the actor.</summary>
    public virtual void UpdateMovement() { }

    public virtual bool CanInitiate() => true;

    public virtual void OnNewStateAdded(KorruState state) { }

    public virtual void OnBegin() { }

    public virtual void OnEnded() { }

    /// <summary>Another state has taken its place.</summary>
    public virtual void OnStateChanged() { }

    public virtual void OnAttackComplete(Attack attack)
    {
        if (attack == Actor.currentAttack)
            PlayAnimationForSubstate();
    }

    /// <inheritdoc cref="PlayAnimation"/>
    public virtual void PlayAnimationForSubstate() => PlayAnimation();

    /// <summary>Tries to do something to whom the actor touches; true when it did.</summary>
    public virtual bool AttemptContactEffect(Collider own, Collider other) => true;

    public virtual void OnDoContactDamage(KorruActor damagedActor) { }

    // ---- questions

    public bool IsTurnAnimationOverriding() =>
        controller is { slots.actor: not null, isTurning: true } && doesTurnAnimationHavePriority;

    public bool IsFrozen() =>
        Clock.Scale <= 0 || controller.slots.actor is not { timeStop.isTimeStopped: false };

    public bool TimeStandsStill() => IsFrozen();

    /// <summary>He is making an attack that doesn't allow this.</summary>
    public bool IsLockedForAttack(Attack.ActionType action) =>
        Actor.currentAttack is { } attack && !attack.CanInterrupt(action);

    protected void DoContactDamage(Collider collider)
    {
        if (collider.Object.Find<KorruActor>() is { } actor)
            OnDoContactDamage(actor);
    }

    /// <summary>A tolerance of one unit: at full speed two boxes overlap by that much before they touch.</summary>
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

    /// <summary>An attack's own clip goes on where it is.</summary>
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

    /// <summary>Plays a clip for the state, and says how long it takes.</summary>
    protected float PlayFor(string clip)
    {
        PlaySecondaryAnimation(clip);
        return SecondsOf(clip);
    }

    protected float SecondsOf(string clip) =>
        clip.Length > 0 && controller.slots.anim is { } figure ? figure.SecondsOf(clip) : 0;

    /// <summary>Plays another clip of this state, unless a blow or a clip that comes first has the figure.</summary>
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
