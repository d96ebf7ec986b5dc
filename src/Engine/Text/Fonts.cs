/*
 * Turns laid-out text into textured quads on a QuadBatch, and loads fonts when a face is first
 * asked for. A string goes through a shared scratch TextBlock, then takes the same path as a
 * finished block: each character is looked up in the glyph page, rasterised by its Font on a miss,
 * and placed by a Pen. Loaded fonts are shared by all instances through a static dictionary, while
 * the glyph page and the scratch block belong to one instance. Plain rectangles use a white spot
 * of the same page.
 */
using System.Collections.Concurrent;

namespace Engine;

/// <summary>The game's typefaces.</summary>
public sealed class Fonts(string contentFolder)
{
    /// <summary>
    /// Indexed by the numeric value of Face, so the order here has to follow that enum.
    /// </summary>
    private static readonly string[] Files = ["NotoSansSC-Bold.otf", "NotoSansSC-Black.otf"];

    /// <summary>The font with characters that players may type but the game itself never uses.</summary>
    public const string RareFile = "NotoSansSC-Rare.otf";
    /// <summary>
    /// A share of the font size: at 50 pixels, rare characters in the black face get 1 pixel more
    /// outline radius.
    /// </summary>
    private const float InkFromBoldToBlack = 0.02f;

    /// <summary>How far the dark outline lies below its letter, as a share of the outline's width.</summary>
    private const float InkLower = 0.35f;

    private const float UnderlineBelow = 0.12f,
        UnderlineHeight = 0.06f;

    /// <summary>
    /// Keyed by path. Both faces reach the rare font through here as well, so its file isn't kept
    /// in memory once per face.
    /// </summary>
    private static readonly ConcurrentDictionary<string, Font> Read = [];

    private readonly Font?[] _fonts = new Font?[Files.Length];
    /// <summary>
    /// Each Measure, and each Draw of a string, overwrites this block, so its content holds just
    /// until the next such call.
    /// </summary>
    private readonly TextBlock _scratch = new();
    private readonly GlyphPage _glyphs = new();

    public Font this[Face face] => _fonts[(int)face] ??= Load(face);

    private Font Load(Face face) =>
        Read.GetOrAdd(
            PathOf(Files[(int)face]),
            file => new Font(
                File.ReadAllBytes(file),
                new(() => Rare(PathOf(RareFile))),
                rareInk: face == Face.Black ? InkFromBoldToBlack : 0
            )
        );

    private string PathOf(string file) => Path.Combine(contentFolder, "fonts", file);

    private static Font Rare(string path) =>
        Read.GetOrAdd(path, static file => new Font(File.ReadAllBytes(file)));

    public int GlyphsMade => _glyphs.Made;

    public Vector2 Measure(string text, TextStyle style, float width = 0, int mostLines = 0)
    {
        _scratch.Set(this, text, style, Align.Left, width, mostLines);
        return _scratch.Size;
    }

    /// <summary>Lays out the text at each call.</summary>
    public void Draw(
        QuadBatch batch,
        string text,
        TextStyle style,
        in Matrix3x2 place,
        Colour colour,
        float pixelsInUnit,
        Align align = Align.Middle
    )
    {
        _scratch.Set(this, text, style, align);
        Draw(batch, _scratch, place, colour, pixelsInUnit);
    }

    /// <summary><paramref name="place"/> leads from text units (y down) to the space of the batch's view.</summary>
    /// <param name="pixelsInUnit">The scale for which glyphs are made.</param>
    /// <param name="palette">Null leaves the colours as they are.</param>
    public void Draw(
        QuadBatch batch,
        TextBlock block,
        in Matrix3x2 place,
        Colour colour,
        float pixelsInUnit,
        TextPalette? palette = null
    )
    {
        if (colour.A <= 0 || !batch.Pictures.UseGlyphs())
            return;
        // The left matrix applies first: text units go through place, then through the batch's
        // view.
        var pen = new Pen(batch, place * batch.View, pixelsInUnit);
        var style = block.Style;
        // An outline of up to a quarter pixel is rounded to 0 and left out: 0.2 * 2 = 0.4 rounds
        // to 0.
        float size = Quantise(style.Size * pixelsInUnit),
            ink = Quantise(style.OutlineWidth * pixelsInUnit);
        // The outlines get a pass of their own before the letters; in a single pass, a character's
        // outline would cover part of the letter before it.
        if (ink > 0)
            foreach (ref readonly var c in block.Span)
                if (Glyph(batch, style.Face, c.Character, size, ink) is { IsEmpty: false } glyph)
                    pen.Draw(
                        glyph,
                        new(c.X, c.Y + style.OutlineWidth * InkLower),
                        TextStyle.InkColour.Fade(colour.A),
                        c.Look.Italic
                    );
        foreach (ref readonly var c in block.Span)
        {
            // A marked colour replaces the block's colour but still fades with it: alpha 0.5 in a
            // block at 0.5 gives 0.25.
            var own = c.Look.Colour is { } marked ? marked with { A = marked.A * colour.A } : colour;
            own = palette?.OnDark(own) ?? own;
            if (Glyph(batch, style.Face, c.Character, size, outlineWidth: 0) is { IsEmpty: false } glyph)
                pen.Draw(glyph, new(c.X, c.Y), own, c.Look.Italic);
            // Stands outside the glyph check, so that spaces are underlined too. The added spacing
            // closes the gap to the next character's line.
            if (c.Look.Underlined)
                pen.Fill(
                    _glyphs.White(batch),
                    new(c.X, c.Y + style.Size * UnderlineBelow),
                    new(c.Width + style.Spacing, style.Size * UnderlineHeight),
                    own
                );
        }
    }

    /// <summary>In the units of the batch's view.</summary>
    public void Fill(QuadBatch batch, Vector2 low, Vector2 size, in Matrix3x2 place, Colour colour)
    {
        if (batch.Pictures.UseGlyphs())
            new Pen(batch, place * batch.View, glyphScale: 1).Fill(_glyphs.White(batch), low, size, colour);
    }

    /// <summary>In pixels.</summary>
    public void Fill(QuadBatch batch, Colour colour, Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        if (!batch.Pictures.UseGlyphs())
            return;
        // Both texture corners are this one point, so the quad gets a single even colour.
        var white = _glyphs.White(batch);
        batch.Quad(a, b, c, d, white, white, colour);
    }

    /// <summary>Half pixels are fine enough, and keep the number of different glyphs small.</summary>
    private static float Quantise(float pixels) => MathF.Round(pixels * 2) / 2;

    /// <summary>
    /// Sizes are in pixels and part of the key, so callers quantise them first; otherwise a slow
    /// zoom would add new glyphs at each step.
    /// </summary>
    private GlyphPage.Entry Glyph(QuadBatch batch, Face face, int character, float size, float outlineWidth) =>
        _glyphs.Find(new(face, character, size, outlineWidth))
        ?? _glyphs.Add(
            batch,
            new(face, character, size, outlineWidth),
            this[face].Draw(character, size, outlineWidth)
        );

    /// <summary>Draws glyphs onto the target.</summary>
    private readonly struct Pen(QuadBatch batch, Matrix3x2 view, float glyphScale)
    {
        private const float Slant = 0.2f;

        /// <summary>
        /// True when the view neither turns nor skews and its scale is within 1% of the glyphs'
        /// scale: 2.01 against 2 passes, 2.1 doesn't. Bitmaps are then drawn pixel for pixel from a
        /// rounded origin, which keeps them sharp.
        /// </summary>
        private readonly bool _exact =
            view.M12 == 0
            && view.M21 == 0
            && MathF.Abs(view.M11 / glyphScale - 1) < 0.01f
            && MathF.Abs(view.M22 / glyphScale - 1) < 0.01f;

        public void Draw(in GlyphPage.Entry glyph, Vector2 at, Colour colour, bool italic)
        {
            var origin = Vector2.Transform(at, view);
            Vector2 right = Vector2.UnitX,
                down = Vector2.UnitY;
            if (_exact)
                origin = new(MathF.Round(origin.X), MathF.Round(origin.Y));
            else
                (right, down) = (
                    new Vector2(view.M11, view.M12) / glyphScale,
                    new Vector2(view.M21, view.M22) / glyphScale
                );
            // Top is negative above the base line, so a corner 20 pixels up moves 4 to the right,
            // while the base line stays in place.
            if (italic)
                down -= right * Slant;
            var a = origin + right * glyph.Left + down * glyph.Top;
            var b = a + right * glyph.Width;
            batch.Quad(a, b, b + down * glyph.Height, a + down * glyph.Height, glyph.From, glyph.To, colour);
        }

        public void Fill(Vector2 texel, Vector2 low, Vector2 size, Colour colour)
        {
            // "with" binds tighter than "+", so b is low moved by the width alone, and d by the
            // height alone.
            Vector2 a = Vector2.Transform(low, view),
                b = Vector2.Transform(low + size with { Y = 0 }, view),
                c = Vector2.Transform(low + size, view),
                d = Vector2.Transform(low + size with { X = 0 }, view);
            batch.Quad(a, b, c, d, texel, texel, colour);
        }
    }
}
