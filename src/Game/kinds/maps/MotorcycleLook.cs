namespace EmberWilds;

/// <summary>
/// What the skins of the motorcycle bring to an exploration, in which it fetches a chapter's loot without a fight:
/// the <c>effect_type</c> of a <see cref="SkinGroup.Motorcycle"/>.
/// </summary>
public static class MotorcycleLook
{
    /// <summary>Sometimes the exploration can be done once more.</summary>
    public const int ExtraChance = 1;

    /// <summary>An exploration brings more coins. The skin's record says how many.</summary>
    public const int Coins = 2;

    /// <summary>An exploration meets a survivor more often. The skin's record says how much.</summary>
    public const int Survivors = 3;

    /// <summary>An exploration brings more experience. The skin's record says by which share.</summary>
    public const int Experience = 4;

    public const int ExperienceAndSurvivors = 5;

    /// <summary>Three more adverts a day, each for one more exploration.</summary>
    public const int Adverts = 6;
}
