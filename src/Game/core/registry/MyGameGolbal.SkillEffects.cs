/*
 * Keeps the templates of skill effects in static fields, null until other code assigns them, and
 * pairs each field with a ref property that says what the effect is. The property returns the
 * field itself, so a null check or an assignment works the same under both names, and replacing a
 * template through one replaces it for the other. No accessor runs on a write, so nothing can be
 * checked or announced there. Scripts know the fields by their given names, so a renamed field
 * would be lost to them.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static SceneObject? skill_5_ball_pb;

    public static ref SceneObject? LightningBall => ref skill_5_ball_pb;

    public static SceneObject? skill_6_ball_pb;

    public static ref SceneObject? ThrownLightningBall => ref skill_6_ball_pb;

    public static SceneObject? skill_7_ball_pb;

    public static ref SceneObject? Lightning => ref skill_7_ball_pb;

    public static SceneObject? skill_7_little_boos_pb;

    public static ref SceneObject? EliteLightning => ref skill_7_little_boos_pb;

    /// <summary>
    /// The third template with 7 in its name, beside Lightning and EliteLightning. They are
    /// separate fields, so replacing one leaves the other two as they were.
    /// </summary>
    public static SceneObject? skill_7_ball_small_pb;

    public static ref SceneObject? SmallLightning => ref skill_7_ball_small_pb;

    public static SceneObject? skill_101_pb;

    public static ref SceneObject? Spit => ref skill_101_pb;

    public static SceneObject? skill_102_pb;

    public static ref SceneObject? BlackPool => ref skill_102_pb;

    public static SceneObject? skill_103_pb;

    public static ref SceneObject? PoisonBall => ref skill_103_pb;

    public static SceneObject? skill_104_pb;

    public static ref SceneObject? FirePool => ref skill_104_pb;

    public static SceneObject? skill_105_pb;

    public static ref SceneObject? BossHealing => ref skill_105_pb;

    public static SceneObject? skill_106_pb;

    public static ref SceneObject? Swarm => ref skill_106_pb;

    public static SceneObject? skill_107_pb;

    public static ref SceneObject? FireBreath => ref skill_107_pb;

    public static SceneObject? skill_108_pb;

    public static ref SceneObject? Claws => ref skill_108_pb;

    public static SceneObject? skill_109_pb;

    public static ref SceneObject? Jaws => ref skill_109_pb;

    public static SceneObject? skill_110_pb;

    public static ref SceneObject? FireBall => ref skill_110_pb;

    public static SceneObject? skill_116_pb;

    public static ref SceneObject? SlowingWell => ref skill_116_pb;

    public static SceneObject? skill_117_pb;

    public static ref SceneObject? IceBall => ref skill_117_pb;

    /// <summary>
    /// The falling missile takes three templates: this one, its mark in skill_118_zhunxin and its
    /// blast in skill_118_boom. They are separate fields, so one can still be null when another is
    /// set. Their names lack the ending _pb, so a search for that ending misses them.
    /// </summary>
    public static SceneObject? skill_118_bullet;

    public static ref SceneObject? FallingMissile => ref skill_118_bullet;

    public static SceneObject? skill_118_zhunxin;

    public static ref SceneObject? FallingMissileMark => ref skill_118_zhunxin;

    public static SceneObject? skill_118_boom;

    public static ref SceneObject? FallingMissileBlast => ref skill_118_boom;

    /// <summary>
    /// Shares the ending of skill_118_bullet but is a drop of poison, and no mark or blast with its
    /// number stands beside it.
    /// </summary>
    public static SceneObject? skill_119_bullet;

    public static ref SceneObject? FallingPoisonDrop => ref skill_119_bullet;

    public static SceneObject? skill_120_pb;

    public static ref SceneObject? Web => ref skill_120_pb;

    public static SceneObject? skill_122_pb;

    public static ref SceneObject? WindBlade => ref skill_122_pb;

    /// <summary>
    /// CursedPool is a different template from BlackPool, which is skill_102_pb, though both given
    /// and plain names sound alike.
    /// </summary>
    public static SceneObject? skill_black_ball_4_pb;

    public static ref SceneObject? CursedPool => ref skill_black_ball_4_pb;

    public static SceneObject? skill_gold_ball_1_pb;

    public static ref SceneObject? StunningBall => ref skill_gold_ball_1_pb;

    /// <summary>
    /// A pool in spite of the word ball in its name; the ball that stuns is skill_gold_ball_1_pb,
    /// and its hit is skill_gold_boom_1_pb.
    /// </summary>
    public static SceneObject? skill_gold_ball_2_pb;

    public static ref SceneObject? StunningPool => ref skill_gold_ball_2_pb;

    public static SceneObject? skill_gold_boom_1_pb;

    public static ref SceneObject? StunningHit => ref skill_gold_boom_1_pb;

    public static SceneObject? skill_126_shine_pb;

    public static ref SceneObject? PullShine => ref skill_126_shine_pb;

    public static SceneObject? skill_dao_dan_2_pb;

    public static ref SceneObject? BurstingMissile => ref skill_dao_dan_2_pb;

    public static SceneObject? skill_dao_dan_2_blue_pb;

    public static ref SceneObject? IceMissile => ref skill_dao_dan_2_blue_pb;

    public static SceneObject? skill_dao_dan_2_green_pb;

    public static ref SceneObject? PoisonMissile => ref skill_dao_dan_2_green_pb;

    /// <summary>
    /// The only blast among the skill_dao_dan_2 templates: the blue and green missiles have no
    /// blast field of their own here.
    /// </summary>
    public static SceneObject? skill_dao_dan_2_boom_pb;

    public static ref SceneObject? BurstingMissileBlast => ref skill_dao_dan_2_boom_pb;

    public static SceneObject? skill_san_jiao_ball_pb;

    public static ref SceneObject? TriangularBall => ref skill_san_jiao_ball_pb;

    public static SceneObject? skill_red_light_line_ball_pb;

    public static ref SceneObject? RedBolt => ref skill_red_light_line_ball_pb;

    /// <summary>The field of light that a gear set creates after a long combo.</summary>
    public static SceneObject? eq_group_for_ball_area_pb;

    /// <inheritdoc cref="eq_group_for_ball_area_pb"/>
    public static ref SceneObject? ComboField => ref eq_group_for_ball_area_pb;

    public static SceneObject? core_skill_dian_ju_pb;

    public static ref SceneObject? CoreSaw => ref core_skill_dian_ju_pb;

    public static SceneObject? core_skill_xing_jing_pb;

    public static ref SceneObject? CoreTrap => ref core_skill_xing_jing_pb;

    /// <summary>
    /// The word light in skill_core names such as core_skill_floor_light_pb means lightning, as
    /// CoreLightning shows; fire, ice and lightning each have a field of their own.
    /// </summary>
    public static SceneObject? core_skill_floor_fire_pb;

    public static ref SceneObject? CoreFire => ref core_skill_floor_fire_pb;

    public static SceneObject? core_skill_floor_ice_pb;

    public static ref SceneObject? CoreIce => ref core_skill_floor_ice_pb;

    public static SceneObject? core_skill_floor_light_pb;

    public static ref SceneObject? CoreLightning => ref core_skill_floor_light_pb;
}
