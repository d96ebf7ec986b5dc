using System.Globalization;

namespace ContentBuild.Data.Balance;

/// <summary>What a usual day of play brings in: experience, coins and supplies.</summary>
public sealed class Income(IReadOnlyDictionary<string, Table> tables, Curves curves)
{
    private const int KillExperience = 200, BossExperience = 1800, IdlePeriodsADay = 48;

    /// <summary>He plays the map of his level over and over: ordinary monsters, little bosses and the boss at the end.</summary>
    public double ExperienceAnHour(int level) =>
        (Curve("kills_an_hour", level) * KillExperience + RunsAnHour(level) * BossExperience) * (1 + Curve("own_experience_bonus", level));

    public double CoinsAnHour(int level)
    {
        var map = MapOf(level);
        string drops = $"h1m{map["chapter_id"]}_";
        double run = map.Number("monster_count") * CoinsOf(drops + "monster")
            + map.Number("s_monster_count") * (CoinsOf(drops + "gb_little_boss") + BossCoins(level, "drop_for_boss"))
            + CoinsOf(drops + "gb_boss") + BossCoins(level, "drop_for") + Coins(map["s_item_1"]);
        return RunsAnHour(level) * run;
    }

    /// <summary>An hour and a half of play, and the idle reward of the whole day.</summary>
    public double CoinsADay(int level) =>
        Curve("play_hours_a_day", level) * CoinsAnHour(level) + IdlePeriodsADay * (Math.Ceiling(0.8 * IdleBase(level)) + 100);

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
        double all = bands.Sum(band => drop.Number($"rate{band}")), coins = 0;
        foreach (string band in bands.Where(b => b is not ("1" or "5")))
        {
            var entries = drop[$"rate{band}_in"].Split(',').Select(e => e.Split('|')).Where(e => e.Length == 2).ToList();
            double weights = entries.Sum(e => Number(e[0]));
            if (weights > 0) coins += drop.Number($"rate{band}") / all * entries.Where(e => e[1] == "other3").Sum(e => Number(e[0])) / weights;
        }
        return coins * drop["drop_times"].Split(',').Average(Number) + Coins(drop["speical_drop1"]);
    }

    /// <summary>What the player's own level adds to bosses.</summary>
    private double BossCoins(int level, string fields)
    {
        var row = tables["Player"].Find($"level{level}")!;
        return row.Schema.Fields.Where(f => f.Name.StartsWith(fields, StringComparison.Ordinal)).Sum(f => Coins(row[f.Name]));
    }

    /// <summary>"other3|20~40" is 30 coins, any other thing none.</summary>
    private static double Coins(string drop) => drop.Split('|') is ["other3", var count] ? count.Split('~').Average(Number) : 0;

    private Record MapOf(int level)
    {
        int difficulty = Difficulty(level);
        double first = Curve("area_start", difficulty), next = Curve("area_start", difficulty + 1);
        int map = Math.Clamp(1 + (int)(20 * (level - first) / (next - first + 2)), 1, 21);
        return tables["Chapter"].Find($"chapter_{difficulty}_{map}")!;
    }

    private double RunsAnHour(int level) => Curve("kills_an_hour", level) / MapOf(level).Number("monster_count");

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
