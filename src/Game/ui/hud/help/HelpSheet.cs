namespace EmberWilds;

/// <summary>How a page of rules is laid out: rules have a line each, and the entries of a list share one by twos.</summary>
public static class HelpSheet
{
    /// <summary>Signs, those for colours among them.</summary>
    private const int LongestEntry = 34;

    /// <summary>Either a rule, or one or two entries.</summary>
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

    /// <summary>Rules have a number, and the title of a list ends with a colon. Long entries need a line, too.</summary>
    private static bool IsRule(string text) =>
        text.Length > LongestEntry
        || text.EndsWith(':')
        || (char.IsAsciiDigit(text[0]) && text.Contains('、'));
}
