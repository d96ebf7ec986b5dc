namespace EmberWilds.KorruEngine;

/// <summary>Oil that makes the actor invincible for a while.</summary>
public sealed class InvincibilityPowerup : TemporaryPowerup
{
    private const string Glow = "InvincibilityParticle";

    public KorruPool? spawnPool;

    protected override void Awake()
    {
        base.Awake();
        idString = "Invincibility";
    }

    public override void TriggerEffect(KorruActor actor) =>
        actor.invincibility.isPowerupInvincibilityActive = true;

    public override void RemoveEffect(KorruActor actor)
    {
        actor.invincibility.isPowerupInvincibilityActive = false;
        // reports all contacts anew, so that enemies who still touch the actor hurt him at once
        actor.TouchAnew();
        base.RemoveEffect(actor);
    }

    public override void AnimateInForActor(KorruActor actor)
    {
        if (spawnPool?.Spawn() is not { } glow)
            return;
        glow.SetParent(actor.Object);
        glow.LocalPosition = default;
        glow.Name = Glow;
    }

    public override void AnimateOutForActor(KorruActor actor) => actor.Object.Child(Glow)?.Destroy();
}
