/*
 * Turns a talent record into timed buffs or into flags for the coming shots. checkCastSkillNow
 * tries CastBuff first and then CastOnShots, and calls TryLuck only when both have returned false,
 * so their results decide whether a skill counts as cast.
 */
using Kind = EmberWilds.FollowerSkillKind;

namespace EmberWilds;

public partial class V_FollowerFight
{
    private const int CriticalShotsOfTalent = 5;

    private bool CastBuff(GDETalentRootData talent)
    {
        string[] buffs = talent.type switch
        {
            Kind.CriticalUp => [BuffKey.GreatCriticalUp],
            Kind.Taunt => [BuffKey.GreatDefenceUp, BuffKey.Taunt],
            Kind.SureStun => [BuffKey.SureStun],
            Kind.HalfDamageTaken => [BuffKey.HalfDamageTaken],
            Kind.SureDodge => [BuffKey.SureDodge],
            _ => [],
        };
        // For a kind not listed above the array is empty: Gain adds nothing, and the false below
        // passes the talent on to CastOnShots.
        Gain(seconds: talent.value1_float, buffs);
        return buffs.Length > 0;
    }

    private bool CastOnShots(int kind)
    {
        switch (kind)
        {
            case Kind.TripleDamageShot:
                nextShootMustBaoJiX3 = true;
                break;
            case Kind.FiveCriticalShots:
                SureCriticals = CriticalShotsOfTalent;
                break;
            case Kind.CriticalShot:
                nextShootMustBaoJi = true;
                break;
            case Kind.ArrowRain:
                nextShootJianYu = true;
                break;
            default:
                return false;
        }
        showShootSkillEffect();
        return true;
    }

    /// <summary>
    /// The kind is compared before the roll, so other kinds use up no random number. A roll equal
    /// to value2 still succeeds.
    /// </summary>
    private void TryLuck(GDETalentRootData talent)
    {
        if (talent.type == Kind.Fleetness && World.Chance.Next() <= talent.value2)
            Gain(seconds: talent.value1_float, BuffKey.MoveSpeedUp, BuffKey.GreatHitRateUp);
        else if (talent.type == Kind.Haste && World.Chance.Next() <= talent.value2)
            Gain(seconds: talent.value1_float, BuffKey.GreatAttackSpeedUp, BuffKey.GreatDodgeUp);
    }

    private void Gain(float seconds, params ReadOnlySpan<string> buffs)
    {
        foreach (string key in buffs)
            Stats.addBuff(new BuffObj(key, seconds));
    }
}
