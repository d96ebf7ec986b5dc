namespace EmberWilds;

/// <summary>What <c>openNormalHelp</c> explains: the first column of help_pages.csv.</summary>
public static class HelpTopic
{
    /// <summary>Monsters attack the shelter; its survivors fight them.</summary>
    public const int ShelterRaid = 1;
    public const int Abyss = 2;
    public const int Talents = 3;

    /// <summary>Merging accessories.</summary>
    public const int StoneMerge = 4;

    /// <summary>The first secret realm.</summary>
    public const int BrokenUpMeeting = 5;

    /// <summary>The second secret realm.</summary>
    public const int Headquarters = 6;

    /// <summary>The devices that the player wears.</summary>
    public const int BodyTools = 7;
    public const int SeasonPass = 8;

    /// <summary>The missions of the shelter's survivors.</summary>
    public const int Dispatch = 9;
    public const int ShelterLevel = 10;
    public const int Rankings = 11;
    public const int LimitChallenge = 12;
    public const int GearEnhancing = 13;

    /// <summary>The skins of the shelter's places.</summary>
    public const int ShelterSkins = 14;
    public const int GemMerge = 15;
    public const int PetMerge = 16;
    public const int Mine = 17;
    public const int WorldBoss = 18;

    /// <summary>The sets of parts that the player wears.</summary>
    public const int Kits = 19;
    public const int Rescue = 20;
    public const int CoreMerge = 21;

    /// <summary>The guild's mine.</summary>
    public const int OreVein = 22;
    public const int MechBattle = 23;
    public const int Jewels = 24;
    public const int MechLevel = 25;
    public const int GuildBosses = 26;
    public const int GearBreak = 27;
    public const int Wings = 28;

    /// <summary>Raising a piece of gear by ten levels.</summary>
    public const int GearRemake = 29;
    public const int GoldQuests = 30;
    public const int Archery = 31;

    /// <summary>Only scripts may show it.</summary>
    public const int DailyPoints = 32;
    public const int PetBreak = 33;

    /// <summary>The lottery of pets.</summary>
    public const int PetDraw = 34;

    /// <summary>The lottery of accessories.</summary>
    public const int StoneDraw = 35;

    /// <summary>The lottery of cores.</summary>
    public const int CoreDraw = 36;

    /// <summary>The figures that a pet can take instead of its own.</summary>
    public const int PetLooks = 37;
    public const int FollowerBreak = 38;
    public const int PetStars = 39;
    public const int Survival = 40;
    public const int VendingMachine = 41;
    public const int Holiday = 42;
}
