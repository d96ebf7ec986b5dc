/*
 * Each power-up here applies amount in one of two directions: Increment gives, and any other
 * equation takes. Health and weapon energy go to the actor, lives to the shared LivesManager.
 */
namespace EmberWilds.KorruEngine;

public abstract class EnergyPowerup : Powerup
{
    public Equation equation;
    public int amount;
}

/// <summary>A heart, which gives or takes health.</summary>
public sealed class HPPowerup : EnergyPowerup
{
    public override void TriggerEffect(KorruActor actor)
    {
        // Taking health goes through Damage, with knockback, like a regular blow.
        if (equation == Equation.Increment)
            actor.RestoreHP(amount);
        else
            actor.Damage(amount, willCauseKnockback: true, BattleEnums.DamageType.Regular);
    }
}

public sealed class LivesPowerup : EnergyPowerup
{
    public override void TriggerEffect(KorruActor actor)
    {
        if (equation == Equation.Increment)
            LivesManager.Instance.IncrementLives(amount);
        else
            LivesManager.Instance.DecrementLives(amount);
    }
}

/// <summary>Ammunition for all weapons, for weapons of one kind, or only for the weapons in use.</summary>
public sealed class WeaponEnergyPowerup : EnergyPowerup
{
    /// <summary>
    /// Answers two questions in one value: whether energyTag restricts the weapons, and whether
    /// only active ones count.
    /// </summary>
    public enum WeaponEnergyRefillType
    {
        RefillAllWeapons,
        RefillMatchingTags,
        RefillAllActive,
        RefillAllActiveWithMatchingTags,
    }

    public string energyTag = "";
    public WeaponEnergyRefillType refillType;

    public override void TriggerEffect(KorruActor actor)
    {
        bool isForKind =
                refillType
                is WeaponEnergyRefillType.RefillMatchingTags
                    or WeaponEnergyRefillType.RefillAllActiveWithMatchingTags,
            isForActive =
                refillType
                is WeaponEnergyRefillType.RefillAllActive
                    or WeaponEnergyRefillType.RefillAllActiveWithMatchingTags;
        // Types that don't match tags ignore energyTag: RefillAllActive passes AllTags with
        // isForActive true, while RefillMatchingTags passes energyTag with false.
        string tag = isForKind ? energyTag : Energy.AllTags;
        if (equation == Equation.Increment)
            actor.RestoreMP(amount, tag, isForActive);
        else
            actor.DecrementMP(amount, tag, isForActive);
    }
}
