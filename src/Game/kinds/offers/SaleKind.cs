namespace EmberWilds;

/// <summary>What has brought a <see cref="SpecialSale"/> on offer: a pet, accessory, gem or core that he has merged up to this rarity, a look of the shelter in its ultimate stage, every other archery course that he finishes, or the level that opens gems.</summary>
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
