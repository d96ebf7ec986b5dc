namespace EmberWilds;

// What the monster throws at somebody who keeps away.
// After a throw the monster has nothing in its hand until its next blow, so it has to come nearer.
public partial class V_Monster
{
    /// <summary>The part of the figure that the monster throws; empty for a monster that always has something to throw.</summary>
    public string throws = "";

    /// <summary>The effect that shows the thrown thing on its way.</summary>
    [EffectName]
    public string thrown = "";

    /// <summary>The thorns that stay for a while where the thrown thing comes down; null for a monster that throws nothing.</summary>
    public SceneObject? burrFloor;

    private bool _handIsEmpty;

    private ThrownThing? _thrownThing;

    /// <summary>
    /// The mark on the ground for a thing in the air.
    /// It stays even if the attack is cut short, since the thing still comes down; only the thrower's death takes it away.
    /// </summary>
    private Playing _markOfThrow;

    /// <summary>
    /// Whether the monster may throw at a place.
    /// Its hand mustn't be empty, and the place mustn't be right in front of the monster.
    /// </summary>
    private bool MayThrowAt(Vector2 target)
    {
        const float least = 1.5f;
        return !_handIsEmpty && Vector2.Distance(Position, target) >= least;
    }

    private void Throw(Vector2 mark, Assault assault)
    {
        const float thornSeconds = 3;
        (_markOfThrow, _warning) = (_warning, default);
        _thrownThing = ThrownThing.Fly(
            World,
            new(thrown, thrown == ThrownThing.Trace ? Figure.OwnArt(throws) : null, initScale),
            (Middle.Position, mark),
            assault.WaySeconds,
            liesSeconds: IsPastFirstHours ? thornSeconds : 0
        );
        EmptyHand(true);
        IfAliveAfter(assault.WaySeconds, () => BurstBurr(mark, assault));
    }

    /// <summary>Takes back the mark and the thing in the air, which won't hurt any more.</summary>
    private void TakeBackThrow()
    {
        _markOfThrow.Cancel();
        _thrownThing?.VanishInTheAir();
        _thrownThing = null;
    }

    /// <summary>Shows the monster's hand empty or full. At its next blow the monster holds a new thing.</summary>
    private void EmptyHand(bool isEmpty)
    {
        if (throws.Length == 0 || _handIsEmpty == isEmpty)
            return;
        _handIsEmpty = isEmpty;
        Figure.Show(throws, isEmpty ? false : null);
    }

    /// <summary>Hurts whoever stands where the thing comes down. After the first hours of the game, thorns stay there for a while.</summary>
    private void BurstBurr(Vector2 mark, Assault assault)
    {
        StrikeGround(mark, assault);
        if (!IsPastFirstHours)
            return;
        var damage = PreparedDamage ?? DamageUtil.clacMonsterAtkPlayer(this);
        (damage.damage, damage.attacker) = (damage.damage / 2, Object);
        LayFlat(burrFloor, mark, damage);
    }
}
