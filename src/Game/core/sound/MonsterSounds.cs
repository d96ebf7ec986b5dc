using static EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>What a kind of monster sounds like; "" where it stays silent.</summary>
public sealed record MonsterSounds(
    string Call,
    string Hurt,
    string Dead,
    string Attack,
    string Shoot,
    params Monster_All_Pb[] Kinds
)
{
    // csharpier-ignore
    private static readonly MonsterSounds Silent = new("", "", "", "", "");

    private static readonly MonsterSounds[] All =
    [
        new("dog_idle", "dog_hurt", "dog_dead", "dog_attack", "", dog),
        new(
            "walk_call_ren",
            "monster_hurt_ren",
            "monster_dead_ren",
            "monster_attack_ren",
            "",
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
            xi_xue_gui
        ),
        new("flybat_idle", "flybat_hurt", "flybat_dead", "flybat_attack", "flybat_shoot", fly1, flyBat),
        new("girl_appear", "girl_hurt", "girl_dead", "girl_attack", "", girl),
        new("nurse_appear", "nurse_hurt", "nurse_dead", "nurse_attack", "", nurse),
        new(
            "walk_call_ren",
            "monster_hurt_ren",
            "monster_dead_ren",
            "monster_attack_ren",
            "police_shoot",
            police,
            police2
        ),
        new("bug1_appear", "bug_hurt", "bug_dead", "bug_attack", "", bug1, bug1_B),
        new("bug2_appear", "bug2_hurt", "bug2_dead", "bug2_attack", "", bug2, bug_ci),
        new(
            "yixing_appear",
            "yixing_hurt",
            "yixing_dead",
            "yixing_attack",
            "",
            yi_xing1,
            yi_xing1_for_spawn,
            boss3,
            yi_xing1_for_boss3_spawn
        ),
        new("bug_appear", "bug_hurt", "bug_dead", "bug_attack", "", mouse),
        new("", "", "boss1_dead", "boss1_attack", "", boss1),
        new("", "", "boss2_dead", "boss2_attack", "", boss2),
        new("boy_appear", "boy_hurt", "boy_dead", "boy_attack", "", boy),
        new("pig_appear", "pig_hurt", "pig_dead", "pig_attack", "", pig, pig_for_spawn),
        new(
            "white_bug_appear",
            "white_bug_hurt",
            "white_bug_dead",
            "white_bug_attack",
            "",
            white_bug,
            white_bug_for_spawn
        ),
        new("wuya_appear", "wuya_hurt", "wuya_dead", "wuya_attack", "", wuya),
        new("bear_appear", "bear_hurt", "bear_dead", "bear_attack", "", bear, bear_for_spawn),
        new("woman_appear", "woman_hurt", "woman_dead", "woman_attack", "", womanA),
        new("", "", "boss4_dead", "boss4_attack", "", boss4),
        new("", "", "boss4_hurt", "boss4_attack", "", jia_chong_for_spawn),
        new("snake_appear", "snake_hurt", "snake_dead", "snake_attack", "", snake),
        new("fly2_appear", "", "fly2_dead", "", "fly2_shoot", fly2),
        new("bug3_appear", "bug3_hurt", "bug3_dead", "bug3_attack", "flybat_shoot", bug3),
        new("walk_call_ren", "monster_hurt_ren", "monster_dead_ren", "hunter_attack_1", "hunter_attack_2", hunter),
        new("womanB_appear", "womanB_hurt", "womanB_dead", "womanB_attacking", "", womanB),
        new("dog2_appear", "dog_hurt", "dog_dead", "dog_attack", "", dog2),
        new("yi_xing2_appear", "yi_xing2_hurt", "yi_xing2_dead", "", "", yi_xing2, boss5, yi_xing2_for_spawn),
        new("dust_monster_appear", "dust_monster_hurt", "dust_monster_dead", "dust_monster_attack", "", dust_monster),
        new("monkey_appear", "monkey_hurt", "monkey_dead", "monkey_attack", "", monkey, monkey_for_spawn, monkey_mini),
        new("robot_1_appear", "robot_1_hurt", "robot_1_dead", "", "robot_1_attack", robot1),
        new("", "", "boss_4_dead", "boss6_attack", "", boss6),
        new("", "", "boss_1_dead", "boss_7_attack", "", boss7),
        new("", "", "boss2_dead", "boss_8_attack", "", boss8),
        new("", "", "", "", "boss_9_shoot", boss9),
        new("", "", "", "", "xian_dan_qiang_shoot", boss10),
        new("walk_call_ren", "monster_hurt_ren", "monster_dead_ren", "", "", firemen, shield_monster),
        new(
            "ruan_ni_guai_appear",
            "ruan_ni_guai_hurt",
            "ruan_ni_guai_dead",
            "ruan_ni_guai_attack",
            "flybat_shoot",
            ruan_ni_guai_1,
            ruan_ni_guai_2,
            ruan_ni_guai_3,
            ruan_ni_guai_4
        ),
        new("zhang_yu_appear", "zhang_yu_hurt", "zhang_yu_dead", "zhang_yu_attack", "zhang_yu_attack", zhang_yu_guai),
        new("", "", "flower_dead", "flower_attack", "", flower),
        new("", "crab_hurt", "crab_dead", "crab_attack", "", crab, crab_for_spawn),
        new("fort_appear", "", "fort_dead", "", "fort_shoot", fort),
        new("bee_appear", "bee_hurt", "bee_dead", "", "flybat_shoot", bee),
        new("", "", "fort_dead", "", "", boss9_for_spawn),
        new(
            "walk_call_ren",
            "monster_hurt_ren",
            "monster_dead_ren",
            "monster_attack_ren",
            "rpg_attack",
            head_monster_near,
            head_monster_shoot,
            rpg_monster_near,
            rpg_monster_shoot
        ),
        new("tank_appear", "", "tank_dead", "", "tank_shoot", tank),
        new("set_boom_appear", "", "set_boom_dead", "", "", set_boom_monster),
        new("", "", "", "boss_8_attack", "", boss8_for_spawn),
        new("walk_call_ren", "monster_hurt_ren", "monster_dead_ren", "", "xian_dan_qiang_shoot", motor_shoot_monster),
        new(
            "",
            "kuang_hurt",
            "kuang_dead",
            "kuang_attack",
            "",
            kuang_red_near_1,
            kuang_red_near_2,
            kuang_blue_near_1,
            kuang_blue_near_2,
            kuang_green_near_1,
            kuang_green_near_2,
            kuang_red_shoot_1,
            kuang_blue_shoot_1,
            kuang_green_shoot_1
        ),
        new("", "", "", "boss_7_attack", "boss_9_shoot", world_boss_1),
        new("flybat_idle", "flybat_hurt", "flybat_dead", "monster_attack_ren", "", niao_ren),
        new("robot_3_appear", "robot_1_hurt", "robot_1_dead", "robot_3_attack", "", robot_red, robot_blue, robot_green),
        new("", "", "", "", "flybat_shoot", fly3_blue, fly3_red),
        new("", "", "", "", "robot_1_attack", robot_2),
        new("", "", "", "", "tank_shoot", robot_4),
        new("", "", "", "boss11_attack", "", boss11),
    ];

    private static readonly Dictionary<Monster_All_Pb, MonsterSounds> ByKind = All.SelectMany(
            s => s.Kinds,
            (sounds, kind) => (sounds, kind)
        )
        .ToDictionary(p => p.kind, p => p.sounds);

    public static MonsterSounds Of(Monster_All_Pb kind) => ByKind.GetValueOrDefault(kind, Silent);

    /// <summary>Metal and shells: hits ring as on things, and nothing splashes.</summary>
    public static bool IsArmoured(Monster_All_Pb kind) =>
        kind is boss1 or fly2 or dog2 or robot1 or boss7 or boss9 or fort or tank or set_boom_monster;

    /// <summary>Whether a soft sound closes the kind's death.</summary>
    public static bool FallsSoftly(Monster_All_Pb kind) =>
        !IsArmoured(kind) && kind is not (fly3_blue or fly3_red or robot_2 or robot_4);
}
