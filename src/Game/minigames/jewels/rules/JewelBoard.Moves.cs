namespace EmberWilds;

// Looks for a swap that would make jewels break
public sealed partial class JewelBoard
{
    private static readonly (int X, int Y)[] Neighbours = [(0, 1), (0, -1), (1, 0), (-1, 0)];

    /// <summary>Finds two jewels that the player can swap; null when the board has no move left.</summary>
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

    public bool HasLine => Jewels.Any(jewel => getList(jewel).Count >= Line);
}
