namespace EmberWilds;

/// <summary>The rules of the jewel board: which lines there are, which swaps count, and what a line becomes.</summary>
public sealed partial class JewelBoard
{
    public const int Side = 5;

    public const int Line = 3;

    private readonly Chance _chance;

    /// <summary>By column and row; null where the map has a hole.</summary>
    private readonly Cell?[,] _cells = new Cell?[Side, Side];

    /// <summary>By column and row; null where a jewel has broken.</summary>
    private readonly Jewel?[,] _jewels = new Jewel?[Side, Side];

    /// <param name="map">By column and row; 0 is a hole.</param>
    public JewelBoard(int[,] map, Chance chance)
    {
        _chance = chance;
        foreach (var (x, y) in Places)
            _cells[x, y] = map[x, y] > 0 ? Cell.Of(map[x, y]) : null;
    }

    /// <summary>The places of the board, column by column, each from the bottom.</summary>
    public static IEnumerable<(int X, int Y)> Places =>
        Enumerable.Range(0, Side * Side).Select(place => (place / Side, place % Side));

    public Jewel? this[int x, int y] => IsOn(x, y) ? _jewels[x, y] : null;

    /// <summary>The cell at a place; null beyond the board, and where the map has a hole.</summary>
    public Cell? CellAt(int x, int y) => IsOn(x, y) ? _cells[x, y] : null;

    public IEnumerable<Jewel> Jewels => Places.Select(place => _jewels[place.X, place.Y]).OfType<Jewel>();

    public bool IsFull =>
        Places.All(at => _cells[at.X, at.Y] == null || _jewels[at.X, at.Y] != null || IsShut(at.X, at.Y));

    private static bool IsOn(int x, int y) => x is >= 0 and < Side && y is >= 0 and < Side;

    public void Put(Jewel jewel, int x, int y) => (_jewels[x, y], jewel.JewelPosition) = (jewel, (x, y));

    public void RemoveFromList(Jewel jewel)
    {
        var (x, y) = jewel.JewelPosition;
        if (_jewels[x, y] == jewel)
            _jewels[x, y] = null;
    }

    public void SwapJewelPosition(Jewel one, Jewel other)
    {
        var (from, to) = (one.JewelPosition, other.JewelPosition);
        Put(one, to.X, to.Y);
        Put(other, from.X, from.Y);
    }
}
