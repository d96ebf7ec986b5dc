/*
 * Copies equally sized pictures into a grid on one black sheet and writes each name in the strip
 * above its picture. The first picture sets the cell size for the whole sheet, so the list must
 * hold at least one.
 */
namespace Engine;

/// <summary>Lays pictures of one size side by side, each with its name above.</summary>
internal static class ContactSheet
{
    /// <summary>
    /// The base line lies 19 texels down the 26-texel name strip, which leaves 7 for letters that
    /// reach below it.
    /// </summary>
    private const int Gap = 6,
        NameHeight = 26,
        BaseLine = 19,
        NameSize = 18;
    private const uint Black = 0xFF000000,
        OneGrey = 0x010101;

    public static Pixels Of(IReadOnlyList<(string Name, Pixels Picture)> all, int columns, Font font)
    {
        // Rounds up, so 7 pictures in 3 columns get (7 + 2) / 3 = 3 rows.
        int cellWidth = all[0].Picture.Width + Gap,
            cellHeight = all[0].Picture.Height + NameHeight,
            rows = (all.Count + columns - 1) / columns;
        var sheet = new Pixels(
            columns * cellWidth,
            rows * cellHeight,
            Pivot: default,
            new uint[columns * cellWidth * rows * cellHeight]
        );
        Array.Fill(sheet.Texels, Black);
        foreach (var (i, (name, picture)) in all.Index())
        {
            int left = i % columns * cellWidth,
                top = i / columns * cellHeight;
            Write(sheet, name, font, left + Gap, top + BaseLine);
            for (int y = 0; y < picture.Height; y++)
                Array.Copy(
                    picture.Texels,
                    y * picture.Width,
                    sheet.Texels,
                    (top + NameHeight + y) * sheet.Width + left,
                    picture.Width
                );
        }
        return sheet;
    }

    private static void Write(Pixels sheet, string text, Font font, float left, int baseLine)
    {
        foreach (char letter in text)
        {
            var glyph = font.Draw(letter, NameSize, outlineWidth: 0);
            for (int y = 0; y < glyph.Height; y++)
            for (int x = 0; x < glyph.Width; x++)
            {
                // The pen position keeps its fraction between letters and is cut to whole texels
                // only here, so rounding errors don't add up.
                int column = (int)left + glyph.Left + x,
                    row = baseLine + glyph.Top + y;
                // Without the column check, a long name would continue at the left edge one row
                // down. Multiplying copies the coverage into all three colours: 0x80 becomes
                // 0x808080.
                if (column < sheet.Width && row >= 0)
                    sheet.Texels[row * sheet.Width + column] |= glyph.Coverage[y * glyph.Width + x] * OneGrey;
            }
            left += font.Advance(letter) * NameSize;
        }
    }
}
