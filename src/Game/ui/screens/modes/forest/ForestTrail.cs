namespace EmberWilds;

/// <summary>
/// The states of a clearing in the forest. One more clearing opens each day, and each guardian bars the way to
/// the next clearing.
/// </summary>
public enum Clearing
{
    /// <summary>The clearing opens in some days.</summary>
    Later,
    Tomorrow,

    /// <summary>The clearing is open, but an earlier guardian still stands.</summary>
    Barred,

    /// <summary>The clearing's guardian can be fought.</summary>
    Ready,

    /// <summary>The clearing's guardian is beaten.</summary>
    Passed,
}

public static class ForestTrail
{
    /// <param name="day">Counted from 1.</param>
    /// <param name="health">The share of its health that each guardian has left.</param>
    public static Clearing StateOf(int day, int openDays, ReadOnlySpan<float> health)
    {
        if (day > openDays)
            return day == openDays + 1 ? Clearing.Tomorrow : Clearing.Later;
        if (health[day - 1] <= 0)
            return Clearing.Passed;
        return day == 1 || health[day - 2] <= 0 ? Clearing.Ready : Clearing.Barred;
    }

    /// <summary>Whether all guardians of the open clearings are beaten, and the next clearing opens tomorrow.</summary>
    public static bool WaitsForTomorrow(int openDays, float[] health) =>
        openDays < health.Length && health.Take(openDays).All(left => left <= 0);
}
