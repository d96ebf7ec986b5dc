namespace EmberWilds;

// What it throws at somebody who keeps away: the thing in its hand, and then it has to come itself
public partial class V_Monster
{
    /// <summary>The part of its figure that it throws; empty for who grows what it throws, and never runs out of it.</summary>
    public string throws = "";

    /// <summary>How that looks on its way.</summary>
    [EffectName]
    public string thrown = "";

    /// <summary>What stays on the ground where it comes down; null for who throws nothing.</summary>
    public SceneObject? burrFloor;

    private bool _handIsEmpty;

    private ThrownThing? _thrownThing;

    /// <summary>It stays while the thing is in the air: that hurts whatever happens to the thrower meanwhile, unless he falls.</summary>
    private Playing _markOfThrow;

    /// <summary>Nobody throws at who stands before him.</summary>
    private bool MayThrowAt(Vector2 target)
    {
        const float least = 1.5f;
        return !_handIsEmpty && Vector2.Distance(Position, target) >= least;
    }

    private void Throw(Vector2 mark, float seconds)
    {
        const float thornSeconds = 3;
        (_markOfThrow, _warning) = (_warning, default);
        _thrownThing = ThrownThing.Fly(
            World,
            new(thrown, thrown == ThrownThing.Trace ? Figure.OwnArt(throws) : null, initScale),
            (Middle.Position, mark),
            seconds,
            liesSeconds: IsPastFirstHours ? thornSeconds : 0
        );
        EmptyHand(true);
        IfAliveAfter(seconds, () => BurstBurr(mark));
    }

    /// <summary>Nobody needs to look out for what hurts no more.</summary>
    private void TakeBackThrow()
    {
        _markOfThrow.Cancel();
        _thrownThing?.VanishInTheAir();
        _thrownThing = null;
    }

    /// <summary>It has the thing again with its next blow.</summary>
    private void EmptyHand(bool isEmpty)
    {
        if (throws.Length == 0 || _handIsEmpty == isEmpty)
            return;
        _handIsEmpty = isEmpty;
        Figure.Show(throws, isEmpty ? false : null);
    }

    /// <summary>It strikes whoever stands there, and its thorns stay for a while.</summary>
    private void BurstBurr(Vector2 mark)
    {
        StrikeGround(mark, AssaultWay.Throw);
        if (!IsPastFirstHours)
            return;
        var damage = PreparedDamage ?? DamageUtil.clacMonsterAtkPlayer(this);
        (damage.damage, damage.attacker) = (damage.damage / 2, Object);
        LayFlat(burrFloor, mark, damage);
    }
}
