/*
 * Gives names to the numbers 1 to 42, each used once, by which a help text is picked. The numbers
 * are keys into a table, so a constant and its rows there must change together; otherwise a topic
 * would show another topic's text or find none.
 */
namespace EmberWilds;

/// <summary>What <c>openNormalHelp</c> explains: the first column of help_pages.csv.</summary>
public static class HelpTopic
{
    /// <summary>Monsters attack the shelter; its survivors fight them.</summary>
    public const int ShelterRaid = 1;
    public const int Abyss = 2;
    public const int Talents = 3;

    public const int StoneMerge = 4;

    /// <summary>
    /// The numbers are not those of SweepKind: this place is 5 here and 4 there, and 5 there means
    /// Headquarters. Pass a constant only to code that expects its own list.
    /// </summary>
    public const int BrokenUpMeeting = 5;

    public const int Headquarters = 6;

    public const int BodyTools = 7;
    public const int SeasonPass = 8;

    public const int Dispatch = 9;
    public const int ShelterLevel = 10;
    public const int Rankings = 11;
    public const int LimitChallenge = 12;
    public const int GearEnhancing = 13;

    public const int ShelterSkins = 14;
    public const int GemMerge = 15;
    public const int PetMerge = 16;
    public const int Mine = 17;
    public const int WorldBoss = 18;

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

    public const int DailyPoints = 32;
    public const int PetBreak = 33;

    public const int PetDraw = 34;

    public const int StoneDraw = 35;

    public const int CoreDraw = 36;

    public const int PetLooks = 37;
    public const int FollowerBreak = 38;
    public const int PetStars = 39;
    public const int Survival = 40;
    public const int VendingMachine = 41;
    /// <summary>
    /// The highest number in use, so a new topic can take 43 without touching the others.
    /// </summary>
    public const int Holiday = 42;
}
