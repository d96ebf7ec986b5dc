using System.Globalization;
using System.Text;
using FontStashSharp.Interfaces;
using FontStashSharp.Rasterizers.StbTrueTypeSharp;

namespace Engine;

/// <summary>One typeface.</summary>
/// <remarks>Rare characters come from a second font. A character that the second font lacks, too, is shown as a box.</remarks>
public sealed class Font
{
    private const char Box = '□';

    private const float Measure = 2000;

    private readonly IFontSource _source;
    private readonly float _sizeOfEm;
    private readonly Dictionary<int, float> _advances = [];
    private readonly Lazy<Font>? _rare;
    private readonly float _rareInk;

    /// <param name="rareInk">How much thicker the second font's letters are drawn, as a share of the font size.</param>
    public Font(byte[] file, Lazy<Font>? rare = null, float rareInk = 0)
    {
        (_rare, _rareInk) = (rare, rareInk);
        _source = new StbTrueTypeSharpLoader(new StbTrueTypeSharpSettings()).Load(file);
        _source.GetGlyphMetrics(Glyph('一'), Measure, out int em, out _, out _, out _, out _);
        _sizeOfEm = Measure / em;
    }

    /// <summary>The width that a character takes in its line, as a share of the font size.</summary>
    public float Advance(int character)
    {
        if (_advances.TryGetValue(character, out float known))
            return known;
        if (IsRare(character))
            return _advances[character] = _rare!.Value.Advance(character);
        _source.GetGlyphMetrics(Glyph(character), Measure, out int advance, out _, out _, out _, out _);
        return _advances[character] = advance * _sizeOfEm / Measure;
    }

    public bool Has(int character) => IsOwn(character) || IsRare(character);

    private bool IsOwn(int character) => _source.GetGlyphId(character) is > 0;

    private bool IsRare(int character) =>
        _rare != null && IsVisible(character) && !IsOwn(character) && _rare.Value.IsOwn(character);

    private static bool IsVisible(int character) =>
        Rune.IsValid(character)
        && Rune.GetUnicodeCategory(new(character))
            is not (
                UnicodeCategory.Control
                or UnicodeCategory.Format
                or UnicodeCategory.SpaceSeparator
                or UnicodeCategory.NonSpacingMark
            );

    /// <summary>Draws a character <paramref name="size"/> pixels high as coverage from 0 to 255.</summary>
    public GlyphBitmap Draw(int character, float size, float outlineWidth)
    {
        if (IsRare(character))
            return _rare!.Value.Draw(character, size, outlineWidth + size * _rareInk);
        int glyph = Glyph(character);
        float height = size * _sizeOfEm;
        _source.GetGlyphMetrics(
            glyph,
            height,
            out _,
            out int left,
            out int top,
            out int right,
            out int bottom
        );
        int width = right - left,
            rows = bottom - top;
        if (width <= 0 || rows <= 0)
            return default;
        byte[] coverage = new byte[width * rows];
        _source.RasterizeGlyphBitmap(glyph, height, coverage, startIndex: 0, width, rows, outStride: width);
        return new GlyphBitmap(width, rows, left, top, coverage).Widen(outlineWidth);
    }

    private int Glyph(int character) =>
        _source.GetGlyphId(IsVisible(character) && !IsOwn(character) ? Box : character) ?? 0;
}

/// <summary>
/// The picture of a character. Left and Top are the distances from the character's place on the base line to the
/// picture's upper left corner.
/// </summary>
public readonly record struct GlyphBitmap(int Width, int Height, int Left, int Top, byte[] Coverage)
{
    public GlyphBitmap Widen(float radius)
    {
        if (radius <= 0)
            return this;
        int edge = (int)MathF.Floor(radius + 1),
            width = Width + 2 * edge,
            height = Height + 2 * edge;
        byte[] wide = new byte[width * height];
        for (int dy = -edge; dy <= edge; dy++)
        for (int dx = -edge; dx <= edge; dx++)
        {
            int strength = (int)(Math.Clamp(radius + 1 - MathF.Sqrt(dx * dx + dy * dy), 0, 1) * 256);
            if (strength > 0)
                Stamp(wide, width, edge + dx, edge + dy, strength);
        }
        return new GlyphBitmap(width, height, Left - edge, Top - edge, wide);
    }

    /// <summary>Where shapes overlap, the stronger coverage counts.</summary>
    /// <param name="strength">256 leaves the shape as it is.</param>
    private void Stamp(byte[] picture, int width, int left, int top, int strength)
    {
        for (int y = 0; y < Height; y++)
        {
            int from = y * Width,
                to = (y + top) * width + left;
            for (int x = 0; x < Width; x++, from++, to++)
            {
                byte value = (byte)(Coverage[from] * strength >> 8);
                if (value > picture[to])
                    picture[to] = value;
            }
        }
    }
}
