/*
 * Writes the balance report to the console as tables of right-aligned columns. Print works out one
 * Fight for each level and hands the same array to the tables of levels and difficulties.
 * PrintLevels also returns the day on which each level is reached, which the tables of
 * difficulties and the shelter need, so it has to run before them.
 */
using System.Globalization;
using EmberWilds;

namespace Balance;

/// <summary>
/// Prints what a usual player meets according to the tables: fights, income and days, level by level. docs/data.md explains the report.
/// </summary>
public static class BalanceReport
{
    /// <summary>A player with this progress has finished everything.</summary>
    private const int FinishedLevel = 400;

    /// <summary>
    /// The least width of a cell. A longer text isn't cut, but pushes the rest of its line to the
    /// right.
    /// </summary>
    private const int ColumnWidth = 8;
    private const double SecondsInHour = 3600,
        HoursInDay = 24;

    private const int LastMap = Consts.LastChapter;

    public static void Print(Plan plan)
    {
        // The index is the level, so entry 0 stays null and the loops begin at 1.
        var fights = new Fight[Consts.TopLevel + 1];
        for (int level = 1; level < fights.Length; level++)
            fights[level] = new Fight(plan, level);
        double[] days = PrintLevels(plan, fights);
        // Worked out apart from the array, which ends at TopLevel.
        PrintFinished(new Fight(plan, FinishedLevel));
        PrintDifficulties(plan, fights, days);
        PrintShelter(plan, days);
    }

    private static double[] PrintLevels(Plan plan, Fight[] fights)
    {
        var income = new Income(plan);
        double[] days = income.DaysOfLevels();
        Line(
            "level",
            "day",
            "power",
            "attack",
            "planned",
            "defence",
            "planned",
            "health",
            "planned",
            "shots",
            "seconds",
            "boss s",
            "hits",
            "missed",
            "reach",
            "exp/h",
            "coins/h",
            "coins/day"
        );
        for (int level = 1; level < fights.Length; level++)
        {
            var fight = fights[level];
            // Only their position ties these cells to the headings above, so both lists must
            // change together. The cell under "missed" holds two shares.
            Line(
                level,
                $"{days[level]:0.0}",
                $"{fight.Power:0}",
                $"{fight.Attack:0}",
                Share(fight.Attack, "hero_attack"),
                $"{fight.Defence:0}",
                Share(fight.Defence, "hero_defence"),
                $"{fight.Health:0}",
                Share(fight.Health, "hero_health"),
                $"{fight.Shots:0.0}",
                $"{fight.Seconds:0.0}",
                $"{fight.BossSeconds:0}",
                $"{fight.HitsToDie:0}",
                $"{fight.DodgedShare:0%} {fight.DodgedShareOfNimble:0%}",
                fight.HighestBeatableLevel,
                $"{income.ExperienceAnHour(level):0}",
                $"{income.CoinsAnHour(level):0}",
                $"{income.CoinsADay(level):0}"
            );

            // An attack of 90 where 120 is planned gives 75 %. The percent sign stands outside the
            // format, so the factor 100 is written out; the format 0% used for the dodged shares
            // multiplies by itself.
            string Share(double value, string planned) => $"{100 * value / plan.At(planned, level):0} %";
        }
        return days;
    }

    /// <summary>The last floors of the abyss and the mine are made for players who have finished everything.</summary>
    private static void PrintFinished(Fight fight)
    {
        Console.WriteLine();
        Line("finished", "power", "attack", "defence", "health", "reach");
        Line(
            "",
            $"{fight.Power:0}",
            $"{fight.Attack:0}",
            $"{fight.Defence:0}",
            $"{fight.Health:0}",
            fight.HighestBeatableLevel
        );
    }

    private static void PrintDifficulties(Plan plan, Fight[] fights, double[] days)
    {
        Console.WriteLine();
        Line("difficulty", "levels", "day", "s/kill 1", $"s/kill {LastMap}", "hits 1", $"hits {LastMap}");
        for (int difficulty = Difficulty.Normal; difficulty <= Consts.LastDifficulty; difficulty++)
        {
            // The casts drop any fraction, because the levels serve as indexes into fights and
            // days. Both must therefore lie between 1 and TopLevel.
            int first = (int)plan.At("map_level", difficulty, 1),
                last = (int)plan.At("map_level", difficulty, LastMap);
            var (begin, end) = (fights[first], fights[last]);
            Line(
                difficulty,
                $"{first}-{last}",
                $"{days[first]:0}",
                $"{begin.Seconds:0.0}",
                $"{end.Seconds:0.0}",
                $"{begin.HitsToDie:0}",
                $"{end.HitsToDie:0}"
            );
        }
    }

    private static void PrintShelter(Plan plan, double[] days)
    {
        Console.WriteLine();
        Line("shelter", "day", "build h", "food d", "medicine d", "bullets d", "wood d");
        // The day on which work on the current shelter level begins. It is printed before the
        // level's own time is added, so the first row shows 0.0.
        double day = 0;
        for (int level = 1; level <= Consts.TopShelterLevel; level++)
        {
            var row = GdeRootUtil.getRootData<GDEBaseCityRootData>("baseCity_" + level)!;
            // The player's level on that day is the last one reached by then: if levels 1, 2 and 3
            // are reached on days 0, 1.5 and 4, day 2 gives level 2. Max keeps the result from
            // falling below level 1.
            int player = Math.Max(1, Array.FindLastIndex(days, d => d <= day));
            // The table holds seconds as text, so 7200 becomes 2 hours. The invariant culture
            // reads a decimal point alike on every machine.
            double build = double.Parse(row.cd_time, CultureInfo.InvariantCulture) / SecondsInHour;
            // In the order of the headings, since the cells below are picked by index.
            double[] gather =
            [
                Days(row.need_food, "daily_food"),
                Days(row.need_hp, "daily_medicine"),
                Days(row.need_bullet1, "daily_bullets"),
                Days(row.need_m1, "daily_wood"),
            ];
            Line(
                level,
                $"{day:0.0}",
                $"{build:0.0}",
                $"{gather[0]:0.0}",
                $"{gather[1]:0.0}",
                $"{gather[2]:0.0}",
                $"{gather[3]:0.0}"
            );
            // Building and gathering all four goods count as going on at once, so only the slowest
            // matters: 36 hours of building are 1.5 days, but if the wood takes 2 days, the next
            // level begins 2 days later.
            day += Math.Max(build / HoursInDay, gather.Max());

            // Uses what a player of the level found above gathers in a day, so the same need takes
            // a different time as the player grows.
            double Days(int need, string daily) => need / plan.At(daily, player);
        }
    }

    /// <summary>
    /// Cells are padded on the left and joined by two spaces, so columns line up only while each
    /// text fits the width.
    /// </summary>
    private static void Line(params object[] cells) =>
        Console.WriteLine(
            string.Join(
                "  ",
                cells.Select(c => Convert.ToString(c, CultureInfo.InvariantCulture)!.PadLeft(ColumnWidth))
            )
        );
}
