/*
 * Glyphs are packed left to right in rows, and a dictionary remembers where each one lies, in
 * parts of the page's size. A caller looks a glyph up with Find, and on null hands its bitmap to
 * Add, which writes it and returns its entry. Prepare starts afresh when the batch has another
 * page texture. Clear forgets all glyphs at once, so an entry must not be kept beyond a later Add.
 */
using System.Buffers;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>
/// Keeps the pictures of characters at the top of the first page of pictures. When that region is full, it
/// is emptied, and the characters that are still shown are drawn again.
/// </summary>
internal sealed class GlyphPage
{
    /// <summary>Glyphs begin at multiples of this many pixels.</summary>
    private const int Cell = 4;
    /// <summary>
    /// At the third level a cell of 4 texels is 1 texel, so glyph corners still fall on whole
    /// texels.
    /// </summary>
    private const int Levels = 3;

    public readonly record struct Name(Face Face, int Character, float Size, float OutlineWidth);

    public readonly record struct Entry(int Width, int Height, int Left, int Top, Vector2 From, Vector2 To)
    {
        public bool IsEmpty => Width == 0;
    }

    private readonly Dictionary<Name, Entry> _known = new(1000);
    private Texture2D? _page;
    private int _x,
        _y,
        _rowHeight;

    public int Made { get; private set; }

    /// <summary>
    /// Null means not yet added; a glyph without pixels gives an entry that IsEmpty.
    /// </summary>
    public Entry? Find(Name name) => _known.TryGetValue(name, out var entry) ? entry : null;

    /// <summary>A place of the page that is all white, with which areas can be filled.</summary>
    public Vector2 White(QuadBatch batch)
    {
        Prepare(batch);
        // The middle of the 8 by 8 white square that Clear writes, so that blending with
        // neighbouring texels still gives white.
        return new Vector2(Cell) / new Vector2(_page!.Width, _page.Height);
    }

    public Entry Add(QuadBatch batch, Name name, GlyphBitmap glyph)
    {
        Prepare(batch);
        Made++;
        if (glyph.Width == 0)
            return _known[name] = default;
        // Rounds up to whole cells with at least 2 empty texels after the glyph: 6 becomes 8, and
        // 7 becomes 12.
        int width = (glyph.Width + 1) / Cell * Cell + Cell,
            height = (glyph.Height + 1) / Cell * Cell + Cell;
        if (_x + width > _page!.Width)
            (_x, _y, _rowHeight) = (0, _y + _rowHeight, 0);
        if (_y + height > Pictures.GlyphStripHeight)
        {
            batch.Flush(); // the quads that wait in the batch still show the old glyphs
            Clear();
        }
        Write(_x, _y, width, height, glyph);
        var scale = new Vector2(_page.Width, _page.Height);
        var from = new Vector2(_x, _y) / scale;
        var entry = new Entry(
            glyph.Width,
            glyph.Height,
            glyph.Left,
            glyph.Top,
            from,
            from + new Vector2(glyph.Width, glyph.Height) / scale
        );
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return _known[name] = entry;
    }

    private void Prepare(QuadBatch batch)
    {
        if (_page == batch.Pictures.Page)
            return;
        _page = batch.Pictures.Page!;
        Clear();
    }

    private void Clear()
    {
        _known.Clear();
        (_x, _y, _rowHeight) = (0, 0, 0);
        byte[] white = new byte[4 * Cell * Cell];
        Array.Fill(white, (byte)255);
        Write(x: 0, y: 0, 2 * Cell, 2 * Cell, new GlyphBitmap(2 * Cell, 2 * Cell, Left: 0, Top: 0, white));
        (_x, _rowHeight) = (2 * Cell, 2 * Cell);
    }

    private void Write(int x, int y, int width, int height, GlyphBitmap glyph)
    {
        uint[] texels = ArrayPool<uint>.Shared.Rent(width * height),
            half = ArrayPool<uint>.Shared.Rent(width * height);
        // Rented arrays hold old data, and the margin around the glyph must be transparent.
        Array.Clear(texels);
        // The multiplication copies the coverage into all four channels: 0x80 becomes 0x80808080,
        // a premultiplied white.
        for (int row = 0; row < glyph.Height; row++)
        for (int column = 0; column < glyph.Width; column++)
            texels[row * width + column] = glyph.Coverage[row * glyph.Width + column] * 0x01010101u;
        for (int level = 0; level < Math.Min(Levels, _page!.LevelCount); level++)
        {
            _page.SetData(
                level,
                new Xna.Rectangle(x >> level, y >> level, width, height),
                texels,
                0,
                width * height
            );
            if (width < 2 || height < 2)
                break;
            // The arrays swap roles, so each level is made from the one before: 12 texels, then 6,
            // then 3.
            Mips.Half(texels.AsSpan(0, width * height), width, half.AsSpan(0, width / 2 * (height / 2)));
            (texels, half, width, height) = (half, texels, width / 2, height / 2);
        }
        ArrayPool<uint>.Shared.Return(texels);
        ArrayPool<uint>.Shared.Return(half);
    }
}
