namespace EmberWilds;

// What the parts of the mech give
public partial class JiJiaListObj
{
    /// <summary>Shares that every fitted part gains.</summary>
    public float skill_ji_jia_atk_up_rate,
        skill_ji_jia_def_up_rate,
        skill_ji_jia_hp_up_rate;

    /// <inheritdoc cref="skill_ji_jia_atk_up_rate"/>
    public ref float PartsAttackBonus => ref skill_ji_jia_atk_up_rate;

    /// <inheritdoc cref="skill_ji_jia_def_up_rate"/>
    public ref float PartsDefenceBonus => ref skill_ji_jia_def_up_rate;

    /// <inheritdoc cref="skill_ji_jia_hp_up_rate"/>
    public ref float PartsHealthBonus => ref skill_ji_jia_hp_up_rate;

    /// <summary>Against enemies of the dark: less damage taken from them, and less defence of theirs.</summary>
    public float skill_ji_jia_dark_damage_up_rate,
        skill_ji_jia_dark_def_up_rate;

    /// <inheritdoc cref="skill_ji_jia_dark_damage_up_rate"/>
    public ref float ShieldFromDark => ref skill_ji_jia_dark_damage_up_rate;

    /// <inheritdoc cref="skill_ji_jia_dark_def_up_rate"/>
    public ref float PierceOfDark => ref skill_ji_jia_dark_def_up_rate;

    // What the mech form has from them; the second is the share of his health that he gets back when he changes into it
    public float skill_ji_jia_bullet_count_up_rate,
        skill_ji_jia_change_heal_rate,
        skill_ji_jia_normal_damage_up_rate,
        skill_ji_jia_bullet_damage_up_rate;

    /// <summary>Anything but 0 gives each fist two more barrels.</summary>
    public ref float MoreBullets => ref skill_ji_jia_bullet_count_up_rate;

    /// <summary>The share of his health that he gets back when he changes into the mech.</summary>
    public ref float HealOnChange => ref skill_ji_jia_change_heal_rate;

    /// <summary>What the mech's blows do more, as a share.</summary>
    public ref float BlowDamageBonus => ref skill_ji_jia_normal_damage_up_rate;

    /// <summary>What the mech's bullets do more, as a share.</summary>
    public ref float BulletDamageBonus => ref skill_ji_jia_bullet_damage_up_rate;
}
