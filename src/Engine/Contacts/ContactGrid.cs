/*
 * Finds the boxes that overlap a searched box without comparing it with all of them. Add links a
 * box into a list for each cell it covers, and Near walks the lists of the searched cells. The
 * lists run by index through one node array, where Link reuses the nodes that Unlink frees. Boxes
 * over more than 24 cells stand in a separate list that Near reads whole. Remove needs the same
 * cells that Add got, or nodes stay behind.
 */
namespace Engine;

/// <summary>Sorts boxes into cells of one world unit.</summary>
internal sealed class ContactGrid
{
    /// <summary>
    /// Across has to be a power of two for the mask in Bucket. As None is 0, a cleared head is an
    /// empty list, and node 0 is never handed out.
    /// </summary>
    private const int Across = 64,
        MostCells = 24,
        None = 0;

    private struct Node
    {
        public Vector2 Low,
            High;
        public ulong Bit;
        public int Item,
            Next;

        public readonly bool Meets(Vector2 low, Vector2 high, ulong bits) =>
            Low.X <= high.X && High.X >= low.X && Low.Y <= high.Y && High.Y >= low.Y && (Bit & bits) != 0;
    }

    private readonly int[] _heads = new int[Across * Across];
    private Node[] _nodes = new Node[1024];
    private int _used = None + 1,
        _free = None;
    private readonly List<Node> _large = [];

    public void Clear()
    {
        Array.Clear(_heads);
        _large.Clear();
        (_used, _free) = (None + 1, None);
    }

    public void Add(int item, in Cells cells, Vector2 low, Vector2 high, ulong bit)
    {
        var node = new Node
        {
            Low = low,
            High = high,
            Bit = bit,
            Item = item,
        };
        if (cells.Count > MostCells)
        {
            _large.Add(node);
            return;
        }
        for (int y = cells.Y0; y <= cells.Y1; y++)
        for (int x = cells.X0; x <= cells.X1; x++)
            Link(x, y, node);
    }

    public void Remove(int item, in Cells cells)
    {
        if (cells.Count > MostCells)
        {
            for (int i = _large.Count - 1; i >= 0; i--)
                if (_large[i].Item == item)
                    _large.RemoveAt(i);
            return;
        }
        for (int y = cells.Y0; y <= cells.Y1; y++)
        for (int x = cells.X0; x <= cells.X1; x++)
            Unlink(item, x, y);
    }

    public void Near(in Cells cells, Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        foreach (ref readonly var node in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_large))
            if (node.Meets(low, high, bits))
                found.Add(node.Item);
        // Cells that lie 64 apart share a list, so a search as wide as this could find the same box twice
        if (Math.Max(cells.X1 - (long)cells.X0, cells.Y1 - (long)cells.Y0) >= Across - MostCells)
        {
            // Below this limit a search spans at most 40 columns and a linked box 24, so when the
            // two overlap, their cells lie at most 39 + 23 = 62 apart, too near to share a list by
            // wrapping.
            All(low, high, bits, found);
            return;
        }
        var nodes = _nodes;
        for (int y = cells.Y0; y <= cells.Y1; y++)
        for (int x = cells.X0; x <= cells.X1; x++)
        for (int at = _heads[Bucket(x, y)]; at != None; )
        {
            // If the search starts at column 3 and a box reaches from 4.5 to 6.2, column 4 reports
            // it, since 4.5 >= 4, while 5 and 6 skip it. A box that begins left of column 3 is
            // reported in column 3.
            ref var node = ref nodes[at];
            at = node.Next;
            // Two boxes may share several cells; the pair is found only in the lowest one
            if (
                node.Meets(low, high, bits)
                && (x == cells.X0 || node.Low.X >= x)
                && (y == cells.Y0 || node.Low.Y >= y)
            )
                found.Add(node.Item);
        }
    }

    private void All(Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        // Walks each list once and counts a box only in the list of its own lowest cell, so a box
        // over several cells is still found once.
        for (int bucket = 0; bucket < _heads.Length; bucket++)
        for (int at = _heads[bucket]; at != None; at = _nodes[at].Next)
        {
            ref var node = ref _nodes[at];
            if (
                node.Meets(low, high, bits)
                && new Cells(node.Low, node.Low) is var first
                && Bucket(first.X0, first.Y0) == bucket
            )
                found.Add(node.Item);
        }
    }

    /// <summary>
    /// The mask wraps negative cells too: x = -1 and y = 2 give 63 | 128 = 191.
    /// </summary>
    private static int Bucket(int x, int y) => (x & Across - 1) | (y & Across - 1) * Across;

    private void Link(int x, int y, Node node)
    {
        int at = _free;
        if (at != None)
            _free = _nodes[at].Next;
        else
        {
            at = _used++;
            if (at == _nodes.Length)
                Array.Resize(ref _nodes, at * 2);
        }
        ref int head = ref _heads[Bucket(x, y)];
        node.Next = head;
        _nodes[at] = node;
        head = at;
    }

    private void Unlink(int item, int x, int y)
    {
        // Refers to the head or to the Next of the node before, so one assignment unhooks a first
        // or a later node alike.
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

internal readonly struct Cells
{
    public readonly int X0,
        Y0,
        X1,
        Y1;

    public Cells(Vector2 low, Vector2 high)
    {
        // Limits the box, since a loop over cells up to the largest number would never end
        var most = new Vector2(1e9f);
        (low, high) = (Vector2.Clamp(low, -most, most), Vector2.Clamp(high, -most, most));
        (X0, Y0, X1, Y1) = (Floor(low.X), Floor(low.Y), Floor(high.X), Floor(high.Y));
    }

    /// <summary>0 for the empty box of a polygon without corners.</summary>
    public long Count => X1 < X0 || Y1 < Y0 ? 0 : (X1 - (long)X0 + 1) * (Y1 - (long)Y0 + 1);

    /// <summary>
    /// Rounds down below zero too: -0.5 becomes -1, where a plain cast would give 0 and make cell 0
    /// two units wide.
    /// </summary>
    private static int Floor(float at) => float.ConvertToIntegerNative<int>(MathF.Floor(at));
}
