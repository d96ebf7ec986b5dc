namespace EmberWilds;

/// <summary>What the looks of the motorcycle bring to a quick exploration: the <c>effect_type</c> of a <see cref="SkinGroup.Motorcycle"/>.</summary>
public static class MotorcycleLook
{
    /// <summary>Perhaps it can be done once more.</summary>
    public const int ExtraChance = 1;

    /// <summary>So many more for each chapter.</summary>
    public const int Coins = 2;

    /// <summary>So much likelier that one is met.</summary>
    public const int Survivors = 3;

    /// <summary>This share more.</summary>
    public const int Experience = 4;

    public const int ExperienceAndSurvivors = 5;

    /// <summary>Three more adverts a day, each for one more exploration.</summary>
    public const int Adverts = 6;
}
