namespace EmberWilds;

/// <summary>The way in which the things of a <see cref="GuideArea"/> grow: the <c>sub_type</c> of its entry.</summary>
public static class GuideWay
{
    public const int Rarity = 1;
    public const int Level = 2;

    public const int Break = 3;

    public const int Times = 4;
}
