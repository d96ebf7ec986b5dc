namespace EmberWilds;

/// <summary>The deeds that a quest of the gold board can count.</summary>
public static class GoldQuestKind
{
    public const int MakeSkin = 1;
    public const int VisitShelter = 2;
    public const int ClearChapter = 3;
    public const int MakeWeaponAtCraftsman = 4;
    public const int LevelDrill = 5;

    public const int RescueEveryone = 6;

    public const int CoreBattle = 7;

    public const int Gift = 20;

    /// <summary>One payment with real money, of exactly the price that the quest names.</summary>
    public const int Charge = 21;

    /// <summary>How many days ago the player's account was made, counted from 1.</summary>
    public const int DayOfAccount = 22;

    // The supply box of a won mech battle: in any difficulty, in the hard one, in the nightmare
    public const int OpenMechBox = 31;
    public const int OpenHardMechBox = 32;
    public const int OpenNightmareMechBox = 33;

    public const int GetWing = 41;
}
