namespace EmberWilds;

/// <summary>Numbers and pictures of the jewel board.</summary>
public static partial class JewelDataObj
{
    /// <summary>How many kinds of jewels make lines.</summary>
    public const int BaseJewelCount = 5;

    /// <summary>How many kinds of jewels make lines. The other kinds are the magic jewel and the star.</summary>
    public const int KindsThatMakeLines = BaseJewelCount;

    /// <summary>How many points bring the next reward of the day.</summary>
    public const int OneBoxScore = 600;

    /// <summary>How many points bring the next reward of the day.</summary>
    public const int PointsPerReward = OneBoxScore;

    /// <summary>
    /// The pictures of items by kind of jewel.
    /// The first five are the day's items. No jewel is of the last three kinds, which only scripts use.
    /// </summary>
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
