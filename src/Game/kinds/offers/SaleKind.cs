namespace EmberWilds;

/// <summary>What has brought a <see cref="SpecialSale"/> on offer.</summary>
public static class SaleKind
{
    public const int RedPet = 1,
        ShelterSkin = 2,
        PinkStone = 3,
        PinkGem = 4,
        PinkCore = 5,
        ArcheryFloors = 6,
        PinkPet = 7,
        GemsUnlocked = 8;
}
