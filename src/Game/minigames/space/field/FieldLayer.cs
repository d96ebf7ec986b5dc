namespace EmberWilds;

/// <summary>The contact layers of the space shooter.</summary>
public static class FieldLayer
{
    /// <summary>The ship and its shots.</summary>
    public const string Ship = "AAA";

    /// <summary>Enemies and their shots.</summary>
    public const string Enemies = "BBB";

    /// <summary>The left, the upper and the lower border.</summary>
    public const string Borders = "CCC";

    /// <summary>The right border, where enemies enter and the ship's shots end.</summary>
    public const string RightBorder = "DDD";

    public const string Background = "EEE";
}
