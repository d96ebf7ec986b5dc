namespace EmberWilds;

/// <summary>Where a new orange piece comes from, which decides how well it can turn out.</summary>
public static class OrangeSource
{
    public const int Found = 1;
    public const int FromBox = 2;

    /// <summary>Always at its best.</summary>
    public const int FromOrangeBox = 3;
}
