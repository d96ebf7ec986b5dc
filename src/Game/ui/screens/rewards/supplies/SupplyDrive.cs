namespace EmberWilds;

/// <summary>How many people the game shows as signed up for the zone's supplies so far.</summary>
/// <remarks>A progress of 1 stands for ten thousand people.</remarks>
public readonly record struct SupplyDrive(DateTime Start, DateTime End)
{
    public const int People = 10000,
        Steps = WholeSupplieObj.Steps;

    private const int LeastPeople = 20,
        MorningHour = 8,
        LeastHours = 3;
    private const double MorningShare = 0.2;

    /// <summary>
    /// The progress from one goal to the next: a little less than a fifth, so that rounding does no harm.
    /// </summary>
    private const double Step = 0.199999;

    /// <summary>The time at which everybody has signed up on the first day of a zone that opens late.</summary>
    private static readonly TimeSpan LatestEnd = new(23, 30, 0);

    /// <summary>How full the bar is at the start, and at each of the goals.</summary>
    private static readonly float[] BarValues = [0, 0.071f, 0.3f, 0.53f, 0.762f, 1];

    /// <param name="opening">The time at which the zone opened on its first day.</param>
    public static SupplyDrive OfFirstDay(DateTime opening, DateTime end)
    {
        var soonest = opening.AddHours(LeastHours);
        if (soonest.Date != opening.Date)
            end = opening.Date + LatestEnd;
        else if (end < soonest)
            end = soonest;
        return new(opening, end);
    }

    /// <summary>Returns the progress: 0 when the day's sign-up begins, and 1 when everybody has signed up.</summary>
    public double ProgressAt(DateTime now)
    {
        int passed = Minutes(now),
            all = Minutes(End),
            morning = Math.Max(0, Minutes(Start.Date.AddHours(MorningHour)));
        if (morning == 0)
            return (double)passed / Math.Max(1, all);
        return passed <= morning
            ? (double)passed / morning * MorningShare
            : MorningShare + (double)(passed - morning) / Math.Max(1, all - morning) * (1 - MorningShare);
    }

    /// <param name="step">The index of the goal, from 0.</param>
    public static bool IsReached(double progress, int step) => progress >= (step + 1) * Step;

    /// <param name="step">The index of the goal, from 0.</param>
    public static int PeopleOf(int step) => (step + 1) * People / Steps;

    public static string PeopleAt(double progress, bool isPlayerIn)
    {
        if (progress > 1)
            return $">{People}人";
        int others = Math.Max((int)(progress * People), LeastPeople);
        return LangUtil.getStr("{0}人", $"{Math.Min(others + (isPlayerIn ? 1 : 0), People)}");
    }

    public static float BarAt(double progress)
    {
        if (progress >= 1)
            return 1;
        int step = Math.Clamp((int)(progress * Steps), 0, Steps - 1);
        return float.Lerp(BarValues[step], BarValues[step + 1], (float)(progress * Steps - step));
    }

    private int Minutes(DateTime time) => (int)(time - Start).TotalMinutes;
}
