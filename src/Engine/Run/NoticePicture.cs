/*
 * Draws a text, broken into lines, and a button below it into one array of fixed width, with no
 * graphics device involved. The constructor does all the work: it breaks the text, derives the
 * height from the number of lines, fills the background, then writes the letters over it and packs
 * the colours into integers. The position of the button is kept, so that IsOnKey tests the same
 * rectangle that was painted.
 */
using System.Text;

namespace Engine;

/// <summary>Draws a text and a button below it into an array of pixels.</summary>
internal sealed class NoticePicture
{
    public const int Width = 640;

    private const int Edge = 32,
        TextSize = 18,
        LineHeight = 28,
        BaseLine = 21,
        KeyWidth = 120,
        KeyLeft = (Width - KeyWidth) / 2,
        KeyHeight = 36;

    private static readonly Colour Ground = Colour.FromBytes(28, 26, 23),
        Letters = Colour.FromBytes(238, 226, 200),
        Key = Colour.FromBytes(196, 84, 28);

    private readonly Font _font;
    private readonly Colour[] _pixels;
    private readonly int _keyAt;

    public int Height { get; }

    /// <summary>Row by row: each number has red, green and blue in its lower bytes.</summary>
    public int[] Pixels { get; }

    public NoticePicture(string text, string key, Font font)
    {
        _font = font;
        string[] lines = [.. text.Split('\n').SelectMany(Break)];
        // With three lines the button starts at 32 + 3 * 28 + 16 = 132, and the height is 132 + 36
        // + 32 = 200.
        _keyAt = Edge + lines.Length * LineHeight + Edge / 2;
        Height = _keyAt + KeyHeight + Edge;
        _pixels = new Colour[Width * Height];
        _pixels.AsSpan().Fill(Ground);
        for (int i = 0; i < lines.Length; i++)
            Write(lines[i], Edge, Edge + i * LineHeight);
        for (int y = _keyAt; y < _keyAt + KeyHeight; y++)
            _pixels.AsSpan(y * Width + KeyLeft, KeyWidth).Fill(Key);
        Write(key, (Width - WidthOf(key)) / 2, _keyAt + (KeyHeight - LineHeight) / 2);
        Pixels = Array.ConvertAll(
            _pixels,
            pixel => (int)(pixel.R * 255) << 16 | (int)(pixel.G * 255) << 8 | (int)(pixel.B * 255)
        );
    }

    public bool IsOnKey(int x, int y) =>
        x >= KeyLeft && x < KeyLeft + KeyWidth && y >= _keyAt && y < _keyAt + KeyHeight;

    /// <summary>Breaks a text into lines at any character.</summary>
    private IEnumerable<string> Break(string text)
    {
        var line = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
        {
            // The width is tested with the next character included, so a line is given out before
            // it would exceed 640 - 2 * 32 = 576 pixels.
            if (WidthOf($"{line}{rune}") > Width - 2 * Edge)
            {
                yield return line.ToString();
                line.Clear();
            }
            line.Append(rune);
        }
        // An empty text still gives one empty line, which keeps blank lines in the notice.
        yield return line.ToString();
    }

    private float WidthOf(string text) =>
        text.EnumerateRunes().Sum(rune => _font.Advance(rune.Value)) * TextSize;

    private void Write(string text, float x, int top)
    {
        foreach (var rune in text.EnumerateRunes())
        {
            var glyph = _font.Draw(rune.Value, TextSize, outlineWidth: 0);
            int corner = (top + BaseLine + glyph.Top) * Width + (int)x + glyph.Left;
            // The index runs through the glyph row by row: at a width of 10, i = 23 is row 2,
            // column 3. A glyph without pixels skips the loop, and so the division by its width.
            for (int i = 0; i < glyph.Width * glyph.Height; i++)
            {
                ref var pixel = ref _pixels[corner + i / glyph.Width * Width + i % glyph.Width];
                pixel = Colour.Lerp(pixel, Letters, glyph.Coverage[i] / 255f);
            }
            x += _font.Advance(rune.Value) * TextSize;
        }
    }
}
