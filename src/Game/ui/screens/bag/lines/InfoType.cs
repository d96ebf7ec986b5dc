namespace EmberWilds;

/// <summary>Which card the lines of an item are written for.</summary>
public static class InfoType
{
    public const int Owned = 1;
    public const int Recipe = 2;
    public const int Craftsman = 3;

    /// <summary>The preview of a kind of item: the card says how many affixes a new piece gets, not which.</summary>
    public const int AnyPiece = 4;

    public const int ThisPiece = 5;

    /// <summary>
    /// The preview of one certain pet or core. The number may be the same as <see cref="Recipe"/>, since pets and
    /// cores are never crafted.
    /// </summary>
    public const int ThisCompanion = 2;
}
