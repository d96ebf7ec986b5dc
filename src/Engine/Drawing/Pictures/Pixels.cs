using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A finished picture in memory: premultiplied RGBA texels, and the place of its pivot among them.</summary>
public sealed record Pixels(int Width, int Height, Vector2 Pivot, uint[] Texels)
{
    /// <summary>The texels as bytes: red, green, blue, alpha.</summary>
    public Span<byte> Rgba => MemoryMarshal.AsBytes(Texels.AsSpan());

    public static Pixels FromBytes(int width, int height, Vector2 pivot, ReadOnlySpan<byte> rgba) =>
        new(width, height, pivot, MemoryMarshal.Cast<byte, uint>(rgba).ToArray());

    public PackedPixels Pack()
    {
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            zlib.Write(Rgba);
        return new PackedPixels(Width, Height, Pivot, packed.ToArray());
    }

    /// <summary>Packs a picture that will be unpacked in the background.</summary>
    /// <param name="tolerance">How much each channel may differ afterwards, out of 255.</param>
    public PackedPixels PackSmall(int tolerance = 0) =>
        new(Width, Height, Pivot, TexelCoder.Pack(this, tolerance));

    /// <summary>
    /// The part of the picture that isn't empty, with <paramref name="margin"/> empty texels around it.
    /// </summary>
    public Pixels Trim(int margin)
    {
        int left = Width,
            top = -1,
            right = -1,
            bottom = -1;
        for (int y = 0; y < Height; y++)
        {
            var row = Texels.AsSpan(y * Width, Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            if (top < 0)
                top = y;
            bottom = y;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
        }
        return top < 0
            ? new Pixels(Width: 1, Height: 1, Pivot: default, [0])
            : Cut(left - margin, top - margin, right - left + 1 + 2 * margin, bottom - top + 1 + 2 * margin);
    }

    /// <summary>A rectangle of the picture. It may reach over the edges.</summary>
    public Pixels Cut(int x, int y, int width, int height)
    {
        var cut = new uint[width * height];
        int left = Math.Max(x, 0),
            right = Math.Min(x + width, Width);
        for (int row = Math.Max(y, 0); row < Math.Min(y + height, Height); row++)
            Texels.AsSpan(row * Width + left, right - left).CopyTo(cut.AsSpan((row - y) * width + left - x));
        return new Pixels(width, height, Pivot - new Vector2(x, y), cut);
    }

    public Pixels Half()
    {
        var half = new uint[Width / 2 * (Height / 2)];
        Mips.Half(Texels, Width, half);
        return new Pixels(Width / 2, Height / 2, Pivot / 2, half);
    }

    /// <summary>Lays another picture of the same size over this one.</summary>
    public void Cover(Pixels top) => Cover(Texels, top.Texels);

    /// <summary>Lays texels over the same number of texels below.</summary>
    internal static void Cover(Span<uint> below, ReadOnlySpan<uint> above)
    {
        var under = MemoryMarshal.AsBytes(below);
        var over = MemoryMarshal.AsBytes(above);
        for (int i = 0; i < under.Length; i += 4)
        {
            int rest = 255 - over[i + 3];
            if (rest == 255)
                continue;
            for (int c = i; c < i + 4; c++)
                under[c] = (byte)(over[c] + (under[c] * rest + 127) / 255);
        }
    }
}

/// <summary>A picture as files store it: compressed with zlib, which loads several times faster than PNG, or by <see cref="TexelCoder"/>.</summary>
public sealed record PackedPixels(int Width, int Height, Vector2 Pivot, byte[] Bytes)
{
    public Pixels Unpack()
    {
        var texels = new uint[Width * Height];
        Unpack(texels, start: 0, stride: Width);
        return new Pixels(Width, Height, Pivot, texels);
    }

    /// <summary>
    /// Unpacks the texels into a larger picture whose rows are <paramref name="stride"/> texels long.
    /// </summary>
    public void Unpack(uint[] to, int start, int stride)
    {
        if (Bytes[0] == TexelCoder.Mark)
        {
            TexelCoder.Unpack(Bytes, to, start, stride, Width, Height);
            return;
        }
        using var zlib = new ZLibStream(new MemoryStream(Bytes), CompressionMode.Decompress);
        for (int y = 0; y < Height; y++)
            zlib.ReadExactly(MemoryMarshal.AsBytes(to.AsSpan(start + y * stride, Width)));
    }
}
