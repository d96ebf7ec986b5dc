/*
 * Lets an AI use abilities and attacks, and change invincibility, health and energy. The actions
 * reach the actor or controller through their routine, do their work in one call and then end,
 * without waiting for what they began. A sequence therefore goes on to its next action within the
 * same call, and needs a waiting action if a jump or an attack is to finish first.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Jumps, dashes, or begins another way to move.</summary>
public sealed class AbilityAction : KorruAIAction
{
    /// <summary>Null = the controller's state for <see cref="abilityType"/>.</summary>
    public KorruState? ability;
    public AbilityType abilityType;

    public override ActionType GetActionType() => ActionType.Ability;

    public override void Begin()
    {
        (ability ?? Controller?.StateOf(abilityType))?.Begin();
        End();
    }
}

/// <summary>
/// The base class calls Begin with a target only if it finds one, so without a target there is no
/// attack, even if it is aimed by angle or isn't a projectile.
/// </summary>
public sealed class AttackAction : TargetAction
{
    public Attack? attack;
    public bool isAttackProjectile;
    public float projectileAngle;
    public Attack.ProjectileDestination projectileDestination;

    public override ActionType GetActionType() => ActionType.Attack;

    protected override void Begin(SceneObject target)
    {
        if (attack == null)
            return;
        // The angle is 0 here because the target gives the aim; in the next case the angle gives
        // it and the target is null. With other destinations the attack keeps the aim that it has.
        if (isAttackProjectile && projectileDestination == Attack.ProjectileDestination.Target)
            attack.SetProjectileTargeting(projectileDestination, target, angle: 0);
        else if (isAttackProjectile && projectileDestination == Attack.ProjectileDestination.Angle)
            attack.SetProjectileTargeting(projectileDestination, target: null, projectileAngle);
        attack.ForceBegin();
    }
}

public sealed class ToggleInvincibilityAction : KorruAIAction
{
    public ToggleType toggleType;

    public override ActionType GetActionType() => ActionType.ToggleInvincibility;

    public override void Begin()
    {
        if (Actor is { invincibility: var safety })
            safety.isAlwaysInvincible = Switched(toggleType, safety.isAlwaysInvincible);
        End();
    }
}

/// <summary>Gives or takes health or energy. Subtracting health counts as a blow, but doesn't throw the actor back.</summary>
public sealed class EnergyAction : KorruAIAction
{
    public enum EnergyType
    {
        HP,
        MP,
    }

    public enum ValueType
    {
        Add,
        Subtract,
        SetToAmount,
        SetToMax,
        SetToZero,
        AnimateBarFill,
    }

    public EnergyType energyType;

    public ValueType valueType;
    public int amount;
    public float barFillDuration = 2.5f;
    public TargetType targetType;
    /// <summary>
    /// Counts only when targetType is Other.
    /// </summary>
    public KorruActor? otherActor;

    public override ActionType GetActionType() => ActionType.SetEnergy;

    public override void Begin()
    {
        // The "else" belongs to the inner "if". An actor without the chosen kind of energy is left
        // alone, but the action still ends, so that a sequence doesn't get stuck.
        if (Choose(targetType, otherActor) is { } actor)
            if (energyType == EnergyType.HP && actor.hp is { } health)
                ChangeHealth(actor, health);
            else if (energyType == EnergyType.MP && actor.mp is { } energy)
                Change(energy);
        End();
    }

    /// <summary>
    /// Losing health has to go through the actor, as a blow or a death; the other changes go
    /// straight to the health value.
    /// </summary>
    private void ChangeHealth(KorruActor actor, Energy health)
    {
        if (valueType == ValueType.Subtract)
            actor.Damage(amount, willCauseKnockback: false, BattleEnums.DamageType.Regular);
        else if (valueType == ValueType.SetToZero)
            actor.KillImmediately();
        else
            Change(health);
    }

    private void Change(Energy energy)
    {
        switch (valueType)
        {
            case ValueType.Add:
                energy.Restore(amount);
                break;
            // Only MP gets here, as ChangeHealth has already dealt with Subtract and SetToZero for
            // HP.
            case ValueType.Subtract:
                energy.Decrement(amount);
                break;
            case ValueType.SetToAmount:
                energy.SetValue(amount);
                break;
            case ValueType.SetToMax:
                energy.SetToMax();
                break;
            case ValueType.SetToZero:
                energy.SetValue(value: 0);
                break;
            // The amount isn't used here, and without a bar nothing happens.
            case ValueType.AnimateBarFill:
                energy.bar?.FillBarFromEmpty(barFillDuration);
                break;
        }
    }
}
