using System.Buffers.Binary;

namespace Engine;

/// <summary>The check that stands beside each entry of the store: a disk may return other bytes than it was given, and say nothing.</summary>
internal static class EntrySum
{
    /// <summary>Of the key's bytes, and then of the value's: the sum so far goes in.</summary>
    public static uint Add(uint sum, ReadOnlySpan<byte> text)
    {
        for (; text.Length >= sizeof(ulong); text = text[sizeof(ulong)..])
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(text));
        foreach (byte rest in text)
            sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }

    /// <summary>Finds the one flipped bit that explains a wrong sum, and flips it back. When there is more to it, all stays as it is.</summary>
    public static void RepairFlippedBit(Span<byte> key, Span<byte> value, uint written)
    {
        uint wrong = written ^ Add(Add(sum: 0, key), value);
        // What each bit of the last byte changes in the sum. A bit further ahead changes what is left of that after more bytes
        Span<uint> changes = stackalloc uint[8];
        for (int bit = 0; bit < changes.Length; bit++)
            changes[bit] = BitOperations.Crc32C(0, (byte)(1 << bit));
        for (int at = key.Length + value.Length - 1; at >= 0 && wrong != 0; at--)
        {
            int bit = changes.IndexOf(wrong);
            if (bit >= 0)
            {
                (at < key.Length ? ref key[at] : ref value[at - key.Length]) ^= (byte)(1 << bit);
                return;
            }
            foreach (ref uint change in changes)
                change = BitOperations.Crc32C(change, (byte)0);
        }
    }
}
