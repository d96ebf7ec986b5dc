/*
 * Decides whether a touch or a blow hurts an actor, takes the health and shows the result.
 * OnTriggerEnter leads to ProcessCollision, which lets bounces and ground pounds use up the
 * contact first and then passes contact damage on to Damage, for the player one time step later.
 * Damage either ends in SetDeathParameters or, through Suffer, gives knockback and a moment of
 * invincibility. Blinking, flashing and that invincibility are routines run in the actor's name,
 * so death can stop them all at once. Blink and flash share the sprites in
 * damagedProperties.spritesToFlash.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>How an actor is hurt, how that is shown, and when nothing can hurt him.</summary>
public partial class KorruActor
{
    private const float FlashSeconds = 0.175f,
        BlinkSeconds = 0.1f;
    private const int JittersWhenHit = 4;

    /// <summary>Two collision boxes count as touching only if they overlap by at least this much, in units.</summary>
    private const float Graze = 0.05f;

    /// <summary>
    /// Kept so that a blink or flash can be stopped or recognised as still running; null until the
    /// first one.
    /// </summary>
    private StepRoutine? _blinking,
        _flashing;

    /// <summary>Whether no blow reaches the actor at all.</summary>
    public bool DetermineIfInvincible() =>
        invincibility.isAlwaysInvincible
        || invincibility.isDamagedInvincibilityActive
        || invincibility.isDebugInvincibilityActive
        || invincibility.isPowerupInvincibilityActive
        || invincibility.isAttackInvincibilityActive;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Contacts of the actor's other colliders are ignored here; only his body box can be hurt
        // by touch.
        if (mine == slots.collider)
            ProcessCollision(other, CollisionType.Enter);
    }

    /// <summary>Decides who is hurt when the actor touches something.</summary>
    public virtual void ProcessCollision(Collider col, CollisionType type)
    {
        if (col.Object.Tag == Tag_Name.Terrain)
            return;
        if (type == CollisionType.Enter && slots is { controller: { } controller, collider: { } own })
        {
            bool isUsed = controller.bounceState?.AttemptContactEffect(own, col) == true;
            // The ground pound is tried even if the bounce has already used the contact, since |=
            // evaluates its right side in any case. During a pound with
            // isInvincibleDuringGroundPound, the contact counts as used even when the attempt has
            // no effect.
            if (controller.groundPoundState is { } pound)
                isUsed |=
                    pound.AttemptContactEffect(own, col)
                    || (
                        controller.StateID() == GroundPoundState.idString
                        && pound.isInvincibleDuringGroundPound
                    );
            if (isUsed)
                return;
        }
        // Things without ContactDamage do no harm by touch, and neither does an opponent who is
        // already dead.
        if (
            col.Object.Find<ContactDamage>() is not { } harm
            || col.Object.Find<KorruActor>() is { isDead: true }
        )
            return;
        if (Object.Tag == Tag_Name.Player && harm.willDamagePlayer)
            Run(HurtUnlessBeaten(harm.amount, col));
        else if (Object.Tag == Tag_Name.Enemy && harm.willDamageEnemies)
            Damage(harm.amount, willCauseKnockback: true, BattleEnums.DamageType.Regular, col);
    }

    /// <summary>
    /// Hurts the actor one time step (0.02 s) later. The touches of one time step are reported in any order, and an
    /// opponent who is beaten at that time step must hurt nobody.
    /// </summary>
    private IEnumerator<float> HurtUnlessBeaten(int amount, Collider by)
    {
        yield return StepRoutines.NextStep;
        if (by.Object.Find<KorruActor>() is { } other)
        {
            // While the boxes overlap by less than Graze, the blow is put off step by step. An
            // overlap of 0.03 waits; if it grows to 0.08 the actor is hurt, and if the boxes part
            // or the opponent dies, nothing happens. Things that aren't actors skip this and hurt
            // after the first step.
            while (other is { Exists: true, isDead: false } && HeightShared(by) is >= 0 and < Graze)
                yield return StepRoutines.NextStep;
            if (other is not { Exists: true, isDead: false } || HeightShared(by) < 0)
                yield break;
        }
        Damage(amount, willCauseKnockback: true, BattleEnums.DamageType.Regular, by);
    }

    /// <summary>
    /// Gives the height of the overlap, or a negative number if the boxes don't meet. A box from 0
    /// to 2 and one from 1.96 to 3 share 0.04, which is less than Graze. Boxes apart sideways give
    /// -1, whatever their heights.
    /// </summary>
    private float HeightShared(Collider other)
    {
        Box mine = Box.Of(slots.collider!),
            theirs = Box.Of(other);
        return mine.Left > theirs.Right || theirs.Left > mine.Right
            ? -1
            : MathF.Min(mine.Top, theirs.Top) - MathF.Max(mine.Bottom, theirs.Bottom);
    }

    /// <summary>
    /// Returns the health really lost, which is 0 if the blow is refused, if a shield takes it or
    /// if the actor has no hp. A refused blow has no effect at all: no event, no sound, no flash.
    /// </summary>
    public int Damage(
        int amount,
        bool willCauseKnockback,
        BattleEnums.DamageType damageType,
        Collider? col = null
    )
    {
        if (
            isDead
            || isBeingLoadedIntoNewScene
            || DetermineIfInvincible()
            || !WillProcessDamageFromObject(col)
        )
            return 0;
        // A shield doesn't refuse the blow but reduces it to 0. A blow of 5 reports applied 0 and
        // amount 5, and still brings the sound, the flash and the invincibility afterwards.
        bool isShielded = invincibility.isShieldInvincibilityActive,
            isPoison = damageType == BattleEnums.DamageType.Poison;
        int applied = isShielded ? 0 : amount;
        // Raised before the pool changes, so the new health is calculated for the listeners;
        // hp.current still holds the old value while they run.
        OnDamageTaken?.Invoke(applied, amount, currentHP: hp == null ? 0 : hp.current - applied, hp?.max ?? 0);
        hp?.Decrement(applied);
        int lost = hp == null ? 0 : hp.previous - hp.current;
        if (damagedProperties.willShowDamagedNumber)
            LevelFeedback.DamageNumber(
                applied,
                new(Position.X, slots.collider is { } box ? Box.Of(box).Top : Position.Y)
            );
        // Poison takes health without flash, knockback, invincibility or a report to the attacker.
        if (!isPoison && damagedProperties.willFlash)
            Flash();
        slots.controller?.PlayDamagedSound();
        // Without a pool the actor can neither die nor suffer from a blow, so only the effects
        // above apply.
        if (hp == null)
            return 0;
        if (hp.current <= 0)
            SetDeathParameters();
        else if (!isPoison)
            Suffer(
                isKnockbackWanted: willCauseKnockback
                    && !(isShielded && invincibility.preventKnockbackIfShielded),
                col
            );
        // Comes after the death handling, so OnHit and the attacker also hear of a fatal blow and
        // can find isDead already set.
        if (col != null && !isPoison)
            TellOfHit(lost, applied, col);
        return lost;
    }

    private void Suffer(bool isKnockbackWanted, Collider? col)
    {
        if (damagedProperties.willShakeScreen)
            LevelFeedback.AskForShakeInVain();
        // True if there is no attack or if knockback may cancel it. An attack whose
        // canceledBy.onKnockback is false carries on and keeps the actor from being pushed.
        bool isKnockedBack = isKnockbackWanted && currentAttack is not { canceledBy.onKnockback: false };
        if (isKnockedBack)
            CancelAttack();
        var damaged = damagedProperties.damagedControllers;
        // With a threshold of 1, a blow that takes health from 3 to 1 brings in the damaged
        // controller, which then replaces the knockback. RestoreHP makes the opposite change.
        // Damage has already returned if hp is null.
        bool changesController = damaged.damagedController != null && hp!.current <= damaged.hpThreshold;
        if (changesController)
            SetController(damaged.damagedController!);
        StartDamageInvincibility();
        if (isKnockedBack && !changesController)
            slots.controller?.Knockback(AwayFrom(col));
    }

    /// <summary>The direction away from what has hit the actor; backwards if that isn't known.</summary>
    private Direction.Horizontal AwayFrom(Collider? col)
    {
        // An attacker at x 2 pushes an actor at x 5 to the right. Without a collider, an actor who
        // faces left is pushed right.
        bool toRight =
            col != null
                ? col.Position.X < Position.X
                : slots.controller?.direction.horizontal == Direction.Horizontal.Left;
        return toRight ? Direction.Horizontal.Right : Direction.Horizontal.Left;
    }

    private void TellOfHit(int lost, int applied, Collider col)
    {
        if (damagedProperties.willUseHitSparks && Object.Find<Collider>() is { } box)
            LevelFeedback.HitSpark(box, col, wasDamaged: lost > 0);
        OnHit(lost, col);
        AttackerOf(col)?.OnDamagedOtherActor(this, applied);
        slots.jitter?.Play(JittersWhenHit, Jitter.JitterStrength.Medium);
    }

    /// <summary>
    /// Looks for the one to be told: the actor touched, else the owner of the attack, else whoever
    /// fired the projectile. Null, as for a plain hazard, means that nobody is told.
    /// </summary>
    private static KorruActor? AttackerOf(Collider col) =>
        col.Object.Find<KorruActor>()
        ?? col.Object.Find<Attack>()?.slots.actor
        ?? col.Object.Find<Projectile>()?.spawningActor;

    /// <summary>
    /// Passes over every kind of invincibility and the shield, since it doesn't go through Damage.
    /// An actor without hp dies too.
    /// </summary>
    public void KillImmediately()
    {
        if (isDead)
            return;
        hp?.Decrement(hp.current);
        SetDeathParameters();
    }

    // ---- how the actor is safe for a moment after a blow

    public void StartDamageInvincibility() => Run(DamageInvincibility());

    private IEnumerator<float> DamageInvincibility()
    {
        invincibility.isDamagedInvincibilityActive = true;
        if (invincibility.willBlinkDuringDamagedInvincibility)
            Blink();
        float seconds = invincibility.damagedInvincibilityDuration;
        // A duration of zero or less still protects the actor until the end of the present step.
        yield return seconds > 0 ? seconds : StepRoutines.EndOfStep;
        // Boxes that have stayed in contact bring no new enter event, so an enemy the actor is
        // still standing in would otherwise not hurt him again.
        TouchAnew();
        invincibility.isDamagedInvincibilityActive = false;
    }

    /// <summary>Switches the actor's collider off and on, so that everybody who still touches him hurts him anew.</summary>
    public void ToggleCollider()
    {
        if (slots.collider is not { Enabled: true } own)
            return;
        own.Enabled = false;
        own.Enabled = true;
    }

    public void TouchAnew() => ToggleCollider();

    public void ForceDamagedStateEnd()
    {
        invincibility.isDamagedInvincibilityActive = false;
        StopBlink();
        EndFlash();
    }

    public void Blink()
    {
        _blinking?.Stop();
        _blinking = Run(Blinking());
    }

    protected virtual IEnumerator<float> Blinking()
    {
        // The flag is read once per round of 0.2 seconds. With a duration of 0.15, the sprites are
        // hidden until 0.1 and shown until 0.2, and then the blinking ends.
        while (invincibility.isDamagedInvincibilityActive)
        {
            ShowSprites(on: false);
            yield return BlinkSeconds;
            ShowSprites(on: true);
            yield return BlinkSeconds;
        }
        StopBlink();
    }

    public void StopBlink()
    {
        _blinking?.Stop();
        ShowSprites(on: true);
    }

    private void ShowSprites(bool on)
    {
        foreach (var sprite in damagedProperties.spritesToFlash)
            sprite.Enabled = on;
    }

    public void Flash()
    {
        // A blow during a flash neither restarts nor lengthens it.
        if (_flashing is not { IsOver: false })
            _flashing = Run(Flashing());
    }

    private IEnumerator<float> Flashing()
    {
        // With steps of 0.02 seconds, left runs 0.175, 0.155 and so on to 0.015: nine steps,
        // fading from 1 to about 0.09.
        for (float left = FlashSeconds; left > 0; left -= Clock.StepSeconds)
        {
            Whiten(left / FlashSeconds);
            yield return Clock.StepSeconds;
        }
        // The loop ends before the share reaches 0, so the last trace of white must be removed
        // here.
        Whiten(share: 0);
    }

    public void EndFlash()
    {
        _flashing?.Stop();
        Whiten(share: 0);
    }

    private void Whiten(float share)
    {
        foreach (var sprite in damagedProperties.spritesToFlash)
            sprite.Flash = share;
    }

    /// <summary>
    /// Runs the steps in the actor's name, which is how StopAll in SetDeathParameters finds them.
    /// </summary>
    protected StepRoutine Run(IEnumerator<float> steps) => PhysicsManager.Instance.Routines.Run(this, steps);
}
