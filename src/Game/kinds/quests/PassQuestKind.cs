/*
 * Numbers the deeds for the season pass's quests, so that a reported deed and a quest can be
 * matched by an equal number. The values are 1 to 57 without 7 and 34, and then 101 and 102. Each
 * value is written out, so the order of the lines has no effect, but two deeds with one number
 * could not be told apart.
 */
namespace EmberWilds;

/// <summary>The deeds that a quest of the season pass can count.</summary>
public static class PassQuestKind
{
    public const int KillMonster = 1;
    public const int KillHuman = 2;
    public const int KillAnimal = 3;

    public const int KillRaider = 4;

    public const int KillWithWeapon = 5;
    public const int Talk = 6;
    public const int PressJuice = 8;
    public const int PickFruit = 9;
    public const int FetchWood = 10;
    public const int FetchRain = 11;
    public const int FinishDailyQuest = 12;
    public const int SweepChapter = 16;
    public const int OpenGreenGearBox = 17;
    public const int OpenGreenWeaponBox = 18;
    public const int OpenBlueGearBox = 19;
    public const int OpenBlueWeaponBox = 20;
    /// <summary>
    /// The values 13 to 15 stand here after 20, so look through the whole list before taking a
    /// number as free.
    /// </summary>
    public const int Heal = 13;
    public const int Eat = 14;
    public const int Drink = 15;
    public const int EnterAbyss = 21;
    public const int SweepShelterRaid = 22;

    public const int MergeStone = 23;

    public const int MergeStoneTo = 24;
    public const int SpendCoins = 25;
    public const int SpendGold = 26;
    public const int LayMine = 27;
    public const int Sprint = 28;
    public const int RageBurst = 29;
    public const int RaiseShield = 30;
    public const int BuyInShop = 31;

    public const int BuyFromTraveller = 32;
    public const int StartSpecialQuest = 33;
    public const int Craft = 35;
    public const int ClearChapter = 36;

    public const int ViewPlayer = 37;

    public const int SupplyShelter = 38;

    public const int TakePiggyCoins = 39;
    public const int Sleep = 40;
    public const int GetHealingItem = 41;
    public const int GetFood = 42;
    public const int GetWater = 43;
    public const int RescueSurvivor = 44;

    public const int StoreItem = 45;
    public const int FinishResearch = 46;
    public const int KnockDownProp = 47;
    public const int Search = 48;

    public const int ClaimSurvivorReward = 49;

    public const int UseSpeedUp = 50;
    public const int GetOrangeGear = 51;
    public const int GetPurpleGear = 52;

    public const int GetOrangeStone = 53;
    public const int GetOrangePet = 54;
    /// <summary>
    /// The numbers do not follow rarity: orange gear is 51, purple 52 and red 55. Compare them only
    /// for equality.
    /// </summary>
    public const int GetRedGear = 55;

    public const int GetItem = 56;
    public const int SweepAbyss = 57;
    /// <summary>
    /// This and the next number are the same in EventQuestKind. Lower ones differ: 1 is a killed
    /// monster here, but a cleared chapter there.
    /// </summary>
    public const int PlayerLevel = 101;
    public const int ShelterLevel = 102;
}
