namespace EmberWilds;

/// <summary>
/// The kinds of monsters. Each kind's name is also the name of its template. Scenes and saves also use its number, so
/// the order must stay.
/// </summary>
public enum Monster_All_Pb
{
    /// <summary>Stands for any kind that lives in the area: the spawner picks one by chance.</summary>
    rnd_area_monster,
    dog,
    fat,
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
    bug1,
    bug2,

    /// <summary>A creature hatched from the ash.</summary>
    yi_xing1,
    mouse,

    /// <summary>A gate booth that walks; its head is a staff badge.</summary>
    boss1,

    /// <summary>A giant with a road sign.</summary>
    boss2,
    boy,

    /// <summary>A waiter.</summary>
    china,
    pig,
    white,
    white_bug,

    /// <summary>A crow.</summary>
    wuya,
    bear,
    womanA,

    /// <summary>Kinds that end in _for_spawn come only when another monster calls them.</summary>
    pig_for_spawn,
    yi_xing1_for_spawn,

    /// <summary>The two doormen of the church.</summary>
    boss3,

    /// <summary>A tailor on six needles.</summary>
    boss4,

    /// <summary>A beetle.</summary>
    jia_chong_for_spawn,
    snake,
    fly2,
    bug3,
    hunter,
    womanB,

    /// <summary>A <see cref="fat"/> guest whose body lets an insect out when he dies.</summary>
    fat_2,
    police2,
    bear_for_spawn,
    teacher,
    dog2,

    /// <summary>A creature from the ash that splits once it has lost enough health.</summary>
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

    /// <summary>The riders <see cref="boss10_1"/> and <see cref="boss10_2"/>, fighting as one.</summary>
    boss10,
    yi_xing2_for_spawn,
    yi_xing1_for_boss3_spawn,
    white_bug_for_spawn,

    /// <summary>The empty shell of a creature from the ash.</summary>
    yi_xing3,
    boom_monster,
    monkey_for_spawn,
    monkey_mini,
    firemen,

    /// <summary>Thin mud that walks.</summary>
    ruan_ni_guai_1,

    /// <summary>Thick mud that walks.</summary>
    ruan_ni_guai_2,

    /// <summary>Foul mud that walks.</summary>
    ruan_ni_guai_3,

    /// <summary>An octopus from the drains.</summary>
    zhang_yu_guai,
    worker1_2,

    /// <summary>An insect with nails.</summary>
    bug_ci,

    /// <summary>A splash of mud.</summary>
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

    /// <summary>A convict.</summary>
    qiu_fan,
    motor_shoot_monster,

    /// <summary>The rider on wheels.</summary>
    boss10_1,

    /// <summary>The rider in the air.</summary>
    boss10_2,

    /// <summary>Creatures of ore.</summary>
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

    /// <summary>A horse of a merry-go-round.</summary>
    du_jiao_shou_blue,
    du_jiao_shou_red,
    du_jiao_shou_green,
    du_jiao_shou_blue_for_spawn,
    du_jiao_shou_red_for_spawn,
    du_jiao_shou_green_for_spawn,

    /// <summary>A butcher with an iron mask.</summary>
    bigmen,

    /// <summary>A giant bird.</summary>
    niao_ren,

    /// <summary>A goblin.</summary>
    di_jing,

    /// <summary>A creature whose arm strikes up out of the ground.</summary>
    di_ci,

    /// <summary>A werewolf.</summary>
    lang_ren,
    di_jing_for_spawn,

    /// <summary>A cloned person, not a machine.</summary>
    robot_red,
    robot_blue,
    robot_green,
    fly3_blue,
    fly3_red,

    /// <summary>A mechanical mammoth.</summary>
    robot_2,

    /// <summary>An alien.</summary>
    robot_3,
    robot_4,

    /// <summary>A miner.</summary>
    wa_kuang_monster,

    /// <summary>The chief accountant, who floats.</summary>
    boss11,

    /// <summary>A pumpkin head.</summary>
    nan_gua,

    /// <summary>A count who drinks tomato juice.</summary>
    xi_xue_gui,
    guild_boss_1,
}
