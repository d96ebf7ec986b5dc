namespace EmberWilds;

/// <summary>Where a new orange piece comes from.</summary>
public static class OrangeSource
{
    /// <summary>The piece is seldom at its best, and the player has yet to find out how good it is.</summary>
    public const int Found = 1;

    /// <summary>Half of these pieces are at their best, but the player has yet to find that out.</summary>
    public const int FromBox = 2;

    /// <summary>The piece is always at its best.</summary>
    public const int FromOrangeBox = 3;
}
