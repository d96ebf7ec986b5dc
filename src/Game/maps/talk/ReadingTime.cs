namespace EmberWilds;

/// <summary>Computes how long a line takes to read.</summary>
public static class ReadingTime
{
    /// <summary>
    /// The seconds in which everybody has read a line, even a player who was looking elsewhere: the time for
    /// each character, and the time for the line itself.
    /// </summary>
    private const float SecondsASign = 0.15f,
        Breath = 0.8f;

    /// <summary>The time for each character that a quick reader needs if he was waiting for the line.</summary>
    private const float QuickSecondsASign = 0.09f;

    /// <summary>Returns how many seconds a line has to be shown until everybody has read it.</summary>
    /// <param name="line">The line, which may have colours.</param>
    public static float Of(string line) => Breath + SecondsASign * Signs(line);

    /// <summary>Returns the seconds in which a quick reader reads the line. If it was shown for less, nobody has read it.</summary>
    /// <inheritdoc cref="Of"/>
    public static float AtLeast(string line) => QuickSecondsASign * Signs(line);

    private static int Signs(string line) => Markup.Plain(line).Count(sign => sign != '\n');
}
