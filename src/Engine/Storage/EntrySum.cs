using System.Buffers.Binary;

namespace Engine;

/// <summary>The checksum that stands beside each entry of the store. It shows when a disk returns other bytes than it was given.</summary>
internal static class EntrySum
{
    /// <summary>The checksum of an entry covers first its key and then its value.</summary>
    public static uint Add(uint sum, ReadOnlySpan<byte> text)
    {
        for (; text.Length >= sizeof(ulong); text = text[sizeof(ulong)..])
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(text));
        foreach (byte rest in text)
            sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }

    /// <summary>Finds the one flipped bit that explains a wrong checksum, and flips it back.</summary>
    public static void RepairFlippedBit(Span<byte> key, Span<byte> value, uint written)
    {
        uint wrong = written ^ Add(Add(sum: 0, key), value);
        // How the checksum changes when one bit of the last byte flips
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
