namespace EmberWilds;

// Plain names for the templates of missiles and of what bursts
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="skill_118_bullet"/>
    public static ref SceneObject? FallingMissile => ref skill_118_bullet;

    /// <summary>The mark where a missile from the sky will land.</summary>
    public static ref SceneObject? FallingMissileMark => ref skill_118_zhunxin;

    /// <inheritdoc cref="skill_118_boom"/>
    public static ref SceneObject? FallingMissileBlast => ref skill_118_boom;

    /// <inheritdoc cref="skill_119_bullet"/>
    public static ref SceneObject? FallingPoisonDrop => ref skill_119_bullet;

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

    /// <summary>The blast of a monster that bursts when it dies.</summary>
    public static ref SceneObject? DyingBlast => ref boom_for_dead_body_pb;

    /// <inheritdoc cref="posion_boom_4_damage_pb_08"/>
    public static ref SceneObject? DyingPoisonBlast => ref posion_boom_4_damage_pb_08;

    /// <inheritdoc cref="ice_boom_3_damage_pb_08"/>
    public static ref SceneObject? DyingFrostBlast => ref ice_boom_3_damage_pb_08;

    /// <summary>Fly from a thing that breaks. What burns has <see cref="BlastAfterSplinters"/> after it.</summary>
    public static ref SceneObject? Splinters => ref boom_1_for_destroy_pb;

    /// <inheritdoc cref="boom_2_for_destroy_pb"/>
    public static ref SceneObject? BlastAfterSplinters => ref boom_2_for_destroy_pb;
}
