/*
 * Looks for the cheapest way over a grid with the A* method. Find takes the cell with the lowest
 * estimate from the queue, tries its neighbours, and notes for each improved one its cost and the
 * cell before it. It returns only whether the goal was reached; the way itself is read with
 * Before, from the goal backwards, until the next Find overwrites it.
 */
namespace Engine;

/// <summary>Finds the shortest way from one cell to another.</summary>
internal sealed class PathSearch(PathCells cells)
{
    private const float Straight = 1,
        Diagonal = 1.41421356f;

    /// <summary>The cost of each obstacle on a cell.</summary>
    private const float Through = 100 * PathCells.InUnit;

    private readonly int _width = cells.Width;
    private readonly float[] _cost = new float[cells.Blocked.Length];
    private readonly int[] _from = new int[cells.Blocked.Length],
        _seen = new int[cells.Blocked.Length];
    private readonly PriorityQueue<int, float> _open = new();
    private int _search;

    /// <summary>
    /// The start leads to itself, which ends the walk back.
    /// </summary>
    public int Before(int cell) => _from[cell];

    public bool Find(int start, int goal, int most)
    {
        // Cells whose _seen differs from this number count as untouched, so the arrays needn't be
        // cleared.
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
            // A cell that became cheaper is queued again, and its older entry with the higher
            // estimate is dropped here. The margin allows for rounding.
            if (estimate > _cost[cell] + Guess(x, y) + 1e-3f)
                continue;
            for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
            {
                if ((dx | dy) == 0 || !cells.IsOpen(x + dx, y + dy, most))
                    continue;
                bool slanted = dx != 0 && dy != 0;
                if (slanted && !(cells.IsOpen(x + dx, y, most) && cells.IsOpen(x, y + dy, most)))
                    continue; // no diagonal step past the corner of a blocked cell
                int next = cell + dy * _width + dx;
                float cost = _cost[cell] + (slanted ? Diagonal : Straight) + cells.Blocked[next] * Through;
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
            // For a = 5 and b = 2, two diagonal and three straight steps cost about 5.83.
            // Obstacles only add to that, so the guess doesn't exceed the real cost.
            return Math.Max(a, b) + (Diagonal - 1) * Math.Min(a, b);
        }
    }
}
