namespace EmberWilds;

/// <summary>Lays out a page of rules.</summary>
public static class HelpSheet
{
    /// <summary>The greatest length of a list entry in characters, including colour codes.</summary>
    private const int LongestEntry = 34;

    public readonly record struct Line(string? Rule, string? First = null, string? Second = null);

    public static List<Line> Lines(IEnumerable<string> texts)
    {
        List<Line> lines = [];
        foreach (string text in texts.Where(text => text.Length > 0))
            if (IsRule(text))
                lines.Add(new(text));
            else if (lines is [.., { First: { } first, Second: null }])
                lines[^1] = new(Rule: null, first, text);
            else
                lines.Add(new(Rule: null, text));
        return lines;
    }

    private static bool IsRule(string text) =>
        text.Length > LongestEntry
        || text.EndsWith(':')
        || (char.IsAsciiDigit(text[0]) && text.Contains('、'));
}
