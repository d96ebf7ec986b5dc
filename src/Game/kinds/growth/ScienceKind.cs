namespace EmberWilds;

/// <summary>What a piece of research or a guild skill improves: the <c>type</c> of its record.</summary>
public static class ScienceKind
{
    // Stats, with the same numbers as in TalentKind
    public const int Attack = 1;
    public const int Health = 2;
    public const int Defence = 3;
    public const int CriticalDamage = 4;

    public const int Hit = 5;

    public const int Critical = 6;
    public const int Dodge = 7;

    public const int MoveSpeed = 8;

    public const int LessDamageOverTime = 9;

    public const int Healing = 10;

    public const int AgainstLittleBosses = 11;

    public const int AgainstBigBosses = 12;

    // Bonuses in the shelter: less time and lower costs
    public const int ResearchTime = 13;

    public const int ResearchCost = 14;

    public const int ShelterTime = 15;

    public const int ShelterCost = 16;

    // Bonuses on what is found
    public const int FoodAndWaterDrops = 19;
    public const int MedicineDrops = 20;
    public const int MaterialDrops = 21;
    public const int GearDrops = 22;
    public const int WeaponDrops = 23;

    /// <summary>What is found is more often purple or better.</summary>
    public const int RareDrops = 24;

    public const int AgainstAnimals = 31;

    public const int AgainstHumans = 32;
}
