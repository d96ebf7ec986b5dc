namespace EmberWilds;

/// <summary>How an entry of the growth guide measures growth: its <c>sub_type</c>.</summary>
public static class GuideWay
{
    public const int Rarity = 1;
    public const int Level = 2;

    public const int Break = 3;

    public const int Times = 4;
}
