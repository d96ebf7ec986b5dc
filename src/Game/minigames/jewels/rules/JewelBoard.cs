namespace EmberWilds;

/// <summary>The jewel board's rules: which lines there are, which swaps count, and what a line becomes. It knows nothing of time.</summary>
public sealed partial class JewelBoard
{
    /// <summary>Cells in a row, and rows.</summary>
    public const int Side = 5;

    /// <summary>So many of a kind in a row break.</summary>
    public const int Line = 3;

    /// <summary>The steps to the four cells beside one.</summary>
    private static readonly (int X, int Y)[] Neighbours = [(0, 1), (0, -1), (1, 0), (-1, 0)];

    private readonly Chance _chance;

    /// <summary>By column and row; null where the map has a hole.</summary>
    private readonly Cell?[,] _cells = new Cell?[Side, Side];

    /// <summary>By column and row; null where one has broken.</summary>
    private readonly Jewel?[,] _jewels = new Jewel?[Side, Side];

    /// <param name="map">Codes of the cells by column and row; 0 is a hole.</param>
    public JewelBoard(int[,] map, Chance chance)
    {
        _chance = chance;
        foreach (var (x, y) in Places)
            _cells[x, y] = map[x, y] > 0 ? Cell.Of(map[x, y]) : null;
    }

    /// <summary>Column by column, each from the bottom.</summary>
    public static IEnumerable<(int X, int Y)> Places =>
        Enumerable.Range(0, Side * Side).Select(place => (place / Side, place % Side));

    public Jewel? this[int x, int y] => IsOn(x, y) ? _jewels[x, y] : null;

    /// <summary>Null beyond the board, and where the map has a hole.</summary>
    public Cell? CellAt(int x, int y) => IsOn(x, y) ? _cells[x, y] : null;

    public IEnumerable<Jewel> Jewels => Places.Select(place => _jewels[place.X, place.Y]).OfType<Jewel>();

    /// <summary>No place is empty to which a jewel could still fall.</summary>
    public bool IsFull =>
        Places.All(at => _cells[at.X, at.Y] == null || _jewels[at.X, at.Y] != null || IsShut(at.X, at.Y));

    private static bool IsOn(int x, int y) => x is >= 0 and < Side && y is >= 0 and < Side;

    public void Put(Jewel jewel, int x, int y) => (_jewels[x, y], jewel.JewelPosition) = (jewel, (x, y));

    /// <summary>Empties the jewel's place, unless another already has it.</summary>
    public void RemoveFromList(Jewel jewel)
    {
        var (x, y) = jewel.JewelPosition;
        if (_jewels[x, y] == jewel)
            _jewels[x, y] = null;
    }

    /// <summary>Lets two jewels change places, whether that earns anything or not.</summary>
    public void SwapJewelPosition(Jewel one, Jewel other)
    {
        var (from, to) = (one.JewelPosition, other.JewelPosition);
        Put(one, to.X, to.Y);
        Put(other, from.X, from.Y);
    }

    // ---- lines

    /// <summary>The jewels of its kind with which a jewel would break if it stood at a place, itself among them. Fewer than three are no line.</summary>
    public List<Jewel> getList(Jewel jewel, (int X, int Y) at)
    {
        List<Jewel> list = [jewel];
        if (!jewel.MakesLines || CellAt(at.X, at.Y) is { IsCovered: true })
            return list;
        list.AddRange(GetCollumn(jewel, at));
        list.AddRange(GetRow(jewel, at));
        return list;
    }

    private List<Jewel> GetCollumn(Jewel jewel, (int X, int Y) at) => Straight(jewel, at, dx: 0, dy: 1);

    private List<Jewel> GetRow(Jewel jewel, (int X, int Y) at) => Straight(jewel, at, dx: 1, dy: 0);

    /// <summary>The jewels that break with this one where it lies, itself among them.</summary>
    public List<Jewel> getList(Jewel jewel) => getList(jewel, jewel.JewelPosition);

    private List<Jewel> Straight(Jewel jewel, (int X, int Y) at, int dx, int dy)
    {
        List<Jewel> found = [.. Scan(jewel, at, dx, dy), .. Scan(jewel, at, -dx, -dy)];
        return found.Count >= Line - 1 ? found : [];
    }

    private IEnumerable<Jewel> Scan(Jewel jewel, (int X, int Y) at, int dx, int dy)
    {
        for (int x = at.X + dx, y = at.Y + dy; this[x, y] is { } next; (x, y) = (x + dx, y + dy))
        {
            if (next == jewel || next.JewelType != jewel.JewelType || _cells[x, y]!.IsCovered)
                yield break;
            yield return next;
        }
    }

    /// <summary>Through the jewels that break with a landed one there may run a longer line: that one counts.</summary>
    public List<Jewel> LongestThrough(Jewel landed)
    {
        var list = getList(landed);
        return list.Count < Line ? [] : list.Select(getList).MaxBy(line => line.Count)!;
    }

    /// <summary>What a line leaves behind; nothing when it has only three.</summary>
    public static Jewel.Power PowerOf(IReadOnlyList<Jewel> line)
    {
        int Longest(Func<Jewel, int> by) => line.CountBy(by).Max(group => group.Value);
        int across = Longest(jewel => jewel.JewelPosition.Y),
            up = Longest(jewel => jewel.JewelPosition.X);
        return line.Count switch
        {
            <= Line => Jewel.Power.None,
            Line + 1 => across > up ? Jewel.Power.COLLUMN_LIGHTING : Jewel.Power.ROW_LIGHTING,
            _ => Math.Max(across, up) >= Side ? Jewel.Power.MAGIC : Jewel.Power.BOOM,
        };
    }

    // ---- moves

    /// <summary>A jewel and the neighbour with which it can be swapped; null when the board has no move left.</summary>
    public (Jewel Jewel, Jewel With)? FindMove()
    {
        foreach (var jewel in Jewels)
            if (
                !CellAt(jewel.JewelPosition.X, jewel.JewelPosition.Y)!.IsCovered
                && MoveChecker(jewel) is { } with
            )
                return (jewel, with);
        return null;
    }

    private Jewel? MoveChecker(Jewel jewel)
    {
        var (x, y) = jewel.JewelPosition;
        foreach (var (dx, dy) in Neighbours)
            if (
                this[x + dx, y + dy] is { } other
                && !_cells[x + dx, y + dy]!.IsCovered
                && (other.IsMagic ? !jewel.IsStar : getList(jewel, other.JewelPosition).Count >= Line)
            )
                return other;
        return null;
    }

    /// <summary>Somewhere three or more lie in a row and should break.</summary>
    public bool HasLine => Jewels.Any(jewel => getList(jewel).Count >= Line);
}
