namespace EmberWilds;

/// <summary>Pets that somebody gives or promises, by kind and rarity.</summary>
public static class PetKey
{
    /// <summary>The green dog, a player's first pet.</summary>
    public const string First = "pet1_0_2";
    public const string PurpleDinosaur = "pet5_0_4";
    public const string PurplePanda = "pet7_0_4";
}
