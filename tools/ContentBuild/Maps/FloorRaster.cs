/*
 * Holds a floor as a grid of set and unset cells, with CellsInUnit cells to a world unit, stored
 * row by row in one array. Outlines and boxes are filled in or cut out, whole rasters are combined
 * cell by cell, and connected parts can be flooded, widened or removed. The result leaves as
 * boxes, as outlines or as walkable ground. Cells connect through their four sides and not through
 * corners. Rasters that are combined must have the same size, since their cells are matched by
 * index alone.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ContentBuild.Maps;

internal sealed class FloorRaster(float width, float height)
{
    private const int CellsInUnit = WalkableGround.CellsInUnit;

    /// <summary>
    /// A fraction of a cell at the far edge is cut off. The size of _cells repeats this sum, so the
    /// two have to change together.
    /// </summary>
    public int Columns { get; } = (int)(width * CellsInUnit);
    public int Rows { get; } = (int)(height * CellsInUnit);
    private readonly bool[] _cells = new bool[(int)(width * CellsInUnit) * (int)(height * CellsInUnit)];

    public bool this[int x, int y]
    {
        // As uint a negative number becomes a huge one, so one comparison covers both ends and
        // places outside read as unset. Many loops here rely on that at the edges. The setter has
        // no such check: a column that is too large would land in the next row.
        get => (uint)x < (uint)Columns && (uint)y < (uint)Rows && _cells[y * Columns + x];
        private set => _cells[y * Columns + x] = value;
    }

    /// <summary>
    /// Floor and not a plain cast, which would turn -0.3 into 0 and take a place outside for the
    /// first cell.
    /// </summary>
    public bool this[Vector2 at] =>
        this[(int)MathF.Floor(at.X * CellsInUnit), (int)MathF.Floor(at.Y * CellsInUnit)];

    public FloorRaster Copy()
    {
        var copy = new FloorRaster(width, height);
        _cells.CopyTo(copy._cells, 0);
        return copy;
    }

    /// <summary>
    /// Works row by row: finds where the outline crosses the middle line of the cells, sorts the
    /// crossings and fills between each pair. Where an outline overlaps itself, cells inside it
    /// twice are left as they were.
    /// </summary>
    public void Fill(Vector2[] outline, bool isSet)
    {
        var crossings = new List<float>();
        for (int y = 0; y < Rows; y++)
        {
            float at = (y + 0.5f) / CellsInUnit;
            crossings.Clear();
            for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
                if (outline[i].Y > at != outline[j].Y > at)
                    crossings.Add(
                        outline[i].X
                            + (outline[j].X - outline[i].X)
                                * (at - outline[i].Y)
                                / (outline[j].Y - outline[i].Y)
                    );
            crossings.Sort();
            for (int i = 0; i + 1 < crossings.Count; i += 2)
                FillRow(y, crossings[i], crossings[i + 1], isSet);
        }
    }

    private void FillRow(int y, float left, float right, bool value)
    {
        // Takes the cells whose middle is at or after left and before right. In cells, 2.5 to 5.5
        // gives 2, 3 and 4, so two shapes that share an edge neither overlap nor leave a gap.
        int first = Math.Max(0, (int)MathF.Ceiling(left * CellsInUnit - 0.5f)),
            end = Math.Min(Columns, (int)MathF.Ceiling(right * CellsInUnit - 0.5f));
        if (first < end)
            _cells.AsSpan(y * Columns + first, end - first).Fill(value);
    }

    public void Fill(Footprint box, bool isSet) => Fill(box.Corners, isSet);

    public void Clear(FloorRaster others)
    {
        for (int i = 0; i < _cells.Length; i++)
            _cells[i] &= !others._cells[i];
    }

    public void ClearOutside(Footprint box)
    {
        var inside = new FloorRaster(width, height);
        inside.Fill(box, isSet: true);
        Keep(inside);
    }

    public void Keep(FloorRaster inside)
    {
        for (int i = 0; i < _cells.Length; i++)
            _cells[i] &= inside._cells[i];
    }

    public FloorRaster Flood(IEnumerable<Vector2> starts)
    {
        var reached = new FloorRaster(width, height);
        // A stack of its own instead of recursion, which could run too deep on a large floor. A
        // cell may be pushed several times, and the test after the pop drops repeats, unset cells
        // and places outside.
        var todo = new Stack<(int X, int Y)>(
            starts.Select(s => ((int)(s.X * CellsInUnit), (int)(s.Y * CellsInUnit)))
        );
        while (todo.TryPop(out var cell))
        {
            var (x, y) = cell;
            if (!this[x, y] || reached[x, y])
                continue;
            reached[x, y] = true;
            todo.Push((x + 1, y));
            todo.Push((x - 1, y));
            todo.Push((x, y + 1));
            todo.Push((x, y - 1));
        }
        return reached;
    }

    /// <param name="isSet">Asked once for each 4 by 4 cells.</param>
    public static FloorRaster Of(Vector2 size, Func<Vector2, bool> isSet)
    {
        const int block = 4;
        var raster = new FloorRaster(size.X, size.Y);
        // The order of the loops matters, as each cell copies a neighbour that is already done.
        // Cell (5, 6) copies (4, 6), which copies (4, 5), which copies (4, 4), where isSet was
        // asked.
        for (int y = 0; y < raster.Rows; y++)
        for (int x = 0; x < raster.Columns; x++)
            raster[x, y] =
                x % block > 0 ? raster[x - 1, y]
                : y % block > 0 ? raster[x, y - 1]
                : isSet(new Vector2(x + 0.5f, y + 0.5f) / CellsInUnit);
        return raster;
    }

    /// <param name="by">In world units.</param>
    public FloorRaster Widened(float by)
    {
        var wide = new FloorRaster(width, height);
        // Rounded down to whole cells, so a distance below one cell gives a plain copy.
        int r = (int)(by * CellsInUnit);
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
        {
            // Only set cells at a rim get a disc. Those with four set neighbours are just copied,
            // which saves most of the work inside a large floor.
            if (!this[x, y] || (this[x - 1, y] && this[x + 1, y] && this[x, y - 1] && this[x, y + 1]))
            {
                // With "=" an unset cell would wipe out what the disc of an earlier cell has put
                // here.
                wide[x, y] |= this[x, y];
                continue;
            }
            // The limits keep the disc inside the raster, because the setter doesn't check.
            for (int dy = Math.Max(-r, -y); dy <= r && y + dy < Rows; dy++)
            for (int dx = Math.Max(-r, -x); dx <= r && x + dx < Columns; dx++)
                if (dx * dx + dy * dy <= r * r)
                    wide[x + dx, y + dy] = true;
        }
        return wide;
    }

    /// <param name="smallerThan">In square units.</param>
    public void RemoveParts(float smallerThan)
    {
        // The list of parts is complete before the first is cleared, so clearing can't disturb the
        // search. An area of 2 square units is 2 * CellsInUnit * CellsInUnit cells.
        foreach (var part in Parts())
            if (part.Count < smallerThan * CellsInUnit * CellsInUnit)
                Clear(part);
    }

    /// <param name="reach">In world units.</param>
    public void RemovePartsNear(Vector2 at, float reach)
    {
        // A cheap test that saves finding all the parts. It looks at a square, while the test
        // below measures the true distance to the middle of each cell.
        if (!AnyNear(at, reach))
            return;
        foreach (var part in Parts())
            if (part.Exists(cell => Vector2.Distance(MiddleOf(cell), at) <= reach))
                Clear(part);
    }

    private void Clear(List<int> part)
    {
        foreach (int cell in part)
            _cells[cell] = false;
    }

    private Vector2 MiddleOf(int cell) =>
        new Vector2(cell % Columns + 0.5f, cell / Columns + 0.5f) / CellsInUnit;

    /// <summary>Returns the cells of each connected part.</summary>
    private List<List<int>> Parts()
    {
        var left = Copy();
        var parts = new List<List<int>>();
        for (int first = 0; first < _cells.Length; first++)
        {
            if (!left._cells[first])
                continue;
            var part = new List<int>();
            parts.Add(part);
            Take(first);
            // The list is also the queue: it grows while the loop walks along it. Take unsets a
            // cell as it adds it, so none gets in twice.
            for (int i = 0; i < part.Count; i++)
            {
                int x = part[i] % Columns,
                    y = part[i] / Columns;
                foreach (var (nx, ny) in ((int, int)[])[(x + 1, y), (x - 1, y), (x, y + 1), (x, y - 1)])
                    if (left[nx, ny])
                        Take(ny * Columns + nx);
            }

            void Take(int cell)
            {
                left._cells[cell] = false;
                part.Add(cell);
            }
        }
        return parts;
    }

    /// <summary>Returns boxes that together cover exactly the cells that are set.</summary>
    public List<Footprint> Boxes()
    {
        var left = Copy();
        var boxes = new List<Footprint>();
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
        {
            int right = x,
                top = y;
            // Goes right as far as cells are set, then up as long as the whole width is set. Used
            // cells are unset, so boxes don't overlap. An L with cells 0 to 2 in row 0 and cell 0
            // in row 1 gives a box of 3 by 1 and one of 1 by 1.
            while (left[right, y])
                right++;
            if (right == x)
                continue;
            while (Enumerable.Range(x, right - x).All(column => left[column, top]))
            {
                for (int column = x; column < right; column++)
                    left[column, top] = false;
                top++;
            }
            const float cell = 1f / CellsInUnit;
            boxes.Add(new(x * cell, y * cell, right * cell, top * cell));
        }
        return boxes;
    }

    /// <summary>Whether any cell within this distance of a place is set. Lengths are in world units.</summary>
    public bool AnyNear(Vector2 at, float reach)
    {
        // The search covers a square, so a set cell in its corner counts although it is about 1.4
        // times the reach away.
        int x = (int)(at.X * CellsInUnit),
            y = (int)(at.Y * CellsInUnit),
            r = (int)(reach * CellsInUnit);
        for (int dy = -r; dy <= r; dy++)
        for (int dx = -r; dx <= r; dx++)
            if (this[x + dx, y + dy])
                return true;
        return false;
    }

    /// <summary>Returns lines round the cells that are set. These cells lie to the left of each line.</summary>
    public List<Vector2[]> Outlines()
    {
        // Maps each corner to the ends of the edges that start there. Where two cells touch only
        // at a corner, two edges start from it, hence the list.
        var next = new Dictionary<(int X, int Y), List<(int X, int Y)>>();
        void Edge(int x0, int y0, int x1, int y1)
        {
            if (!next.TryGetValue((x0, y0), out var to))
                next[(x0, y0)] = to = [];
            to.Add((x1, y1));
        }
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
        {
            if (!this[x, y])
                continue;
            // The four sides run round the cell in one direction: (0, 0), (1, 0), (1, 1), (0, 1)
            // for the first cell. Sides between two set cells are left out, so the rest join up
            // into loops, and those round holes run the other way.
            if (!this[x, y - 1])
                Edge(x, y, x + 1, y);
            if (!this[x + 1, y])
                Edge(x + 1, y, x + 1, y + 1);
            if (!this[x, y + 1])
                Edge(x + 1, y + 1, x, y + 1);
            if (!this[x - 1, y])
                Edge(x, y + 1, x, y);
        }
        var outlines = new List<Vector2[]>();
        while (next.Count > 0)
            outlines.Add(Straighten(TakeLoop(next)));
        return outlines;
    }

    private static List<Vector2> TakeLoop(Dictionary<(int X, int Y), List<(int X, int Y)>> next)
    {
        // As many edges end at a corner as start there, so the walk can't get stuck before it is
        // back at the start. Used edges are removed, and so are corners without edges, which lets
        // Outlines stop at an empty map.
        var start = next.First().Key;
        var loop = new List<Vector2>();
        var at = start;
        do
        {
            loop.Add(new Vector2(at.X, at.Y) / CellsInUnit);
            var ways = next[at];
            var to = ways[^1];
            ways.RemoveAt(ways.Count - 1);
            if (ways.Count == 0)
                next.Remove(at);
            at = to;
        } while (at != start);
        return loop;
    }

    private static Vector2[] Straighten(List<Vector2> loop)
    {
        // A closed loop has no ends to draw a line between, so it is cut at its first point and at
        // the one farthest from it. Each half then keeps only the points that lie too far from the
        // straight line.
        int far = Enumerable.Range(0, loop.Count).MaxBy(i => Vector2.DistanceSquared(loop[0], loop[i]));
        var keep = new bool[loop.Count + 1];
        loop.Add(loop[0]);
        keep[0] = keep[far] = true;
        Split(0, far);
        Split(far, loop.Count - 1);
        return loop.Take(loop.Count - 1).Where((_, i) => keep[i]).ToArray();

        void Split(int a, int b)
        {
            // Just under one cell. The corners of a diagonal staircase of single cells lie about
            // 0.71 cells from its line and vanish, while a step of a whole cell stays.
            float most = 0.9f / CellsInUnit;
            int at = -1;
            for (int i = a + 1; i < b; i++)
            {
                float aside = Aside(loop[i], loop[a], loop[b]);
                if (aside > most)
                    (most, at) = (aside, i);
            }
            if (at < 0)
                return;
            keep[at] = true;
            Split(a, at);
            Split(at, b);
        }
    }

    private static float Aside(Vector2 p, Vector2 a, Vector2 b)
    {
        var along = b - a;
        // The clamp measures to the piece between a and b and not to the endless line. If a and b
        // are the same point, as when a loop passes a corner twice, the distance to it counts and
        // nothing is divided by zero.
        float t = along == default ? 0 : Math.Clamp(Vector2.Dot(p - a, along) / along.LengthSquared(), 0, 1);
        return Vector2.Distance(p, a + along * t);
    }

    public WalkableGround ToGround() => new(origin: default, Columns, Rows, new BitArray(_cells));
}
