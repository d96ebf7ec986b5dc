/*
 * Switches one named attack on or off, looking first for an Attack, then a ComboChain, then an
 * AttackSet; the first kind found is used, and without a match nothing happens.
 */
namespace EmberWilds.KorruEngine;

public sealed class EnableAttackPowerup : Powerup
{
    public string attackName = "";
    public bool willEnableAttack = true;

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

    /// <summary>
    /// Skips inactive objects and takes the first exact match.
    /// </summary>
    private T? Named<T>(KorruActor actor)
        where T : Component =>
        actor
            .Object.AllBelow<T>()
            .FirstOrDefault(found => found.Object.ActiveInHierarchy && found.Object.Name == attackName);
}
