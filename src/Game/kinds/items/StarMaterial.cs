namespace EmberWilds;

/// <summary>The things of which a star uses up copies. <see cref="PlayerItemListObj.MaterialsOf"/> finds them.</summary>
public static class StarMaterial
{
    public const int Pets = 2;

    /// <summary>Accessories.</summary>
    public const int Stones = 3;
    public const int Cores = 4;
}
