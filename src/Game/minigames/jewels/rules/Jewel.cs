namespace EmberWilds;

/// <summary>One jewel of the board: its kind, what it does when it breaks, and where it belongs.</summary>
public sealed class Jewel
{
    /// <summary>Kinds 0 to 4 are the day's things. A magic one strikes all of the kind that it is swapped with. The star comes when the last layer has gone, and has to sink to the bottom.</summary>
    public const int Magic = 8,
        Star = 99;

    public enum Power
    {
        /// <summary>It breaks alone.</summary>
        None,

        /// <summary>It breaks all that lie round it.</summary>
        BOOM,

        /// <summary>It breaks its row.</summary>
        ROW_LIGHTING,

        /// <summary>It breaks its column.</summary>
        COLLUMN_LIGHTING,

        /// <summary>It breaks all of the kind that it is swapped with.</summary>
        MAGIC = 8,
    }

    /// <summary>Its kind: 0 to 4, <see cref="Magic"/> or <see cref="Star"/>.</summary>
    public required int JewelType { get; init; }

    /// <summary>What else goes when it breaks.</summary>
    public Power JewelPower { get; set; }

    /// <summary>Column from the left, row from the bottom.</summary>
    public (int X, int Y) JewelPosition { get; set; }

    public bool IsMagic => JewelType == Magic;
    public bool IsStar => JewelType == Star;

    /// <summary>It is an ordinary one, of which three in a row break.</summary>
    public bool MakesLines => JewelType < JewelDataObj.KindsThatMakeLines;
}

/// <summary>A place of the board. It can have layers under its jewel, and a cover that keeps the jewel out of all lines.</summary>
public sealed class Cell
{
    /// <summary>The <see cref="CellType"/> of a cell without layers.</summary>
    public const int Plain = 1;

    // Covers
    public const int NoCover = 0;

    /// <summary>Its jewel can't be moved, and makes no line.</summary>
    public const int Lock = 4;

    /// <summary>Its jewel makes no line.</summary>
    public const int Ice = 5;

    private const int FirstCovered = 11;

    /// <summary>1 is plain; above it are the layers that breaking jewels peel off.</summary>
    public int CellType { get; set; }

    /// <summary>Its cover, or <see cref="NoCover"/>; a lock also holds its jewel where it is.</summary>
    public int CellEffect { get; set; }

    public bool IsCovered => CellEffect != NoCover;
    public bool IsLocked => CellEffect == Lock;

    /// <param name="code">Of the map: its type, or type and cover as two digits.</param>
    public static Cell Of(int code) =>
        code < FirstCovered
            ? new() { CellType = code }
            : new() { CellType = code / 10, CellEffect = code % 10 };
}
