namespace EmberWilds;

// Plain names for how a mode is set up: its difficulty, its floor, its chapter
public static partial class MyGameGolbal
{
    /// <summary>The one of the twenty stages of an event that is being fought, from 1.</summary>
    public static ref int EventStageInFight => ref curBattleActiveChapter;

    /// <summary>The abyss has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int AbyssDifficulty => ref curFireDeepHoleDiff;

    /// <summary>The mine has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int MineDifficulty => ref curFireKuangDongDiff;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static ref int MechBattleDifficulty => ref curJiJiaBattleDif;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static ref int MechBattleChapter => ref curJiJiaBattleChapter;

    /// <summary>By what share monsters hit harder in the mech battle.</summary>
    public static ref float MechBattleMonsterDamageBonus => ref in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>The share of a hit that monsters don't feel in the mech battle.</summary>
    public static ref float MechBattleMonsterDefenceBonus => ref in_ji_jia_battle_monster_def_up_rate;

    /// <summary>Which two of the three colours of monsters the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static ref int StrengthenedMineColours => ref cur_kuang_dong_monster_type;

    /// <summary>The day of the trail whose guardian he fights, from 1.</summary>
    public static ref int ForestDayInFight => ref curForstDay;

    /// <summary>The street of the limit challenge that is being fought: of twelve, from 1.</summary>
    public static ref int LimitChallengeStreet => ref cur_jiXian_floor;

    /// <inheritdoc cref="cur_SpeedBattle_chapter"/>
    public static ref int ArcheryCourseNumber => ref cur_SpeedBattle_chapter;

    /// <inheritdoc cref="cur_SpeedBattle_floor"/>
    public static ref int ArcheryFloor => ref cur_SpeedBattle_floor;

    /// <inheritdoc cref="cur_SpeedBattle_skip_floor"/>
    public static ref int ArcheryFloorsSkipped => ref cur_SpeedBattle_skip_floor;

    /// <summary>Survivors whom he has led to the tent on this run of the rescue.</summary>
    public static ref int RescuedSurvivors => ref curYingJiuNpcCount;

    /// <summary>The record of the fog bank in which he stands in the rescue; null outside.</summary>
    public static ref GDEBodyToolRootData? RescueFogRecord => ref yingJiuEventRoot;

    /// <summary>The fog bank in which he stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static ref int RescueFogKind => ref curYingJiuAreaType;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static ref int SurvivalIsland => ref cur_in_live_chapter;

    /// <summary>Where he lands on the next map: a <see cref="Landing"/>.</summary>
    public static ref int NextLanding => ref map_exit_to_point_type;

    /// <summary>He goes on where he left: after a login, or with the chapter that he had broken off.</summary>
    public static ref bool ResumesWhereHeLeft => ref is_login_or_goOn;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static ref float SurvivalBossSince => ref live_boss_battle_time;

    /// <summary>The two hazards of the headquarters, a secret realm; null where one is missing. Each is a row of the body tools: its kind tells which tool protects from it.</summary>
    public static ref GDEBodyToolRootData?[] HeadquartersHazards => ref cur_mi_jing_b_map_event;

    /// <summary>What the mine multiplies for monsters of the first of its two stronger colours: the attack of red ones, the health of blue ones.</summary>
    public static ref float MineStrengthOfFirstColour => ref cur_kuang_dong_monster_rate_1;

    /// <summary>What the mine does for monsters of the second of its two stronger colours: it multiplies the health of blue ones, and divides the damage that green ones take.</summary>
    public static ref float MineStrengthOfSecondColour => ref cur_kuang_dong_monster_rate_2;
}
