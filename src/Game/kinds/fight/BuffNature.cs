namespace EmberWilds;

/// <summary>Whether a buff is good: the <c>main_type</c> of its record.</summary>
public static class BuffNature
{
    /// <summary>Strengthens its bearer, whose values are then counted anew.</summary>
    public const int Gain = 1;

    /// <summary>Holds its bearer back.</summary>
    public const int Hindrance = 2;

    /// <summary>Takes its bearer's health.</summary>
    public const int Wound = 3;
}
