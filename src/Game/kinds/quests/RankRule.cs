namespace EmberWilds;

/// <summary>What a rank can ask for. The number is the <c>type</c> of the rank's record.</summary>
public static class RankRule
{
    public const int None = 0;

    public const int Chapter = 2;

    public const int Camp = 3;

    public const int Shelter = 4;
    public const int ShelterLevel = 5;
    public const int Archery = 6;

    public const int Level = 7;
    public const int SpecialQuest = 8;
    public const int Headquarters = 9;

    public const int GuildHall = 10;
    public const int AbyssFloor = 11;

    public const int Visit = 12;
    public const int LimitChallenge = 13;
    public const int GuildBoss = 14;
    public const int Graveyard = 15;
    public const int WorldBoss = 16;
    public const int MineFloor = 17;
    public const int Forest = 18;

    /// <summary>The bag holds two orange pets, or has held them at some time. The rules below count other things in the same way.</summary>
    public const int TwoOrangePets = 19;
    public const int TwoOrangeGems = 20;
    public const int TwoOrangeStones = 21;
    public const int TwoRedPets = 22;
    public const int FourRedGems = 23;
    public const int TwoRedStones = 24;
    public const int EightRedGems = 25;
    public const int TwoPinkPets = 26;
    public const int OnePinkStone = 27;
    public const int ThreePinkGems = 28;
    public const int FourPinkPets = 29;

    /// <summary>No rule, only a report: something has come into the bag.</summary>
    public const int BagHasChanged = 999;
}
