namespace EmberWilds;

/// <summary>What earns a title.</summary>
public static class TitleKind
{
    public const int DifficultiesCleared = 1;

    public const int RedGear = 2;
    public const int ShelterLevel = 3;

    /// <summary>Pink pets that fight, in the first two slots.</summary>
    public const int PinkPets = 4;
    public const int Kills = 5;

    public const int OrangeGems = 6;

    /// <summary>The player was first in the world boss's ranking when it was last settled. The same holds for the other kinds whose names begin with "Best", and their rankings.</summary>
    public const int BestAgainstWorldBoss = 7;

    public const int SeasonLevel = 8;
    public const int BestRescuer = 9;
    public const int RedMechParts = 10;
    public const int BestWithJewels = 11;
    public const int BestInLimitChallenge = 12;
    public const int BestArcher = 13;

    /// <summary>Places of the shelter whose best skin the player owns.</summary>
    public const int PlacesWithTopSkin = 14;

    public const int EarlyPlayer = 199;

    public const int ThirdOfHalfMonth = 985;

    public const int SecondOfHalfMonth = 986;

    public const int FirstOfHalfMonth = 987;
    public const int ThirdOfFirstWeek = 995;
    public const int SecondOfFirstWeek = 996;
    public const int FirstOfFirstWeek = 997;
}
