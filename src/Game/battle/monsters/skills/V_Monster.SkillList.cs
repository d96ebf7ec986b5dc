/*
 * Turns a skill number into the method that begins the skill, and calls it. Several numbers can
 * share one method, which then receives the number or a fanKind to tell them apart. useSkillNow
 * relies on the result to decide whether the boss is busy, so a new skill has to be listed here
 * before an order can start it.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    /// <summary>Starts a skill by its number.</summary>
    private bool StartSkill(int id)
    {
        // The method is chosen first and called afterwards, so that an unknown number gives null
        // and has no effect on the boss. The lambdas are there where a method takes arguments,
        // such as the id.
        Action? start = id switch
        {
            Skill.Charge => playSkill_2,
            Skill.Slam => playSkill_4,
            Skill.BallRing => playSkill_5,
            Skill.Drop => playSkill_8,
            Skill.BeetleDrop => playSkill_9,
            Skill.MissileSalvo => playSkill_10,
            Skill.LightningChain => playSkill_11,
            Skill.MissileRain => playSkill_12,
            Skill.ThrownMonster => playSkill_13,
            Skill.GuardAndSummon => playSkill_14,
            Skill.RollingRun => playSkill_15,
            Skill.Whirlwind => playSkill_16,
            Skill.LightLine => () => playSkill_19(fanKind: 1),
            Skill.ThreeLightLines => () => playSkill_19(fanKind: 2),
            Skill.MissileBarrage => playSkill_21,
            Skill.FiveLightLines => () => playSkill_19(fanKind: 3),
            Skill.NearBursts => playSkill_23,
            Skill.FarBursts => playSkill_26,
            Skill.ThrownDoors
            or Skill.TriangleBalls
            or Skill.LightBolts
            or Skill.Spit
            or Skill.PoisonBalls
            or Skill.FireBalls
            or Skill.LightningBalls
            or Skill.IceBalls
            or Skill.StunningBalls => () => playBossSkill_flyBall(id),
            Skill.BlackPools
            or Skill.FirePools
            or Skill.Swarms
            or Skill.SlowingWells
            or Skill.MissileStrikes
            or Skill.PoisonDrops
            or Skill.Webs
            or Skill.LittleLightningChain
            or Skill.WindBlades
            or Skill.StunningPools
            or Skill.Curses => () => playBossSkill_placeBall(id),
            Skill.HealWhole => () => playSkill_105(),
            Skill.FireBreath => () => playSkill_107(),
            Skill.Claws or Skill.Bites or Skill.LightningRows => () => playBossSkill_lineBall(id),
            Skill.Summon or Skill.SummonOne => () => playBossSkill_113(id),
            Skill.Volley => playBossSkill_115,
            Skill.Pull => playSkill_126,
            Skill.SecondAttack or Skill.SecondAttackWithVolley => () => playSkill_127(id),
            Skill.Guard => playSkill_128,
            Skill.WhenWounded => playSkill_129,
            Skill.Heal => playSkill_130,
            Skill.LifeDrain => playSkill_201,
            _ => null,
        };
        start?.Invoke();
        // True says that the number is known, not that the skill is under way: playSkill_129 gives
        // up at once while the boss is too healthy, and has then already cleared isAttacking.
        return start != null;
    }
}
