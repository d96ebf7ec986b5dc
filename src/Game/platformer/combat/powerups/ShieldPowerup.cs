/*
 * ShieldPowerup spawns a shield under the actor and sets his invincibility flag; Shield listens to
 * OnDamageTaken and clears the flag when it is destroyed.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A shield round the actor, until a blow breaks it.</summary>
public sealed class ShieldPowerup : Powerup
{
    public KorruPool? spawnPool;

    protected override void Awake()
    {
        base.Awake();
        idString = "Shield";
    }

    public override void TriggerEffect(KorruActor actor)
    {
        // A second pickup during a shield spawns no other and leaves its hp as it is.
        if (!actor.invincibility.isShieldInvincibilityActive && spawnPool?.Spawn() is { } made)
        {
            made.SetParent(actor.Object);
            made.LocalPosition = default;
            made.Find<Shield>()?.Protect(actor);
        }
        actor.invincibility.isShieldInvincibilityActive = true;
    }
}

public sealed class Shield : Component
{
    public bool hasUnlimitedHP;
    public int hp = 1;
    public KorruActor? parentActor;

    public void Protect(KorruActor actor)
    {
        parentActor = actor;
        actor.OnDamageTaken += OnParentDamaged;
    }

    public void OnParentDamaged(int amount, int unadjustedAmount, int currentHP, int totalHP)
    {
        // With hp 3, blows of 2 and 2 leave 1 and -1, so the second breaks the shield.
        if (!hasUnlimitedHP && (hp -= unadjustedAmount) <= 0)
            Object.Destroy();
    }

    protected override void OnDestroy()
    {
        if (parentActor is not { Exists: true } actor)
            return;
        actor.OnDamageTaken -= OnParentDamaged;
        actor.invincibility.isShieldInvincibilityActive = false;
    }
}
