namespace EmberWilds;

/// <summary>The kinds of things that grow by stars.</summary>
public static class StarMaterial
{
    public const int Pets = 2;

    public const int Stones = 3;
    public const int Cores = 4;
}
