namespace EmberWilds;

public partial class JiJiaListObj
{
    /// <summary>The shares by which attack, defence and health of every fitted part rise.</summary>
    public float skill_ji_jia_atk_up_rate,
        skill_ji_jia_def_up_rate,
        skill_ji_jia_hp_up_rate;

    public ref float PartsAttackBonus => ref skill_ji_jia_atk_up_rate;

    public ref float PartsDefenceBonus => ref skill_ji_jia_def_up_rate;

    public ref float PartsHealthBonus => ref skill_ji_jia_hp_up_rate;

    public float skill_ji_jia_dark_damage_up_rate,
        skill_ji_jia_dark_def_up_rate;

    /// <summary>The share by which the dark enemies of the mech battle do less damage.</summary>
    public ref float ShieldFromDark => ref skill_ji_jia_dark_damage_up_rate;

    /// <summary>The share by which the dark enemies of the mech battle have less defence.</summary>
    public ref float PierceOfDark => ref skill_ji_jia_dark_def_up_rate;

    public float skill_ji_jia_bullet_count_up_rate,
        skill_ji_jia_change_heal_rate,
        skill_ji_jia_normal_damage_up_rate,
        skill_ji_jia_bullet_damage_up_rate;

    /// <summary>Whether each fist fires two more bullets at once: 0 = no, any other number = yes.</summary>
    public ref float MoreBullets => ref skill_ji_jia_bullet_count_up_rate;

    /// <summary>The share of the full health that the player gets back on changing into the mech.</summary>
    public ref float HealOnChange => ref skill_ji_jia_change_heal_rate;

    public ref float BlowDamageBonus => ref skill_ji_jia_normal_damage_up_rate;

    public ref float BulletDamageBonus => ref skill_ji_jia_bullet_damage_up_rate;
}
