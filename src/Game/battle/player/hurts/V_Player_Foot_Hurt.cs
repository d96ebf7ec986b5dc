namespace EmberWilds;

/// <summary>One of the two colliders of a fighter's feet, which feel what lies on the floor.</summary>
public class V_Player_Foot_Hurt : Component
{
    public const int FirstPart = 1;

    public const int SecondPart = 2;

    /// <summary>
    /// How many blades or pools can hurt a fighter within four seconds: see <see cref="Touch.MostHits"/>.
    /// </summary>
    private const int MostBlades = 2,
        MostPools = 3;

    /// <summary>For how many seconds after a touch no other cog, laser gate or car hurts the fighter.</summary>
    private const float SameCogsSeconds = 0.5f,
        SameGatesSeconds = 0.3f,
        SameCarsSeconds = 0.3f;

    /// <summary>
    /// Which of the two parts of the feet this is. Each feels different kinds of floor: see
    /// <see cref="Impacts.OfFloor"/>.
    /// </summary>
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
            if (sameRow > 0 && JoinRow(sameRow))
                return;
            var touch = new Touch(hurt, MostHits: id == MonsterBox.WindBlade ? MostBlades : 0);
            v_Player_Follower_Normal.TakeFloor(touch, bringsDamage ? floor.Damage : null);
        }
        else if (part == FirstPart && id == MonsterBox.PoisonFloor)
        {
            var pool = new Touch(HurtType.PoisonFloor, MostHits: MostPools);
            v_Player_Follower_Normal.TakeFloor(pool, Impacts.DamageOfHealthShare(floor));
        }
        else if (part == FirstPart && id is MonsterBox.LightField or MonsterBox.GreatLightField)
            Registry.Player.addBuff(new BuffObj(Impacts.FieldBuff(id), BuffObj.SecondsOfRecord));
    }

    /// <summary>Returns true if the hero has just felt another box of the same row. Otherwise a new row begins, which lasts for these seconds.</summary>
    private bool JoinRow(float seconds)
    {
        if (Clock.Now < _feelsRowFrom)
            return true;
        _feelsRowFrom = Clock.Now + seconds;
        return false;
    }
}
