namespace EmberWilds;

/// <summary>Whether a buff helps or harms: the <c>main_type</c> of its record.</summary>
public static class BuffNature
{
    /// <summary>When a fighter gets such a buff, his values are computed again.</summary>
    public const int Gain = 1;

    public const int Hindrance = 2;

    public const int Wound = 3;
}
