namespace EmberWilds;

// Plain names for the templates of what monsters and bosses cast
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="skill_101_pb"/>
    public static ref SceneObject? Spit => ref skill_101_pb;

    /// <summary>Spit or spores have hit.</summary>
    public static ref SceneObject? SpitHit => ref posion_boom_1_pb;

    /// <inheritdoc cref="posion_boom_2_pb"/>
    public static ref SceneObject? AcidHit => ref posion_boom_2_pb;

    /// <inheritdoc cref="skill_102_pb"/>
    public static ref SceneObject? BlackPool => ref skill_102_pb;

    /// <inheritdoc cref="black_boom_1_pb"/>
    public static ref SceneObject? BlackPoolHit => ref black_boom_1_pb;

    /// <inheritdoc cref="skill_103_pb"/>
    public static ref SceneObject? PoisonBall => ref skill_103_pb;

    /// <inheritdoc cref="skill_104_pb"/>
    public static ref SceneObject? FirePool => ref skill_104_pb;

    /// <inheritdoc cref="skill_105_pb"/>
    public static ref SceneObject? BossHealing => ref skill_105_pb;

    /// <inheritdoc cref="skill_106_pb"/>
    public static ref SceneObject? Swarm => ref skill_106_pb;

    /// <inheritdoc cref="skill_107_pb"/>
    public static ref SceneObject? FireBreath => ref skill_107_pb;

    /// <inheritdoc cref="skill_108_pb"/>
    public static ref SceneObject? Claws => ref skill_108_pb;

    /// <inheritdoc cref="skill_109_pb"/>
    public static ref SceneObject? Jaws => ref skill_109_pb;

    /// <inheritdoc cref="skill_110_pb"/>
    public static ref SceneObject? FireBall => ref skill_110_pb;

    /// <inheritdoc cref="redBall_boom_1_pb"/>
    public static ref SceneObject? FireHit => ref redBall_boom_1_pb;

    /// <inheritdoc cref="redBall_boom_3_pb"/>
    public static ref SceneObject? ShellHit => ref redBall_boom_3_pb;

    /// <inheritdoc cref="skill_116_pb"/>
    public static ref SceneObject? SlowingWell => ref skill_116_pb;

    /// <inheritdoc cref="black_boom_3_pb"/>
    public static ref SceneObject? SlowingWellHit => ref black_boom_3_pb;

    /// <inheritdoc cref="skill_117_pb"/>
    public static ref SceneObject? IceBall => ref skill_117_pb;

    /// <inheritdoc cref="ice_boom_1_pb"/>
    public static ref SceneObject? IceHit => ref ice_boom_1_pb;

    /// <inheritdoc cref="skill_118_bullet"/>
    public static ref SceneObject? FallingMissile => ref skill_118_bullet;

    /// <summary>The mark where a missile from the sky will land.</summary>
    public static ref SceneObject? FallingMissileMark => ref skill_118_zhunxin;

    /// <inheritdoc cref="skill_118_boom"/>
    public static ref SceneObject? FallingMissileBlast => ref skill_118_boom;

    /// <inheritdoc cref="skill_119_bullet"/>
    public static ref SceneObject? FallingPoisonDrop => ref skill_119_bullet;

    /// <inheritdoc cref="skill_120_pb"/>
    public static ref SceneObject? Web => ref skill_120_pb;

    /// <inheritdoc cref="skill_122_pb"/>
    public static ref SceneObject? WindBlade => ref skill_122_pb;

    /// <inheritdoc cref="skill_black_ball_4_pb"/>
    public static ref SceneObject? CursedPool => ref skill_black_ball_4_pb;

    /// <inheritdoc cref="black_boom_4_pb"/>
    public static ref SceneObject? CurseHit => ref black_boom_4_pb;

    /// <inheritdoc cref="skill_gold_ball_1_pb"/>
    public static ref SceneObject? StunningBall => ref skill_gold_ball_1_pb;

    /// <inheritdoc cref="skill_gold_ball_2_pb"/>
    public static ref SceneObject? StunningPool => ref skill_gold_ball_2_pb;

    /// <inheritdoc cref="skill_gold_boom_1_pb"/>
    public static ref SceneObject? StunningHit => ref skill_gold_boom_1_pb;

    /// <summary>Swirls round the feet of a boss who pulls the player to him.</summary>
    public static ref SceneObject? PullShine => ref skill_126_shine_pb;

    /// <inheritdoc cref="skill_dao_dan_2_pb"/>
    public static ref SceneObject? BurstingMissile => ref skill_dao_dan_2_pb;

    /// <inheritdoc cref="skill_dao_dan_2_boom_pb"/>
    public static ref SceneObject? BurstingMissileBlast => ref skill_dao_dan_2_boom_pb;

    /// <inheritdoc cref="skill_dao_dan_2_blue_pb"/>
    public static ref SceneObject? IceMissile => ref skill_dao_dan_2_blue_pb;

    /// <inheritdoc cref="ice_boom_2_damage_pb"/>
    public static ref SceneObject? IceMissileBlast => ref ice_boom_2_damage_pb;

    /// <inheritdoc cref="skill_dao_dan_2_green_pb"/>
    public static ref SceneObject? PoisonMissile => ref skill_dao_dan_2_green_pb;

    /// <inheritdoc cref="posion_boom_3_damage_pb"/>
    public static ref SceneObject? PoisonMissileBlast => ref posion_boom_3_damage_pb;

    /// <inheritdoc cref="posion_floor_pb"/>
    public static ref SceneObject? PoisonFloor => ref posion_floor_pb;

    /// <summary>The blast of a monster that bursts when it dies.</summary>
    public static ref SceneObject? DyingBlast => ref boom_for_dead_body_pb;

    /// <inheritdoc cref="posion_boom_4_damage_pb_08"/>
    public static ref SceneObject? DyingPoisonBlast => ref posion_boom_4_damage_pb_08;

    /// <inheritdoc cref="ice_boom_3_damage_pb_08"/>
    public static ref SceneObject? DyingFrostBlast => ref ice_boom_3_damage_pb_08;

    /// <summary>Shows that a monster feeds on its hit.</summary>
    public static ref SceneObject? MonsterFeeding => ref monster_heal_pb_2;

    /// <summary>Fly from a thing that breaks. What burns has <see cref="BlastAfterSplinters"/> after it.</summary>
    public static ref SceneObject? Splinters => ref boom_1_for_destroy_pb;

    /// <inheritdoc cref="boom_2_for_destroy_pb"/>
    public static ref SceneObject? BlastAfterSplinters => ref boom_2_for_destroy_pb;

    /// <inheritdoc cref="normalShootByMonsterBoomPb"/>
    public static ref SceneObject? SparkHit => ref normalShootByMonsterBoomPb;

    /// <inheritdoc cref="skill_san_jiao_ball_pb"/>
    public static ref SceneObject? TriangularBall => ref skill_san_jiao_ball_pb;

    /// <inheritdoc cref="skill_red_light_line_ball_pb"/>
    public static ref SceneObject? RedBolt => ref skill_red_light_line_ball_pb;
}
