/*
 * Builds a self-contained SVG document from a body that refers to drawings in other files. Write
 * copies each drawing and shared filter that the body names into one defs block, along with what
 * these use in turn, and points the references there. Paint fills in the colours during the
 * copying. OwnFilters runs last, because it needs the finished text with all definitions in it.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace ContentBuild.Art;

/// <summary>Writes the SVG document that draws one picture.</summary>
internal static partial class DrawingDocument
{
    /// <param name="body">SVG in which href="file#id" stands for a drawing, and url(#ink) for one of the shared filters.</param>
    public static string Write(
        string body,
        IReadOnlyDictionary<string, string>? colours,
        Func<string, SvgFile?> files
    )
    {
        var defs = new StringBuilder();
        // Compares by reference, so an element used many times is copied once. It is marked before
        // its own uses are followed, which also ends circular uses.
        var done = new HashSet<SvgFile.Element>(ReferenceEqualityComparer.Instance);
        foreach (Match use in ArtPattern().Matches(body))
            Add(use.Groups[1].Value, use.Groups[2].Value);
        foreach (Match use in SharedFilterPattern().Matches(body))
            Add(file: "ink", use.Groups[1].Value);
        // In the joined document ids carry their file's name: href="machines#crate" becomes
        // "#machines.crate", and url(#ink) becomes url(#ink.ink).
        body = SharedFilterPattern()
            .Replace(ArtPattern().Replace(body, "xlink:href=\"#$1.$2\""), "url(#ink.$1)");
        return OwnFilters($"<defs>{defs}</defs>{body}");

        void Add(string file, string id)
        {
            if (files(file) is not { } source || source.Find(id) is not { } element)
                throw new InvalidDataException($"no drawing {file}#{id}");
            if (!done.Add(element))
                return;
            Paint(defs, element.Text, source, colours);
            // Uses inside a drawing are looked up in its own file.
            foreach (string other in element.Uses)
                Add(file, other);
        }
    }

    private static void Paint(
        StringBuilder to,
        ReadOnlySpan<char> text,
        SvgFile source,
        IReadOnlyDictionary<string, string>? colours
    )
    {
        for (int open; (open = text.IndexOf(SvgFile.Open)) >= 0; )
        {
            int close = text.IndexOf(SvgFile.Close);
            string name = text[(open + 1)..close].ToString();
            // The caller's colour goes before the file's own.
            string value = colours?.GetValueOrDefault(name) ?? source.Colours[name];
            // Colours may come without their #, as in picture names: 5b6a96 is written as #5b6a96,
            // while other values, such as none, stay as they are.
            bool isHex = value.Length == 6 && value.All(char.IsAsciiHexDigit);
            to.Append(text[..open]).Append(isHex ? "#" : "").Append(value);
            text = text[(close + 1)..];
        }
        to.Append(text);
    }

    /// <remarks>
    /// When two groups have the same filter and equal bounds, Svg.Skia draws the second as a copy of the first.
    /// </remarks>
    private static string OwnFilters(string document)
    {
        var used = new Dictionary<string, int>();
        var copies = new StringBuilder();
        string changed = FilteredPattern()
            .Replace(
                document,
                match =>
                {
                    string id = match.Groups[1].Value;
                    int count = used[id] = used.GetValueOrDefault(id) + 1;
                    // The first use keeps the filter's id; the second use of ink.ink gets a copy
                    // named ink.ink.2, the third ink.ink.3.
                    if (count == 1)
                        return match.Value;
                    string head = $"<filter id=\"{id}\"";
                    // The search is for this exact text, so id must be the first attribute of a
                    // filter.
                    int start = document.IndexOf(head, StringComparison.Ordinal) + head.Length;
                    int end = document.IndexOf("</filter>", start, StringComparison.Ordinal);
                    copies
                        .Append($"<filter id=\"{id}.{count}\"")
                        .Append(document, start, end - start)
                        .Append("</filter>");
                    return $"filter=\"url(#{id}.{count})\"";
                }
            );
        return changed.Replace("</defs>", copies + "</defs>");
    }

    [GeneratedRegex("(?:xlink:)?href=\"([\\w-]+)#([^\"]+)\"")]
    private static partial Regex ArtPattern();

    [GeneratedRegex("url\\(#(ink|bit|big|glow)\\)")]
    private static partial Regex SharedFilterPattern();

    [GeneratedRegex("filter=\"url\\(#([^)]+)\\)\"")]
    private static partial Regex FilteredPattern();
}
