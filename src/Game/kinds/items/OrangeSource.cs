namespace EmberWilds;

/// <summary>Where a new orange piece comes from, which decides how well it can turn out.</summary>
public static class OrangeSource
{
    /// <summary>Seldom at its best, and the player has yet to find out how good it is.</summary>
    public const int Found = 1;

    /// <summary>Half are at their best, which the player has yet to find out; of the others he is told at once.</summary>
    public const int FromBox = 2;

    /// <summary>Always at its best.</summary>
    public const int FromOrangeBox = 3;
}
