/*
 * Prints three tables to the console: the hero's fights and income by level, the first and last
 * map of each difficulty, and the shelter's levels. Print fills an array with the day on which
 * each level is reached, adding up the days that Income gives. The other two tables look up their
 * days in it, so they must come after the loop.
 */
using System.Globalization;
using EmberWilds;

namespace ContentBuild.Data.Balance;

/// <summary>Prints how the game feels from the tables: fights, income and days, level by level. docs/data.md says how to read it.</summary>
public static class BalanceReport
{
    /// <summary>
    /// Pairs a column of BaseCity with the curve of its daily income. The order must match the last
    /// four headings in PrintShelter, which prints the results by index.
    /// </summary>
    private static readonly (string Need, string Income)[] Supplies =
        [("need_food", "daily_food"), ("need_hp", "daily_medicine"), ("need_bullet1", "daily_bullets"), ("need_m1", "daily_wood")];

    public static void Print(Build build)
    {
        var curves = Curves.Read(build);
        var tables = DataStep.ReadTables(build).ToDictionary(t => t.Schema.Name);
        var income = new Income(tables, curves);
        Line("level", "day", "power", "attack", "planned", "defence", "health", "shots", "seconds", "boss s", "hits", "reach", "exp/h", "coins/h", "coins/day");
        // Indexed by level, so slot 0 only fills the gap; level 1 starts on day 0.
        var days = new double[Consts.const_cur_version_max_level + 1];
        for (int level = 1; level <= Consts.const_cur_version_max_level; level++)
        {
            var fight = new Fight(tables, curves, level);
            var hero = fight.Hero;
            Line(level, $"{days[level]:0.0}", $"{hero.Power:0}", $"{hero.Attack:0}", $"{100 * hero.Attack / curves.At("hero_attack", [level]).AsNumber:0} %", $"{hero.Defence:0}", $"{hero.Health:0}",
                $"{fight.Shots:0.0}", $"{fight.Seconds:0.0}", $"{fight.BossSeconds:0}", $"{fight.HitsToDie:0}", fight.Reach,
                $"{income.ExperienceAnHour(level):0}", $"{income.CoinsAnHour(level):0}", $"{income.CoinsADay(level):0}");
            // The last level has no next slot, so its duration isn't asked for.
            if (level + 1 < days.Length) days[level + 1] = days[level] + income.DaysForLevel(level);
        }
        PrintDifficulties(tables, curves, days);
        PrintShelter(tables["BaseCity"], curves, days);
    }

    /// <summary>The same fights seen from the chapters: the first and the last map of each difficulty.</summary>
    private static void PrintDifficulties(IReadOnlyDictionary<string, Table> tables, Curves curves, double[] days)
    {
        Console.WriteLine();
        Line("difficulty", "levels", "day", "s/kill 1", "s/kill 21", "hits 1", "hits 21");
        for (int difficulty = 1; difficulty <= 15; difficulty++)
        {
            int first = (int)curves.At("map_level", [difficulty, 1]).AsNumber, last = (int)curves.At("map_level", [difficulty, 21]).AsNumber;
            var (begin, end) = (new Fight(tables, curves, first), new Fight(tables, curves, last));
            Line(difficulty, $"{first}-{last}", $"{days[first]:0}", $"{begin.Seconds:0.0}", $"{end.Seconds:0.0}", $"{begin.HitsToDie:0}", $"{end.HitsToDie:0}");
        }
    }

    /// <summary>A level takes as long as its building or as its dearest supply, whichever is longer.</summary>
    private static void PrintShelter(Table shelter, Curves curves, double[] days)
    {
        Console.WriteLine();
        Line("shelter", "day", "build h", "food d", "medicine d", "bullets d", "wood d");
        double day = 0;
        for (int level = 1; level <= Consts.const_cur_version_baseCity_lv_open_number; level++)
        {
            var row = shelter.Find($"baseCity_{level}")!;
            // The highest level reached by this day: with days 0, 0, 0.5, 1.2 and day 1 it is 2.
            // After the last level is reached, income stays at that level's.
            int player = Math.Max(1, Array.FindLastIndex(days, d => d <= day));
            double build = row.Number("cd_time") / 3600;
            // Days to gather each supply: a need of 300 at 100 a day takes 3.
            double[] gather = Array.ConvertAll(Supplies, s => row.Number(s.Need) / curves.At(s.Income, [player]).AsNumber);
            Line(level, $"{day:0.0}", $"{build:0.0}", $"{gather[0]:0.0}", $"{gather[1]:0.0}", $"{gather[2]:0.0}", $"{gather[3]:0.0}");
            // Supplies are gathered side by side, so only the slowest counts: a building time of
            // 36 h is 1.5 days, and with 3 days of gathering the next level starts 3 days later.
            day += Math.Max(build / 24, gather.Max());
        }
    }

    /// <summary>
    /// PadLeft doesn't cut, so a cell longer than 8 characters shifts the rest of its row.
    /// </summary>
    private static void Line(params object[] cells) =>
        Console.WriteLine(string.Join("  ", cells.Select(c => Convert.ToString(c, CultureInfo.InvariantCulture)!.PadLeft(8))));
}
