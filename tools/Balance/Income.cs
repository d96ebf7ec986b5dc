/*
 * Estimates a usual player's income from the plan's curves and the game's own tables. A level
 * first picks a map in MapOf; that map and the curve kills_an_hour give the runs an hour, and each
 * run adds its drops and boss rewards. Idle pay is added by the day, and DaysOfLevels sums the
 * time of the levels. Rows come from GdeRootUtil, which is not initialised here; the constructor
 * of Fight does that when the item table is empty.
 */
using System.Globalization;
using EmberWilds;

namespace Balance;

/// <summary>Computes what a usual day of play brings in: experience, coins and supplies.</summary>
public sealed class Income(Plan plan)
{
    private const int KillExperience = 200,
        BossExperience = 1800,
        ElitePlacesARun = 4, // from the second difficulty on
        IdlePeriodsADay = 24 * 60 / IdlePay.PeriodMinutes,
        LastMap = Consts.LastChapter;
    private const double UsualLuck = 1.2; // the average: elites and bosses drop 1, 1.2 or 1.4 times the loot in PlayerRow

    public double ExperienceAnHour(int level) =>
        (
            plan.At("kills_an_hour", level) * KillExperience
            + RunsAnHour(level) * (BossExperience + EliteExperienceARun(level))
        ) * (1 + plan.At("own_experience_bonus", level));

    private double EliteExperienceARun(int level)
    {
        var map = MapOf(level);
        // Above the normal difficulty the map's own elite count is not used: each of the 4 places
        // brings as many little bosses as SpawnBatch gives with nothing planned.
        int elites =
            map.difficult == Difficulty.Normal
                ? map.s_monster_count
                : ElitePlacesARun
                    * SpawnBatch.InChapter(planned: 0, map.difficult, isInRoom: false).LittleBosses;
        return elites * UsualLuck * Dropped(PlayerRow(level).drop_for_boss_3, ItemKey.Experience);
    }

    public double CoinsAnHour(int level)
    {
        var map = MapOf(level);
        // The beginning of the keys of the drop tables for the map's monsters
        string drops = $"h1m{map.chapter_id}_";
        var row = PlayerRow(level);
        // What one elite drops from the player's row; the big boss drops the same and two more
        // items.
        double boss = Coins(row.drop_for_boss_1) + Coins(row.drop_for_boss_2) + Coins(row.drop_for_boss_3);
        double bigBoss = boss + Coins(row.drop_for_big_boss_1) + Coins(row.drop_for_big_boss_2);
        double run =
            map.monster_count * CoinsOf(drops + "monster")
            + map.s_monster_count * (CoinsOf(drops + "gb_little_boss") + boss)
            + CoinsOf(drops + "gb_boss")
            + bigBoss
            + Coins(map.s_item_1);
        return RunsAnHour(level) * run;
    }

    public double CoinsADay(int level) =>
        plan.At("play_hours_a_day", level) * CoinsAnHour(level) + IdlePeriodsADay * IdleRates(level).Coins;

    /// <summary>The day on which a player reaches each level, counted from 0.</summary>
    public double[] DaysOfLevels()
    {
        double[] days = new double[Consts.TopLevel + 1];
        // Entries 0 and 1 stay 0, since level 1 is the start. A level is judged by the day it
        // begins on: one begun at 0.9 gets no idle experience, even if it ends later than day 1.
        for (int level = 1; level + 1 < days.Length; level++)
            days[level + 1] = days[level] + DaysForLevel(level, isFirstDay: days[level] < 1);
        return days;
    }

    private double DaysForLevel(int level, bool isFirstDay)
    {
        var row = PlayerRow(level);
        return (Number(row.next_exp) - Number(row.exp)) / ExperienceADay(level, isFirstDay);
    }

    private double ExperienceADay(int level, bool isFirstDay) =>
        plan.At("play_hours_a_day", level) * ExperienceAnHour(level)
        + (isFirstDay ? 0 : IdlePeriodsADay * IdleRates(level).Experience)
        + plan.At("daily_extra_experience", level);

    private (double Coins, double Experience) IdleRates(int level)
    {
        double together = level * (1 + plan.At("own_followers", level));
        // The cast to float drops tiny errors of the double, so that a product such as
        // 6.000000000000001 is not rounded up to 7.
        return (
            Math.Ceiling((float)(IdlePay.CoinsALevel * together)) + IdlePay.CoinsAtLeast,
            IdlePay.ExperienceALevel * together + IdlePay.ExperienceAtLeast
        );
    }

    private static double CoinsOf(string table)
    {
        if (GdeRootUtil.getRootData<GDEDropRootData>(table) is not { } drop)
            return 0;
        const string NoCoins = "";
        (float Weight, string Entries)[] bands =
        [
            (drop.rate1, NoCoins),
            (drop.rate2, drop.rate2_in),
            (drop.rate3, drop.rate3_in),
            (drop.rate4, drop.rate4_in),
            (drop.rate5, NoCoins),
            (drop.rate6, drop.rate6_in),
            (drop.rate7, drop.rate7_in),
            (drop.rate8, drop.rate8_in),
            (drop.rate99, drop.rate99_in),
        ];
        // The rates are only weights, so they are divided by their sum. The bands without coins
        // must stay in the list, or the others would seem likelier.
        double all = bands.Sum(b => b.Weight),
            coins = bands.Sum(b => b.Weight / all * ShareOfCoins(b.Entries));
        // speical_drop1 drops every time, in addition to the random drops.
        return coins * drop.drop_times.Split(',').Average(Number) + Coins(drop.speical_drop1);
    }

    private static double ShareOfCoins(string entries)
    {
        // Entries have the form weight|key: with weight 30 for coins and 70 for another item the
        // share is 0.3. Text without such a pair gives 0, not 0 divided by 0.
        var weights = entries.Split(',').Select(e => e.Split('|')).Where(e => e.Length == 2).ToList();
        return weights.Count == 0
            ? 0
            : weights.Where(e => e[1] == ItemKey.Coins).Sum(e => Number(e[0]))
                / weights.Sum(e => Number(e[0]));
    }

    /// <summary>The average number of coins in a drop: 30 for "other3|20~40", 0 for other items.</summary>
    private static double Coins(string drop) => Dropped(drop, ItemKey.Coins);

    private static double Dropped(string drop, string key) =>
        drop.Split('|') is [var thing, var count] && thing == key ? count.Split('~').Average(Number) : 0;

    private static GDEPlayerRootData PlayerRow(int level) =>
        GdeRootUtil.getRootData<GDEPlayerRootData>("level" + level)!;

    private GDEChapterRootData MapOf(int level)
    {
        int difficulty = Difficulty.Normal;
        while (difficulty < Consts.LastDifficulty && plan.At("area_start", difficulty + 1) <= level)
            difficulty++;
        // The curve is also asked for one difficulty past the last. With first 20 and next 38,
        // level 30 gives 10 / 20, so the map is 1 plus half of LastMap - 1, rounded down. Clamp
        // holds levels outside the area on the first or last map.
        double first = plan.At("area_start", difficulty),
            next = plan.At("area_start", difficulty + 1);
        // The inverse of the curve map_level.
        int map = Math.Clamp(1 + (int)((LastMap - 1) * (level - first) / (next - first + 2)), 1, LastMap);
        return GdeRootUtil.getRootData<GDEChapterRootData>($"chapter_{difficulty}_{map}")!;
    }

    /// <summary>
    /// Runs are counted by common monsters: 600 kills an hour on a map with 60 of them are 10 runs.
    /// </summary>
    private double RunsAnHour(int level) => plan.At("kills_an_hour", level) / MapOf(level).monster_count;

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
