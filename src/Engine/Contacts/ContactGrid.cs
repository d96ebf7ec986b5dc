namespace Engine;

/// <summary>
/// Sorts boxes into cells of one world unit, hashed, so that a map may lie anywhere.
/// Boxes that would fill too many cells stand in a list of their own.
/// </summary>
internal sealed class ContactGrid
{
    private const int Buckets = 4096, Large = 24;

    private struct Node { public int Item, Next, X, Y; }
    private struct Box
    {
        public Vector2 Low, High;
        public ulong Bit;
        public int X0, Y0, X1, Y1, Seen;
        public bool In, InLarge;
    }

    private readonly int[] _heads = new int[Buckets];
    private Node[] _nodes = new Node[1024];
    private int _nodeCount, _freeNode = -1;
    private Box[] _boxes = new Box[256];
    private readonly List<int> _large = [];
    private int _query;

    public ContactGrid() => Array.Fill(_heads, -1);

    /// <summary>Puts an item of a layer to a new place.</summary>
    public void Put(int item, Vector2 low, Vector2 high, ulong bit)
    {
        if (item >= _boxes.Length) Array.Resize(ref _boxes, Math.Max(item + 1, _boxes.Length * 2));
        int x0 = Cell(low.X), y0 = Cell(low.Y), x1 = Cell(high.X), y1 = Cell(high.Y);
        ref var box = ref _boxes[item];
        (box.Low, box.High, box.Bit) = (low, high, bit);
        if (box.In && (box.X0, box.Y0, box.X1, box.Y1) == (x0, y0, x1, y1)) return;
        Remove(item);
        (box.X0, box.Y0, box.X1, box.Y1, box.In) = (x0, y0, x1, y1, true);
        if (x1 < x0 || y1 < y0) return;
        box.InLarge = ((long)x1 - x0 + 1) * ((long)y1 - y0 + 1) > Large;
        if (box.InLarge) { _large.Add(item); return; }
        for (int y = y0; y <= y1; y++)
            for (int x = x0; x <= x1; x++)
                Link(item, x, y);
    }

    public void Remove(int item)
    {
        if (item >= _boxes.Length) return;
        ref var box = ref _boxes[item];
        if (!box.In) return;
        box.In = false;
        if (box.InLarge) { _large.Remove(item); box.InLarge = false; return; }
        for (int y = box.Y0; y <= box.Y1; y++)
            for (int x = box.X0; x <= box.X1; x++)
                Unlink(item, x, y);
    }

    /// <summary>Finds each item of the layers in <paramref name="bits"/> once whose box meets the given one.</summary>
    public void Near(Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        _query++;
        foreach (int item in _large)
            if (Meets(ref _boxes[item], low, high, bits)) found.Add(item);
        int x0 = Cell(low.X), y0 = Cell(low.Y), x1 = Cell(high.X), y1 = Cell(high.Y);
        if (((long)x1 - x0 + 1) * ((long)y1 - y0 + 1) > Buckets) { All(low, high, bits, found); return; }
        bool single = x0 == x1 && y0 == y1;
        for (int y = y0; y <= y1; y++)
            for (int x = x0; x <= x1; x++)
                for (int at = _heads[Hash(x, y)]; at >= 0;)
                {
                    ref var node = ref _nodes[at];
                    at = node.Next;
                    ref var box = ref _boxes[node.Item];
                    if (node.X != x || node.Y != y || !Meets(ref box, low, high, bits)) continue;
                    if (!single)
                    {
                        if (box.Seen == _query) continue;
                        box.Seen = _query;
                    }
                    found.Add(node.Item);
                }
    }

    private static bool Meets(ref Box box, Vector2 low, Vector2 high, ulong bits) =>
        (box.Bit & bits) != 0 && box.Low.X <= high.X && box.High.X >= low.X && box.Low.Y <= high.Y && box.High.Y >= low.Y;

    private void All(Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        for (int i = 0; i < _boxes.Length; i++)
            if (_boxes[i].In && !_boxes[i].InLarge && Meets(ref _boxes[i], low, high, bits)) found.Add(i);
    }

    private static int Cell(float at) => (int)MathF.Floor(Math.Clamp(at, -1e8f, 1e8f));
    private static int Hash(int x, int y) => (x * 73856093 ^ y * 19349663) & (Buckets - 1);

    private void Link(int item, int x, int y)
    {
        int at = _freeNode;
        if (at >= 0) _freeNode = _nodes[at].Next;
        else
        {
            at = _nodeCount++;
            if (at == _nodes.Length) Array.Resize(ref _nodes, at * 2);
        }
        ref int head = ref _heads[Hash(x, y)];
        _nodes[at] = new Node { Item = item, X = x, Y = y, Next = head };
        head = at;
    }

    private void Unlink(int item, int x, int y)
    {
        ref int link = ref _heads[Hash(x, y)];
        while (link >= 0)
        {
            ref var node = ref _nodes[link];
            if (node.Item == item && node.X == x && node.Y == y)
            {
                int at = link;
                link = node.Next;
                node.Next = _freeNode;
                _freeNode = at;
                return;
            }
            link = ref node.Next;
        }
    }
}
