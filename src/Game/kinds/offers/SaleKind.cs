namespace EmberWilds;

/// <summary>What the player has done when a <see cref="SpecialSale"/> opens for him.</summary>
public static class SaleKind
{
    /// <summary>
    /// Opened when the player has merged a red pet. The "Pink" kinds open when he has merged a pink stone, gem, core or
    /// pet.
    /// </summary>
    public const int RedPet = 1;

    /// <summary>Opened when the player has a skin of the shelter in its super form.</summary>
    public const int ShelterSkin = 2;

    public const int PinkStone = 3;

    public const int PinkGem = 4;

    public const int PinkCore = 5;

    /// <summary>Opened when the player first finishes the archery course of 40 floors, of 60, of 80 and so on.</summary>
    public const int ArcheryFloors = 6;

    public const int PinkPet = 7;

    public const int GemsUnlocked = 8;
}
