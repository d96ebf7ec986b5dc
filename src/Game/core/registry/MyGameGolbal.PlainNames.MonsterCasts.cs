namespace EmberWilds;

// Plain names for the templates of what monsters and bosses cast on a place or on themselves
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="skill_102_pb"/>
    public static ref SceneObject? BlackPool => ref skill_102_pb;

    /// <inheritdoc cref="black_boom_1_pb"/>
    public static ref SceneObject? BlackPoolHit => ref black_boom_1_pb;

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

    /// <inheritdoc cref="skill_116_pb"/>
    public static ref SceneObject? SlowingWell => ref skill_116_pb;

    /// <inheritdoc cref="black_boom_3_pb"/>
    public static ref SceneObject? SlowingWellHit => ref black_boom_3_pb;

    /// <inheritdoc cref="skill_120_pb"/>
    public static ref SceneObject? Web => ref skill_120_pb;

    /// <inheritdoc cref="skill_black_ball_4_pb"/>
    public static ref SceneObject? CursedPool => ref skill_black_ball_4_pb;

    /// <inheritdoc cref="black_boom_4_pb"/>
    public static ref SceneObject? CurseHit => ref black_boom_4_pb;

    /// <inheritdoc cref="skill_gold_ball_2_pb"/>
    public static ref SceneObject? StunningPool => ref skill_gold_ball_2_pb;

    /// <summary>Swirls round the feet of a boss who pulls the player in.</summary>
    public static ref SceneObject? PullShine => ref skill_126_shine_pb;

    /// <inheritdoc cref="posion_floor_pb"/>
    public static ref SceneObject? PoisonFloor => ref posion_floor_pb;

    /// <summary>Shows that a monster feeds on its hit.</summary>
    public static ref SceneObject? MonsterFeeding => ref monster_heal_pb_2;

    /// <summary>A boss's lightning, which strikes a place.</summary>
    public static ref SceneObject? Lightning => ref skill_7_ball_pb;

    /// <inheritdoc cref="skill_7_little_boos_pb"/>
    public static ref SceneObject? EliteLightning => ref skill_7_little_boos_pb;
}
