namespace EmberWilds;

/// <summary>What has brought a <see cref="SpecialSale"/> on offer: a pet, accessory, gem or core that he has merged up to this rarity, a look of the shelter in its ultimate stage, every other archery course that he finishes, or the level that opens gems.</summary>
public static class SaleKind
{
    /// <summary>He has merged one, and that opens the sale.</summary>
    public const int RedPet = 1;

    /// <summary>He has a look of the shelter in its ultimate stage, and that opens the sale.</summary>
    public const int ShelterSkin = 2;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkStone = 3;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkGem = 4;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkCore = 5;

    /// <summary>He has finished an archery course, and that opens the sale now and then.</summary>
    public const int ArcheryFloors = 6;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkPet = 7;

    /// <summary>He has got to the level of gems; that opens the sale.</summary>
    public const int GemsUnlocked = 8;
}
