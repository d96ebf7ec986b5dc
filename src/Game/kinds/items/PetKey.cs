namespace EmberWilds;

/// <summary>Pets that offers promise, by kind and rarity.</summary>
public static class PetKey
{
    public const string PurpleDinosaur = "pet5_0_4";
    public const string PurplePanda = "pet7_0_4";
}
