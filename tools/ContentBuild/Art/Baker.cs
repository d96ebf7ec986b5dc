/*
 * Turns SVG text into packed pictures and keeps them in the build's cache. Both Bake methods make
 * a key from their input and give Cached a function that draws when the cache asks for it. One
 * draws a single document, in a fixed box or trimmed by DrawAll; the other stacks layers. Draw
 * renders with Svg.Skia and sets the pivot to the drawing's point 0 0, in texels from the top
 * left.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace ContentBuild.Art;

internal static class Baker
{
    /// <summary>Most drawings reach no further than this from their pivot, in drawing units.</summary>
    private const int Near = 320;

    /// <summary>What lies further than this from a drawing's pivot is cut off. In drawing units.</summary>
    private const int Far = 2560;

    /// <summary>In texels; with this margin the edge of a trimmed picture stays smooth when it is turned.</summary>
    private const int Margin = 2;

    /// <summary>
    /// Width, height and the two pivot coordinates, 4 bytes each.
    /// </summary>
    private const int HeaderBytes = 4 * sizeof(int);

    /// <summary>
    /// Part of the cache key. It must change with the stored layout or the way of drawing, because
    /// the rest of the key covers only the input and old entries would still be found.
    /// </summary>
    private const string Format = "p1";

    /// <summary>Without a box the picture is trimmed.</summary>
    public static PackedPixels Bake(Cache cache, string document, Box? box, float scale) =>
        Cached(
            cache,
            Cache.Key(document, box is { } cut ? $"{cut} {scale}" : $"all {scale}"),
            () => box is { } exact ? Draw(document, exact, scale) : DrawAll(document, scale)
        );

    /// <summary>The first layer is the lowest.</summary>
    public static PackedPixels Bake(Cache cache, IReadOnlyList<string> layers, Box box) =>
        Cached(
            cache,
            Cache.Key([.. layers, $"{box}"]),
            () =>
            {
                // All layers share one box, so their texels match one to one. The list must not be
                // empty.
                var pixels = Draw(layers[0], box, scale: 1);
                foreach (string layer in layers.Skip(1))
                    pixels.Cover(Draw(layer, box, scale: 1));
                return pixels;
            }
        );

    private static PackedPixels Cached(Cache cache, string key, Func<Pixels> draw)
    {
        byte[] stored = cache.Get(
            $"{key}-{Format}",
            () =>
            {
                var made = draw().Pack();
                var bytes = new MemoryStream();
                using var writer = new BinaryWriter(bytes);
                writer.Write(made.Width);
                writer.Write(made.Height);
                writer.Write(made.Pivot.X);
                writer.Write(made.Pivot.Y);
                // Written without a length: all that follows the header is pixels.
                writer.Write(made.Bytes);
                return bytes.ToArray();
            }
        );
        var reader = new BinaryReader(new MemoryStream(stored));
        return new PackedPixels(
            reader.ReadInt32(),
            reader.ReadInt32(),
            new Vector2(reader.ReadSingle(), reader.ReadSingle()),
            stored[HeaderBytes..]
        );
    }

    /// <summary>Enlarges the drawn area until the whole drawing fits in.</summary>
    private static Pixels DrawAll(string document, float scale)
    {
        // Doubling gives 320, 640, 1280, 2560. It must hit Far exactly, or a drawing that never
        // fits would keep the loop running.
        for (int reach = Near; ; reach *= 2)
        {
            var drawn = Draw(document, new Box(-reach, -reach, 2 * reach, 2 * reach), scale);
            var trimmed = drawn.Trim(Margin);
            // The place of the trimmed picture in the drawn one. Pivots of 320 drawn and 322
            // trimmed give -2: the margin reaches past the edge, so the drawing may be cut and is
            // tried larger.
            var corner = drawn.Pivot - trimmed.Pivot;
            bool whole =
                corner.X >= 0
                && corner.Y >= 0
                && corner.X + trimmed.Width <= drawn.Width
                && corner.Y + trimmed.Height <= drawn.Height;
            if (whole || reach == Far)
                return trimmed;
        }
    }

    private static Pixels Draw(string document, Box box, float scale)
    {
        // The viewBox is computed back from these rounded sizes, so nothing is stretched: a width
        // of 10.5 at scale 1 gives 11 texels and a view of 11 units.
        int width = Math.Max(1, (int)MathF.Ceiling(box.Width * scale)),
            height = Math.Max(1, (int)MathF.Ceiling(box.Height * scale));
        using var source = new SKSvg();
        var picture =
            source.FromSvg(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"""
                    <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="{box.X} {box.Y} {width
                        / scale} {height / scale}" width="{width}" height="{height}">{document}</svg>
                    """
                )
            ) ?? throw new InvalidDataException("the drawing can't be read");
        using var bitmap = new SKBitmap(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.DrawPicture(picture);
        canvas.Flush();
        return Pixels.FromBytes(width, height, new Vector2(-box.X, -box.Y) * scale, bitmap.GetPixelSpan());
    }
}
