using System.Buffers.Binary;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Packs large flat drawings to half the size that zlib gives, but takes several times as long to unpack them.
/// </summary>
internal static class TexelCoder
{
    /// <summary>The first byte of a picture that was packed by this class.</summary>
    public const byte Mark = 1;

    /// <summary>About how many texels a strip has.</summary>
    private const int StripTexels = 1 << 18;

    /// <summary>How many unused <see cref="TexelMemory"/> objects are kept for later pictures.</summary>
    private const int MostSpare = 8;

    private static readonly ConcurrentBag<TexelMemory> Spare = [];

    /// <param name="tolerance">How much each channel may differ afterwards.</param>
    public static byte[] Pack(Pixels pixels, int tolerance)
    {
        uint[] texels = tolerance == 0 ? pixels.Texels : [.. pixels.Texels]; // a copy, since packing changes the texels
        int rows = RowsInStrip(pixels.Width),
            count = (pixels.Height + rows - 1) / rows;
        byte[][] strips = new byte[count][];
        Parallel.For(
            0,
            count,
            i =>
            {
                var writer = new BitWriter();
                Code(
                    ref writer,
                    Strip(texels, start: 0, stride: pixels.Width, pixels.Width, pixels.Height, i),
                    tolerance
                );
                strips[i] = writer.End();
            }
        );
        var packed = new MemoryStream();
        packed.WriteByte(Mark);
        foreach (byte[] strip in strips)
            packed.Write(BitConverter.GetBytes(strip.Length));
        foreach (byte[] strip in strips)
            packed.Write(strip);
        return packed.ToArray();
    }

    /// <summary>Unpacks the texels into a larger picture whose rows are <paramref name="stride"/> texels long.</summary>
    public static void Unpack(byte[] packed, uint[] to, int start, int stride, int width, int height)
    {
        int rows = RowsInStrip(width),
            count = (height + rows - 1) / rows;
        int[] ends = new int[count + 1];
        ends[0] = 1 + count * sizeof(int);
        for (int i = 0; i < count; i++)
        {
            int length = BinaryPrimitives.ReadInt32LittleEndian(packed.AsSpan(1 + i * sizeof(int)));
            ends[i + 1] = ends[i] + length;
            if (length < 0 || ends[i + 1] > packed.Length)
                throw new InvalidDataException("the texels are cut off");
        }
        bool isDamaged = false;
        // Work in the background keeps to one thread
        if (count > 1 && !Thread.CurrentThread.IsThreadPoolThread)
            Parallel.For(0, count, UnpackStrip);
        else
            for (int i = 0; i < count; i++)
                UnpackStrip(i);
        if (isDamaged)
            throw new InvalidDataException("the texels are damaged");

        void UnpackStrip(int i)
        {
            var reader = new BitReader(packed, ends[i], ends[i + 1]);
            if (!Code(ref reader, Strip(to, start, stride, width, height, i), tolerance: 0))
                isDamaged = true;
        }
    }

    private static int RowsInStrip(int width) => Math.Max(1, StripTexels / width);

    private static TexelRows Strip(uint[] texels, int start, int stride, int width, int height, int number)
    {
        int rows = RowsInStrip(width),
            first = number * rows;
        return new(texels.AsSpan(start + first * stride), stride, width, Math.Min(rows, height - first));
    }

    /// <returns>False when the bytes can't have been written by this coder.</returns>
    private static bool Code<T>(ref T bits, TexelRows rows, int tolerance)
        where T : struct, IBitCoder
    {
        if (!Spare.TryTake(out var memory))
            memory = new TexelMemory();
        memory.Forget();
        new TexelWalk(memory, tolerance).Code(ref bits, rows);
        if (Spare.Count < MostSpare)
            Spare.Add(memory);
        return HasEnd(ref bits);
    }

    /// <summary>Packs or checks the number with which all packed texels end.</summary>
    private static bool HasEnd<T>(ref T bits)
        where T : struct, IBitCoder
    {
        const int End = 0x5AC3;
        int read = 0;
        for (int i = 15; i >= 0; i--)
        {
            ushort even = IBitCoder.EvenChance;
            read = read << 1 | (bits.Code(ref even, (End >> i & 1) != 0) ? 1 : 0);
        }
        return read == End;
    }
}
