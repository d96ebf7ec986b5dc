namespace EmberWilds;

// Plain names for the templates of what monsters and bosses throw, and of how it hits
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="skill_101_pb"/>
    public static ref SceneObject? Spit => ref skill_101_pb;

    /// <summary>Spit or spores have hit.</summary>
    public static ref SceneObject? SpitHit => ref posion_boom_1_pb;

    /// <inheritdoc cref="posion_boom_2_pb"/>
    public static ref SceneObject? AcidHit => ref posion_boom_2_pb;

    /// <inheritdoc cref="skill_103_pb"/>
    public static ref SceneObject? PoisonBall => ref skill_103_pb;

    /// <inheritdoc cref="skill_110_pb"/>
    public static ref SceneObject? FireBall => ref skill_110_pb;

    /// <inheritdoc cref="redBall_boom_1_pb"/>
    public static ref SceneObject? FireHit => ref redBall_boom_1_pb;

    /// <inheritdoc cref="redBall_boom_3_pb"/>
    public static ref SceneObject? ShellHit => ref redBall_boom_3_pb;

    /// <inheritdoc cref="skill_117_pb"/>
    public static ref SceneObject? IceBall => ref skill_117_pb;

    /// <inheritdoc cref="ice_boom_1_pb"/>
    public static ref SceneObject? IceHit => ref ice_boom_1_pb;

    /// <inheritdoc cref="skill_122_pb"/>
    public static ref SceneObject? WindBlade => ref skill_122_pb;

    /// <inheritdoc cref="skill_gold_ball_1_pb"/>
    public static ref SceneObject? StunningBall => ref skill_gold_ball_1_pb;

    /// <inheritdoc cref="skill_gold_boom_1_pb"/>
    public static ref SceneObject? StunningHit => ref skill_gold_boom_1_pb;

    /// <inheritdoc cref="skill_san_jiao_ball_pb"/>
    public static ref SceneObject? TriangularBall => ref skill_san_jiao_ball_pb;

    /// <inheritdoc cref="skill_red_light_line_ball_pb"/>
    public static ref SceneObject? RedBolt => ref skill_red_light_line_ball_pb;

    /// <inheritdoc cref="normalShootByMonsterBoomPb"/>
    public static ref SceneObject? SparkHit => ref normalShootByMonsterBoomPb;

    /// <summary>A boss throws it: round himself as he slams, and in turn as a chain of lightning.</summary>
    public static ref SceneObject? ThrownLightningBall => ref skill_6_ball_pb;
}
