namespace EmberWilds;

/// <summary>Puts together the keys of things that come in rarities: their family, their level and their <see cref="Rarity"/>.</summary>
public static class GradedKey
{
    /// <summary>Gear of a level, such as "ak1_40_5".</summary>
    public static string OfLevel(string family, int level, int rarity) => $"{family}_{level}_{rarity}";

    /// <summary>Gear of the level that suits the player who gets it, such as "ak1_x_5".</summary>
    public static string OfPlayersLevel(string family, int rarity) => $"{family}_x_{rarity}";

    /// <summary>Things whose keys have no level, such as pets, gems and cores: "pet1_0_4".</summary>
    public static string Of(string family, int rarity) => $"{family}_0_{rarity}";
}
