using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>
/// Reads what is left of a store that the SQLite driver can't read any more. A broken page costs only the entries on
/// that page.
/// </summary>
internal sealed class DamagedStore
{
    private const uint FirstPage = 1,
        Root = 2;
    private const byte Branch = 2,
        Leaf = 10;
    private const int FreeListAt = 32;

    /// <summary>The most bytes of an entry that fit on its page.</summary>
    private const int MostOnPage = (StorePages.Size - 12) * 64 / 255 - 23;

    /// <summary>The fewest bytes of a longer entry that lie on its first page.</summary>
    private const int LeastOnPage = (StorePages.Size - 12) * 32 / 255 - 23;

    private readonly StorePages _pages;
    private readonly HashSet<uint> _done = [FirstPage];

    public Dictionary<string, StoredText> Entries { get; } = new(StringComparer.Ordinal);

    public List<string> Spoilt { get; } = [];

    public DamagedStore(string path)
    {
        _pages = new StorePages(path);
        ReadTree(Root);
        LeaveOutFree();
        foreach (uint lost in _pages.Numbers)
            ReadTree(lost);
    }

    /// <summary>Leaves out the pages that SQLite no longer uses.</summary>
    private void LeaveOutFree()
    {
        uint list = _pages[FirstPage].Length > 0 ? StorePages.ReadNumber(_pages[FirstPage][FreeListAt..]) : 0;
        while (_pages[list].Length > 0 && _done.Add(list))
        {
            var page = _pages[list];
            // the page lists free pages: first the next page with such a list, then the count, then the free pages
            uint count = Math.Min(StorePages.ReadNumber(page[4..]), StorePages.Size / 4 - 2);
            for (int i = 0; i < count; i++)
                _done.Add(StorePages.ReadNumber(page[(8 + 4 * i)..]));
            list = StorePages.ReadNumber(page);
        }
    }

    private void ReadTree(uint number)
    {
        var page = _pages[number];
        if (page.Length == 0 || page[0] is not (Branch or Leaf) || !_done.Add(number))
            return;
        bool isBranch = page[0] == Branch;
        int count = BinaryPrimitives.ReadUInt16BigEndian(page[3..]),
            // the list of places at which the entries stand
            placesAt = isBranch ? 12 : 8;
        for (int i = 0; i < count && placesAt + 2 * i + 2 <= StorePages.Size; i++)
        {
            int at = BinaryPrimitives.ReadUInt16BigEndian(page[(placesAt + 2 * i)..]);
            try
            {
                if (isBranch)
                    ReadTree(StorePages.ReadNumber(page[at..]));
                ReadEntry(page, isBranch ? at + 4 : at);
            }
            catch (ArgumentOutOfRangeException)
            {
                Log.Warn($"entry {i} on page {number} of the damaged store leads nowhere");
            }
        }
        if (isBranch)
            // the entries name all pages below this one except the last, which the head names
            ReadTree(StorePages.ReadNumber(page[8..]));
    }

    /// <summary>
    /// Reads an entry. It begins with the lengths of its fields: the key, the value and the checksum of both. Old stores have
    /// no checksum.
    /// </summary>
    private void ReadEntry(ReadOnlySpan<byte> page, int at)
    {
        var entry = Collect(page, at).AsSpan();
        int typesAt = 0,
            fieldsAt = (int)Length(entry, ref typesAt);
        var types = entry[..fieldsAt];
        int keyLength = TextLength(Length(types, ref typesAt)),
            valueLength = TextLength(Length(types, ref typesAt));
        long sumType = typesAt < fieldsAt ? Length(types, ref typesAt) : 0;
        var key = entry.Slice(fieldsAt, keyLength);
        var value = entry.Slice(fieldsAt + keyLength, valueLength);
        long? sum = Sum(entry[(fieldsAt + keyLength + valueLength)..], sumType);
        if (sum != null)
            EntrySum.RepairFlippedBit(key, value, (uint)sum);
        if (key.Length == 0 || key.Contains((byte)0))
            return;
        string name = Encoding.UTF8.GetString(key);
        var text = new StoredText();
        bool isWhole = text.Read(key, value, sum);
        if (Entries.TryAdd(name, text) && !isWhole)
            Spoilt.Add(name);
    }

    /// <summary>Returns the bytes of an entry.</summary>
    private byte[] Collect(ReadOnlySpan<byte> page, int at)
    {
        long length = Length(page, ref at);
        ArgumentOutOfRangeException.ThrowIfNegative(length); // damaged bytes can make the length negative
        ArgumentOutOfRangeException.ThrowIfGreaterThan(length, _pages.Numbers.Count() * (long)StorePages.Size);
        long split = LeastOnPage + (length - LeastOnPage) % (StorePages.Size - 4);
        int here = (int)(
            length <= MostOnPage ? length
            : split <= MostOnPage ? split
            : LeastOnPage
        );
        byte[] entry = new byte[length];
        page.Slice(at, here).CopyTo(entry);
        var rest = entry.AsSpan(here);
        for (uint next = rest.Length > 0 ? StorePages.ReadNumber(page[(at + here)..]) : 0; rest.Length > 0; )
        {
            var more = _pages[next];
            if (more.Length == 0)
                break;
            next = StorePages.ReadNumber(more);
            int taken = Math.Min(rest.Length, StorePages.Size - 4);
            more.Slice(4, taken).CopyTo(rest);
            rest = rest[taken..];
        }
        return entry;
    }

    private static int TextLength(long type)
    {
        const int Empty = 13; // a text has an odd type, from 13 on; even types aren't texts
        ArgumentOutOfRangeException.ThrowIfLessThan(type, Empty);
        ArgumentOutOfRangeException.ThrowIfZero(type % 2);
        return (int)Math.Min((type - Empty) / 2, int.MaxValue);
    }

    /// <summary>Reads a whole number. It takes 1, 2, 3, 4, 6 or 8 bytes, but the numbers 0 and 1 can take none.</summary>
    private static long? Sum(ReadOnlySpan<byte> at, long type)
    {
        if (type is 8 or 9)
            return type - 8;
        if (type is < 1 or > 6)
            return null;
        long sum = 0;
        foreach (byte next in at[..(int)(type < 5 ? type : type * 2 - 4)])
            sum = sum << 8 | next;
        return sum;
    }

    /// <summary>Each byte has seven bits of the length, and the eighth bit says that another byte follows.</summary>
    private static long Length(ReadOnlySpan<byte> bytes, ref int at)
    {
        long length = 0;
        byte next;
        do
        {
            next = bytes.Slice(at++, 1)[0];
            length = length << 7 | (uint)(next & 0x7F);
        } while (next > 0x7F);
        return length;
    }
}
