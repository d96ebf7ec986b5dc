namespace EmberWilds;

/// <summary>A category of a drop table. The rate of category 2 is the record's field <c>rate2</c>, and so on.</summary>
public static class DropBand
{
    public const int Nothing = 1;
    public const int Healing = 2;
    public const int Food = 3;
    public const int Water = 4;
    public const int Gear = 5;
    public const int Ammunition = 6;
    public const int Materials = 7;

    /// <summary>Rarer materials than <see cref="Materials"/>, such as wire and electronics.</summary>
    public const int Parts = 8;

    /// <summary>Rare finds. In the record their rate is called <c>rate99</c>.</summary>
    public const int RareFinds = 9;
}
