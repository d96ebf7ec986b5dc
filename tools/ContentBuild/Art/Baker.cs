using System.Globalization;
using Engine.Drawing;
using SkiaSharp;
using Svg.Skia;

namespace ContentBuild.Art;

/// <summary>Draws SVG documents into texels.</summary>
internal static class Baker
{
    /// <summary>No drawing reaches further from its pivot.</summary>
    private const int Reach = 640;

    /// <summary>Empty texels around a trimmed picture, so that its edge stays smooth when it is turned.</summary>
    private const int Margin = 2;

    /// <summary>Draws a document, or takes it from the cache. Without a box the result is trimmed.</summary>
    public static PackedPixels Bake(Cache cache, string document, Box? box, float scale)
    {
        var whole = box ?? new Box(-Reach, -Reach, 2 * Reach, 2 * Reach);
        return Cached(cache, Cache.Key(document, $"{box} {scale}"), () =>
        {
            var pixels = Draw(document, whole, scale);
            return box == null ? pixels.Trim(Margin) : pixels;
        });
    }

    /// <summary>Draws several documents of the same box over each other, the first lowest.</summary>
    public static PackedPixels Bake(Cache cache, IReadOnlyList<string> layers, Box box)
        => Cached(cache, Cache.Key([.. layers, $"{box}"]), () =>
        {
            var pixels = Draw(layers[0], box, 1);
            foreach (string layer in layers.Skip(1)) pixels.Cover(Draw(layer, box, 1));
            return pixels;
        });

    private static PackedPixels Cached(Cache cache, string key, Func<Pixels> draw)
    {
        byte[] stored = cache.Get($"{key}-p1", () =>
        {
            var made = draw().Pack();
            var bytes = new MemoryStream();
            using var writer = new BinaryWriter(bytes);
            writer.Write(made.Width);
            writer.Write(made.Height);
            writer.Write(made.PivotX);
            writer.Write(made.PivotY);
            writer.Write(made.Zlib);
            return bytes.ToArray();
        });
        var reader = new BinaryReader(new MemoryStream(stored));
        return new PackedPixels(reader.ReadInt32(), reader.ReadInt32(), reader.ReadSingle(), reader.ReadSingle(), stored[16..]);
    }

    private static Pixels Draw(string document, Box box, float scale)
    {
        int width = Math.Max(1, (int)MathF.Ceiling(box.Width * scale)), height = Math.Max(1, (int)MathF.Ceiling(box.Height * scale));
        using var source = new SKSvg();
        var picture = source.FromSvg(string.Create(CultureInfo.InvariantCulture, $"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="{box.X} {box.Y} {width / scale} {height / scale}" width="{width}" height="{height}">{document}</svg>
            """)) ?? throw new InvalidDataException("the drawing can't be read");
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.DrawPicture(picture);
        canvas.Flush();
        return new Pixels(width, height, -box.X * scale, -box.Y * scale, bitmap.GetPixelSpan().ToArray());
    }
}
