namespace EmberWilds;

/// <summary>How long a line takes to read.</summary>
public static class ReadingTime
{
    /// <summary>At this pace everybody has read it, also one who was looking elsewhere when it appeared.</summary>
    private const float SecondsASign = 0.15f,
        Breath = 0.8f;

    /// <summary>The pace of a quick reader who waited for the line.</summary>
    private const float QuickSecondsASign = 0.09f;

    /// <summary>How long a line has to stand until all have read it.</summary>
    /// <param name="line">With its colours.</param>
    public static float Of(string line) => Breath + SecondsASign * Signs(line);

    /// <summary>Who saw a line for less than this can't have read it.</summary>
    /// <inheritdoc cref="Of"/>
    public static float AtLeast(string line) => QuickSecondsASign * Signs(line);

    private static int Signs(string line) => Markup.Plain(line).Count(sign => sign != '\n');
}
