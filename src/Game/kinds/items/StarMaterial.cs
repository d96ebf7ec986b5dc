namespace EmberWilds;

/// <summary>
/// The kinds of things whose copies are used up for a star. <see cref="PlayerItemListObj.MaterialsOf"/> finds them.
/// </summary>
public static class StarMaterial
{
    public const int Pets = 2;

    /// <summary>Accessories.</summary>
    public const int Stones = 3;
    public const int Cores = 4;
}
