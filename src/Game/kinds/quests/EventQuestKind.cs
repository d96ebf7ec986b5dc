namespace EmberWilds;

/// <summary>The deeds that a quest of the seven-day or the two-day event can count.</summary>
public static class EventQuestKind
{
    /// <summary>The player has cleared the chapter that the quest names, or a later one.</summary>
    public const int ClearGivenChapter = 1;
    public const int StartSpecialQuest = 2;

    public const int SendSurvivors = 3;
    public const int MergePet = 4;

    /// <summary>The player has raised the level of a pet's slot.</summary>
    public const int GrowPet = 5;

    public const int DrawPets = 6;

    /// <summary>The abyss floor that the player has come to, one more than he has passed.</summary>
    public const int AbyssFloor = 7;

    /// <summary>A sweep counts, too.</summary>
    public const int BreakUpMeeting = 8;

    public const int MergeStone = 9;

    /// <summary>The best level counts, as for all names with "Reaches".</summary>
    public const int ShelterReaches = 10;

    public const int DrawStones = 11;
    public const int VisitShelter = 12;

    /// <summary>A sweep counts, too.</summary>
    public const int Headquarters = 13;

    public const int BodyToolReaches = 14;

    public const int BreakBodyTool = 15;

    public const int OwnSkin = 16;
    public const int LimitChallenge = 17;

    /// <summary>How far the player has come in the limit challenge. His best result counts.</summary>
    public const int LimitChallengeFloor = 18;
    public const int Graveyard = 19;

    public const int AdvanceGear = 20;

    public const int BreakGear = 21;
    public const int Archery = 22;

    /// <summary>How far the player has come in the archery challenge. His best result counts.</summary>
    public const int ArcheryFloor = 23;
    public const int WorldBossFight = 24;
    public const int StartResearch = 25;

    public const int AdvancePet = 26;

    public const int BreakPet = 27;
    public const int OpenPetBox = 28;

    public const int OpenStoneBox = 29;

    /// <summary>The floor of the mine that the player has come to, one more than he has passed.</summary>
    public const int MineFloor = 30;

    public const int GuildChapter = 31;
    public const int SweepChapter = 32;
    public const int MergeGem = 33;

    public const int DrillReaches = 34;
    public const int GuildBossFight = 35;
    public const int BuyInShop = 36;

    public const int MotorcycleReaches = 37;

    public const int LumberMachineReaches = 38;

    public const int ResearchReaches = 39;

    /// <summary>
    /// How many red devices with breakthroughs the player wears, counted anew with each report.
    /// So the report must come after the change.
    /// </summary>
    public const int WearRedToolsWithBreaks = 40;

    public const int ClearAnyChapter = 41;
    public const int StartShelterUpgrade = 42;

    public const int PaidGuildSignIn = 43;
    public const int EnterAbyss = 45;
    public const int LikePlayer = 46;

    public const int PlayAdventureOrSpace = 47;
    public const int EmptyPiggyBank = 48;
    public const int SpeedUpResearch = 49;
    public const int SpeedUpShelter = 50;

    public const int LevelBodyTool = 51;

    public const int CoreBattle = 52;
    public const int MergeCore = 53;

    public const int LevelKit = 54;
    public const int MechBattle = 55;

    public const int EnhanceMech = 56;
    public const int GuildDonation = 57;

    public const int MapSupplies = 58;

    public const int EnhanceWing = 59;

    public const int GuildRecycling = 60;

    public const int DrawCores = 63;

    // Kinds that the season pass has, too.
    public const int PlayerLevel = 101;
    public const int ShelterLevel = 102;

    /// <summary>The number of the player's friends. Each report brings the whole number, not the new friends.</summary>
    public const int Friends = 505;
}
