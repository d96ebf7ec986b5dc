namespace EmberWilds;

/// <summary>What a machine of the shelter has made since the last visit.</summary>
/// <param name="Until">When the last whole unit was finished.</param>
public readonly record struct Growth(long Units, DateTime Until)
{
    private const float SecondsADay = 86400;

    /// <summary>How many seconds a unit takes; 0 while the machine stands still.</summary>
    public static long SecondsAUnit(float unitsADay) => unitsADay > 0 ? (long)(SecondsADay / unitsADay) : 0;

    public static Growth Between(DateTime lastVisit, DateTime now, float unitsADay)
    {
        long secondsAUnit = SecondsAUnit(unitsADay);
        long seconds = (long)Math.Round((now - lastVisit).TotalSeconds);
        long units = secondsAUnit == 0 ? 0 : Math.Max(0, seconds / secondsAUnit);
        return new(units, lastVisit.AddSeconds(units * secondsAUnit));
    }
}
