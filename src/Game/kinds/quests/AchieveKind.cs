namespace EmberWilds;

/// <summary>The things that an achievement can count. The number is the <c>type</c> of the achievement's levels.</summary>
public static class AchieveKind
{
    public const int Kills = 101;

    public const int LittleBosses = 102;
    public const int BigBosses = 103;
    public const int PlayerLevel = 104;
    public const int Chapters = 105;
    public const int CriticalKills = 107;

    public const int Rescues = 108;

    /// <summary>Nothing counts broken crates yet, and no achievement asks for them.</summary>
    public const int Crates = 201;

    public const int Cars = 202;

    public const int KnockedOver = 203;
    public const int Searches = 204;
    public const int WeaponsFound = 205;

    /// <summary>The lowest rarity of all worn pieces. No slot for gear or weapons may be empty.</summary>
    public const int RarityWorn = 206;

    /// <summary>Levels that the achievements of all other kinds have reached.</summary>
    public const int Achievements = 207;
    public const int ThingsFound = 208;
    public const int OrangeGearFound = 209;

    // The workbench
    public const int MedicineMade = 301;
    public const int FoodMade = 302;
    public const int GearMade = 303;

    /// <summary>The player has made all five pieces of a set, such as that for levels 20 to 29.</summary>
    public const int SetMade = 304;

    public const int ShelterLevel = 501;

    public const int Research = 502;

    public const int Difficulties = 503;

    public const int Missions = 504;
    public const int Pets = 505;

    /// <summary>The rarity that at least ten kinds of pets have reached.</summary>
    public const int PetRarity = 506;

    public const int PagesAndRecords = 507;

    public const int SpecialSurvivors = 508;
}
