/*
 * Spreads items over one grid per layer bit, created at first use, and keeps in _filled the bits
 * whose grids may hold something. Clear and Near visit only those grids, lowest bit first.
 */
namespace Engine;

/// <summary>Keeps a grid for each contact layer.</summary>
internal sealed class LayerGrids
{
    private readonly ContactGrid?[] _grids = new ContactGrid?[ContactLayers.Most];
    private ulong _filled;

    public void Clear()
    {
        // Each round takes away the lowest set bit: 1100 & 1011 leaves 1000.
        for (; _filled != 0; _filled &= _filled - 1)
            Lowest(_filled).Clear();
    }

    public void Add(int item, in Cells cells, Vector2 low, Vector2 high, ulong bit)
    {
        // Remove leaves this bit set, so a marked grid may be empty; only Clear resets it.
        _filled |= bit;
        Lowest(bit).Add(item, cells, low, high, bit);
    }

    public void Remove(int item, in Cells cells, ulong bit) => Lowest(bit).Remove(item, cells);

    public void Near(in Cells cells, Vector2 low, Vector2 high, ulong bits, List<int> found)
    {
        for (ulong left = bits & _filled; left != 0; left &= left - 1)
            Lowest(left).Near(cells, low, high, bits, found);
    }

    private ContactGrid Lowest(ulong bits) => _grids[BitOperations.TrailingZeroCount(bits)] ??= new();
}
