namespace EmberWilds;

public abstract partial class CoreSlots
{
    /// <summary>The share by which the rage burst does more damage.</summary>
    public float skill_bao_nu_damage_up_rate;

    public float skill_di_lei_damage_up_rate;

    public float skill_ji_pao_time_up_rate;

    /// <summary>The share by which the electric shield withstands more.</summary>
    public float skill_dian_ci_dun_def_up_rate;

    /// <summary>The share by which hits that break bones do more damage.</summary>
    public float skill_sui_gu_damage_up_rate;

    public float skill_light_ball_damage_up_rate;

    public float skill_ice_ball_damage_up_rate;

    /// <summary>The share by which balls of fire do more damage.</summary>
    public float skill_red_ball_damage_up_rate;

    /// <summary>The chance that a place is searched at once when the player comes near.</summary>
    public float skill_auto_search_up_rate;

    /// <summary>The chance that an attack throws a saw.</summary>
    public float skill_shoot_dian_ju_rate;

    /// <summary>The chance that an attack lays a trap.</summary>
    public float skill_shoot_xian_jin_rate;

    public float skill_floor_fire_rate;

    public float skill_floor_ice_rate;

    public float skill_floor_light_rate;

    public ref float SprintTimeBonus => ref skill_ji_pao_time_up_rate;

    public ref float MineDamageBonus => ref skill_di_lei_damage_up_rate;
}
