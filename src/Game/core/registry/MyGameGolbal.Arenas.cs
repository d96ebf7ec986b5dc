/*
 * Tells which contest the player is in and how far he has come. The flags are independent bools:
 * setting one clears no other, so code that enters or leaves a contest has to set each flag it
 * affects. The properties are refs to the fields, not copies.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool isInArenaBattleIng;

    public static ref bool IsInHuntingContest => ref isInArenaBattleIng;

    public static bool isInArenaBattle_1;

    public static ref bool IsInHuntArena => ref isInArenaBattle_1;

    public static bool isInArenaBattle_2;

    public static ref bool IsInMeleeArena => ref isInArenaBattle_2;

    public static bool isInArenaBattle_3;

    public static ref bool IsInGunArena => ref isInArenaBattle_3;

    /// <summary>
    /// ArenaPoints is the same number: at 3, ArenaPoints += 2 makes this field 5.
    /// </summary>
    public static int cur_Arena_Battle_Kill_Count;

    public static ref int ArenaPoints => ref cur_Arena_Battle_Kill_Count;

    public static bool isInSpeedBattle;

    public static ref bool IsInArchery => ref isInSpeedBattle;

    /// <summary>The floor of the archery challenge, from 1.</summary>
    public static int cur_SpeedBattle_floor;

    /// <inheritdoc cref="cur_SpeedBattle_floor"/>
    public static ref int ArcheryFloor => ref cur_SpeedBattle_floor;

    /// <summary>
    /// Kept apart from cur_SpeedBattle_floor: changing one doesn't move the other.
    /// </summary>
    public static int cur_SpeedBattle_skip_floor;

    public static ref int ArcheryFloorsSkipped => ref cur_SpeedBattle_skip_floor;

    public static int cur_SpeedBattle_chapter;

    public static ref int ArcheryCourseNumber => ref cur_SpeedBattle_chapter;
}
