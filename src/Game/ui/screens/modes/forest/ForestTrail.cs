namespace EmberWilds;

/// <summary>How a clearing of the forest stands: one more opens each day, and each guardian bars the way to the next.</summary>
public enum Clearing
{
    /// <summary>It opens in some days.</summary>
    Later,
    Tomorrow,

    /// <summary>Open, but an earlier guardian still stands.</summary>
    Barred,

    /// <summary>Its guardian can be fought.</summary>
    Ready,

    /// <summary>Its guardian is beaten.</summary>
    Passed,
}

public static class ForestTrail
{
    /// <param name="day">From 1.</param>
    /// <param name="health">Of each guardian, as a share of all that he has.</param>
    public static Clearing StateOf(int day, int openDays, ReadOnlySpan<float> health)
    {
        if (day > openDays)
            return day == openDays + 1 ? Clearing.Tomorrow : Clearing.Later;
        if (health[day - 1] <= 0)
            return Clearing.Passed;
        return day == 1 || health[day - 2] <= 0 ? Clearing.Ready : Clearing.Barred;
    }

    /// <summary>All guardians of the open clearings are beaten, and one more comes tomorrow.</summary>
    public static bool WaitsForTomorrow(int openDays, float[] health) =>
        openDays < health.Length && health.Take(openDays).All(left => left <= 0);
}
