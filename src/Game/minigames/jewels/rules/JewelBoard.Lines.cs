namespace EmberWilds;

// Which jewels break together, and what they leave behind
public sealed partial class JewelBoard
{
    /// <summary>
    /// Returns the jewels that would break if this one lay at this place, including this one. Fewer than three are no
    /// line.
    /// </summary>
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

    /// <summary>Returns the line that breaks when a jewel has landed: the longest one.</summary>
    public List<Jewel> LongestThrough(Jewel landed)
    {
        var list = getList(landed);
        return list.Count < Line ? [] : list.Select(getList).MaxBy(line => line.Count)!;
    }

    /// <summary>The power that a line leaves behind.</summary>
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
}
