namespace EmberWilds;

/// <summary>The colour in which an elite glows: the <c>rarity</c> of its Boss record.</summary>
public static class EliteGlow
{
    public const int DeepBlue = 0;
    public const int Green = 1;
    public const int Blue = 2;
    public const int Purple = 3;
    public const int Gold = 5;
}
