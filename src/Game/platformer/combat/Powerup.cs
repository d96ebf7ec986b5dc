using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Something to pick up. It acts on whoever touched it, or on enemies.</summary>
public abstract class Powerup : KorruObject
{
    public enum StackType
    {
        OverwriteOld,
        IgnoreNew,
    }

    public enum AffectType
    {
        CollidingActor,
        OnscreenEnemies,
        AllEnemies,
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

    /// <summary>Those of the same kind replace each other.</summary>
    public string idString = "";
    public Sounds sounds = new();

    /// <summary>Off: it is destroyed as soon as its last effect has ended. Picked up, it is gone from the level either way.</summary>
    public bool willDestroyOnCollision = true;
    public bool canBeCollectedByEnemies;
    public KorruParticle? collectParticle;
    public StackType stackType;
    public AffectType affect;
    public List<KorruActor> affectedObjects = [];

    protected override void OnTriggerEnter(Collider mine, Collider other) => ProcessCollision(other);

    public void ProcessCollision(Collider collider)
    {
        string tag = collider.Object.Tag;
        if (tag != Tag_Name.Player && !(tag == Tag_Name.Enemy && canBeCollectedByEnemies))
            return;
        if (collider.Object.Find<KorruActor>() is not { } actor)
            return;
        foreach (var affected in GetActorsToAffect(actor).ToArray())
            AddTargetAndActivate(affected);
        OnCollisionProcessed();
        AnimateIn();
        Kill();
        After(SecondsToDestroy, DestroyAfterPickup);
    }

    /// <summary>It has been out of sight for a while. An effect that lasts longer needs it until it ends.</summary>
    protected virtual void DestroyAfterPickup() => Object.Destroy();

    public IEnumerable<KorruActor> GetActorsToAffect(KorruActor collidingActor) =>
        affect == AffectType.CollidingActor
            ? [collidingActor]
            : KorruSceneManager
                .Instance.InLevel<KorruActor>()
                .Where(enemy =>
                    enemy.Object.Tag == Tag_Name.Enemy
                    && (
                        affect == AffectType.AllEnemies
                        || CameraHelper.Instance.CameraContainsPoint(enemy.Position, margin: 0)
                    )
                );

    public void AddTargetAndActivate(KorruActor actor)
    {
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

    public Powerup? GetPowerupFromActor(KorruActor actor) =>
        actor.activePowerups.FindLast(powerup => powerup.idString == idString);

    public void RemovePreviousPowerup(KorruActor actor) =>
        GetPowerupFromActor(actor)?.RemoveAffectedActor(actor);

    public void AddToAffectedActors(KorruActor actor)
    {
        if (affectedObjects.Contains(actor))
            return;
        affectedObjects.Add(actor);
        actor.AddToActivePowerups(this);
    }

    public void RemoveAffectedActor(KorruActor actor)
    {
        if (affectedObjects.Contains(actor))
        {
            actor.activePowerups.Remove(this);
            AnimateOutForActor(actor);
            affectedObjects.Remove(actor);
        }
        affectedObjects.RemoveAll(static affected => !affected.Exists);
        if (affectedObjects.Count == 0 && !willDestroyOnCollision)
            Object.Destroy();
    }

    public void RemoveFromAllAffected()
    {
        affectedObjects.RemoveAll(static actor => !actor.Exists);
        for (int i = affectedObjects.Count - 1; i >= 0; i--)
            RemoveEffect(affectedObjects[i]);
        Object.Destroy();
    }

    // ---- for the kinds

    public virtual void RemoveEffect(KorruActor actor) => RemoveAffectedActor(actor);

    public virtual void TriggerEffect(KorruActor actor) { }

    public virtual void OnCollisionProcessed() { }

    public virtual void AnimateIn() { }

    public virtual void AnimateInForActor(KorruActor actor) { }

    public virtual void AnimateOutForActor(KorruActor actor) { }

    /// <summary>It is gone for the player.</summary>
    public virtual void Kill()
    {
        Object.Find<ObjectDisabler>()?.MarkForDisable();
        if (slots.collider is { } touched)
            touched.Enabled = false;
        if (slots.spriteRenderer is { } drawn)
            drawn.Enabled = false;
        PlaySound(sounds.collectSound);
        if (collectParticle == null)
            World.Effects.Play("pick_up", Position, scale: SparkleScale, ramp: RarityLight.RampOf(Rarity.Gold));
        else
            collectParticle.Play();
    }
}

/// <summary>A bolt: counts for the level's stars.</summary>
public sealed class ScorePowerup : Powerup
{
    public Equation equation;
    public int amount;

    protected override void Start()
    {
        if (slots.collider is { } touched)
            touched.Layer = Layer_name.Trigger;
    }

    public override void TriggerEffect(KorruActor actor)
    {
        if (equation == Equation.Increment)
            ScoreManager.Instance.IncrementScore(amount);
        else
            ScoreManager.Instance.DecrementScore(amount);
    }
}
