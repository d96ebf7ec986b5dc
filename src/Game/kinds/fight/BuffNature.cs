namespace EmberWilds;

/// <summary>Whether a buff is good: the <c>main_type</c> of its record.</summary>
public static class BuffNature
{
    /// <summary>It strengthens its bearer: his values are counted anew.</summary>
    public const int Gain = 1;

    /// <summary>It holds him back.</summary>
    public const int Hindrance = 2;

    /// <summary>It takes his health.</summary>
    public const int Wound = 3;
}
