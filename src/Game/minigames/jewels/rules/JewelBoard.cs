namespace EmberWilds;

/// <summary>The jewel board's rules: which lines there are, which swaps count, and what a line becomes. It knows nothing of time.</summary>
public sealed partial class JewelBoard
{
    /// <summary>Cells in a row, and rows.</summary>
    public const int Side = 5;

    /// <summary>So many of a kind in a row break.</summary>
    public const int Line = 3;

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

    /// <summary>Empties the jewel's place, unless another has it.</summary>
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
}
