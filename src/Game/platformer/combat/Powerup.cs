/*
 * Runs a pick-up from the touch to its removal. ProcessCollision checks who touched it, activates
 * the effect for each actor that GetActorsToAffect returns, hides the object through Kill and
 * destroys it after a delay. Subclasses fill in the virtual methods; those with a lasting effect
 * also override DestroyAfterPickup.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Something to pick up.</summary>
public abstract partial class Powerup : KorruObject
{
    public enum StackType
    {
        OverwriteOld,
        IgnoreNew,
    }

    public enum Equation
    {
        Increment,
        Decrement,
    }

    public sealed class Sounds
    {
        public string collectSound = "";
    }

    private const float SecondsToDestroy = 1.6f,
        SparkleScale = 3;

    /// <summary>
    /// Names the kind of power-up. With <see cref="StackType.OverwriteOld"/>, a new one ends an old one of the same
    /// kind.
    /// </summary>
    public string idString = "";
    public Sounds sounds = new();

    public bool canBeCollectedByEnemies;
    public KorruParticle? collectParticle;
    public StackType stackType;

    protected override void OnTriggerEnter(Collider mine, Collider other) => ProcessCollision(other);

    public void ProcessCollision(Collider collider)
    {
        string tag = collider.Object.Tag;
        if (tag != Tag_Name.Player && !(tag == Tag_Name.Enemy && canBeCollectedByEnemies))
            return;
        if (collider.Object.Find<KorruActor>() is not { } actor)
            return;
        // The array fixes the targets before an effect runs, since an effect could change the
        // level while the lazy query is still reading it.
        foreach (var affected in GetActorsToAffect(actor).ToArray())
            AddTargetAndActivate(affected);
        OnCollisionProcessed();
        AnimateIn();
        // Kill switches off the collider, so the hidden object is not picked up again during the
        // 1.6 s before DestroyAfterPickup.
        Kill();
        After(SecondsToDestroy, DestroyAfterPickup);
    }

    /// <summary>
    /// A kind of power-up with a longer effect overrides this, because it needs the object until the effect ends.
    /// </summary>
    protected virtual void DestroyAfterPickup() => Object.Destroy();

    public void AddTargetAndActivate(KorruActor actor)
    {
        // Must be settled before AddToAffectedActors, or this power-up could match its own
        // idString. When an old one is replaced, its exit animation still runs, but the new one's
        // entry animation for the actor is left out.
        bool replaces =
            stackType == StackType.OverwriteOld && DetermineIfActorHasPowerupActive(actor.activePowerups);
        if (replaces)
            RemovePreviousPowerup(actor);
        AddToAffectedActors(actor);
        TriggerEffect(actor);
        if (!replaces)
            AnimateInForActor(actor);
    }

    public bool DetermineIfActorHasPowerupActive(List<Powerup> active) =>
        active.Exists(powerup => powerup.idString == idString);

    /// <summary>
    /// With several of the same kind, the last in the actor's list is taken; without one the result
    /// is null.
    /// </summary>
    public Powerup? GetPowerupFromActor(KorruActor actor) =>
        actor.activePowerups.FindLast(powerup => powerup.idString == idString);

    /// <summary>
    /// Ends the old one through RemoveAffectedActor, not RemoveEffect, so what a subclass does in
    /// RemoveEffect is not run here.
    /// </summary>
    public void RemovePreviousPowerup(KorruActor actor) =>
        GetPowerupFromActor(actor)?.RemoveAffectedActor(actor);

    // ---- what each kind of power-up does in its own way

    public virtual void TriggerEffect(KorruActor actor) { }

    /// <summary>
    /// An override should still reach RemoveAffectedActor, or the actor stays registered and the
    /// object cannot tell that its effect is over.
    /// </summary>
    public virtual void RemoveEffect(KorruActor actor) => RemoveAffectedActor(actor);

    public virtual void OnCollisionProcessed() { }

    public virtual void AnimateIn() { }

    public virtual void AnimateInForActor(KorruActor actor) { }

    public virtual void AnimateOutForActor(KorruActor actor) { }

    /// <summary>
    /// Hides and silences the touch but does not destroy the object: timers and effects on it can
    /// go on. The gold sparkle stands in only where no collectParticle is set.
    /// </summary>
    public virtual void Kill()
    {
        Object.Find<ObjectDisabler>()?.MarkForDisable();
        if (slots.collider is { } touched)
            touched.Enabled = false;
        if (slots.spriteRenderer is { } drawn)
            drawn.Enabled = false;
        PlaySound(sounds.collectSound);
        if (collectParticle == null)
            World.Effects.Play(
                "pick_up",
                Position,
                scale: SparkleScale,
                ramp: RarityLight.RampOf(Rarity.Gold)
            );
        else
            collectParticle.Play();
    }
}
