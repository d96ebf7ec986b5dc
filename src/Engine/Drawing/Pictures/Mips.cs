namespace Engine;

/// <summary>Makes smaller copies of premultiplied pictures. Each texel is the mean of four.</summary>
public static class Mips
{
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
            for (int x = 0; x < to.Length; x++)
                to[x] = Mean(upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
        }
    }

    /// <summary>The mean of four texels. Two channels are added at once, with room for their carries between them.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint Parts = 0x00FF00FF,
            Round = 0x00020002;
        uint even = (a & Parts) + (b & Parts) + (c & Parts) + (d & Parts) + Round;
        uint odd = (a >> 8 & Parts) + (b >> 8 & Parts) + (c >> 8 & Parts) + (d >> 8 & Parts) + Round;
        return (even >> 2 & Parts) | (odd >> 2 & Parts) << 8;
    }
}
