namespace EmberWilds;

/// <summary>What the player has done when a <see cref="SpecialSale"/> opens for him.</summary>
public static class SaleKind
{
    /// <summary>Opened when the player has merged a thing of the kind and rarity that the name tells.</summary>
    public const int RedPet = 1;

    /// <summary>Opened when the player has a skin of the shelter in its ultimate stage.</summary>
    public const int ShelterSkin = 2;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkStone = 3;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkGem = 4;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkCore = 5;

    /// <summary>Opened every second time that the player finishes an archery course.</summary>
    public const int ArcheryFloors = 6;

    /// <inheritdoc cref="RedPet"/>
    public const int PinkPet = 7;

    /// <summary>Opened when the player has reached the level from which he can use gems.</summary>
    public const int GemsUnlocked = 8;
}
