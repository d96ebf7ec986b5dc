/*
 * Flood-fills the cells that hold at most the given number of obstacles and leaves 0 on the rest;
 * Find must run again once those counts change.
 */
namespace Engine;

/// <summary>Gives a number to each connected part of a ground.</summary>
internal sealed class PathRegions(PathCells cells, int most)
{
    private readonly int[] _region = new int[cells.Blocked.Length];

    public int this[int cell] => _region[cell];

    public void Find()
    {
        Array.Clear(_region);
        var todo = new Stack<int>();
        int regions = 0;
        for (int first = 0; first < _region.Length; first++)
        {
            if (cells.Blocked[first] > most || _region[first] != 0)
                continue;
            _region[first] = ++regions;
            todo.Push(first);
            while (todo.TryPop(out int cell))
            {
                int x = cell % cells.Width,
                    y = cell / cells.Width;
                // Cells that touch only at a corner aren't joined.
                Visit(x + 1, y);
                Visit(x - 1, y);
                Visit(x, y + 1);
                Visit(x, y - 1);
            }
        }

        void Visit(int x, int y)
        {
            // IsOpen goes first, since x = -1 would otherwise index the end of the row below.
            if (!cells.IsOpen(x, y, most) || _region[y * cells.Width + x] != 0)
                return;
            // Numbered before the push, so that no cell is pushed twice.
            _region[y * cells.Width + x] = regions;
            todo.Push(y * cells.Width + x);
        }
    }
}
