namespace EmberWilds;

/// <summary>Computes how long a line takes to read.</summary>
public static class ReadingTime
{
    /// <summary>In this time everybody has read a line, even a player who was looking elsewhere.</summary>
    private const float SecondsASign = 0.15f,
        Breath = 0.8f;

    /// <summary>The time for each character that a quick reader needs if he was waiting for the line.</summary>
    private const float QuickSecondsASign = 0.09f;

    public static float Of(string line) => Breath + SecondsASign * Signs(line);

    /// <summary>If the line was shown for less than this, nobody has read it.</summary>
    public static float AtLeast(string line) => QuickSecondsASign * Signs(line);

    private static int Signs(string line) => Markup.Plain(line).Count(sign => sign != '\n');
}
