namespace EmberWilds;

/// <summary>Which card the lines of an item are written for.</summary>
public static class InfoType
{
    /// <summary>The card of a thing that the player has.</summary>
    public const int Owned = 1;

    /// <summary>The card at the workbench.</summary>
    public const int Recipe = 2;

    /// <summary>The card at the craftsman of the camp.</summary>
    public const int Craftsman = 3;

    /// <summary>The preview of a kind of item: the card says how many affixes a new piece gets, not which.</summary>
    public const int AnyPiece = 4;

    /// <summary>The preview of one certain piece, with its own affixes.</summary>
    public const int ThisPiece = 5;

    /// <summary>
    /// The preview of one certain pet or core. It may share its number with <see cref="Recipe"/>, since pets and
    /// cores are never crafted.
    /// </summary>
    public const int ThisCompanion = 2;
}
