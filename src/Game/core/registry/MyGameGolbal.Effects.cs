/*
 * Holds shared references to effect, monster and weather objects, plus a list of audio keys, for
 * the whole running game. Nothing is loaded here: every field starts null, so other code has to
 * fill it before a reader can use it. Many fields have a second name, a ref property that returns
 * the field itself, so a write through either name is seen through both. Fields without such a
 * property are reached by the field name alone.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static SceneObject[]? effectPbArr;

    /// <summary>
    /// Assigning to this property replaces the whole array in effectPbArr. Code that kept the old
    /// array in a local goes on using the old one.
    /// </summary>
    public static ref SceneObject[]? NamedEffects => ref effectPbArr;

    /// <summary>Templates of remains, which lie where somebody has died.</summary>
    public static SceneObject[]? deadBodyArr;

    public static SceneObject[]? mapFlyFogArr;

    public static ref SceneObject[]? Weather => ref mapFlyFogArr;

    public static SceneObject[]? curMapMonsterPb;

    public static ref SceneObject[]? MonsterTemplates => ref curMapMonsterPb;

    /// <summary>
    /// Separate from curMapMonsterPb: filling one array leaves the other null or unchanged, so a
    /// map that needs both has to set both.
    /// </summary>
    public static SceneObject[]? curMapSpawnMonsterPb;

    public static ref SceneObject[]? CalledMonsterTemplates => ref curMapSpawnMonsterPb;

    /// <summary>
    /// Null until set, and a foreach over null throws, so check before looping.
    /// </summary>
    public static string[]? curMapAudioKeyArr;

    public static SceneObject? dropItemOragneShine;

    public static SceneObject? dropItemRedShine;

    public static SceneObject? petCastSkillShine;

    public static ref SceneObject? PetSkillShine => ref petCastSkillShine;

    public static SceneObject? spawn_shine_pb;

    public static ref SceneObject? SpawnShine => ref spawn_shine_pb;

    public static SceneObject? blood_1_pb;

    public static SceneObject? blood_2_pb;

    public static SceneObject? blood_3_pb;

    public static SceneObject? monster_hurt_pb;

    public static SceneObject? monster_hurt_blood_pb;

    /// <summary>
    /// Refers to monster_hurt_blood_pb; monster_hurt_pb has no second name.
    /// </summary>
    public static ref SceneObject? InfectedBlood => ref monster_hurt_blood_pb;

    public static SceneObject? danke1_pb;

    public static ref SceneObject? SmallCasing => ref danke1_pb;

    public static SceneObject? danke2_pb;

    public static ref SceneObject? LargeCasing => ref danke2_pb;

    public static SceneObject? floor_blood_1_pb;

    public static SceneObject? floor_blood_2_pb;

    public static SceneObject? floor_blood_3_pb;

    public static SceneObject? player_hurt_blood_effect_pb;

    /// <summary>The spark of a hit by anything that has no spark of its own, such as a skill.</summary>
    public static SceneObject? monster_hurt_2_pb;

    /// <inheritdoc cref="monster_hurt_2_pb"/>
    public static ref SceneObject? PlainHit => ref monster_hurt_2_pb;

    public static SceneObject? monster_hurt_2_red_pb;

    public static SceneObject? hit_light_gun_bang_pb;

    public static ref SceneObject? HeavyHit => ref hit_light_gun_bang_pb;

    /// <summary>The effect that shows the blow of a follower, or of any melee weapon but a club.</summary>
    public static SceneObject? hit_light_sword_pb;

    /// <inheritdoc cref="hit_light_sword_pb"/>
    public static ref SceneObject? GashHit => ref hit_light_sword_pb;

    public static SceneObject? hit_light_bullet_pb;

    public static ref SceneObject? BulletHit => ref hit_light_bullet_pb;

    public static SceneObject? hit_light_blue_pb;

    public static ref SceneObject? AirCannonHit => ref hit_light_blue_pb;

    public static SceneObject? ready_boom_pb;

    public static ref SceneObject? ReadyCharge => ref ready_boom_pb;

    public static SceneObject? xuanyun_pb;

    public static SceneObject? green_light_fog_pb;

    public static ref SceneObject? BaitGlow => ref green_light_fog_pb;

    public static SceneObject? normalShootByMonsterBoomPb;

    public static ref SceneObject? SparkHit => ref normalShootByMonsterBoomPb;
}
