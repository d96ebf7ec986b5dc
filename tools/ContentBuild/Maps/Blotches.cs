/*
 * Lightens or darkens the colours of an RGBA pixel rectangle by a factor taken from smooth noise
 * with random values at the corners of a 260 by 190 pixel grid. Lay interpolates in two passes:
 * each pixel row first blends the noise vertically into a short buffer, then each pixel blends
 * four neighbours from that buffer. Noise and weights depend on the position in the whole, so
 * adjoining pieces painted separately match.
 */
using SkiaSharp;

namespace ContentBuild.Maps;

/// <summary>Paints broad patches that are a little lighter or darker than the floor.</summary>
internal static class Blotches
{
    /// <summary>In pixels.</summary>
    private const float Width = 260,
        Height = 190;

    private const float LightFrom = 0.64f,
        DarkBelow = 0.36f,
        Lighter = 0.05f,
        Darker = 0.065f;

    /// <summary><paramref name="rgba"/> is a piece of the ground, and <paramref name="area"/> its place in the whole.</summary>
    public static void Lay(Span<byte> rgba, SKRectI area)
    {
        var across = new float[area.Width, 4];
        for (int x = 0; x < area.Width; x++)
            Weights((area.Left + x) / Width, out _, across, x);
        // Holds the noise of every cell the area touches, with one more before and two after for
        // the spline. An area 520 wide that starts at 259 gets 8 entries and reads up to index 5.
        Span<float> column = stackalloc float[(int)(area.Width / Width) + 6];
        var down = new float[1, 4];
        for (int y = 0, at = 0; y < area.Height; y++)
        {
            Weights((area.Top + y) / Height, out int row, down, 0);
            int first = (int)MathF.Floor(area.Left / Width) - 1;
            for (int c = 0; c < column.Length; c++)
                column[c] =
                    down[0, 0] * Noise(first + c, row - 1)
                    + down[0, 1] * Noise(first + c, row)
                    + down[0, 2] * Noise(first + c, row + 1)
                    + down[0, 3] * Noise(first + c, row + 2);
            for (int x = 0; x < area.Width; x++, at += 4)
            {
                int c = (int)((area.Left + x) / Width) - 1 - first;
                float n =
                    across[x, 0] * column[c]
                    + across[x, 1] * column[c + 1]
                    + across[x, 2] * column[c + 2]
                    + across[x, 3] * column[c + 3];
                // Between 0.36 and 0.64 the factor stays exactly 1 and the pixel is skipped. A
                // noise of 0.7 gives 1.05, one of 0.3 gives 0.935.
                float k = 1 + Lighter * Step(n - LightFrom) - Darker * Step(DarkBelow - n);
                if (k == 1)
                    continue;
                // Only the first three bytes change; the fourth keeps its value.
                for (int i = at; i < at + 3; i++)
                    rgba[i] = (byte)Math.Min(255, rgba[i] * k);
            }
        }
    }

    private static float Step(float over) => Math.Clamp(over / 0.03f, 0, 1);

    /// <summary>The four nearest points of the noise form a Catmull-Rom spline.</summary>
    private static void Weights(float at, out int cell, float[,] weights, int i)
    {
        // The four weights add up to 1, but the outer ones can be negative, so the blended noise
        // may leave the range from 0 to 1.
        cell = (int)MathF.Floor(at);
        float t = at - cell;
        weights[i, 0] = 0.5f * (-t * t * t + 2 * t * t - t);
        weights[i, 1] = 0.5f * (3 * t * t * t - 5 * t * t + 2);
        weights[i, 2] = 0.5f * (-3 * t * t * t + 4 * t * t + t);
        weights[i, 3] = 0.5f * (t * t * t - t * t);
    }

    private static float Noise(int x, int y)
    {
        // A hash instead of a random generator gives a grid point the same value in every piece.
        // The products rely on wrapping overflow; the result is at least 0 and below 1.
        uint h = (uint)(x * 73856093 ^ y * 19349663) * 2654435761;
        h ^= h >> 15;
        h *= 2246822519;
        return ((h ^ h >> 13) & 0xffffff) / (float)0x1000000;
    }
}
