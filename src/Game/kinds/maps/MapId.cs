namespace EmberWilds;

/// <summary>The numbers of the maps. A chapter's map has the number of the chapter.</summary>
public static class MapId
{
    /// <summary>Not a map: asks for the map on which the player left the game.</summary>
    public const int Resume = -1;

    public const int FirstChapter = Foundry;

    public const int Foundry = 1;
    public const int BrokenBridge = 2;
    public const int MinePit = 3;
    public const int MillTown = 4;
    public const int ClockStreet = 5;
    public const int BoneGallery = 6;
    public const int DarkMaze = 7;
    public const int AirRaidShelter = 8;
    public const int LastSubway = 9;
    public const int RingRoad = 10;
    public const int Chinatown = 11;
    public const int HighWater = 12;
    public const int WaterWorks = 13;
    public const int LongRoad = 14;
    public const int NorthWall = 15;
    public const int Carrier = 16;
    public const int Laboratory = 17;
    public const int PrisonTrain = 18;
    public const int Prison = 19;
    public const int LaunchSite = 20;
    public const int SpaceStation = 21;

    /// <summary>A resting place like <see cref="DispatchRoom"/>, but no exit of another map leads here.</summary>
    public const int BusStop = 996;

    /// <summary>Where the hero rests between the first chapter and the second.</summary>
    public const int DispatchRoom = 997;

    // Where the player is at home
    public const int Camp = 998;
    public const int Shelter = 999;
    public const int LumberCamp = 1601;
    public const int MineEntrance = 1701;

    public const int NewYear = 6001;

    // Modes with one map number each.
    public const int Abyss = 1000;
    public const int Rescue = 1300;

    /// <summary>A meadow of unicorns with a box at its end, open twice a day.</summary>
    public const int Rainbow = 1401;
    public const int WorldBoss = 1501;
    public const int MineFloor = 1702;

    /// <summary>Where the hero fights the day's mutant, who guards cores.</summary>
    public const int CoreBattle = 2100;
    public const int GuildChapter = 2200;

    /// <summary>A short cut to the last part of <see cref="DarkMaze"/>.</summary>
    public const int SecondMaze = 3100;
    public const int GuildMine = 3200;
    public const int MechBattle = 3300;

    /// <summary>The number that all stages of an event share, though they are fought in different places.</summary>
    public const int StageChallenge = 3400;

    public const int GameRoom = 3500;
    public const int Graveyard = 3600;
    public const int GuildBoss = 3700;

    /// <summary>The pier from which the hero sets out to the survival islands. The islands' numbers follow: 7001 is the first.</summary>
    public const int SurvivalBase = 7000;

    // Single maps of the modes below
    public const int CityHall = 501;
    public const int InsuranceHouse = 504;
    public const int Archive = 506;
    public const int TradingHall = 508;
    public const int BanquetHall = 509;
    public const int HeadOffice = 510;
    public const int BreadFactory = 602;
    public const int FireworksStore = 603;
    public const int PostStation = 607;
    public const int ReedBank = 1604;

    // Modes of several maps
    public const int FirstSecretRealm = CityHall;
    public const int FirstSpecialQuest = 601;
    public const int FirstLimitChallenge = 701;
    public const int FirstArchery = 801;
    public const int FirstForest = 1602;
    public const int HuntArena = 5001;
    public const int MeleeArena = 5002;
    public const int GunArena = 5003;

    // Each mode has a range of numbers, of which not all belong to a map
    public static bool IsChapter(int map) => map is >= FirstChapter and <= 50;

    public static bool IsSecretRealm(int map) => map is >= FirstSecretRealm and <= 554;

    public static bool IsSpecialQuest(int map) => map is >= FirstSpecialQuest and <= 620;

    public static bool IsLimitChallenge(int map) => map is >= FirstLimitChallenge and <= 754;

    public static bool IsArchery(int map) => map is >= FirstArchery and <= 854;

    public static bool IsForest(int map) => map is >= FirstForest and <= 1605;

    public static bool IsArena(int map) => map is >= HuntArena and <= GunArena;

    public static bool IsSurvival(int map) => map is >= SurvivalBase and <= 7999;

    /// <summary>Whether a map is a hub, where the player is safe between fights.</summary>
    public static bool IsHub(int map) => map is Camp or Shelter or LumberCamp or MineEntrance or NewYear;

    public static bool IsModeFight(int map) =>
        !IsChapter(map) && !IsHub(map) && map is not (BusStop or DispatchRoom or GameRoom or SurvivalBase);
}
