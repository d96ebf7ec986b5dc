namespace EmberWilds;

/// <summary>What the jewel board shows.</summary>
public static partial class JewelDataObj
{
    /// <summary>Kinds that make lines.</summary>
    public const int BaseJewelCount = 5;

    /// <summary>The kinds below this number; the others are the magic jewel and the star.</summary>
    public const int KindsThatMakeLines = BaseJewelCount;

    /// <summary>Points from one of the four rewards to the next.</summary>
    public const int OneBoxScore = 600;

    /// <summary>So many points bring the next reward of the day.</summary>
    public const int PointsPerReward = OneBoxScore;

    /// <summary>Pictures of items by kind of jewel. The first five are the day's things; no jewel has the kinds of the last three, which only scripts know.</summary>
    public static readonly string[] JEWELS =
    [
        "24106",
        "24107",
        "24206",
        "24306",
        "24307",
        "242011",
        "24104",
        "24204",
    ];
}
