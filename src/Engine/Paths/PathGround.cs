namespace Engine;

/// <summary>A piece of walkable ground, which may have separate parts.</summary>
public sealed class PathGround
{
    private const int CellsInUnit = PathCells.InUnit;

    /// <summary>Half the width of feet, and a little more: no way leads through a gap in which they don't fit.</summary>
    private const float FeetRadius = 0.08f;
    private const byte Never = PathCells.Never;
    private const int AnyRegion = 0;

    /// <summary>When a goal can't be reached, another one is looked for within this distance, in world units.</summary>
    private const float ReachOfSubstitute = 12;

    private readonly SceneObject? _carrier;
    private readonly Vector2 _origin;
    private readonly int _width,
        _height;
    private readonly PathCells _cells;
    private readonly byte[] _blocked;
    private readonly PathSearch _search;
    private readonly PathRegions _regions;

    private PathRegions? _clearedRegions;
    private bool _regionsStale = true;

    public PathGround(WalkableGround ground, SceneObject? carrier = null)
    {
        _carrier = carrier;
        _origin = ground.Origin;
        _cells = new(ground);
        (_width, _height, _blocked) = (_cells.Width, _cells.Height, _cells.Blocked);
        (_search, _regions) = (new(_cells), new(_cells, most: 0));
    }

    public Vector2 Place => _carrier?.Position ?? default;

    private Vector2 MiddleOf(int cell) =>
        _origin + new Vector2(cell % _width + 0.5f, cell / _width + 0.5f) / CellsInUnit + Place;

    /// <returns>-1 beside the ground.</returns>
    private int CellAt(Vector2 at)
    {
        var p = (at - _origin - Place) * CellsInUnit;
        return p.X < 0 || p.Y < 0 || p.X >= _width || p.Y >= _height ? -1 : (int)p.Y * _width + (int)p.X;
    }

    public bool IsWalkable(Vector2 at) => CellAt(at) is >= 0 and var cell && _blocked[cell] == 0;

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

    /// <summary>The nearest walkable place, which may be the place itself; null when there is none within reach.</summary>
    public Vector2? Nearest(Vector2 at, float reach = 8) =>
        Nearest(at, reach, region: AnyRegion) is >= 0 and var cell
            ? IsWalkable(at)
                ? at
                : MiddleOf(cell)
            : null;

    /// <returns>-1 when there is none within reach.</returns>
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
                if (_blocked[cell] != 0 || (region != AnyRegion && _regions[cell] != region))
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
    /// Fills <paramref name="path"/> with the corners of the shortest way, the goal last. False when there is none. If the
    /// goal can't be reached, <paramref name="orNearest"/> allows a way to the nearest place, and
    /// <paramref name="throughObstacles"/> allows a way through shut gates and other obstacles.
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
            goal = Nearest(to, ReachOfSubstitute, _regions[start]);
            if (goal < 0)
                return false;
        }
        if (!_search.Find(start, goal, most: throughObstacles ? Never - 1 : 0))
            return false;
        var end = reachable || throughObstacles ? to : MiddleOf(goal);
        for (int cell = goal; cell != start; cell = _search.Before(cell))
            path.Add(cell == goal ? end : MiddleOf(cell));
        if (path.Count == 0)
            path.Add(end);
        path.Reverse();
        Straighten(from, path);
        return true;
    }

    public bool Connects(Vector2 from, Vector2 to) => Connects(from, to, out _);

    /// <summary>
    /// Returns how far from the goal a way would end: 0 when it reaches the goal, infinite when no way leads near it.
    /// </summary>
    public float GapAtEnd(Vector2 from, Vector2 to) =>
        Connects(from, to, out int start) ? 0
        : start >= 0 && Nearest(to, ReachOfSubstitute, _regions[start]) is >= 0 and var end
            ? Vector2.Distance(MiddleOf(end), to)
        : float.PositiveInfinity;

    /// <param name="start">The walkable cell nearest to <paramref name="from"/>; -1 when there is none near.</param>
    private bool Connects(Vector2 from, Vector2 to, out int start)
    {
        const float unitsAside = 2;
        if (_regionsStale)
        {
            _regionsStale = false;
            _regions.Find();
        }
        start = Nearest(from, unitsAside, region: AnyRegion);
        int goal = CellAt(to);
        return start >= 0 && goal >= 0 && _blocked[goal] == 0 && _regions[goal] == _regions[start];
    }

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

    public bool IsStraightWayFree(Vector2 from, Vector2 to, bool upToObstacle = false)
    {
        Vector2 a = (from - _origin - Place) * CellsInUnit,
            b = (to - _origin - Place) * CellsInUnit,
            way = b - a;
        const int LooksACell = 3;
        int steps = (int)(way.Length() * LooksACell) + 1;
        bool isInObstacle = false;
        for (int i = 0; i <= steps; i++)
        {
            var p = a + way * ((float)i / steps);
            var (x, y) = ((int)MathF.Floor(p.X), (int)MathF.Floor(p.Y));
            bool isOpen = _cells.IsOpen(x, y);
            if (isOpen ? isInObstacle : !upToObstacle || !_cells.IsOpen(x, y, most: Never - 1))
                return false;
            isInObstacle = !isOpen;
        }
        return true;
    }

    private bool HangTogetherOnceCleared(int a, int b)
    {
        if (_clearedRegions == null)
            (_clearedRegions = new(_cells, most: Never - 1)).Find();
        return _clearedRegions[a] == _clearedRegions[b] && _clearedRegions[a] != 0;
    }
}
