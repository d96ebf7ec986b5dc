namespace EmberWilds;

// Templates of what skills throw and leave
public static partial class MyGameGolbal
{
    /// <summary>A boss's ball of lightning.</summary>
    public static SceneObject? skill_5_ball_pb;

    /// <inheritdoc cref="skill_5_ball_pb"/>
    public static ref SceneObject? LightningBall => ref skill_5_ball_pb;

    /// <summary>
    /// The ball of lightning of two skills: a boss throws such balls in all directions when he slams the ground, or one after the other as a chain.
    /// </summary>
    public static SceneObject? skill_6_ball_pb;

    /// <inheritdoc cref="skill_6_ball_pb"/>
    public static ref SceneObject? ThrownLightningBall => ref skill_6_ball_pb;

    /// <summary>A boss's lightning, which strikes a place.</summary>
    public static SceneObject? skill_7_ball_pb;

    /// <inheritdoc cref="skill_7_ball_pb"/>
    public static ref SceneObject? Lightning => ref skill_7_ball_pb;

    /// <summary>An elite's lightning, which strikes a place.</summary>
    public static SceneObject? skill_7_little_boos_pb;

    /// <inheritdoc cref="skill_7_little_boos_pb"/>
    public static ref SceneObject? EliteLightning => ref skill_7_little_boos_pb;

    /// <summary>A small bolt of lightning from the player's side.</summary>
    public static SceneObject? skill_7_ball_small_pb;

    /// <inheritdoc cref="skill_7_ball_small_pb"/>
    public static ref SceneObject? SmallLightning => ref skill_7_ball_small_pb;

    /// <summary>Spit.</summary>
    public static SceneObject? skill_101_pb;

    /// <inheritdoc cref="skill_101_pb"/>
    public static ref SceneObject? Spit => ref skill_101_pb;

    /// <summary>A black pool.</summary>
    public static SceneObject? skill_102_pb;

    /// <inheritdoc cref="skill_102_pb"/>
    public static ref SceneObject? BlackPool => ref skill_102_pb;

    /// <summary>A ball of poison.</summary>
    public static SceneObject? skill_103_pb;

    /// <inheritdoc cref="skill_103_pb"/>
    public static ref SceneObject? PoisonBall => ref skill_103_pb;

    /// <summary>A pool of fire.</summary>
    public static SceneObject? skill_104_pb;

    /// <inheritdoc cref="skill_104_pb"/>
    public static ref SceneObject? FirePool => ref skill_104_pb;

    /// <summary>The effect on a boss who heals himself.</summary>
    public static SceneObject? skill_105_pb;

    /// <inheritdoc cref="skill_105_pb"/>
    public static ref SceneObject? BossHealing => ref skill_105_pb;

    /// <summary>A swarm of insects.</summary>
    public static SceneObject? skill_106_pb;

    /// <inheritdoc cref="skill_106_pb"/>
    public static ref SceneObject? Swarm => ref skill_106_pb;

    /// <summary>A breath of fire.</summary>
    public static SceneObject? skill_107_pb;

    /// <inheritdoc cref="skill_107_pb"/>
    public static ref SceneObject? FireBreath => ref skill_107_pb;

    /// <summary>Claws that strike a place.</summary>
    public static SceneObject? skill_108_pb;

    /// <inheritdoc cref="skill_108_pb"/>
    public static ref SceneObject? Claws => ref skill_108_pb;

    /// <summary>Jaws that bite at a place.</summary>
    public static SceneObject? skill_109_pb;

    /// <inheritdoc cref="skill_109_pb"/>
    public static ref SceneObject? Jaws => ref skill_109_pb;

    /// <summary>A ball of fire.</summary>
    public static SceneObject? skill_110_pb;

    /// <inheritdoc cref="skill_110_pb"/>
    public static ref SceneObject? FireBall => ref skill_110_pb;

    /// <summary>A well that slows.</summary>
    public static SceneObject? skill_116_pb;

    /// <inheritdoc cref="skill_116_pb"/>
    public static ref SceneObject? SlowingWell => ref skill_116_pb;

    /// <summary>A ball of ice.</summary>
    public static SceneObject? skill_117_pb;

    /// <inheritdoc cref="skill_117_pb"/>
    public static ref SceneObject? IceBall => ref skill_117_pb;

    /// <summary>A missile that falls from the sky.</summary>
    public static SceneObject? skill_118_bullet;

    /// <inheritdoc cref="skill_118_bullet"/>
    public static ref SceneObject? FallingMissile => ref skill_118_bullet;

    /// <summary>The mark where a missile from the sky will land.</summary>
    public static SceneObject? skill_118_zhunxin;

    /// <inheritdoc cref="skill_118_zhunxin"/>
    public static ref SceneObject? FallingMissileMark => ref skill_118_zhunxin;

    /// <summary>The blast of a missile from the sky.</summary>
    public static SceneObject? skill_118_boom;

    /// <inheritdoc cref="skill_118_boom"/>
    public static ref SceneObject? FallingMissileBlast => ref skill_118_boom;

    /// <summary>A drop of poison that falls from above.</summary>
    public static SceneObject? skill_119_bullet;

    /// <inheritdoc cref="skill_119_bullet"/>
    public static ref SceneObject? FallingPoisonDrop => ref skill_119_bullet;

    /// <summary>A web on the floor.</summary>
    public static SceneObject? skill_120_pb;

    /// <inheritdoc cref="skill_120_pb"/>
    public static ref SceneObject? Web => ref skill_120_pb;

    /// <summary>A blade of wind.</summary>
    public static SceneObject? skill_122_pb;

    /// <inheritdoc cref="skill_122_pb"/>
    public static ref SceneObject? WindBlade => ref skill_122_pb;

    /// <summary>A pool that curses.</summary>
    public static SceneObject? skill_black_ball_4_pb;

    /// <inheritdoc cref="skill_black_ball_4_pb"/>
    public static ref SceneObject? CursedPool => ref skill_black_ball_4_pb;

    /// <summary>A ball that stuns.</summary>
    public static SceneObject? skill_gold_ball_1_pb;

    /// <inheritdoc cref="skill_gold_ball_1_pb"/>
    public static ref SceneObject? StunningBall => ref skill_gold_ball_1_pb;

    /// <summary>A pool that stuns.</summary>
    public static SceneObject? skill_gold_ball_2_pb;

    /// <inheritdoc cref="skill_gold_ball_2_pb"/>
    public static ref SceneObject? StunningPool => ref skill_gold_ball_2_pb;

    /// <summary>The effect that shows the hit of the ball that stuns.</summary>
    public static SceneObject? skill_gold_boom_1_pb;

    /// <inheritdoc cref="skill_gold_boom_1_pb"/>
    public static ref SceneObject? StunningHit => ref skill_gold_boom_1_pb;

    /// <summary>The swirl round the feet of a boss who pulls the player in.</summary>
    public static SceneObject? skill_126_shine_pb;

    /// <inheritdoc cref="skill_126_shine_pb"/>
    public static ref SceneObject? PullShine => ref skill_126_shine_pb;

    /// <summary>A missile that bursts.</summary>
    public static SceneObject? skill_dao_dan_2_pb;

    /// <inheritdoc cref="skill_dao_dan_2_pb"/>
    public static ref SceneObject? BurstingMissile => ref skill_dao_dan_2_pb;

    /// <summary>A missile of ice.</summary>
    public static SceneObject? skill_dao_dan_2_blue_pb;

    /// <inheritdoc cref="skill_dao_dan_2_blue_pb"/>
    public static ref SceneObject? IceMissile => ref skill_dao_dan_2_blue_pb;

    /// <summary>A missile of poison.</summary>
    public static SceneObject? skill_dao_dan_2_green_pb;

    /// <inheritdoc cref="skill_dao_dan_2_green_pb"/>
    public static ref SceneObject? PoisonMissile => ref skill_dao_dan_2_green_pb;

    /// <summary>The blast of a missile that bursts.</summary>
    public static SceneObject? skill_dao_dan_2_boom_pb;

    /// <inheritdoc cref="skill_dao_dan_2_boom_pb"/>
    public static ref SceneObject? BurstingMissileBlast => ref skill_dao_dan_2_boom_pb;

    /// <summary>A triangular ball.</summary>
    public static SceneObject? skill_san_jiao_ball_pb;

    /// <inheritdoc cref="skill_san_jiao_ball_pb"/>
    public static ref SceneObject? TriangularBall => ref skill_san_jiao_ball_pb;

    /// <summary>A bolt of red light.</summary>
    public static SceneObject? skill_red_light_line_ball_pb;

    /// <inheritdoc cref="skill_red_light_line_ball_pb"/>
    public static ref SceneObject? RedBolt => ref skill_red_light_line_ball_pb;

    /// <summary>The field of light that a gear set creates after a long combo.</summary>
    public static SceneObject? eq_group_for_ball_area_pb;

    /// <inheritdoc cref="eq_group_for_ball_area_pb"/>
    public static ref SceneObject? ComboField => ref eq_group_for_ball_area_pb;

    /// <summary>The saw that a core casts.</summary>
    public static SceneObject? core_skill_dian_ju_pb;

    /// <inheritdoc cref="core_skill_dian_ju_pb"/>
    public static ref SceneObject? CoreSaw => ref core_skill_dian_ju_pb;

    /// <summary>The trap that a core casts.</summary>
    public static SceneObject? core_skill_xing_jing_pb;

    /// <inheritdoc cref="core_skill_xing_jing_pb"/>
    public static ref SceneObject? CoreTrap => ref core_skill_xing_jing_pb;

    /// <summary>The fire that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_fire_pb;

    /// <inheritdoc cref="core_skill_floor_fire_pb"/>
    public static ref SceneObject? CoreFire => ref core_skill_floor_fire_pb;

    /// <summary>The ice that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_ice_pb;

    /// <inheritdoc cref="core_skill_floor_ice_pb"/>
    public static ref SceneObject? CoreIce => ref core_skill_floor_ice_pb;

    /// <summary>The lightning that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_light_pb;

    /// <inheritdoc cref="core_skill_floor_light_pb"/>
    public static ref SceneObject? CoreLightning => ref core_skill_floor_light_pb;
}
