namespace Engine;

/// <summary>
/// Sorts boxes into cells of one world unit. Each cell keeps copies of its boxes, so that a search reads nothing else.
/// Cells that lie 64 units apart share a list, which lets a map lie anywhere; boxes that would fill too many cells stand in a list of their own.
/// </summary>
internal sealed class ContactGrid
{
    private const int Across = 64, MostCells = 24, None = 0;

    private struct Node
    {
        public Vector2 Low, High;
        public ulong Bit;
        public int Item, Next;

        public readonly bool Meets(Vector2 low, Vector2 high, ulong bits) =>
            Low.X <= high.X && High.X >= low.X && Low.Y <= high.Y && High.Y >= low.Y && (Bit & bits) != 0;
    }

    private readonly int[] _heads = new int[Across * Across];
    private Node[] _nodes = new Node[1024];
    private int _used = None + 1, _free = None;
    private readonly List<Node> _large = [];

    public void Clear()
    {
        Array.Clear(_heads);
        _large.Clear();
        (_used, _free) = (None + 1, None);
    }

    public void Add(int item, Vector2 low, Vector2 high, ulong bit)
    {
        if (!(low.X <= high.X && low.Y <= high.Y)) return;      // a polygon without corners
        var node = new Node { Low = low, High = high, Bit = bit, Item = item };
        if (IsLarge(low, high)) { _large.Add(node); return; }
        int x0 = Cell(low.X), x1 = Cell(high.X), y1 = Cell(high.Y);
        for (int y = Cell(low.Y); y <= y1; y++)
            for (int x = x0; x <= x1; x++)
                Link(x, y, node);
    }

    /// <summary>Takes an item out; its box must be the one that it was added with.</summary>
    public void Remove(int item, Vector2 low, Vector2 high)
    {
        if (IsLarge(low, high)) { _large.RemoveAll(n => n.Item == item); return; }
        int x0 = Cell(low.X), x1 = Cell(high.X), y1 = Cell(high.Y);
        for (int y = Cell(low.Y); y <= y1; y++)
            for (int x = x0; x <= x1; x++)
                Unlink(item, x, y);
    }

    /// <summary>Finds each item of the layers in <paramref name="bits"/> once whose box meets the given one.</summary>
    public void Near(Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        foreach (ref readonly var node in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_large))
            if (node.Meets(low, high, bits)) found.Add(node.Item);
        int x0 = Cell(low.X), y0 = Cell(low.Y), x1 = Cell(high.X), y1 = Cell(high.Y);
        if ((long)x1 - x0 >= Across || (long)y1 - y0 >= Across) { All(low, high, bits, found); return; }
        var nodes = _nodes;
        for (int y = y0; y <= y1; y++)
            for (int x = x0; x <= x1; x++)
                for (int at = _heads[Bucket(x, y)]; at != None;)
                {
                    ref var node = ref nodes[at];
                    at = node.Next;
                    if (node.Meets(low, high, bits) && IsFirst(x, y, low, node.Low)) found.Add(node.Item);
                }
    }

    /// <summary>Two boxes may share several cells; only in the lowest of them they are found.</summary>
    private static bool IsFirst(int x, int y, Vector2 low, Vector2 other) =>
        Cell(MathF.Max(low.X, other.X)) == x && Cell(MathF.Max(low.Y, other.Y)) == y;

    private void All(Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        for (int bucket = 0; bucket < _heads.Length; bucket++)
            for (int at = _heads[bucket]; at != None; at = _nodes[at].Next)
                if (_nodes[at].Meets(low, high, bits) && Bucket(Cell(_nodes[at].Low.X), Cell(_nodes[at].Low.Y)) == bucket) found.Add(_nodes[at].Item);
    }

    private static bool IsLarge(Vector2 low, Vector2 high) =>
        ((long)Cell(high.X) - Cell(low.X) + 1) * ((long)Cell(high.Y) - Cell(low.Y) + 1) > MostCells;

    private static int Cell(float at) => (int)MathF.Floor(Math.Clamp(at, -1e9f, 1e9f));
    private static int Bucket(int x, int y) => (x & Across - 1) | (y & Across - 1) * Across;

    private void Link(int x, int y, Node node)
    {
        int at = _free;
        if (at != None) _free = _nodes[at].Next;
        else
        {
            at = _used++;
            if (at == _nodes.Length) Array.Resize(ref _nodes, at * 2);
        }
        ref int head = ref _heads[Bucket(x, y)];
        node.Next = head;
        _nodes[at] = node;
        head = at;
    }

    private void Unlink(int item, int x, int y)
    {
        ref int link = ref _heads[Bucket(x, y)];
        while (link != None)
        {
            ref var node = ref _nodes[link];
            if (node.Item == item)
            {
                int at = link;
                link = node.Next;
                node.Next = _free;
                _free = at;
                return;
            }
            link = ref node.Next;
        }
    }
}
