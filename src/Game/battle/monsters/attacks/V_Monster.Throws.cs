namespace EmberWilds;

// What the monster throws at somebody who keeps away.
public partial class V_Monster
{
    /// <summary>The part of the figure that the monster throws.</summary>
    public string throws = "";

    /// <summary>The effect that shows the thrown thing on its way.</summary>
    [EffectName]
    public string thrown = "";

    /// <summary>The thorns that stay for a while where the thrown thing comes down.</summary>
    public SceneObject? burrFloor;

    private bool _handIsEmpty;

    private ThrownThing? _thrownThing;

    /// <summary>The mark on the ground for a thing in the air.</summary>
    private Playing _markOfThrow;

    /// <summary>Whether the monster may throw at a place.</summary>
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
            liesSeconds: IsPastFirstChapters ? thornSeconds : 0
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

    /// <summary>Shows the monster's hand empty or full.</summary>
    private void EmptyHand(bool isEmpty)
    {
        if (throws.Length == 0 || _handIsEmpty == isEmpty)
            return;
        _handIsEmpty = isEmpty;
        Figure.Show(throws, isEmpty ? false : null);
    }

    /// <summary>Hurts whoever stands where the thing comes down.</summary>
    private void BurstBurr(Vector2 mark, Assault assault)
    {
        StrikeGround(mark, assault);
        if (!IsPastFirstChapters)
            return;
        var damage = PreparedDamage ?? DamageUtil.clacMonsterAtkPlayer(this);
        (damage.damage, damage.attacker) = (damage.damage / 2, Object);
        LayFlat(burrFloor, mark, damage);
    }
}
