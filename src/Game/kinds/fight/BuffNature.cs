namespace EmberWilds;

/// <summary>Whether a buff is good: the <c>main_type</c> of its record.</summary>
public static class BuffNature
{
    /// <summary>A buff that strengthens its bearer. When he gets it, his values are computed again.</summary>
    public const int Gain = 1;

    /// <summary>A buff that holds its bearer back.</summary>
    public const int Hindrance = 2;

    /// <summary>A buff that takes its bearer's health.</summary>
    public const int Wound = 3;
}
