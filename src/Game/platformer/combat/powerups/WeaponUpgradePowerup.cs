/*
 * Clones an attack template onto the actor and remembers what it replaced, so that the change can
 * be undone. TriggerEffect looks for the named attack, Give installs the new one, and TakePlaceIn
 * puts it into the old one's combo chain. RemoveEffect reverses this from the fields, which hold
 * the state of one pickup; DestroyAfterPickup therefore keeps the power-up once it has given an
 * attack.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Gives the actor a new attack, in place of an old one if the power-up names one.</summary>
public sealed class WeaponUpgradePowerup : Powerup
{
    /// <summary>
    /// The attack whose place the new one takes. Empty = the new attack is added to what the actor has.
    /// </summary>
    public string nameOfAttackToUpgrade = "";
    public SceneObject? upgradeAttackTemplate;
    public Vector2 newAttackLocalPosition;

    public bool willUseContactDelayOnCollect;
    public Attack? originalAttack,
        newAttack;
    private ComboChain? _chain;
    private List<Attack> _usual = [];

    protected override void Awake()
    {
        base.Awake();
        idString = $"WeaponUpgrade_{upgradeAttackTemplate?.Name}";
    }

    public override void TriggerEffect(KorruActor actor)
    {
        // Taken before the clone is made, so that the last loop in Give can't disable the new
        // attack.
        Attack[] attacks = [.. actor.Object.AllBelow<Attack>().Where(static a => a.Object.ActiveInHierarchy)];
        originalAttack = attacks.LastOrDefault(attack =>
            DropSpawner.PlainName(attack.Object) == nameOfAttackToUpgrade
        );
        // If an attack is named but not found, nothing is given.
        if (originalAttack != null || nameOfAttackToUpgrade.Length == 0)
            Give(actor, attacks);
        if (willUseContactDelayOnCollect)
            World.Routines.Run(PhysicsManager.Instance, HoldBreath());
    }

    private void Give(KorruActor actor, Attack[] attacks)
    {
        if (upgradeAttackTemplate?.Clone(actor.Object.Child("Attacks") ?? actor.Object) is not { } made)
            return;
        made.Name = upgradeAttackTemplate.Name;
        made.LocalPosition = newAttackLocalPosition;
        newAttack = made.Get<Attack>();
        if (originalAttack != null)
            originalAttack.isEnabled = false;
        newAttack.isEnabled = true;
        newAttack.slots.actor = actor;
        if (originalAttack?.comboChain is { } chain)
            TakePlaceIn(chain, (actor as Booster)?.attacks.subweaponAttackSet);
        // Each button can have only one unique weapon: the new one takes the place of the old one
        if (newAttack.enableType != Attack.EnableType.Unique)
            return;
        foreach (var other in attacks)
            if (other.enableType == Attack.EnableType.Unique && other.input.button == newAttack.input.button)
                other.isEnabled = false;
    }

    private void TakePlaceIn(ComboChain chain, AttackSet? set)
    {
        (_chain, _usual) = (chain, chain.attacks);
        newAttack!.comboChain = chain;
        // The chain gets a new list instead of a change to the old one, since _usual still refers
        // to that one and RemoveEffect puts it back.
        chain.attacks = [newAttack];
        if (set?.attacks.IndexOf(chain) is >= 0 and var place)
            set.EnableSpecificAttack(place);
        else
            chain.SetEnabled(on: true);
    }

    private static IEnumerator<float> HoldBreath()
    {
        const float Seconds = 1;
        var clock = World.Current.Clock;
        clock.Scale = 0;
        // The game clock's scale is 0 meanwhile, so the second is measured in real time. During a
        // pause the loop goes on until the pause ends; it also ends if other code changes the
        // scale.
        for (float begin = clock.RealNow; clock.Scale == 0; )
        {
            yield return Routines.NextFrame;
            if (clock.RealNow - begin >= Seconds && !PauseManager.IsGamePaused())
                clock.Scale = 1;
        }
    }

    protected override void DestroyAfterPickup()
    {
        if (affectedObjects.Count == 0 || newAttack == null)
            base.DestroyAfterPickup();
    }

    public override void RemoveEffect(KorruActor actor)
    {
        if (originalAttack != null)
        {
            originalAttack.isEnabled = true;
            newAttack!.isEnabled = false;
        }
        if (_chain != null)
        {
            _chain.attacks = _usual;
            // Applies the chain's own on or off state to the attacks just put back.
            _chain.SetEnabled(_chain.isEnabled);
        }
        base.RemoveEffect(actor);
        // A permanent attack that replaced nothing stays with the actor.
        if (
            newAttack != null
            && (originalAttack != null || newAttack.enableType != Attack.EnableType.Permanent)
        )
            newAttack.Object.Destroy();
    }
}
