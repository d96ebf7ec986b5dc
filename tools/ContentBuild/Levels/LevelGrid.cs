using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>The signs of one track of an adventure level; the lowest row has the number 0.</summary>
internal sealed class LevelGrid
{
    public const char Air = '.',
        Cave = ':',
        Water = '~',
        Ground = '#',
        Spikes = '^',
        Plank = '-',
        RisingSlope = '/',
        FallingSlope = '\\';

    /// <summary>Cave and water also fill the cells of things that stand in them.</summary>
    private const string Fillings = "~:";

    private const string Scenery = "~:.#/\\-";

    /// <summary>In cells, as high as the screen.</summary>
    private const int LeastHeight = 15;

    private readonly char[,] _cells;

    public int Width => _cells.GetLength(0);
    public int Height => _cells.GetLength(1);

    private LevelGrid(char[,] cells) => _cells = cells;

    /// <summary>Air fills the ends of short rows, and the space above low levels.</summary>
    public static LevelGrid Read(XElement grid)
    {
        string[] rows = Rows(grid);
        int width = rows.Max(static row => row.Length);
        var cells = new char[width, Math.Max(LeastHeight, rows.Length)];
        for (int x = 0; x < width; x++)
        for (int y = 0; y < cells.GetLength(1); y++)
            cells[x, y] = y < rows.Length && x < rows[^(y + 1)].Length ? rows[^(y + 1)][x] : Air;
        return new(cells);
    }

    /// <summary>A blank in a change keeps the cell.</summary>
    public LevelGrid With(IEnumerable<XElement> changes)
    {
        var cells = (char[,])_cells.Clone();
        foreach (var change in changes)
        {
            string[] rows = Rows(change);
            var at = Shapes.Places((string?)change.Attribute("at") ?? "")[0];
            for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[^(y + 1)].Length; x++)
                if (rows[^(y + 1)][x] is var sign and not ' ')
                    if ((int)at.X + x < Width && (int)at.Y + y < Height)
                        cells[(int)at.X + x, (int)at.Y + y] = sign;
                    else
                        throw new FormatException(
                            $"<difficult at=\"{(string?)change.Attribute("at")}\"> leaves the grid"
                        );
        }
        return new(cells);
    }

    private static string[] Rows(XElement text)
    {
        string[] rows =
        [
            .. text
                .Value.Split('\n')
                .Select(static row => row.TrimEnd())
                .SkipWhile(static row => row.Length == 0)
                .Reverse()
                .SkipWhile(static row => row.Length == 0)
                .Reverse(),
        ];
        return rows.Length > 0 ? rows : throw new FormatException($"<{text.Name}> is empty");
    }

    /// <summary>Beside and below the level, the outermost cells go on; above it there is air.</summary>
    public char this[int x, int y] => y >= Height ? Air : _cells[Math.Clamp(x, 0, Width - 1), Math.Max(y, 0)];

    public bool IsGround(int x, int y) => this[x, y] == Ground;

    public bool IsSlope(int x, int y) => this[x, y] is RisingSlope or FallingSlope;

    public IEnumerable<(int X, int Y, char Sign)> Cells()
    {
        for (int y = 0; y < Height; y++)
        for (int x = 0; x < Width; x++)
            yield return (x, y, _cells[x, y]);
    }

    /// <summary>The length of the row of equal cells that begins with this one; 0 when the row begins earlier.</summary>
    public int LengthFrom(int x, int y, Vector2 way)
    {
        bool IsAlike(int steps)
        {
            int atX = x + (int)way.X * steps,
                atY = y + (int)way.Y * steps;
            return atX >= 0 && atX < Width && atY >= 0 && atY < Height && _cells[atX, atY] == _cells[x, y];
        }
        if (IsAlike(steps: -1))
            return 0;
        int length = 1;
        while (IsAlike(length))
            length++;
        return length;
    }

    /// <summary>Whether a cell has this sign. If the sign is water or a cave, a thing that lies in it counts, too.</summary>
    public bool IsOrLiesIn(char sign, int x, int y)
    {
        if (this[x, y] == sign)
            return true;
        if (!Fillings.Contains(sign) || !IsThing(x, y, sign))
            return false;
        char left = Beside(sign, x, y, way: -1),
            right = Beside(sign, x, y, way: 1);
        return (left == sign && (right == sign || right == Ground))
            || (left == Ground && (right == sign || (right == Ground && ReachesInto(sign, x, y))))
            || (sign == Cave && (left == Cave || right == Cave) && IsRoofed(x, y));
    }

    private bool IsRoofed(int x, int y) => IsGround(x, y + 1) || IsOrLiesIn(Cave, x, y + 1);

    private bool ReachesInto(char filling, int x, int y) =>
        this[x, y] == Spikes ? this[x, y + 1] == filling : y > 0 && IsOrLiesIn(filling, x, y - 1);

    /// <summary>Whether a cell has a thing in it, and not just scenery.</summary>
    private bool IsThing(int x, int y, char filling) =>
        !Scenery.Contains(this[x, y]) || (filling == Cave && this[x, y] == Plank);

    private char Beside(char filling, int x, int y, int way)
    {
        do x += way;
        while (x >= 0 && x < Width && IsThing(x, y, filling));
        return this[x, y];
    }

    public IEnumerable<(int X, int Y, int Length)> Runs(char sign)
    {
        for (int y = 0; y < Height; y++)
        for (int x = 0; x < Width; x++)
        {
            int first = x;
            while (x < Width && IsOrLiesIn(sign, x, y))
                x++;
            if (x > first)
                yield return (first, y, x - first);
        }
    }

    public bool IsUncovered(char sign, Vector2 low, Vector2 high)
    {
        var above = Enumerable
            .Range((int)low.X, (int)(high.X - low.X))
            .ToLookup(x => IsOrLiesIn(sign, x, (int)high.Y));
        return !above[true].Any() && above[false].Any(x => !IsGround(x, (int)high.Y));
    }

    /// <summary>Joins the cells with a sign to boxes.</summary>
    public IEnumerable<(Vector2 Low, Vector2 High)> Boxes(char sign)
    {
        var rows = Runs(sign).ToHashSet();
        foreach (var (x, y, length) in rows.OrderBy(static run => (run.Y, run.X)).ToList())
        {
            if (!rows.Remove((x, y, length)))
                continue;
            int top = y + 1;
            while (rows.Remove((x, top, length)))
                top++;
            yield return (new(x, y), new(x + length, top));
        }
    }
}
