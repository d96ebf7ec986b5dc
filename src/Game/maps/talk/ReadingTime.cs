using System.Text.RegularExpressions;

namespace EmberWilds;

/// <summary>How long a line has to stand until all have read it.</summary>
public static partial class ReadingTime
{
    private const float Breath = 0.8f,
        SecondsASign = 0.15f;

    /// <param name="line">With its colours.</param>
    public static float Of(string line) => Breath + SecondsASign * SignsOf(line);

    /// <summary>Its colours aren't read.</summary>
    public static int SignsOf(string line) => Markup().Replace(line, "").Length;

    [GeneratedRegex(@"\[[0-9A-F]{6}\]|\[-\]|\n")]
    private static partial Regex Markup();
}
