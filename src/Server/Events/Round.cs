namespace EmberWilds.Server.Events;

/// <summary>One run of an event, from midnight to midnight.</summary>
public sealed record Round(long Earlier, long Start, long End)
{
    /// <summary>
    /// The id is a date, so that a new round never gets an old round's id, even when the calendar changes.
    /// </summary>
    public long Id => IdOfDay(Start);

    /// <summary>A day's date as a number, such as 20270304 for the 4th of March 2027.</summary>
    public static long IdOfDay(long seconds)
    {
        var date = Calendar.Date(seconds);
        return date.Year * 10_000 + date.Month * 100 + date.Day;
    }
}
