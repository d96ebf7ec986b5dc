namespace EmberWilds;

/// <summary>
/// The kinds of rewards that the popup of milestones can offer. The server's log uses the same numbers.
/// </summary>
public static class MilestoneKind
{
    public const int Shelter = 1;
    public const int LimitChallengeProficiency = 2;

    public const int Mine = 3,
        Abyss = 4;

    public const int PetMerges = 5;

    /// <summary>The rewards for the place in yesterday's ranking.</summary>
    public const int WorldBossRank = 6,
        RescueRank = 7;

    /// <summary>The rewards for the difficulty that the rescue has reached.</summary>
    public const int RescueLevel = 8;
    public const int GuildChapter = 9,
        OreVeinRank = 10,
        JewelGamePoints = 11;

    public const int AccessoryMerges = 12;
    public const int AbyssNightmare = 13,
        MineNightmare = 14;
}
