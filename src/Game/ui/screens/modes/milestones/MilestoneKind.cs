namespace EmberWilds;

/// <summary>The tracks along which milestones lie. Windows open the popup by this number, and the server's log keeps it.</summary>
public static class MilestoneKind
{
    public const int Shelter = 1,
        LimitChallengeProficiency = 2,
        Mine = 3,
        Abyss = 4,
        PetMerges = 5,
        WorldBossRank = 6,
        RescueRank = 7,
        RescueLevel = 8,
        GuildChapter = 9,
        OreVeinRank = 10,
        JewelGamePoints = 11,
        AccessoryMerges = 12,
        AbyssNightmare = 13,
        MineNightmare = 14;
}
