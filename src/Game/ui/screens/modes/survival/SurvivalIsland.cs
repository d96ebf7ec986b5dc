namespace EmberWilds;

/// <summary>The ten islands of the survival season.</summary>
public static class SurvivalIsland
{
    public const int Count = 10;

    /// <summary>The last island, which has a boss.</summary>
    public const int OfBoss = Count;

    /// <summary>The day of the season on which each island opens.</summary>
    private static readonly int[] OpeningDays = [1, 1, 4, 4, 7, 7, 10, 10, 13, 16];

    private static int DaysSinceStart =>
        SurvivalCalendar.Day(Registry.SurvivalCalendarStart, Registry.LastServerTime);

    public static int DaysLeft => SurvivalCalendar.DaysLeft(DaysSinceStart);

    /// <param name="island">Counted from 1.</param>
    public static int OpensIn(int island) => OpensIn(island, SurvivalCalendar.DayOfSeason(DaysSinceStart));

    /// <param name="day">The day of the season, 1 to 20.</param>
    public static int OpensIn(int island, int day) => Math.Max(0, OpeningDays[island - 1] - day);

    /// <summary>Returns when the island opens, in words; null once it is open.</summary>
    public static string? OpensAt(int island) =>
        OpensIn(island) switch
        {
            0 => null,
            1 => "明日开启",
            var days => $"{days}日后开启",
        };

    public static bool IsWon(int island) => Registry.Account.IslandsWon[island - 1] == 1;

    /// <summary>The first island that isn't won yet.</summary>
    public static int Next => 1 + Array.FindIndex(Registry.Account.IslandsWon, static won => won != 1);

    /// <summary>Whether a survival key can bring the island's rewards without a fight.</summary>
    public static bool CanRush(int island) => island != OfBoss && IsWon(island);
}
