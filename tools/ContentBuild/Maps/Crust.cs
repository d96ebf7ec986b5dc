/*
 * Paints crust pixel by pixel into a bitmap as large as the canvas's clip, then draws that bitmap
 * in place. Lay gets a blurred mask of the melt from Depth and hands each covered pixel to Paint,
 * which mixes its colour from smooth noise and from two layers of irregular cells: large fields
 * parted by glowing channels, and smaller plates parted by cracks. The randomness comes from Lot,
 * a hash of coordinates, so nothing is stored between calls and the same place looks the same each
 * time.
 */
using System.Numerics;
using SkiaSharp;

namespace ContentBuild.Maps;

/// <summary>Paints the dark crust that forms on molten metal when it cools.</summary>
internal static class Crust
{
    // In pixels
    private const float FieldWidth = 265,
        PlateWidth = 96,
        HeatWidth = 330,
        ShoreWidth = 26;

    /// <summary>How flat the crust looks: its seen depth as a share of its real one.</summary>
    private const float Squash = 0.74f;

    /// <summary>
    /// Red, green and blue as tones from 0 to 255.
    /// </summary>
    private static readonly Vector3 Warm = new(232, 106, 38),
        Dull = new(128, 46, 34),
        Seam = new(52, 27, 41),
        Top = new(84, 55, 68),
        Slag = new(98, 80, 96);

    public static void Lay(SKCanvas canvas, SKPath melt)
    {
        var area = canvas.DeviceClipBounds;
        if (area.IsEmpty)
            return;
        // The clip's corner in the canvas's own coordinates: with a clip from 100 and a shift of
        // 300 it is -200. This takes out a shift but no scale or rotation, so the canvas may only
        // be moved. Since the pattern is computed from these coordinates, it stays joined when a
        // picture is painted in pieces.
        SKPoint corner = new(area.Left - canvas.TotalMatrix.TransX, area.Top - canvas.TotalMatrix.TransY);
        byte[] depth = Depth(melt, corner, area.Size);
        using var crust = new SKBitmap(
            new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        var texels = crust.GetPixelSpan();
        for (int y = 0, i = 0; y < area.Height; y++)
        for (int x = 0; x < area.Width; x++, i++)
            if (depth[i] > 0)
                Paint(texels.Slice(i * 4, 4), new(corner.X + x, corner.Y + y), depth[i] / 255f);
        using var image = SKImage.FromBitmap(crust);
        canvas.DrawImage(image, corner, SKSamplingOptions.Default);
    }

    /// <summary>Returns how far each pixel is from the shore: from half of 255 at the shore itself to 255 in the open.</summary>
    private static byte[] Depth(SKPath melt, SKPoint corner, SKSizeI size)
    {
        using var mask = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Alpha8));
        using var canvas = new SKCanvas(mask);
        canvas.Clear();
        canvas.Translate(-corner.X, -corner.Y);
        // ShoreWidth is the blur's sigma, so the fade reaches well beyond 26 pixels. It spreads
        // outside the path too, and pixels there get crust wherever the clip lets them show.
        using var paint = new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShoreWidth) };
        canvas.DrawPath(melt, paint);
        canvas.Flush();
        var rows = mask.GetPixelSpan();
        byte[] depth = new byte[size.Width * size.Height];
        // Goes row by row because a bitmap's rows may be padded, while the array's are not.
        for (int y = 0; y < size.Height; y++)
            rows.Slice(y * mask.RowBytes, size.Width).CopyTo(depth.AsSpan(y * size.Width));
        return depth;
    }

    private static void Paint(Span<byte> texel, Vector2 at, float depth)
    {
        // Stretching y before sampling flattens the pattern: plates about 96 pixels wide look
        // about 71 high.
        at.Y /= Squash;
        // Noise moves the border of the open part by up to 0.12 of depth. At the shore, 0.5 + 0.12
        // = 0.62 still leaves open below 0.01, so heat, which is multiplied by it, fades there
        // too.
        float open = Step(0.6f, 0.98f, depth + (Noise(at / 61, kind: 3) - 0.5f) * 0.24f),
            heat =
                Step(0.36f, 0.8f, Noise(at / HeatWidth, kind: 1) * 0.8f + Noise(at / 120, kind: 2) * 0.2f)
                * open;
        // Bends the straight borders of the cells by up to 5.5 pixels. It comes after open and
        // heat, which use the unbent place.
        at += Wobble(at);
        var field = Nearest(at, FieldWidth, kind: 20);
        var plate = Nearest(at, PlateWidth, kind: 0);
        // Half widths in pixels, since Edge is measured from the border. A crack grows from 0.7 at
        // the shore to 3.6 where it is hottest; a channel shrinks to 0 at the shore.
        float crack = 0.7f + 0.7f * open + 2.2f * heat,
            channel = (1.5f + 11 * heat * (0.6f + 0.8f * Noise(at / 90, kind: 8))) * open,
            away = Math.Min(plate.Edge - crack, field.Edge - channel);

        var top = Vector3.Lerp(Slag, Top, open) * (0.86f + 0.18f * plate.Lot + 0.1f * field.Lot);
        // Shades a bevel, full up to 7 pixels from the crack and gone at 11; sides that face up
        // and left become lighter.
        top *= 1 + plate.Light * 0.17f * Step(11, 7, plate.Edge - crack);
        top = Vector3.Lerp(top, Dull, (0.1f + 0.5f * heat) * open * Step(26, 0, field.Edge - channel));
        var colour = Vector3.Lerp(top, Seam, Step(3.4f, 2, away) * 0.75f);
        colour = Vector3.Lerp(
            colour,
            Vector3.Lerp(Seam, Vector3.Lerp(Dull, Warm, heat), open),
            Step(crack + 0.7f, crack - 0.7f, plate.Edge)
        );
        // The second factor fades out channels narrower than 1.5, or a thin warm line would remain
        // where the channel is 0.
        colour = Vector3.Lerp(
            colour,
            Warm,
            Step(channel + 0.7f, channel - 0.7f, field.Edge) * Step(0, 1.5f, channel)
        );
        // Opens the core of wide channels so that what lies beneath shows: with a channel of 10,
        // crust is whole from 7.6 outward and gone below 6.2. Colours are multiplied by cover
        // because the bitmap is premultiplied.
        float cover = 1 - Step(channel - 2.4f, channel - 3.8f, field.Edge);
        (texel[0], texel[1], texel[2], texel[3]) = (
            Flat(colour.X * cover),
            Flat(colour.Y * cover),
            Flat(colour.Z * cover),
            (byte)(255 * cover)
        );
    }

    /// <summary>Rounds down to a multiple of 4.</summary>
    private static byte Flat(float tone) => (byte)(Math.Clamp((int)tone, 0, 255) & ~3);

    /// <summary>
    /// Besides its own kind's cells it draws lots with kind + 4, + 5 and + 9, so 0 and 20 take up
    /// 4, 5, 9, 24, 25 and 29. A new noise must avoid these, or it will follow the cells.
    /// </summary>
    private static (float Edge, float Light, float Lot) Nearest(Vector2 at, float width, int kind)
    {
        at /= width;
        int column = (int)MathF.Floor(at.X),
            row = (int)MathF.Floor(at.Y);
        Vector2 nearest = default;
        float least = float.MaxValue,
            lot = 0;
        for (int y = row - 1; y <= row + 1; y++)
        for (int x = column - 1; x <= column + 1; x++)
        {
            var middle = Middle(x, y, kind);
            float away = Vector2.DistanceSquared(middle, at);
            if (away < least)
                (least, nearest, lot) = (away, middle, Lot(x, y, kind + 9));
        }
        // The second pass looks two cells around, because the nearest middle may itself lie in a
        // neighbouring cell.
        float edge = float.MaxValue,
            light = 0;
        for (int y = row - 2; y <= row + 2; y++)
        for (int x = column - 2; x <= column + 2; x++)
        {
            var across = Middle(x, y, kind) - nearest;
            float apart = across.Length();
            if (apart < 0.001f)
                continue;
            across /= apart;
            // Distance to the line halfway between two middles: if they are 1 apart and the place
            // is 0.3 along, 0.2 is left, or 19.2 pixels at a width of 96.
            float away = apart / 2 - Vector2.Dot(at - nearest, across);
            if (away < edge)
                (edge, light) = (away, -(across.X + across.Y) * 0.7f);
        }
        return (edge * width, light, lot);
    }

    /// <summary>
    /// Keeping 0.1 away from the cell's sides leaves middles at least 0.2 apart, so the test for
    /// 0.001 in Nearest skips just the nearest one itself.
    /// </summary>
    private static Vector2 Middle(int x, int y, int kind) =>
        new(x + 0.1f + 0.8f * Lot(x, y, kind + 4), y + 0.1f + 0.8f * Lot(x, y, kind + 5));

    private static Vector2 Wobble(Vector2 at) =>
        new((Noise(at / 23, kind: 6) - 0.5f) * 11, (Noise(at / 23, kind: 7) - 0.5f) * 11);

    /// <summary>
    /// Eases from 0 to 1, and falls instead when from is larger: Step(11, 7, 9) is 0.5. The two
    /// ends must differ.
    /// </summary>
    private static float Step(float from, float to, float value)
    {
        float t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    private static float Noise(Vector2 at, int kind)
    {
        int x = (int)MathF.Floor(at.X),
            y = (int)MathF.Floor(at.Y);
        float across = Step(0, 1, at.X - x),
            down = Step(0, 1, at.Y - y);
        return float.Lerp(
            float.Lerp(Lot(x, y, kind), Lot(x + 1, y, kind), across),
            float.Lerp(Lot(x, y + 1, kind), Lot(x + 1, y + 1, kind), across),
            down
        );
    }

    /// <summary>Returns a random number from 0 to 1 that is always the same for a place and a kind.</summary>
    private static float Lot(int x, int y, int kind)
    {
        // Relies on uint arithmetic wrapping round, also for negative coordinates.
        uint lot = (uint)x * 73856093 ^ (uint)y * 19349663 ^ (uint)kind * 83492791;
        lot = (lot ^ lot >> 15) * 0x2c1b3c6d;
        lot = (lot ^ lot >> 12) * 0x297a2d39;
        // Keeps 24 bits, which a float holds exactly, so the result stays below 1.
        return ((lot ^ lot >> 15) & 0xffffff) / (float)0x1000000;
    }
}
