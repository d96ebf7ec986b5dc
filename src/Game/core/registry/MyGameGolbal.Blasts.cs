/*
 * Keeps one shared scene object for each kind of hit, blast or similar effect, so that code all
 * over the game can get at it by name. They start as null and have to be assigned before use. Most
 * have a property that returns a ref to the field, so replacing the object through either name
 * replaces it for all users.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static SceneObject? skill_5_boom_pb;

    public static ref SceneObject? LightningBallHit => ref skill_5_boom_pb;

    /// <summary>
    /// The spelling "posion" is part of the field names, so a search for "poison" finds the
    /// properties but misses these fields.
    /// </summary>
    public static SceneObject? posion_boom_1_pb;

    public static ref SceneObject? SpitHit => ref posion_boom_1_pb;

    public static SceneObject? posion_boom_2_pb;

    public static ref SceneObject? AcidHit => ref posion_boom_2_pb;

    public static SceneObject? black_boom_1_pb;

    public static ref SceneObject? BlackPoolHit => ref black_boom_1_pb;

    /// <summary>
    /// The numbers in the names are no gapless order: black_boom_1_pb is followed by 3 and 4.
    /// </summary>
    public static SceneObject? black_boom_3_pb;

    public static ref SceneObject? SlowingWellHit => ref black_boom_3_pb;

    public static SceneObject? black_boom_4_pb;

    public static ref SceneObject? CurseHit => ref black_boom_4_pb;

    public static SceneObject? redBall_boom_1_pb;

    public static ref SceneObject? FireHit => ref redBall_boom_1_pb;

    public static SceneObject? redBall_boom_3_pb;

    public static ref SceneObject? ShellHit => ref redBall_boom_3_pb;

    /// <summary>
    /// This field and red_boom_2_pb have no property. Don't mix them up with the redBall_boom
    /// fields above, which are separate objects.
    /// </summary>
    public static SceneObject? red_ball_2_pb;

    public static SceneObject? red_boom_2_pb;

    public static SceneObject? boom_1_for_destroy_pb;

    public static ref SceneObject? Splinters => ref boom_1_for_destroy_pb;

    public static SceneObject? boom_2_for_destroy_pb;

    public static ref SceneObject? BlastAfterSplinters => ref boom_2_for_destroy_pb;

    public static SceneObject? boom_for_dead_body_pb;

    public static ref SceneObject? DyingBlast => ref boom_for_dead_body_pb;

    public static SceneObject? ice_boom_1_pb;

    public static ref SceneObject? IceHit => ref ice_boom_1_pb;

    public static SceneObject? monster_heal_pb_2;

    public static ref SceneObject? MonsterFeeding => ref monster_heal_pb_2;

    public static SceneObject? posion_floor_pb;

    public static ref SceneObject? PoisonFloor => ref posion_floor_pb;

    public static SceneObject? posion_boom_3_damage_pb;

    public static ref SceneObject? PoisonMissileBlast => ref posion_boom_3_damage_pb;

    /// <summary>
    /// Numbers don't match between the elements: the dying blast is 4 for poison but 3 for ice, and
    /// the missile blast is 3 for poison but 2 for ice.
    /// </summary>
    public static SceneObject? posion_boom_4_damage_pb_08;

    public static ref SceneObject? DyingPoisonBlast => ref posion_boom_4_damage_pb_08;

    public static SceneObject? ice_boom_2_damage_pb;

    public static ref SceneObject? IceMissileBlast => ref ice_boom_2_damage_pb;

    public static SceneObject? ice_boom_3_damage_pb_08;

    public static ref SceneObject? DyingFrostBlast => ref ice_boom_3_damage_pb_08;

    public static SceneObject? land_boom_1_pb;

    public static ref SceneObject? OwnMine => ref land_boom_1_pb;

    /// <summary>
    /// Reached by this name only, as it has no property.
    /// </summary>
    public static SceneObject? boom_for_boss9_pb;

    public static SceneObject? zuo_lun_boom_pb;

    public static ref SceneObject? RevolverBlast => ref zuo_lun_boom_pb;
}
