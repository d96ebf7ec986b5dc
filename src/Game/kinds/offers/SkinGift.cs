namespace EmberWilds;

/// <summary>What a skin of the letter box sends each day: the <c>effect_type</c> of its record.</summary>
public static class SkinGift
{
    public const int Remedies = 1;
    public const int Ammunition = 2;
    public const int Boxes = 3;

    public const int Mixed = 4;

    /// <summary>More than <see cref="Mixed"/>, and two more letters with ammunition and boxes.</summary>
    public const int Ultimate = 5;
}
