namespace EmberWilds;

// What cores do to skills
public abstract partial class CoreSlots
{
    /// <summary>The rage burst does this share more.</summary>
    public float skill_bao_nu_damage_up_rate;

    /// <summary>Mines do this share more.</summary>
    public float skill_di_lei_damage_up_rate;

    /// <summary>Sprints last this share longer.</summary>
    public float skill_ji_pao_time_up_rate;

    /// <summary>The shield bears this share more.</summary>
    public float skill_dian_ci_dun_def_up_rate;

    /// <summary>A hit that breaks bones does this share more.</summary>
    public float skill_sui_gu_damage_up_rate;

    /// <summary>Balls of lightning do this share more.</summary>
    public float skill_light_ball_damage_up_rate;

    /// <summary>Balls of ice do this share more.</summary>
    public float skill_ice_ball_damage_up_rate;

    /// <summary>Balls of fire do this share more.</summary>
    public float skill_red_ball_damage_up_rate;

    /// <summary>The chance that what he comes near is searched at once.</summary>
    public float skill_auto_search_up_rate;

    /// <summary>The chance that an attack lets a saw fly.</summary>
    public float skill_shoot_dian_ju_rate;

    /// <summary>The chance that an attack lays a trap.</summary>
    public float skill_shoot_xian_jin_rate;

    /// <summary>The chance that an attack lights the floor.</summary>
    public float skill_floor_fire_rate;

    /// <summary>The chance that an attack freezes the floor.</summary>
    public float skill_floor_ice_rate;

    /// <summary>The chance that an attack electrifies the floor.</summary>
    public float skill_floor_light_rate;

    /// <inheritdoc cref="skill_ji_pao_time_up_rate"/>
    public ref float SprintTimeBonus => ref skill_ji_pao_time_up_rate;

    /// <inheritdoc cref="skill_di_lei_damage_up_rate"/>
    public ref float MineDamageBonus => ref skill_di_lei_damage_up_rate;
}
