namespace EmberWilds;

/// <summary>What the skins of the motorcycle bring to a sweep: the <c>effect_type</c> of their records.</summary>
public static class MotorcycleLook
{
    /// <summary>Sometimes the sweep can be done once more.</summary>
    public const int ExtraChance = 1;

    public const int Coins = 2;

    public const int Survivors = 3;

    public const int Experience = 4;

    public const int ExperienceAndSurvivors = 5;

    /// <summary>Three more adverts a day, each for one more sweep.</summary>
    public const int Adverts = 6;
}
