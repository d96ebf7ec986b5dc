namespace EmberWilds;

/// <summary>A jewel of the board.</summary>
public sealed class Jewel
{
    /// <summary>The two special kinds; kinds 0 to 4 are the day's items.</summary>
    public const int Magic = 8,
        Star = 99;

    public enum Power
    {
        None,

        /// <summary>The jewel breaks all jewels round it.</summary>
        BOOM,
        ROW_LIGHTING,
        COLLUMN_LIGHTING,

        /// <summary>The jewel breaks all jewels of the kind with which it is swapped.</summary>
        MAGIC = 8,
    }

    /// <summary>0 to 4, <see cref="Magic"/> or <see cref="Star"/>.</summary>
    public required int JewelType { get; init; }

    public Power JewelPower { get; set; }

    /// <summary>The jewel's place: column from the left, row from the bottom.</summary>
    public (int X, int Y) JewelPosition { get; set; }

    public bool IsMagic => JewelType == Magic;
    public bool IsStar => JewelType == Star;

    public bool MakesLines => JewelType < JewelDataObj.KindsThatMakeLines;
}

public sealed class Cell
{
    public const int Plain = 1;

    // Covers
    public const int NoCover = 0;

    /// <summary>A cover whose jewel doesn't fall, and makes no line.</summary>
    public const int Lock = 4;

    /// <summary>A cover whose jewel makes no line.</summary>
    public const int Ice = 5;

    private const int FirstCovered = 11;

    /// <summary>1 = plain. A higher number has layers: each jewel that breaks in the cell lowers it by 1.</summary>
    public int CellType { get; set; }

    public int CellEffect { get; set; }

    public bool IsCovered => CellEffect != NoCover;
    public bool IsLocked => CellEffect == Lock;

    /// <param name="code">The cell's code on the map: its type, or type and cover as two digits.</param>
    public static Cell Of(int code) =>
        code < FirstCovered
            ? new() { CellType = code }
            : new() { CellType = code / 10, CellEffect = code % 10 };
}
