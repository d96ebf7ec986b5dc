namespace EmberWilds;

/// <summary>Numbers and pictures of the jewel board.</summary>
public static partial class JewelDataObj
{
    public const int BaseJewelCount = 5;

    /// <summary>The magic jewel and the star make no lines.</summary>
    public const int KindsThatMakeLines = BaseJewelCount;

    /// <summary>How many points bring the next reward of the day.</summary>
    public const int OneBoxScore = 600;

    public const int PointsPerReward = OneBoxScore;

    /// <summary>The number of the picture on each kind of jewel. The first five show items that change every day.</summary>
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
