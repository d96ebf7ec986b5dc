namespace EmberWilds;

/// <summary>What research gives, and the skills of a guild: the <c>type</c> of their records.</summary>
public static class ScienceKind
{
    // Stats, with the same numbers as in TalentKind
    public const int Attack = 1;
    public const int Health = 2;
    public const int Defence = 3;
    public const int CriticalDamage = 4;

    /// <summary>The hit rate.</summary>
    public const int Hit = 5;

    /// <summary>The critical rate.</summary>
    public const int Critical = 6;
    public const int Dodge = 7;

    // Bonuses in a fight
    public const int MoveSpeed = 8;

    /// <summary>Less damage from poison, fire and bleeding.</summary>
    public const int LessDamageOverTime = 9;

    /// <summary>Everything that heals the hero heals more.</summary>
    public const int Healing = 10;

    /// <summary>More damage to elites.</summary>
    public const int AgainstLittleBosses = 11;

    /// <summary>More damage to bosses.</summary>
    public const int AgainstBigBosses = 12;

    // Bonuses in the shelter
    /// <summary>Research takes less time.</summary>
    public const int ResearchTime = 13;

    /// <summary>Research costs less.</summary>
    public const int ResearchCost = 14;

    /// <summary>The shelter's next level takes less time to build.</summary>
    public const int ShelterTime = 15;

    /// <summary>The shelter's next level costs less.</summary>
    public const int ShelterCost = 16;

    // Bonuses on what is found
    public const int FoodAndWaterDrops = 19;
    public const int MedicineDrops = 20;
    public const int MaterialDrops = 21;
    public const int GearDrops = 22;
    public const int WeaponDrops = 23;

    /// <summary>What is found is more often purple or better.</summary>
    public const int RareDrops = 24;

    // More bonuses in a fight
    /// <summary>More damage to animals.</summary>
    public const int AgainstAnimals = 31;

    /// <summary>More damage to monsters that are human.</summary>
    public const int AgainstHumans = 32;
}
