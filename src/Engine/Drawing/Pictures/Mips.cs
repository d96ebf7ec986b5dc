using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Makes smaller copies of premultiplied pictures. Each texel is the mean of four.</summary>
public static class Mips
{
    private const uint Parts = 0x00FF00FF,
        Round = 0x00020002;

    /// <summary>Halves a picture; an odd last row or column is left out.</summary>
    public static void Half(ReadOnlySpan<uint> texels, int width, Span<uint> half)
    {
        int columns = width / 2,
            rows = texels.Length / width / 2;
        for (int y = 0; y < rows; y++)
        {
            var upper = texels.Slice(2 * y * width, width);
            var lower = texels.Slice((2 * y + 1) * width, width);
            var to = half.Slice(y * columns, columns);
            for (int x = HalfFours(upper, lower, to); x < to.Length; x++)
                to[x] = Mean(upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
        }
    }

    /// <summary>Makes as much of a row as it can, four texels at a time.</summary>
    private static int HalfFours(ReadOnlySpan<uint> upper, ReadOnlySpan<uint> lower, Span<uint> to)
    {
        var above = MemoryMarshal.Cast<uint, Vector128<uint>>(upper);
        var below = MemoryMarshal.Cast<uint, Vector128<uint>>(lower);
        var fours = MemoryMarshal.Cast<uint, Vector128<uint>>(to);
        for (int i = 0; i < fours.Length; i++)
            fours[i] = Vector128.Narrow(
                Means(above[2 * i], below[2 * i]),
                Means(above[2 * i + 1], below[2 * i + 1])
            );
        return fours.Length * Vector128<uint>.Count;
    }

    /// <summary>Returns the mean colours of two squares of four texels, one in the lower half of each 64-bit number.</summary>
    private static Vector128<ulong> Means(Vector128<uint> above, Vector128<uint> below)
    {
        var parts = Vector128.Create(Parts);
        var even = Mean((above & parts) + (below & parts));
        var odd = Mean((above >>> 8 & parts) + (below >>> 8 & parts));
        return (even | odd << 8).AsUInt64();

        Vector128<uint> Mean(Vector128<uint> sums)
        {
            var both = sums + (sums.AsUInt64() >>> 32).AsUInt32();
            return both + Vector128.Create(Round) >>> 2 & parts;
        }
    }

    /// <summary>The mean of four texels.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        uint even = (a & Parts) + (b & Parts) + (c & Parts) + (d & Parts) + Round;
        uint odd = (a >> 8 & Parts) + (b >> 8 & Parts) + (c >> 8 & Parts) + (d >> 8 & Parts) + Round;
        return (even >> 2 & Parts) | (odd >> 2 & Parts) << 8;
    }
}
