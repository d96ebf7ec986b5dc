using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

/// <summary>The signs that gather on a boss's body before a skill.</summary>
public static class SkillSigns
{
    /// <summary>The share of a sign's time at which the skill goes off.</summary>
    public const float GoesOffAt = 0.85f;

    /// <summary>The effect that announces a skill; null for a skill that the body's motion announces.</summary>
    public static string? Of(int skill) =>
        skill switch
        {
            Skill.Spit or Skill.FireBalls => "sign_fire",
            Skill.FarBursts => "sign_red_fire",
            Skill.FirePools or Skill.FireBreath => "sign_green_fire",
            Skill.PoisonBalls or Skill.PoisonDrops => "sign_poison",
            Skill.Swarms => "sign_swarm",
            Skill.BlackPools or Skill.SlowingWells => "sign_dark",
            Skill.Curses => "sign_curse",
            Skill.LightningRows or Skill.NearBursts => "sign_volt",
            Skill.LightningBalls => "sign_orbs",
            Skill.LittleLightningChain => "sign_chain",
            Skill.IceBalls => "sign_ice",
            Skill.StunningBalls or Skill.StunningPools => "sign_stars",
            Skill.Webs => "sign_web",
            Skill.WindBlades => "sign_wind",
            Skill.TriangleBalls => "sign_light_orbs",
            Skill.LightBolts => "sign_bolts",
            Skill.Volley => "sign_shots",
            Skill.SecondAttack or Skill.SecondAttackWithVolley => "sign_shots",
            Skill.MissileStrikes or Skill.MissileSalvo or Skill.MissileRain or Skill.MissileBarrage =>
                "sign_missiles",
            Skill.Claws => "sign_claws",
            Skill.Bites => "sign_bites",
            Skill.HealWhole or Skill.Heal => "sign_heal",
            _ => null,
        };
}
