using System.IO.Compression;

namespace Engine.Drawing;

/// <summary>A finished picture in memory: premultiplied RGBA texels and the place of its pivot in them.</summary>
public sealed record Pixels(int Width, int Height, float PivotX, float PivotY, byte[] Rgba)
{
    public PackedPixels Pack()
    {
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true)) zlib.Write(Rgba);
        return new PackedPixels(Width, Height, PivotX, PivotY, packed.ToArray());
    }

    /// <summary>The part that isn't empty with <paramref name="margin"/> empty texels around it; an empty picture becomes one texel.</summary>
    public Pixels Trim(int margin)
    {
        int left = Width, top = -1, right = -1, bottom = -1;
        for (int y = 0; y < Height; y++)
        {
            var row = Row(y);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            if (top < 0) top = y;
            bottom = y;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
        }
        return top < 0 ? new Pixels(1, 1, 0, 0, new byte[4])
            : Cut(left - margin, top - margin, right - left + 1 + 2 * margin, bottom - top + 1 + 2 * margin);
    }

    /// <summary>A rectangle of the picture, which may reach over its edges.</summary>
    public Pixels Cut(int x, int y, int width, int height)
    {
        var cut = new byte[width * height * 4];
        int left = Math.Max(x, 0), right = Math.Min(x + width, Width);
        for (int row = Math.Max(y, 0); row < Math.Min(y + height, Height); row++)
            Rgba.AsSpan((row * Width + left) * 4, (right - left) * 4).CopyTo(cut.AsSpan(((row - y) * width + left - x) * 4));
        return new Pixels(width, height, PivotX - x, PivotY - y, cut);
    }

    /// <summary>The picture at half its size, each texel the mean of four.</summary>
    public Pixels Half()
    {
        int width = Math.Max(1, Width / 2), height = Math.Max(1, Height / 2);
        return new Pixels(width, height, PivotX / 2, PivotY / 2, Mips.Half(Rgba, Width, Height));
    }

    /// <summary>Lays another picture of the same size over this one.</summary>
    public void Cover(Pixels top)
    {
        for (int i = 0; i < Rgba.Length; i += 4)
        {
            int rest = 255 - top.Rgba[i + 3];
            if (rest == 255) continue;
            for (int c = i; c < i + 4; c++) Rgba[c] = (byte)(top.Rgba[c] + (Rgba[c] * rest + 127) / 255);
        }
    }

    private ReadOnlySpan<uint> Row(int y) => System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(Rgba.AsSpan(y * Width * 4, Width * 4));
}

/// <summary>A picture as files keep it: its texels compressed with zlib, which loads several times faster than PNG.</summary>
public sealed record PackedPixels(int Width, int Height, float PivotX, float PivotY, byte[] Zlib)
{
    public Pixels Unpack()
    {
        var rgba = new byte[Width * Height * 4];
        using var zlib = new ZLibStream(new MemoryStream(Zlib), CompressionMode.Decompress);
        zlib.ReadExactly(rgba);
        return new Pixels(Width, Height, PivotX, PivotY, rgba);
    }
}
