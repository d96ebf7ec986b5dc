/*
 * Turns an embedded list of hexadecimal numbers and ranges into a set at first use, and finds
 * characters of a text that the set lacks.
 */
using System.Globalization;
using System.Text;

namespace EmberWilds.Server;

/// <summary>The characters that the game can draw. tools/Fonts/cut.py lists their numbers in "signs.txt".</summary>
internal static class Signs
{
    private static HashSet<int> Drawn => field ??= [.. Read().SelectMany(Span)];

    public static bool Has(Rune sign) => Drawn.Contains(sign.Value);

    /// <summary>
    /// White space passes even when the list lacks it. The cast to Rune? makes the result null, not
    /// U+0000, when nothing is missing.
    /// </summary>
    public static Rune? MissingFor(string text) =>
        text.EnumerateRunes()
            .Where(sign => !(Rune.IsWhiteSpace(sign) || Has(sign)))
            .Cast<Rune?>()
            .FirstOrDefault();

    private static string[] Read()
    {
        using var file = new StreamReader(typeof(Signs).Assembly.GetManifestResourceStream("signs.txt")!);
        return file.ReadToEnd().Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
    }

    private static IEnumerable<int> Span(string text)
    {
        // A lone number is both ends: "41" gives one sign, "41-43" gives three.
        int[] ends = [.. text.Split('-').Select(end => int.Parse(end, NumberStyles.HexNumber))];
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
