namespace Engine;

/// <summary>
/// One connected or broken piece of walkable ground, in coarse cells that paths are searched on.
/// Obstacles take cells away and give them back. With a carrier the whole ground rides on something that moves.
/// </summary>
public sealed class PathGround
{
    private const int CellsInUnit = 5,
        Fine = WalkableGround.CellsInUnit / CellsInUnit;

    /// <summary>Half the width of feet, and a little: no way leads through a gap that they don't fit in.</summary>
    private const float FeetRadius = 0.08f;
    private const float Straight = 1,
        Diagonal = 1.41421356f;

    /// <summary>For each thing on a cell: a way leads through obstacles only where there is none round them.</summary>
    private const float Through = 100 * CellsInUnit;
    private const byte Never = 255;
    private const int AnyRegion = 0;

    /// <summary>World units from a goal that can't be reached to the place that is taken for it.</summary>
    private const float ReachOfSubstitute = 12;

    private readonly SceneObject? _carrier;
    private readonly Vector2 _origin;
    private readonly int _width,
        _height;
    private readonly byte[] _blocked; // number of things that lie on the cell, or Never
    private readonly int[] _region;

    /// <summary>The regions once nothing lies on the ground any more; made when they are first asked for.</summary>
    private int[]? _clearedRegion;
    private bool _regionsStale = true;

    private readonly float[] _cost;
    private readonly int[] _from,
        _seen;
    private readonly PriorityQueue<int, float> _open = new();
    private int _search;

    public PathGround(WalkableGround ground, SceneObject? carrier = null)
    {
        _carrier = carrier;
        _origin = ground.Origin;
        _width = (ground.Width + Fine - 1) / Fine;
        _height = (ground.Height + Fine - 1) / Fine;
        int cells = _width * _height;
        (_blocked, _region, _cost, _from, _seen) = (
            [.. ground.BarredCells ??= BarredOn(ground)],
            new int[cells],
            new float[cells],
            new int[cells],
            new int[cells]
        );
    }

    private byte[] BarredOn(WalkableGround ground)
    {
        var barred = new byte[_width * _height];
        for (int i = 0; i < barred.Length; i++)
            if (!IsOpen(ground, i % _width, i / _width))
                barred[i] = Never;
        return barred;
    }

    /// <summary>A coarse cell is open when most of its fine ones are, its middle among them.</summary>
    private static bool IsOpen(WalkableGround ground, int x, int y)
    {
        int open = 0;
        for (int j = 0; j < Fine; j++)
        for (int i = 0; i < Fine; i++)
        {
            int cx = x * Fine + i,
                cy = y * Fine + j;
            if (cx < ground.Width && cy < ground.Height && ground.Cells[cy * ground.Width + cx])
                open++;
        }
        return open * 4 >= Fine * Fine * 3;
    }

    /// <summary>How far the ground has moved with what carries it.</summary>
    internal Vector2 Place => _carrier?.Position ?? default;

    private Vector2 MiddleOf(int cell) =>
        _origin + new Vector2(cell % _width + 0.5f, cell / _width + 0.5f) / CellsInUnit + Place;

    /// <returns>-1 beside the ground.</returns>
    private int CellAt(Vector2 at)
    {
        var p = (at - _origin - Place) * CellsInUnit;
        return p.X < 0 || p.Y < 0 || p.X >= _width || p.Y >= _height ? -1 : (int)p.Y * _width + (int)p.X;
    }

    public bool IsWalkable(Vector2 at) => CellAt(at) is >= 0 and var cell && _blocked[cell] == 0;

    /// <summary>Puts something on the ground, or takes it away again.</summary>
    internal void Block(in Outline outline, bool on)
    {
        var place = Place;
        Vector2 low = (outline.Low - _origin - place) * CellsInUnit,
            high = (outline.High - _origin - place) * CellsInUnit;
        for (int y = Math.Max(0, (int)low.Y); y <= Math.Min(_height - 1, (int)high.Y); y++)
        for (int x = Math.Max(0, (int)low.X); x <= Math.Min(_width - 1, (int)high.X); x++)
        {
            int cell = y * _width + x;
            if (
                _blocked[cell] == Never
                || !outline.Touches(new Outline([MiddleOf(cell)], count: 1, FeetRadius, isStraightBox: false))
            )
                continue;
            _blocked[cell] = (byte)Math.Clamp(_blocked[cell] + (on ? 1 : -1), 0, Never - 1);
        }
        _regionsStale = true;
    }

    /// <summary>The nearest walkable place, itself when it is one; null when there is none within reach.</summary>
    public Vector2? Nearest(Vector2 at, float reach = 8) =>
        Nearest(at, reach, region: AnyRegion) is >= 0 and var cell
            ? IsWalkable(at)
                ? at
                : MiddleOf(cell)
            : null;

    /// <returns>The cell; -1 when there is none within reach.</returns>
    private int Nearest(Vector2 at, float reach, int region)
    {
        var p = (at - _origin - Place) * CellsInUnit;
        int cx = (int)Math.Clamp(p.X, 0, _width - 1),
            cy = (int)Math.Clamp(p.Y, 0, _height - 1);
        int best = -1;
        float least = reach * reach;
        for (int ring = 0; ring <= reach * CellsInUnit; ring++)
        {
            for (int y = cy - ring; y <= cy + ring; y++)
            for (
                int x = cx - ring;
                x <= cx + ring;
                x += y == cy - ring || y == cy + ring || ring == 0 ? 1 : 2 * ring
            )
            {
                if (x < 0 || y < 0 || x >= _width || y >= _height)
                    continue;
                int cell = y * _width + x;
                if (_blocked[cell] != 0 || (region != AnyRegion && _region[cell] != region))
                    continue;
                float d = Vector2.DistanceSquared(MiddleOf(cell), at);
                if (d < least)
                    (least, best) = (d, cell);
            }
            if (best >= 0 && (ring - 1f) / CellsInUnit > MathF.Sqrt(least))
                break;
        }
        return best;
    }

    /// <summary>
    /// Fills <paramref name="path"/> with the corners of the shortest way, the goal last. False when the goal can't be reached;
    /// with <paramref name="orNearest"/> the way then leads as near as possible,
    /// and with <paramref name="throughObstacles"/> through the obstacles that bar it, such as shut gates.
    /// </summary>
    public bool Find(
        Vector2 from,
        Vector2 to,
        List<Vector2> path,
        bool orNearest = false,
        bool throughObstacles = false
    )
    {
        path.Clear();
        int goal = CellAt(to);
        bool reachable = Connects(from, to, out int start);
        if (start < 0)
            return false;
        throughObstacles &= !reachable && goal >= 0 && HangTogetherOnceCleared(start, goal);
        if (!reachable && !throughObstacles)
        {
            if (!orNearest)
                return false;
            goal = Nearest(to, ReachOfSubstitute, _region[start]);
            if (goal < 0)
                return false;
        }
        if (!Search(start, goal, most: throughObstacles ? Never - 1 : 0))
            return false;
        var end = reachable || throughObstacles ? to : MiddleOf(goal);
        for (int cell = goal; cell != start; cell = _from[cell])
            path.Add(cell == goal ? end : MiddleOf(cell));
        if (path.Count == 0)
            path.Add(end);
        path.Reverse();
        Straighten(from, path);
        return true;
    }

    /// <summary>Whether a way leads from one place to the other.</summary>
    public bool Connects(Vector2 from, Vector2 to) => Connects(from, to, out _);

    /// <param name="start">The cell on which it begins; -1 when there is none near.</param>
    private bool Connects(Vector2 from, Vector2 to, out int start)
    {
        const float unitsAside = 2;
        if (_regionsStale)
        {
            _regionsStale = false;
            FindRegions(_region, most: 0);
        }
        start = Nearest(from, unitsAside, region: AnyRegion);
        int goal = CellAt(to);
        return start >= 0 && goal >= 0 && _blocked[goal] == 0 && _region[goal] == _region[start];
    }

    /// <param name="most">So many things may lie on a cell that the way leads over.</param>
    private bool Search(int start, int goal, int most)
    {
        _search++;
        _open.Clear();
        (_cost[start], _seen[start], _from[start]) = (0, _search, start);
        _open.Enqueue(start, 0);
        int gx = goal % _width,
            gy = goal / _width;
        while (_open.TryDequeue(out int cell, out float estimate))
        {
            if (cell == goal)
                return true;
            int x = cell % _width,
                y = cell / _width;
            if (estimate > _cost[cell] + Guess(x, y) + 1e-3f)
                continue; // a better way came in between
            for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
            {
                if ((dx | dy) == 0 || !Open(x + dx, y + dy, most))
                    continue;
                bool slanted = dx != 0 && dy != 0;
                if (slanted && !(Open(x + dx, y, most) && Open(x, y + dy, most)))
                    continue; // no way through corners
                int next = cell + dy * _width + dx;
                float cost = _cost[cell] + (slanted ? Diagonal : Straight) + _blocked[next] * Through;
                if (_seen[next] == _search && _cost[next] <= cost)
                    continue;
                (_cost[next], _seen[next], _from[next]) = (cost, _search, cell);
                _open.Enqueue(next, cost + Guess(x + dx, y + dy));
            }
        }
        return false;

        float Guess(int x, int y)
        {
            int a = Math.Abs(x - gx),
                b = Math.Abs(y - gy);
            return Math.Max(a, b) + (Diagonal - 1) * Math.Min(a, b);
        }
    }

    private bool Open(int x, int y, int most = 0) =>
        x >= 0 && y >= 0 && x < _width && y < _height && _blocked[y * _width + x] <= most;

    /// <summary>Drops the corners between places that see each other.</summary>
    private void Straighten(Vector2 from, List<Vector2> path)
    {
        int kept = 0;
        var at = from;
        for (int i = 0; i < path.Count; )
        {
            int far = i;
            for (int step = 1; far + step < path.Count && IsStraightWayFree(at, path[far + step]); step++)
                far += step;
            while (far + 1 < path.Count && IsStraightWayFree(at, path[far + 1]))
                far++;
            at = path[kept++] = path[far];
            i = far + 1;
        }
        path.RemoveRange(kept, path.Count - kept);
    }

    /// <summary>True when one can walk straight from one place to the other.</summary>
    public bool IsStraightWayFree(Vector2 from, Vector2 to)
    {
        Vector2 a = (from - _origin - Place) * CellsInUnit,
            b = (to - _origin - Place) * CellsInUnit,
            way = b - a;
        const int LooksACell = 3;
        int steps = (int)(way.Length() * LooksACell) + 1;
        for (int i = 0; i <= steps; i++)
        {
            var p = a + way * ((float)i / steps);
            if (!Open((int)MathF.Floor(p.X), (int)MathF.Floor(p.Y)))
                return false;
        }
        return true;
    }

    private bool HangTogetherOnceCleared(int a, int b)
    {
        if (_clearedRegion == null)
            FindRegions(_clearedRegion = new int[_region.Length], most: Never - 1);
        return _clearedRegion[a] == _clearedRegion[b] && _clearedRegion[a] != 0;
    }

    /// <summary>Numbers the parts of the ground that hang together, so that a hopeless search costs nothing.</summary>
    private void FindRegions(int[] region, int most)
    {
        Array.Clear(region);
        var todo = new Stack<int>();
        int regions = 0;
        for (int first = 0; first < region.Length; first++)
        {
            if (_blocked[first] > most || region[first] != 0)
                continue;
            region[first] = ++regions;
            todo.Push(first);
            while (todo.TryPop(out int cell))
            {
                int x = cell % _width,
                    y = cell / _width;
                Visit(x + 1, y);
                Visit(x - 1, y);
                Visit(x, y + 1);
                Visit(x, y - 1);
            }
        }

        void Visit(int x, int y)
        {
            if (!Open(x, y, most) || region[y * _width + x] != 0)
                return;
            region[y * _width + x] = regions;
            todo.Push(y * _width + x);
        }
    }
}
