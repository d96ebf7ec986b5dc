/*
 * Copies a layout element's attributes onto a label, with a default for each one that is absent.
 */
using System.Globalization;

namespace Engine;

/// <summary>Reads the text of a label and its style from the attributes of a layout element.</summary>
internal static class LabelWords
{
    public static void Write(Label label, LayoutElement words)
    {
        var font = (words["font"] ?? "Bold 14").AsSpan();
        // "Bold 14" is cut at 4, into the face "Bold" and the size 14; a value without a space
        // makes the slice below throw.
        int cut = font.IndexOf(' ');
        label.Style = new(
            Enum.Parse<Face>(font[..cut]),
            float.Parse(font[(cut + 1)..], CultureInfo.InvariantCulture),
            OutlineWidth: words.Number("ink", otherwise: 0),
            Spacing: words.Number("spacing", otherwise: 0),
            LineHeight: words.Number("lead", otherwise: 1.5f)
        );
        label.Align = words.Choice("align", Align.Middle);
        label.TwoCharacterSpacing = words.Number("pairspacing", otherwise: 0);
        label.MostLines = (int)words.Number("lines", otherwise: 1);
        label.Tint = words.Colour("colour", Colour.Parse("FFF3DC"));
        // Set last, because the setter of Text measures at once, with the style, alignment and
        // line limit given above.
        label.Text = (words["text"] ?? "").Replace("\\n", "\n");
    }
}
