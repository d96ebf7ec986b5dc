namespace EmberWilds;

// The arenas of the hunting contest, and the archery challenge
public static partial class MyGameGolbal
{
    /// <summary>The player is in one of the three arenas of the hunting contest.</summary>
    public static bool isInArenaBattleIng;

    /// <summary>The player is in the first arena of the hunting contest, which is for hunting.</summary>
    public static bool isInArenaBattle_1;

    /// <summary>The player is in the second arena of the hunting contest, which is for blades.</summary>
    public static bool isInArenaBattle_2;

    /// <summary>The player is in the third arena of the hunting contest, which is for guns.</summary>
    public static bool isInArenaBattle_3;

    /// <summary>Points that the player has won on this visit to an arena of the hunting contest.</summary>
    public static int cur_Arena_Battle_Kill_Count;

    /// <summary>The player is in the archery challenge.</summary>
    public static bool isInSpeedBattle;

    /// <summary>The floor of the archery challenge, from 1.</summary>
    public static int cur_SpeedBattle_floor;

    /// <summary>Floors that the player has skipped at the start of the archery challenge.</summary>
    public static int cur_SpeedBattle_skip_floor;

    /// <summary>The course of the archery challenge.</summary>
    public static int cur_SpeedBattle_chapter;
}
