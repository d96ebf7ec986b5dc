using System.Globalization;

namespace ContentBuild.Data.Balance;

/// <summary>What a usual day of play brings in: experience, coins and supplies.</summary>
public sealed class Income(IReadOnlyDictionary<string, Table> tables, Curves curves)
{
    private const int KillExperience = 200, IdlePeriodsADay = 48;

    public double ExperienceAnHour(int level) =>
        Curve("kills_an_hour", level) * KillExperience * (1 + Curve("own_experience_bonus", level));

    /// <summary>Kills in the map that belongs to the level, and the idle reward of the same hour.</summary>
    public double CoinsAnHour(int level)
    {
        int difficulty = Difficulty(level);
        double first = Curve("area_start", difficulty), next = Curve("area_start", difficulty + 1);
        int map = Math.Clamp(1 + (int)(20 * (level - first) / (next - first + 2)), 1, 21);
        double idle = Math.Ceiling(0.8 * IdleBase(level)) + 100;
        return Curve("kills_an_hour", level) * CoinsOf($"h1m{map}_monster") + 2 * idle;
    }

    public double ExperienceADay(int level) =>
        Curve("play_hours_a_day", level) * ExperienceAnHour(level)
        + IdlePeriodsADay * (7 * IdleBase(level) + 1900)
        + Curve("daily_extra_experience", level);

    public double DaysForLevel(int level) => Curve("level_exp", level) / ExperienceADay(level);

    public int Difficulty(int level)
    {
        int difficulty = 1;
        while (difficulty < 15 && Curve("area_start", difficulty + 1) <= level) difficulty++;
        return difficulty;
    }

    private double IdleBase(int level) => level * (1 + Curve("own_followers", level));

    private double Curve(string name, double x) => curves.At(name, [x]).AsNumber;

    /// <summary>Coins that one use of a drop table gives on average.</summary>
    private double CoinsOf(string table)
    {
        if (tables["Drop"].Find(table) is not { } drop) return 0;
        string[] bands = ["1", "2", "3", "4", "5", "6", "7", "8", "99"];
        double all = bands.Sum(band => Number(drop[$"rate{band}"])), coins = 0;
        foreach (string band in bands.Where(b => b is not ("1" or "5")))
        {
            var entries = drop[$"rate{band}_in"].Split(',').Select(e => e.Split('|')).Where(e => e.Length == 2).ToList();
            double weights = entries.Sum(e => Number(e[0]));
            if (weights > 0) coins += Number(drop[$"rate{band}"]) / all * entries.Where(e => e[1] == "other3").Sum(e => Number(e[0])) / weights;
        }
        double fixedCoins = drop["speical_drop1"].Split('|') is ["other3", var count] ? count.Split('~').Average(Number) : 0;
        return coins * drop["drop_times"].Split(',').Average(Number) + fixedCoins;
    }

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
