namespace EmberWilds;

/// <summary>The feet of a fighter, which feel what lies on the floor.</summary>
public class V_Player_Foot_Hurt : Component
{
    /// <summary>A value of <see cref="part"/>; each of the two feels other things on the floor.</summary>
    public const int FirstPart = 1;

    /// <inheritdoc cref="FirstPart"/>
    public const int SecondPart = 2;

    /// <summary>So many of a kind hurt him within four seconds: see <see cref="Touch"/>.</summary>
    private const int MostBlades = 2,
        MostPools = 3;

    /// <summary>Who walks through laser gates takes longer from one to the next, and feels each.</summary>
    private const float SameCogsSeconds = 0.5f,
        SameGatesSeconds = 0.3f,
        SameCarsSeconds = 0.3f;

    /// <summary>The fighter has two such parts, of one size and place. They share the kinds of floor between them: <see cref="Impacts.OfFloor"/> says which feels what.</summary>
    public int part = FirstPart;
    public V_Player_Follower_Normal v_Player_Follower_Normal;

    private float _feelsRowFrom;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (mine.Object != Object || other.Object.Find<boss_skill_one_ball>() is not { } floor)
            return;
        int id = floor.HitBoxKind;
        if (Impacts.OfFloor(part, id) is var (hurt, bringsDamage))
        {
            float sameRow =
                hurt == HurtType.CogOrBomb ? SameCogsSeconds
                : hurt == HurtType.Laser ? SameGatesSeconds
                : hurt == HurtType.RunOver ? SameCarsSeconds
                : 0;
            if (sameRow > 0 && PassesWithItsRow(sameRow))
                return;
            // All blades set out from one place, and would kill who stands there
            var touch = new Touch(hurt, MostHits: id == MonsterBox.WindBlade ? MostBlades : 0);
            v_Player_Follower_Normal.TakeFloor(touch, bringsDamage ? floor.Damage : null);
        }
        else if (part == FirstPart && id == MonsterBox.PoisonFloor)
        {
            // Several elites lay a dozen within a moment, each takes a share of his health, and no shield stops them
            var pool = new Touch(HurtType.PoisonFloor, MostHits: MostPools);
            v_Player_Follower_Normal.TakeFloor(pool, Impacts.DamageOfHealthShare(floor));
        }
        // The field of his own gear set, which raises attack and defence
        else if (part == FirstPart && id is MonsterBox.LightField or MonsterBox.GreatLightField)
            Registry.Player.addBuff(new BuffObj(Impacts.FieldBuff(id), BuffObj.SecondsOfRecord));
    }

    /// <summary>
    /// Two cogs of a row or two cars abreast touch him in one step, and who dashes meets three laser gates in a third of a second.
    /// On the higher difficulties he would be dead before he knew why.
    /// </summary>
    private bool PassesWithItsRow(float seconds)
    {
        if (Clock.Now < _feelsRowFrom)
            return true;
        _feelsRowFrom = Clock.Now + seconds;
        return false;
    }
}
