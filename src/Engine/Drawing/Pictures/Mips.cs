namespace Engine.Drawing;

/// <summary>Smaller copies of premultiplied pictures, each texel the mean of four.</summary>
public static class Mips
{
    public static byte[] Half(ReadOnlySpan<byte> rgba, int width, int height)
    {
        int half = Math.Max(1, width / 2), rows = Math.Max(1, height / 2);
        int right = width > 1 ? 4 : 0, below = height > 1 ? width * 4 : 0;
        var small = new byte[half * rows * 4];
        for (int y = 0, to = 0; y < rows; y++)
            for (int x = 0, from = y * 2 * width * 4; x < half; x++, from += 8)
                for (int c = 0; c < 4; c++, to++)
                    small[to] = (byte)((rgba[from + c] + rgba[from + c + right] + rgba[from + c + below] + rgba[from + c + right + below] + 2) >> 2);
        return small;
    }
}
