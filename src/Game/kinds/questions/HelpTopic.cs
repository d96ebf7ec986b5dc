namespace EmberWilds;

/// <summary>What <c>openNormalHelp</c> explains: the first column of help_pages.csv.</summary>
public static class HelpTopic
{
    public const int ShelterRaid = 1,
        Abyss = 2,
        Talents = 3,
        StoneMerge = 4,
        BrokenUpMeeting = 5,
        Headquarters = 6,
        BodyTools = 7, // the devices that he wears
        SeasonPass = 8,
        Dispatch = 9,
        ShelterLevel = 10,
        Rankings = 11,
        LimitChallenge = 12,
        GearEnhancing = 13,
        ShelterSkins = 14,
        GemMerge = 15,
        PetMerge = 16,
        Mine = 17,
        WorldBoss = 18,
        Kits = 19, // the sets of parts that he wears
        Rescue = 20,
        CoreMerge = 21,
        OreVein = 22,
        MechBattle = 23,
        Jewels = 24,
        MechLevel = 25,
        GuildBosses = 26,
        GearBreak = 27,
        Wings = 28,
        GearRemake = 29,
        GoldQuests = 30,
        Archery = 31,
        DailyPoints = 32, // only scripts may show it
        PetBreak = 33,
        PetDraw = 34,
        StoneDraw = 35,
        CoreDraw = 36,
        PetLooks = 37,
        FollowerBreak = 38,
        PetStars = 39,
        Survival = 40,
        VendingMachine = 41,
        Holiday = 42;
}
