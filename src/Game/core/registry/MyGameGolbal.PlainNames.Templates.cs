namespace EmberWilds;

// Plain names for the templates of other effects: hits, casings, and what the player's side lays and casts
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="monster_hurt_2_pb"/>
    public static ref SceneObject? PlainHit => ref monster_hurt_2_pb;

    /// <inheritdoc cref="monster_hurt_blood_pb"/>
    public static ref SceneObject? InfectedBlood => ref monster_hurt_blood_pb;

    /// <summary>A heavy blow or a shotgun has hit.</summary>
    public static ref SceneObject? HeavyHit => ref hit_light_gun_bang_pb;

    /// <inheritdoc cref="hit_light_sword_pb"/>
    public static ref SceneObject? GashHit => ref hit_light_sword_pb;

    /// <inheritdoc cref="hit_light_bullet_pb"/>
    public static ref SceneObject? BulletHit => ref hit_light_bullet_pb;

    /// <inheritdoc cref="hit_light_blue_pb"/>
    public static ref SceneObject? AirCannonHit => ref hit_light_blue_pb;

    /// <inheritdoc cref="zuo_lun_boom_pb"/>
    public static ref SceneObject? RevolverBlast => ref zuo_lun_boom_pb;

    /// <summary>What a small cartridge leaves behind.</summary>
    public static ref SceneObject? SmallCasing => ref danke1_pb;

    /// <inheritdoc cref="danke2_pb"/>
    public static ref SceneObject? LargeCasing => ref danke2_pb;

    /// <summary>A charge that is about to go off.</summary>
    public static ref SceneObject? ReadyCharge => ref ready_boom_pb;

    /// <summary>A mine of the player's side.</summary>
    public static ref SceneObject? OwnMine => ref land_boom_1_pb;

    /// <inheritdoc cref="skill_5_ball_pb"/>
    public static ref SceneObject? LightningBall => ref skill_5_ball_pb;

    /// <inheritdoc cref="skill_5_boom_pb"/>
    public static ref SceneObject? LightningBallHit => ref skill_5_boom_pb;

    /// <summary>A small bolt of lightning from the player's side.</summary>
    public static ref SceneObject? SmallLightning => ref skill_7_ball_small_pb;

    /// <inheritdoc cref="green_light_fog_pb"/>
    public static ref SceneObject? BaitGlow => ref green_light_fog_pb;

    /// <summary>The field of light a gear set lays for a long combo.</summary>
    public static ref SceneObject? ComboField => ref eq_group_for_ball_area_pb;

    /// <summary>The saw that a core casts.</summary>
    public static ref SceneObject? CoreSaw => ref core_skill_dian_ju_pb;

    /// <inheritdoc cref="core_skill_xing_jing_pb"/>
    public static ref SceneObject? CoreTrap => ref core_skill_xing_jing_pb;

    /// <inheritdoc cref="core_skill_floor_fire_pb"/>
    public static ref SceneObject? CoreFire => ref core_skill_floor_fire_pb;

    /// <inheritdoc cref="core_skill_floor_ice_pb"/>
    public static ref SceneObject? CoreIce => ref core_skill_floor_ice_pb;

    /// <inheritdoc cref="core_skill_floor_light_pb"/>
    public static ref SceneObject? CoreLightning => ref core_skill_floor_light_pb;

    /// <summary>Flashes where a monster appears.</summary>
    public static ref SceneObject? SpawnShine => ref spawn_shine_pb;

    /// <summary>Of the numbers over whoever is hit.</summary>
    public static ref SceneObject? FloatingNumber => ref uiTextDamage;

    /// <summary>Those that are found by their names.</summary>
    public static ref SceneObject[]? NamedEffects => ref effectPbArr;

    /// <summary>Fog and rain.</summary>
    public static ref SceneObject[]? Weather => ref mapFlyFogArr;

    /// <summary>Flashes on a pet that uses its skill.</summary>
    public static ref SceneObject? PetSkillShine => ref petCastSkillShine;
}
