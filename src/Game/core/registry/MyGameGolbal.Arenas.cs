namespace EmberWilds;

// The arenas of the hunting contest, and the archery challenge
public static partial class MyGameGolbal
{
    /// <summary>True while the player is in one of the three arenas of the hunting contest.</summary>
    public static bool isInArenaBattleIng;

    /// <inheritdoc cref="isInArenaBattleIng"/>
    public static ref bool IsInHuntingContest => ref isInArenaBattleIng;

    /// <summary>
    /// True while the player is in the first arena of the hunting contest, which favours no kind of weapon.
    /// </summary>
    public static bool isInArenaBattle_1;

    /// <inheritdoc cref="isInArenaBattle_1"/>
    public static ref bool IsInHuntArena => ref isInArenaBattle_1;

    /// <summary>True while the player is in the second arena of the hunting contest, which is for blades.</summary>
    public static bool isInArenaBattle_2;

    /// <inheritdoc cref="isInArenaBattle_2"/>
    public static ref bool IsInMeleeArena => ref isInArenaBattle_2;

    /// <summary>True while the player is in the third arena of the hunting contest, which is for guns.</summary>
    public static bool isInArenaBattle_3;

    /// <inheritdoc cref="isInArenaBattle_3"/>
    public static ref bool IsInGunArena => ref isInArenaBattle_3;

    /// <summary>Points that the player has won on this visit to an arena of the hunting contest.</summary>
    public static int cur_Arena_Battle_Kill_Count;

    /// <inheritdoc cref="cur_Arena_Battle_Kill_Count"/>
    public static ref int ArenaPoints => ref cur_Arena_Battle_Kill_Count;

    /// <summary>True while the player is in the archery challenge.</summary>
    public static bool isInSpeedBattle;

    /// <inheritdoc cref="isInSpeedBattle"/>
    public static ref bool IsInArchery => ref isInSpeedBattle;

    /// <summary>The floor of the archery challenge, from 1.</summary>
    public static int cur_SpeedBattle_floor;

    /// <inheritdoc cref="cur_SpeedBattle_floor"/>
    public static ref int ArcheryFloor => ref cur_SpeedBattle_floor;

    /// <summary>Floors that the player has skipped at the start of the archery challenge.</summary>
    public static int cur_SpeedBattle_skip_floor;

    /// <inheritdoc cref="cur_SpeedBattle_skip_floor"/>
    public static ref int ArcheryFloorsSkipped => ref cur_SpeedBattle_skip_floor;

    /// <summary>The course of the archery challenge.</summary>
    public static int cur_SpeedBattle_chapter;

    /// <inheritdoc cref="cur_SpeedBattle_chapter"/>
    public static ref int ArcheryCourseNumber => ref cur_SpeedBattle_chapter;
}
