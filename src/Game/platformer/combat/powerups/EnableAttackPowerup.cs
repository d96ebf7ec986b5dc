namespace EmberWilds.KorruEngine;

/// <summary>Switches one of the actor's attacks on or off.</summary>
public sealed class EnableAttackPowerup : Powerup
{
    /// <summary>The name of the attack's object.</summary>
    public string attackName = "";
    public bool willEnableAttack = true;

    /// <summary>Switches the actor's attack that has this name; if there is none, his chain of blows, or else his set of weapons.</summary>
    public override void TriggerEffect(KorruActor actor)
    {
        if (Named<Attack>(actor) is { } attack)
            attack.isEnabled = willEnableAttack;
        else if (Named<ComboChain>(actor) is { } chain)
            chain.SetEnabled(willEnableAttack);
        else if (Named<AttackSet>(actor) is not { } set)
            return;
        else if (willEnableAttack)
            set.Enable();
        else
            set.Disable();
    }

    private T? Named<T>(KorruActor actor)
        where T : Component =>
        actor
            .Object.AllBelow<T>()
            .FirstOrDefault(found => found.Object.ActiveInHierarchy && found.Object.Name == attackName);
}
