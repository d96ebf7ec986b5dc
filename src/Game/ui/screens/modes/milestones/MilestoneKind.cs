namespace EmberWilds;

/// <summary>
/// The numbers of the tracks. A track is a series of rewards, which are called milestones. The server's log uses
/// these numbers, too.
/// </summary>
public static class MilestoneKind
{
    /// <summary>The rewards for the shelter's level.</summary>
    public const int Shelter = 1;
    public const int LimitChallengeProficiency = 2;

    /// <summary>The rewards for the floor that was reached in the mine, or in the abyss.</summary>
    public const int Mine = 3,
        Abyss = 4;

    /// <summary>The rewards for the rarity of the best pet that was merged.</summary>
    public const int PetMerges = 5;

    /// <summary>The rewards for the place in yesterday's ranking.</summary>
    public const int WorldBossRank = 6,
        RescueRank = 7;

    /// <summary>The rewards for the difficulty that the rescue has reached.</summary>
    public const int RescueLevel = 8;
    public const int GuildChapter = 9,
        OreVeinRank = 10,
        JewelGamePoints = 11;

    /// <summary>The rewards for the rarity of the best accessory that was merged.</summary>
    public const int AccessoryMerges = 12;
    public const int AbyssNightmare = 13,
        MineNightmare = 14;
}
