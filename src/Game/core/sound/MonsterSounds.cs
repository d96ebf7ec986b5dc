/*
 * Holds the table of monster sounds and answers which sounds a kind has. Records in All each serve
 * a group of kinds; ByKind turns them round into a lookup by single kind, and Of reads that
 * lookup, falling back to Silent. Two further tests, IsArmoured and BurstsWhenItDies, are kept
 * apart from the table and decide about effects beside the monster's own voice. Everything is
 * built once, when the type is first used, and AudioUitl reads it for each event.
 */
using static EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>The sounds of some kinds of monsters; "" for a sound that they don't have.</summary>
public sealed record MonsterSounds(
    Monster_All_Pb[] Kinds,
    string Call = "",
    string Hurt = "",
    string Dead = "",
    string Attack = "",
    string Shoot = ""
)
{
    /// <summary>
    /// Stands in for kinds that no record lists. All its sounds are "", so callers can read any of
    /// them without a null check and simply play nothing. It has no kinds of its own and is not
    /// part of All, so it never enters the lookup.
    /// </summary>
    private static readonly MonsterSounds Silent = new(Kinds: []);

    /// <summary>
    /// A kind may stand in one record only, because a second entry makes ToDictionary throw and the
    /// whole type then fails to load. A sound left out is a choice with effects: without Attack,
    /// AnnounceShot gives a warning before the shot, as for tank, while police with
    /// "monster_attack_ren" relies on its cry in CryBeforeShot. Several records may name the same
    /// sound, as bee and bug3 do with "flybat_shoot". To give one kind of a group a different
    /// sound, take it out of Kinds and add a record for it.
    /// </summary>
    private static readonly MonsterSounds[] All =
    [
        new([dog], Call: "dog_idle", Hurt: "dog_hurt", Dead: "dog_dead", Attack: "dog_attack"),
        new(
            [
                fat,
                normal,
                peopleA,
                peopleB,
                worker,
                worker2,
                soldier,
                china,
                white,
                teacher,
                half_monster,
                qiu_fan,
                bigmen,
                di_jing,
                di_ci,
                lang_ren,
                robot_3,
                wa_kuang_monster,
                nan_gua,
                xi_xue_gui,
            ],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren",
            Attack: "monster_attack_ren"
        ),
        new(
            [fly1, flyBat],
            Call: "flybat_idle",
            Hurt: "flybat_hurt",
            Dead: "flybat_dead",
            Attack: "flybat_attack",
            Shoot: "flybat_shoot"
        ),
        new([girl], Call: "girl_appear", Hurt: "girl_hurt", Dead: "girl_dead", Attack: "girl_attack"),
        new([nurse], Call: "nurse_appear", Hurt: "nurse_hurt", Dead: "nurse_dead", Attack: "nurse_attack"),
        new(
            [police, police2],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren",
            Attack: "monster_attack_ren",
            Shoot: "police_shoot"
        ),
        new([bug1, bug1_B], Call: "bug1_appear", Hurt: "bug_hurt", Dead: "bug_dead", Attack: "bug_attack"),
        new([bug2, bug_ci], Call: "bug2_appear", Hurt: "bug2_hurt", Dead: "bug2_dead", Attack: "bug2_attack"),
        new(
            [yi_xing1, yi_xing1_for_spawn, boss3, yi_xing1_for_boss3_spawn],
            Call: "yixing_appear",
            Hurt: "yixing_hurt",
            Dead: "yixing_dead",
            Attack: "yixing_attack"
        ),
        new([mouse], Call: "bug_appear", Hurt: "bug_hurt", Dead: "bug_dead", Attack: "bug_attack"),
        new([boss1], Dead: "boss1_dead", Attack: "boss1_attack"),
        new([boss2], Dead: "boss2_dead", Attack: "boss2_attack"),
        new([boy], Call: "boy_appear", Hurt: "boy_hurt", Dead: "boy_dead", Attack: "boy_attack"),
        new(
            [pig, pig_for_spawn],
            Call: "pig_appear",
            Hurt: "pig_hurt",
            Dead: "pig_dead",
            Attack: "pig_attack"
        ),
        new(
            [white_bug, white_bug_for_spawn],
            Call: "white_bug_appear",
            Hurt: "white_bug_hurt",
            Dead: "white_bug_dead",
            Attack: "white_bug_attack"
        ),
        new([wuya], Call: "wuya_appear", Hurt: "wuya_hurt", Dead: "wuya_dead", Attack: "wuya_attack"),
        new(
            [bear, bear_for_spawn],
            Call: "bear_appear",
            Hurt: "bear_hurt",
            Dead: "bear_dead",
            Attack: "bear_attack"
        ),
        new([womanA], Call: "woman_appear", Hurt: "woman_hurt", Dead: "woman_dead", Attack: "woman_attack"),
        new([boss4], Dead: "boss4_dead", Attack: "boss4_attack"),
        new([jia_chong_for_spawn], Dead: "boss4_hurt", Attack: "boss4_attack"),
        new([snake], Call: "snake_appear", Hurt: "snake_hurt", Dead: "snake_dead", Attack: "snake_attack"),
        new([fly2], Call: "fly2_appear", Dead: "fly2_dead", Shoot: "fly2_shoot"),
        new(
            [bug3],
            Call: "bug3_appear",
            Hurt: "bug3_hurt",
            Dead: "bug3_dead",
            Attack: "bug3_attack",
            Shoot: "flybat_shoot"
        ),
        new(
            [hunter],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren",
            Attack: "hunter_attack_1",
            Shoot: "hunter_attack_2"
        ),
        new(
            [womanB],
            Call: "womanB_appear",
            Hurt: "womanB_hurt",
            Dead: "womanB_dead",
            Attack: "womanB_attacking"
        ),
        new([dog2], Call: "dog2_appear", Hurt: "dog_hurt", Dead: "dog_dead", Attack: "dog_attack"),
        new(
            [yi_xing2, boss5, yi_xing2_for_spawn],
            Call: "yi_xing2_appear",
            Hurt: "yi_xing2_hurt",
            Dead: "yi_xing2_dead"
        ),
        new(
            [dust_monster],
            Call: "dust_monster_appear",
            Hurt: "dust_monster_hurt",
            Dead: "dust_monster_dead",
            Attack: "dust_monster_attack"
        ),
        new(
            [monkey, monkey_for_spawn, monkey_mini],
            Call: "monkey_appear",
            Hurt: "monkey_hurt",
            Dead: "monkey_dead",
            Attack: "monkey_attack"
        ),
        new(
            [robot1],
            Call: "robot_1_appear",
            Hurt: "robot_1_hurt",
            Dead: "robot_1_dead",
            Shoot: "robot_1_attack"
        ),
        new([boss6], Dead: "boss_4_dead", Attack: "boss6_attack"),
        new([boss7], Dead: "boss_1_dead", Attack: "boss_7_attack"),
        new([boss8], Dead: "boss2_dead", Attack: "boss_8_attack"),
        new([boss9], Shoot: "boss_9_shoot"),
        new([boss10], Shoot: "xian_dan_qiang_shoot"),
        new(
            [firemen, shield_monster],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren"
        ),
        new(
            [ruan_ni_guai_1, ruan_ni_guai_2, ruan_ni_guai_3, ruan_ni_guai_4],
            Call: "ruan_ni_guai_appear",
            Hurt: "ruan_ni_guai_hurt",
            Dead: "ruan_ni_guai_dead",
            Attack: "ruan_ni_guai_attack",
            Shoot: "flybat_shoot"
        ),
        new(
            [zhang_yu_guai],
            Call: "zhang_yu_appear",
            Hurt: "zhang_yu_hurt",
            Dead: "zhang_yu_dead",
            Attack: "zhang_yu_attack",
            Shoot: "zhang_yu_attack"
        ),
        new([flower], Dead: "flower_dead", Attack: "flower_attack"),
        new([crab, crab_for_spawn], Hurt: "crab_hurt", Dead: "crab_dead", Attack: "crab_attack"),
        new([fort], Call: "fort_appear", Dead: "fort_dead", Shoot: "fort_shoot"),
        new([bee], Call: "bee_appear", Hurt: "bee_hurt", Dead: "bee_dead", Shoot: "flybat_shoot"),
        new([boss9_for_spawn], Dead: "fort_dead"),
        new(
            [head_monster_near, head_monster_shoot, rpg_monster_near, rpg_monster_shoot],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren",
            Attack: "monster_attack_ren",
            Shoot: "rpg_attack"
        ),
        new([tank], Call: "tank_appear", Dead: "tank_dead", Shoot: "tank_shoot"),
        new([set_boom_monster], Call: "set_boom_appear", Dead: "set_boom_dead"),
        new([boss8_for_spawn], Attack: "boss_8_attack"),
        new(
            [motor_shoot_monster],
            Call: "walk_call_ren",
            Hurt: "monster_hurt_ren",
            Dead: "monster_dead_ren",
            Shoot: "xian_dan_qiang_shoot"
        ),
        new(
            [
                kuang_red_near_1,
                kuang_red_near_2,
                kuang_blue_near_1,
                kuang_blue_near_2,
                kuang_green_near_1,
                kuang_green_near_2,
                kuang_red_shoot_1,
                kuang_blue_shoot_1,
                kuang_green_shoot_1,
            ],
            Hurt: "kuang_hurt",
            Dead: "kuang_dead",
            Attack: "kuang_attack"
        ),
        new([world_boss_1], Attack: "boss_7_attack", Shoot: "boss_9_shoot"),
        new(
            [niao_ren],
            Call: "flybat_idle",
            Hurt: "flybat_hurt",
            Dead: "flybat_dead",
            Attack: "monster_attack_ren"
        ),
        new(
            [robot_red, robot_blue, robot_green],
            Call: "robot_3_appear",
            Hurt: "robot_1_hurt",
            Dead: "robot_1_dead",
            Attack: "robot_3_attack"
        ),
        new([fly3_blue, fly3_red], Shoot: "flybat_shoot"),
        new([robot_2], Shoot: "robot_1_attack"),
        new([robot_4], Shoot: "tank_shoot"),
        new([boss11], Attack: "boss11_attack"),
    ];

    /// <summary>
    /// Must stay below All: static fields are set in the order of the text, and All would still be
    /// null if this ran first. Each record is spread into one pair per kind, so the record for fly1
    /// and flyBat yields two keys that lead to the same object.
    /// </summary>
    private static readonly Dictionary<Monster_All_Pb, MonsterSounds> ByKind = All.SelectMany(
            s => s.Kinds,
            (sounds, kind) => (sounds, kind)
        )
        .ToDictionary(p => p.kind, p => p.sounds);

    /// <summary>
    /// Never gives null. A listed kind can still lack single sounds: boss11 has only Attack, so its
    /// Hurt is "" and a hit on it brings no cry. A kind missing from the table gets Silent.
    /// </summary>
    public static MonsterSounds Of(Monster_All_Pb kind) => ByKind.GetValueOrDefault(kind, Silent);

    /// <summary>
    /// Decides whether a hit rings on metal or splashes blood. It is independent of the table, so a
    /// new metal kind has to be added here as well as there. Armour does not silence the cry: dog2
    /// rings when struck by a blow or a bullet and also plays "dog_hurt". For boss1, which has no
    /// Hurt, only the ring is heard.
    /// </summary>
    public static bool IsArmoured(Monster_All_Pb kind) =>
        kind is boss1 or fly2 or dog2 or robot1 or boss7 or boss9 or fort or tank or set_boom_monster;

    /// <summary>
    /// Adds the soft closing sound to a death. The four kinds named here are not armoured, so they
    /// splash when hit, yet they end without the burst. Kinds are excluded one by one, so a new
    /// kind bursts unless it is added here or to IsArmoured. The table plays no part: boss11 has no
    /// Dead sound and still bursts, with "hand_shoot" as its only sound.
    /// </summary>
    public static bool BurstsWhenItDies(Monster_All_Pb kind) =>
        !IsArmoured(kind) && kind is not (fly3_blue or fly3_red or robot_2 or robot_4);
}
