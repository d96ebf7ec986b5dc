namespace EmberWilds;

/// <summary>The states of a clearing in the forest.</summary>
public enum Clearing
{
    Later,
    Tomorrow,

    /// <summary>The clearing is open, but an earlier guardian still stands.</summary>
    Barred,

    Ready,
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

    public static bool WaitsForTomorrow(int openDays, float[] health) =>
        openDays < health.Length && health.Take(openDays).All(left => left <= 0);
}
