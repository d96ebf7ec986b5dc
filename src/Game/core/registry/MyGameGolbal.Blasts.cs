namespace EmberWilds;

// Templates of explosions and of damage that stays on the floor
public static partial class MyGameGolbal
{
    /// <summary>The effect that shows the hit of a ball of lightning.</summary>
    public static SceneObject? skill_5_boom_pb;

    /// <inheritdoc cref="skill_5_boom_pb"/>
    public static ref SceneObject? LightningBallHit => ref skill_5_boom_pb;

    /// <summary>The effect that shows the hit of spit or spores.</summary>
    public static SceneObject? posion_boom_1_pb;

    /// <inheritdoc cref="posion_boom_1_pb"/>
    public static ref SceneObject? SpitHit => ref posion_boom_1_pb;

    /// <summary>The effect that shows the hit of acid.</summary>
    public static SceneObject? posion_boom_2_pb;

    /// <inheritdoc cref="posion_boom_2_pb"/>
    public static ref SceneObject? AcidHit => ref posion_boom_2_pb;

    /// <summary>The effect that is shown when a boss's black pool has caught somebody.</summary>
    public static SceneObject? black_boom_1_pb;

    /// <inheritdoc cref="black_boom_1_pb"/>
    public static ref SceneObject? BlackPoolHit => ref black_boom_1_pb;

    /// <summary>The effect that is shown when a boss's slowing well has caught somebody.</summary>
    public static SceneObject? black_boom_3_pb;

    /// <inheritdoc cref="black_boom_3_pb"/>
    public static ref SceneObject? SlowingWellHit => ref black_boom_3_pb;

    /// <summary>The effect that is shown when a boss's pool of curses has caught somebody.</summary>
    public static SceneObject? black_boom_4_pb;

    /// <inheritdoc cref="black_boom_4_pb"/>
    public static ref SceneObject? CurseHit => ref black_boom_4_pb;

    /// <summary>The effect that shows the hit of fire.</summary>
    public static SceneObject? redBall_boom_1_pb;

    /// <inheritdoc cref="redBall_boom_1_pb"/>
    public static ref SceneObject? FireHit => ref redBall_boom_1_pb;

    /// <summary>The effect that shows the hit of a shell.</summary>
    public static SceneObject? redBall_boom_3_pb;

    /// <inheritdoc cref="redBall_boom_3_pb"/>
    public static ref SceneObject? ShellHit => ref redBall_boom_3_pb;

    /// <summary>A ball of fire, for scripts.</summary>
    public static SceneObject? red_ball_2_pb;

    /// <summary>The blast of a ball of fire, for scripts.</summary>
    public static SceneObject? red_boom_2_pb;

    /// <summary>Splinters that fly from a thing that breaks. For a thing that burns, <see cref="BlastAfterSplinters"/> follows.</summary>
    public static SceneObject? boom_1_for_destroy_pb;

    /// <inheritdoc cref="boom_1_for_destroy_pb"/>
    public static ref SceneObject? Splinters => ref boom_1_for_destroy_pb;

    /// <summary>The blast that follows the splinters of a thing that burns.</summary>
    public static SceneObject? boom_2_for_destroy_pb;

    /// <inheritdoc cref="boom_2_for_destroy_pb"/>
    public static ref SceneObject? BlastAfterSplinters => ref boom_2_for_destroy_pb;

    /// <summary>The blast of a monster that bursts when it dies.</summary>
    public static SceneObject? boom_for_dead_body_pb;

    /// <inheritdoc cref="boom_for_dead_body_pb"/>
    public static ref SceneObject? DyingBlast => ref boom_for_dead_body_pb;

    /// <summary>The effect that shows the hit of ice.</summary>
    public static SceneObject? ice_boom_1_pb;

    /// <inheritdoc cref="ice_boom_1_pb"/>
    public static ref SceneObject? IceHit => ref ice_boom_1_pb;

    /// <summary>The effect on a monster that heals itself by hitting.</summary>
    public static SceneObject? monster_heal_pb_2;

    /// <inheritdoc cref="monster_heal_pb_2"/>
    public static ref SceneObject? MonsterFeeding => ref monster_heal_pb_2;

    /// <summary>Poison on the floor.</summary>
    public static SceneObject? posion_floor_pb;

    /// <inheritdoc cref="posion_floor_pb"/>
    public static ref SceneObject? PoisonFloor => ref posion_floor_pb;

    /// <summary>The blast of a missile of poison.</summary>
    public static SceneObject? posion_boom_3_damage_pb;

    /// <inheritdoc cref="posion_boom_3_damage_pb"/>
    public static ref SceneObject? PoisonMissileBlast => ref posion_boom_3_damage_pb;

    /// <summary>The blast of a monster that dies in a burst of poison.</summary>
    public static SceneObject? posion_boom_4_damage_pb_08;

    /// <inheritdoc cref="posion_boom_4_damage_pb_08"/>
    public static ref SceneObject? DyingPoisonBlast => ref posion_boom_4_damage_pb_08;

    /// <summary>The blast of a missile of ice.</summary>
    public static SceneObject? ice_boom_2_damage_pb;

    /// <inheritdoc cref="ice_boom_2_damage_pb"/>
    public static ref SceneObject? IceMissileBlast => ref ice_boom_2_damage_pb;

    /// <summary>The blast of a monster that dies in a burst of frost.</summary>
    public static SceneObject? ice_boom_3_damage_pb_08;

    /// <inheritdoc cref="ice_boom_3_damage_pb_08"/>
    public static ref SceneObject? DyingFrostBlast => ref ice_boom_3_damage_pb_08;

    /// <summary>A mine of the player's side.</summary>
    public static SceneObject? land_boom_1_pb;

    /// <inheritdoc cref="land_boom_1_pb"/>
    public static ref SceneObject? OwnMine => ref land_boom_1_pb;

    /// <summary>A large blast, for scripts.</summary>
    public static SceneObject? boom_for_boss9_pb;

    /// <summary>The effect that shows the hit of a revolver's bullet.</summary>
    public static SceneObject? zuo_lun_boom_pb;

    /// <inheritdoc cref="zuo_lun_boom_pb"/>
    public static ref SceneObject? RevolverBlast => ref zuo_lun_boom_pb;
}
