namespace EmberWilds;

/// <summary>Computes how long a line takes to read.</summary>
public static class ReadingTime
{
    /// <summary>
    /// The time for each character, and the time until a player who was looking elsewhere begins to read.
    /// </summary>
    private const float SecondsASign = 0.15f,
        Breath = 0.8f;

    /// <summary>The time for each character that a quick reader needs if he was waiting for the line.</summary>
    private const float QuickSecondsASign = 0.09f;

    public static float Of(string line) => Breath + SecondsASign * Signs(line);

    /// <summary>The shortest time in which anybody can read a line.</summary>
    public static float AtLeast(string line) => QuickSecondsASign * Signs(line);

    private static int Signs(string line) => Markup.Plain(line).Count(sign => sign != '\n');
}
