using System.Globalization;
using System.Text.RegularExpressions;

namespace EmberWilds;

/// <summary>
/// Prepares the texts of mails to be shown. A text may colour its words; any other markup in it is shown as plain
/// text.
/// </summary>
public static partial class MailText
{
    private static readonly Colour Ink = Colour.Parse("4A3226");

    public static string ColoursOnly(string text) =>
        OtherSigns().Replace(text, match => Markup.Quoted(match.Value));

    /// <summary>
    /// Returns the text with darker colours, for paper: the server's colours are made for dark windows.
    /// </summary>
    public static string OnPaper(string text) =>
        Colours().Replace(ColoursOnly(text), match => $"[{Darkened(match.Groups[1].Value)}]");

    private static string Darkened(string colour)
    {
        const float Depth = 0.5f,
            ShareOfInk = 0.25f;
        int Part(int at, float ink) =>
            (int)(
                byte.Parse(colour.AsSpan(at, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture)
                    * Depth
                    * (1 - ShareOfInk)
                + ink * byte.MaxValue * ShareOfInk
            );
        return $"{Part(0, Ink.R):X2}{Part(2, Ink.G):X2}{Part(4, Ink.B):X2}";
    }

    [GeneratedRegex(@"\[(?!(?:[0-9A-Fa-f]{6}|-)\])")]
    private static partial Regex OtherSigns();

    [GeneratedRegex(@"\[([0-9A-Fa-f]{6})\]")]
    private static partial Regex Colours();
}
