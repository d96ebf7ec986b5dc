namespace EmberWilds;

/// <summary>What a skin of the letter box sends each day: the <c>effect_type</c> of its record.</summary>
public static class SkinGift
{
    public const int Remedies = 1;
    public const int Ammunition = 2;
    public const int Boxes = 3;

    public const int Mixed = 4;

    /// <summary>As <see cref="Mixed"/>, with more in the letter itself.</summary>
    public const int Ultimate = 5;
}
