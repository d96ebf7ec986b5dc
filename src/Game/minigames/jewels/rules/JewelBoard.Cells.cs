namespace EmberWilds;

// Layers under the jewels, covers over them, and the star that comes when the last layer has gone. None of them
// appears, since GribManager lays out only plain cells
public sealed partial class JewelBoard
{
    public Jewel? JewelStar => Jewels.FirstOrDefault(jewel => jewel.IsStar);

    /// <returns>Whether the whole board has lost its last layer now.</returns>
    public bool CelltypeProcess((int X, int Y) at)
    {
        if (CellAt(at.X, at.Y) is not { CellType: > Cell.Plain } cell)
            return false;
        cell.CellType--;
        return Layered().Count == 0;
    }

    public List<(int X, int Y)> CoveredBeside((int X, int Y) at) =>
        [.. Neighbours.Select(way => (X: at.X + way.X, Y: at.Y + way.Y)).Where(IsCovered)];

    public List<(int X, int Y)> Covered() => [.. Places.Where(IsCovered)];

    private bool IsCovered((int X, int Y) place) => CellAt(place.X, place.Y) is { IsCovered: true };

    private List<(int X, int Y)> Layered() =>
        [.. Places.Where(at => _cells[at.X, at.Y] is { CellType: > Cell.Plain })];

    /// <summary>Chooses a jewel to break. Null when there is no such jewel.</summary>
    public Jewel? RandomToBreak()
    {
        List<Jewel> choice = JewelStar is { JewelPosition: var star }
            ? [.. Jewels.Where(jewel => jewel.JewelPosition.X == star.X && jewel.JewelPosition.Y < star.Y)]
            : [.. Layered().Select(at => _jewels[at.X, at.Y]).OfType<Jewel>()];
        return choice.Count == 0 ? null : _chance.Pick(choice);
    }

    /// <returns>The jewel whose place the star takes. It has to be removed.</returns>
    public Jewel? ShowStar()
    {
        var top = Places.Where(at => _cells[at.X, at.Y] != null).GroupBy(at => at.Y).MaxBy(row => row.Key)!;
        var (x, y) = _chance.Pick([.. top]);
        var gone = _jewels[x, y];
        Put(new() { JewelType = Jewel.Star }, x, y);
        return gone;
    }

    public bool WinChecker() =>
        JewelStar is { JewelPosition: var (x, y) }
        && Enumerable.Range(0, y).All(row => _cells[x, row] == null);
}
