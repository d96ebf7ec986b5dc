/*
 * Runs an attack from the button press to its end. Decide checks the input and CanInitiate, then
 * ForceBegin clears what is left of an earlier run, pays the energy and starts the routine
 * Attacking, which switches on the hit box, plays the clips, may fire a shot and waits. Normal
 * end, Cancel, disabling and a new beginning all go through Reset, which frees the actor for other
 * attacks. StepMovement meanwhile counts the cooldown and pushes the actor.
 */
namespace EmberWilds.KorruEngine;

/// <summary>
/// One attack of an actor: a blow with a hit box, a shot, or both. The <see cref="ContactDamage"/> on the same object
/// hurts from the first moment to the end of the attack's animation.
/// </summary>
public partial class Attack : AttackBase
{
    private const float UsualSeconds = 0.5f;

    public Slots slots = new();
    public AttackUI ui = new();
    public ProjectileProperties projectile = new();

    public int energyCost;
    public AttackAnimations actorAnimations = new(),
        attackAnimations = new();
    public string audioClip = "";

    public ActionsAllowedDuringAttack actionsAllowedDuringAttack = new();

    public CanceledBy canceledBy = new();
    public Cancels cancels = new();
    public CanInitiateFrom canInitiateFrom = new();

    /// <summary>
    /// Counted from the beginning of the attack, not from its end.
    /// </summary>
    public float cooldownTime = 0.2f;
    /// <summary>
    /// If false, something else has to switch the hit box on; Reset switches it off in either case.
    /// </summary>
    public bool willAutoEnableCollider = true;

    /// <summary>Whether a walking actor's animation begins anew with the attack; otherwise it goes on where it is.</summary>
    public bool willSyncMoveAnimation = true;

    public EnableType enableType;
    public Movement movement = new();
    public bool makeActorInvincibleDuringAttack;

    public ComboChain? comboChain;
    public AttackDirection attackDirection;
    public KnockbackForce bounceBackOnHit = new();

    public float currentCooldownTime;
    public bool isCooldownComplete = true;

    public SceneObject? uiObject;
    public ProjectileTargeting projectileTargeting;

    public bool isAttackActive;

    private StepRoutine? _routine;

    private KorruActor Actor => slots.actor!;
    private KorruController? Controller => slots.actor?.slots.controller;
    private string ActorState => Controller?.StateID() ?? "";
    private int Facing => Controller is { } controller ? (int)controller.direction.horizontal : 1;

    protected override void Awake()
    {
        slots.actor ??= Object.FindInParents<KorruActor>();
        slots.boxCollider ??= Object.Find<Collider>();
        slots.animator ??= Object.Find<Figure>();
        slots.spriteRenderer ??= Object.Find<Drawable>();
        // Hides the hit box and the sprite until the first attack begins.
        Reset();
    }

    // ---- whether the attack may begin

    protected internal override void Decide()
    {
        if (!isEnabled || slots.actor is not { timeStop.isTimeStopped: false, slots.input: not null })
            return;
        if (IsAttackAttempted() && CanInitiate())
            ForceBegin();
    }

    public virtual bool IsAttackAttempted() =>
        IsPressed(slots.actor?.slots.input, input.requireFreshButtonPress);

    /// <summary>
    /// Comparisons with null are false, so an attack without energy or without a pool passes those
    /// two checks. With limitInstances at 3, a fourth shot must wait until one of the three is no
    /// longer active. Unless this attack allows attacking, it waits for its own end and for any
    /// other attack that the actor has under way.
    /// </summary>
    public bool CanInitiate() =>
        isCooldownComplete
        && !(slots.mp?.current < energyCost)
        && !(
            projectile.limitInstances > 0 && projectile.korruPool?.ActiveObjects() >= projectile.limitInstances
        )
        && (actionsAllowedDuringAttack.attacking || (!isAttackActive && slots.actor?.currentAttack == null))
        && isEnabled
        && Controller is not ({ isKnockbackActive: true } or { isStunned: true })
        && ActorState != DeathState.idString
        && canInitiateFrom.Allows(ActorState)
        && Controller?.IsOverridingAnimationBlockingAttack() != true;

    /// <summary>
    /// Only answers whether the action is permitted and cancels nothing itself. An action that
    /// isn't listed is permitted.
    /// </summary>
    public bool CanInterrupt(ActionType action) =>
        action switch
        {
            ActionType.GroundMoving => actionsAllowedDuringAttack.groundMoving,
            ActionType.AirMoving => actionsAllowedDuringAttack.airMoving,
            ActionType.Jumping => actionsAllowedDuringAttack.jumping,
            ActionType.Turning => actionsAllowedDuringAttack.turning,
            ActionType.Dashing => actionsAllowedDuringAttack.dashing,
            ActionType.Climbing => actionsAllowedDuringAttack.climbing,
            ActionType.Crouching => actionsAllowedDuringAttack.crouching,
            ActionType.WallClinging => actionsAllowedDuringAttack.wallClinging,
            ActionType.StairClimbing => actionsAllowedDuringAttack.stairClimbing,
            ActionType.GroundPounding => actionsAllowedDuringAttack.groundPounding,
            ActionType.FlutterJumping => actionsAllowedDuringAttack.flutterJumping,
            ActionType.Gliding => actionsAllowedDuringAttack.gliding,
            _ => true,
        };

    public bool GetIsCooldownComplete() => isCooldownComplete;

    // ---- from the attack's beginning to its end

    /// <summary>Animations and scripts call this by its name.</summary>
    public void Begin()
    {
        if (CanInitiate())
            ForceBegin();
    }

    public void ForceBegin()
    {
        // Has to come first: it stops a routine that is still running, so that two never overlap,
        // and it would take away the invincibility that is granted below.
        Reset();
        comboChain?.NotifyOfAttackBegin(this);
        slots.mp?.Decrement(energyCost);
        if (makeActorInvincibleDuringAttack)
            Actor.invincibility.isAttackInvincibilityActive = true;
        _routine = PhysicsManager.Instance.Routines.Run(this, Attacking());
    }

    private IEnumerator<float> Attacking()
    {
        isAttackActive = true;
        // Marks the actor as busy for CanInitiate of his other attacks.
        Actor.currentAttack = this;
        (currentCooldownTime, isCooldownComplete) = (0, false);
        Actor.OnAttackStarted(this);
        Actor.PlaySound(audioClip);
        if (willAutoEnableCollider)
            SwitchHitBox(on: true);
        SwitchSprite(on: true);
        // CreateProjectile reads the direction, so it must be set before the shot.
        SetAttackDirection();
        float seconds = PlayClips();
        if (projectile is { korruPool: not null, willAutoCreateProjectile: true })
            CreateProjectile();
        yield return seconds;
        // Listeners to OnAttackComplete find the attack no longer active, though the actor's
        // currentAttack is cleared only by Reset.
        isAttackActive = false;
        Actor.OnAttackComplete(this);
        // Reset also stops this very routine, so it stands last.
        Reset();
    }

    private float PlayClips()
    {
        // The attack's own clip decides the length if there is one, even when the actor's is
        // longer: 0.6 s for the actor and 0.4 s for the attack give 0.4. Without a length from
        // either, UsualSeconds keeps the attack from ending at once.
        float seconds = 0;
        if (GetActorAnimationClip() is { } clip && Actor.slots.anim is { } body)
        {
            bool goesOn = ActorState == MovingState.idString && !willSyncMoveAnimation;
            // The remainder drops completed rounds: a progress of 2.25 goes on at 0.25.
            body.Play(clip, goesOn ? body.Progress % 1 : 0);
            seconds = body.SecondsOf(clip);
        }
        if (GetAttackAnimationClip() is { } own && slots.animator is { } figure)
        {
            figure.Play(own, from: 0);
            seconds = figure.SecondsOf(own);
        }
        return seconds > 0 ? seconds : UsualSeconds;
    }

    /// <summary>
    /// Chooses the side to which the actor strikes. An actor who hangs on a wall strikes away from the wall.
    /// </summary>
    public virtual void SetAttackDirection()
    {
        attackDirection = Controller?.currentState is WallClingState { attacksReverseOnWall: true }
            ? AttackDirection.Behind
            : AttackDirection.Ahead;
        // Mirrors the object for a blow to the rear. Reset doesn't turn it back; the next
        // beginning writes the scale anew.
        Object.LocalScale = new(attackDirection == AttackDirection.Behind ? -1 : 1, 1);
    }

    /// <summary>The animation that the actor's figure plays during the attack; null leaves the figure alone.</summary>
    public string? GetActorAnimationClip() => actorAnimations.For(ActorState);

    public string? GetAttackAnimationClip() => attackAnimations.For(ActorState);

    public void Cancel() => Reset();

    /// <summary>
    /// May be called at any time, even with no attack under way. It leaves the cooldown running and
    /// doesn't call OnAttackComplete, so a cancelled attack still has to cool down and isn't
    /// reported as complete.
    /// </summary>
    public void Reset()
    {
        _routine?.Stop();
        SwitchHitBox(on: false);
        SwitchSprite(on: false);
        if (slots.actor is { } actor)
        {
            // Another attack may have taken over the actor in the meantime, and its entry must
            // stay.
            if (actor.currentAttack == this)
                actor.currentAttack = null;
            // An attack that grants no invincibility mustn't take away what another one granted.
            if (makeActorInvincibleDuringAttack)
                actor.invincibility.isAttackInvincibilityActive = false;
        }
        isAttackActive = bounceBackOnHit.hasActivated = false;
    }

    private void SwitchHitBox(bool on)
    {
        if (slots.boxCollider is { } box)
            box.Enabled = on;
    }

    private void SwitchSprite(bool on)
    {
        if (slots.spriteRenderer is { } drawn)
            drawn.Enabled = on;
    }

    protected override void OnDisable()
    {
        // Otherwise an attack cut short here would stay the actor's currentAttack and block his
        // others.
        Reset();
        base.OnDisable();
    }

    // ---- at every time step

    protected internal override void StepMovement()
    {
        // The cooldown goes on during a time stop, while the movement below waits.
        CheckCooldown();
        if (isAttackActive && slots.actor is { timeStop.isTimeStopped: false, slots.physicsObject: { } body })
            ApplyMovement(body);
    }

    private void CheckCooldown()
    {
        if (isCooldownComplete)
            return;
        // At 0.02 s a step, the usual 0.2 s take about ten steps. An attack of 0.5 s outlasts
        // that, and then isAttackActive is what holds back the next one.
        currentCooldownTime += Clock.StepSeconds;
        if (currentCooldownTime >= cooldownTime)
            (isCooldownComplete, currentCooldownTime) = (true, 0);
    }

    private void ApplyMovement(KorruPhysics body)
    {
        var speed =
            movement.speed
            * new Vector2(movement.useRelativeHorizontalMovement ? Facing : 1, Controller?.UpSign() ?? 1);
        // A speed of zero leaves the actor's own movement alone. If only one part is zero, both
        // axes are still set.
        if (speed != default)
        {
            body.MoveX(speed.X);
            body.MoveY(speed.Y);
        }
        // Holds for a single step, so it is asked for anew at each step of the attack.
        if (movement.freezeGravity || speed.Y != 0)
            body.FreezeGravityForSingleFrame();
    }

    // ---- what the attack meets

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (
            bounceBackOnHit is { willUse: true, hasActivated: false } back
            && other.Object.Tag == back.onHitTag
        )
            ApplyBounceBackOnHit();
    }

    public void ApplyBounceBackOnHit()
    {
        // Allows one recoil for each attack, however many targets are hit; Reset makes it ready
        // again. An actor facing right is thrown at (-30, 0) with the default speed, for 8 steps
        // or until he meets a wall.
        bounceBackOnHit.hasActivated = true;
        Actor.slots.physicsObject!.ApplyForce(
            bounceBackOnHit.speed * new Vector2(-Facing, Controller?.UpSign() ?? 1),
            bounceBackOnHit.frames,
            clearOnGroundCollision: false,
            clearOnCeilingCollision: false,
            clearOnWallCollision: true
        );
    }

    // ---- shots

    public void SetProjectileTargeting(ProjectileDestination destination, SceneObject? target, float angle) =>
        projectileTargeting = new(destination, target, angle);

    /// <summary>
    /// Also meant for animations to call when willAutoCreateProjectile is false. If the pool yields
    /// no shot, nothing is fired, and the targeting is kept for the next try.
    /// </summary>
    public virtual void CreateProjectile()
    {
        if (projectile.korruPool is not { } pool || pool.Spawn()?.Find<Projectile>() is not { } shot)
            return;
        var horizontal = (Direction.Horizontal)(attackDirection == AttackDirection.Behind ? -Facing : Facing);
        // Up keeps the shot's own startingVerticalDirection, Down turns it over
        var vertical = Direction.Vertical.Up;
        if (projectile.isAimable && slots.actor?.slots.input is { } aim)
        {
            // Aiming straight up or down takes away the sideways part; a diagonal aim keeps the
            // side that the attack faces.
            if (aim is { verticalAxis: not 0, horizontalAxis: 0 })
                horizontal = Direction.Horizontal.Neutral;
            vertical = (Direction.Vertical)(int)(aim.verticalAxis * PhysicsManager.Instance.gravityScale);
        }
        shot.isAimable = projectile.isAimable;
        // A given angle or target goes before the aim. A target that is null falls through to the
        // plain shot.
        switch (projectileTargeting)
        {
            case { projectileDestination: ProjectileDestination.Angle, angle: var angle }:
                shot.FireAtAngle(angle, Position, horizontal, slots.actor, pool);
                break;
            case { projectileDestination: ProjectileDestination.Target, otherTransform: { } target }:
                shot.FireTowardsPoint(
                    target.Position,
                    Position,
                    Direction.Horizontal.Right,
                    slots.actor,
                    pool
                );
                break;
            default:
                shot.Fire(Position, horizontal, vertical, slots.actor, pool);
                break;
        }
        shot.OnFired();
        // The targeting holds for one shot only.
        projectileTargeting = default;
    }
}
