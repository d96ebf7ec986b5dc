namespace EmberWilds;

/// <summary>The kinds of monsters; each names its template. Scenes and saves know them by number too.</summary>
public enum Monster_All_Pb
{
    rnd_area_monster,
    dog,
    fat,

    /// <summary>A moth.</summary>
    fly1,

    flyBat,
    girl,
    normal,
    nurse,
    peopleA,
    peopleB,
    police,
    worker,
    worker2,
    soldier,

    /// <summary>An insect from the kitchens.</summary>
    bug1,

    /// <summary>An insect that runs into doors.</summary>
    bug2,

    /// <summary>A creature hatched from the ash.</summary>
    yi_xing1,

    mouse,

    /// <summary>A gate booth that walks; its head is a staff badge.</summary>
    boss1,

    /// <summary>A giant with a road sign.</summary>
    boss2,

    boy,
    china,
    pig,
    white,
    white_bug,
    wuya,
    bear,
    womanA,
    pig_for_spawn,
    yi_xing1_for_spawn,

    /// <summary>The two doormen of the church.</summary>
    boss3,

    /// <summary>A tailor on six needles.</summary>
    boss4,

    jia_chong_for_spawn,
    snake,

    /// <summary>A fly with a camera.</summary>
    fly2,

    /// <summary>An insect that spits acid.</summary>
    bug3,

    hunter,
    womanB,
    fat_2,
    police2,
    bear_for_spawn,
    teacher,
    dog2,

    /// <summary>One that splits when it is hit.</summary>
    yi_xing2,

    dust_monster,
    motor_monster,
    monkey,
    robot1,
    bug1_B,

    /// <summary>A carriage full of people.</summary>
    boss5,

    /// <summary>Nine dancers under one dragon.</summary>
    boss6,

    /// <summary>The floor cleaner of the waterworks.</summary>
    boss7,

    /// <summary>A quartermaster who throws doors.</summary>
    boss8,

    /// <summary>A patrol car that stands up.</summary>
    boss9,

    /// <summary>The two riders, as one.</summary>
    boss10,

    yi_xing2_for_spawn,
    yi_xing1_for_boss3_spawn,
    white_bug_for_spawn,

    /// <summary>The empty shell of one.</summary>
    yi_xing3,

    boom_monster,
    monkey_for_spawn,
    monkey_mini,
    firemen,
    ruan_ni_guai_1,
    ruan_ni_guai_2,
    ruan_ni_guai_3,
    zhang_yu_guai,
    worker1_2,
    bug_ci,
    ruan_ni_guai_4,
    shield_monster,
    half_monster,
    flower,
    crab,
    fort,
    bee,
    boss9_for_spawn,
    head_monster_near,
    head_monster_shoot,
    tank,
    rpg_monster_near,
    rpg_monster_shoot,
    set_boom_monster,
    boss8_for_spawn,
    crab_for_spawn,
    qiu_fan,
    motor_shoot_monster,

    /// <summary>The rider on wheels.</summary>
    boss10_1,

    /// <summary>The rider in the air.</summary>
    boss10_2,

    kuang_red_near_1,
    kuang_red_near_2,
    kuang_blue_near_1,
    kuang_blue_near_2,
    kuang_green_near_1,
    kuang_green_near_2,
    kuang_red_shoot_1,
    kuang_blue_shoot_1,
    kuang_green_shoot_1,
    kuang_red_for_spawn,
    kuang_blue_for_spawn,
    kuang_green_for_spawn,
    world_boss_1,
    du_jiao_shou_blue,
    du_jiao_shou_red,
    du_jiao_shou_green,
    du_jiao_shou_blue_for_spawn,
    du_jiao_shou_red_for_spawn,
    du_jiao_shou_green_for_spawn,
    bigmen,
    niao_ren,
    di_jing,
    di_ci,
    lang_ren,
    di_jing_for_spawn,
    robot_red,
    robot_blue,
    robot_green,
    fly3_blue,
    fly3_red,
    robot_2,
    robot_3,
    robot_4,
    wa_kuang_monster,

    /// <summary>The chief accountant, who floats.</summary>
    boss11,

    nan_gua,
    xi_xue_gui,
    guild_boss_1,
}
