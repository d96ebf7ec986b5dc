namespace EmberWilds;

/// <summary>What earns a title; reported to <see cref="TitleListObj"/>. Rankings and the server award the other kinds.</summary>
public static class TitleKind
{
    public const int DifficultiesCleared = 1;
    public const int RedGear = 2;
    public const int ShelterLevel = 3;
    public const int PinkPets = 4;
    public const int Kills = 5;
    public const int OrangeGems = 6;
    public const int BestAgainstWorldBoss = 7;
    public const int SeasonLevel = 8;
    public const int RedMechParts = 10;
    public const int ShelterSkins = 14;
}
