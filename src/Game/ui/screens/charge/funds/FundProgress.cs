/*
 * Holds a snapshot of the player's level, chapter and next floors, which FundPlan.IsReached
 * compares with a tier's goal.
 */
namespace EmberWilds;

/// <summary>How far the player has come, as the funds measure it.</summary>
public readonly record struct FundProgress(
    int Level,
    int Difficulty = Difficulty.Normal,
    int Chapter = 1,
    int NextAbyssFloor = 1,
    int NextMineFloor = 1,
    int NextNightmareMineFloor = 1,
    int NextNightmareAbyssFloor = 1
)
{
    public static FundProgress OfPlayer =>
        new(
            Registry.Player.curLevel,
            Registry.Player.Reached.Difficulty,
            Registry.Player.Reached.Chapter,
            Registry.Player.NextAbyssFloor,
            Registry.Account.NextMineFloor,
            Registry.Account.NextNightmareMineFloor,
            Registry.Player.NextNightmareAbyssFloor
        );

    /// <summary>
    /// Difficulty outranks chapter, which decides only at equal difficulty: a player at difficulty
    /// 2, chapter 1 passes a demand for difficulty 1, chapter 31.
    /// </summary>
    public bool HasReached(int difficulty, int chapter) =>
        Difficulty > difficulty || (Difficulty == difficulty && Chapter >= chapter);
}
