/*
 * Compares each step of a ladder with the one before it: rows in the order of their table or, for
 * the drop caps, fields of a single record. The order of rows therefore matters as much as their
 * values. Check runs one walk for each kind of ladder, and a walk reports a fault and goes on from
 * the faulty step. Missing tables give no steps and so no faults.
 */
using EmberWilds;

namespace ContentBuild.Data.Checks;

/// <summary>Checks tables that the game climbs step by step: each step must begin where the one before it ends.</summary>
public static class LadderRules
{
    /// <summary>The last bracket of a ranking ends with this number.</summary>
    private const int NoRank = 10000;

    public static void Check(DataSet data)
    {
        CheckTotals(data, data.Family("Player", "level"), from: "exp", to: "next_exp");
        foreach (
            string line in (string[])
                ["bodyTool1", "bodyTool2", "bodyTool3", "bodyTool4", "kit1", "kit2", "kit3", "ji_jia"]
        )
        {
            CheckTotals(data, data.Family("BodyTool", line + "_"), from: "exp", to: "next_exp");
            // These records hold a second pair of totals, which must join up on its own.
            CheckTotals(data, data.Family("BodyTool", line + "_"), from: "exp_7", to: "next_exp_7");
        }
        CheckTotals(data, data.All("MiJing"), from: "exp", to: "next_exp");
        CheckTotals(data, data.Family("JiXian", "ji_xian"), from: "exp", to: "next_exp");
        CheckTotals(data, data.Family("JiXian", "ying_jiu"), from: "exp", to: "next_exp");
        CheckRising(data, data.Family("NormalReward", "guild_mine_"), "rank", last: NoRank);
        foreach (
            string floors in (string[])
                ["kuang_dong_floor_", "deep_hole_1000_", "deep_hole_2_1000_", "guild_chapter_"]
        )
            CheckNeverLess(data, data.Family("NormalReward", floors));
        CheckAchievements(data);
        CheckDropCaps(data);
        CheckRanks(data);
    }

    /// <summary>
    /// The end of one step and the start of the next are compared as text, so "100" and "100.0"
    /// don't join. If level 1 runs from 0 to 100, level 2 must begin at 100. The first step may
    /// begin anywhere.
    /// </summary>
    private static void CheckTotals(DataSet data, IEnumerable<Record> steps, string from, string to)
    {
        string? last = null;
        foreach (var step in steps)
        {
            if (last != null && step[from] != last)
                data.Fault(step, $"{from} is {step[from]}, but the level before it ends at {last}");
            if (step.Number(to) <= step.Number(from))
                data.Fault(step, $"{to} must be above {from}");
            // Moves on even after a fault, so one wrong start isn't held against all later steps.
            last = step[to];
        }
    }

    private static void CheckRising(DataSet data, IEnumerable<Record> steps, string field, long last)
    {
        // Starting at 0 means that the first step must be above 0. Ranks of 1, 10 and 10000 pass.
        double before = 0;
        foreach (var step in steps)
        {
            if (step.Number(field) <= before)
                data.Fault(step, $"{field} must be above the {before} of the row before");
            before = step.Number(field);
        }
        if (steps.LastOrDefault() is { } top && before != last)
            data.Fault(top, $"the last {field} must be {last}, which stands for no rank");
    }

    /// <summary>
    /// Follows each item over the three reward columns together, so an item may change its column
    /// between floors. Cells that aren't an item and a number joined by * are skipped.
    /// </summary>
    private static void CheckNeverLess(DataSet data, IEnumerable<Record> floors)
    {
        var most = new Dictionary<string, double>();
        foreach (var floor in floors)
        foreach (string field in (string[])["reward1", "reward2", "reward3"])
        {
            if (
                floor[field].Split('*') is not [var item, var number]
                || !double.TryParse(number, out double count)
            )
                continue;
            if (count < most.GetValueOrDefault(item))
                data.Fault(floor, $"{field} gives fewer {item} than a step before");
            // Keeps the latest count, not the highest: 10, 5, 7 gives one fault, at the 5.
            most[item] = count;
        }
    }

    /// <summary>An achievement has a row for each of its levels, and one more for the finished state.</summary>
    private static void CheckAchievements(DataSet data)
    {
        foreach (var type in data.Family("Achieve", "achieve").GroupBy(a => a["type"]))
        {
            var levels = type.Select(a => (int)a.Number("level")).ToList();
            int top = (int)type.First().Number("max_level");
            // Range takes a count as its second value, so a max_level of 3 asks for 1, 2, 3 and 4,
            // in just this order.
            if (!levels.SequenceEqual(Enumerable.Range(1, top + 1)))
                data.Fault(type.First(), $"type {type.Key} needs the levels 1 to {top + 1} in order");
            foreach (var a in type)
                if (a.Key != $"achieve{a["type"]}_{a["level"]}")
                    data.Fault(a, "type and level must be those of the key");
        }
    }

    /// <summary>The levels in lv_hard_2, lv_hard_3 and so on limit the gear that drops, and must rise.</summary>
    private static void CheckDropCaps(DataSet data)
    {
        if (!data.Has("CurAreaSet") || data["CurAreaSet"].Find("hard1_map1_area0_area_set") is not { } area)
            return;
        // Max with 0 means that a cap must be positive even where the one before is below 0.
        for (int difficulty = 2; difficulty <= Consts.LastDifficulty; difficulty++)
            if (area.Number($"lv_hard_{difficulty}") <= Math.Max(0, area.Number($"lv_hard_{difficulty - 1}")))
                data.Fault(
                    area,
                    $"lv_hard_{difficulty} must be above lv_hard_{difficulty - 1}: it also caps dropped gear"
                );
    }

    private static void CheckRanks(DataSet data)
    {
        // The key without its last part names the list, so "a_rank_1" and "a_rank_2" belong
        // together.
        var lists = data.All("Sell")
            .Where(s => s.Key.Contains("rank"))
            .GroupBy(s => s.Key[..s.Key.LastIndexOf('_')]);
        foreach (var list in lists)
        {
            // Brackets must cover the places from 1 on without gaps or overlaps: after 1 to 1 and
            // 2 to 5, the next begins at 6.
            double next = 1;
            Record? better = null;
            foreach (var bracket in list)
            {
                if (bracket.Number("rank_1") != next)
                    data.Fault(bracket, $"rank_1 must be {next}, right behind the bracket before");
                if (bracket.Number("rank_2") < bracket.Number("rank_1"))
                    data.Fault(bracket, "rank_2 is below rank_1");
                next = bracket.Number("rank_2") + 1;
                // Compares only with the bracket directly before, and only items that both give.
                // An item that is new in a worse bracket is no fault.
                if (better != null)
                    foreach (var (item, count) in Prizes(bracket))
                        if (Prizes(better).Any(prize => prize.Item == item && prize.Count < count))
                            data.Fault(bracket, $"it wins more {item} than the better places before");
                better = bracket;
            }
        }
    }

    /// <summary>
    /// An item_key of "0" marks an empty slot. The count is the part of item_str behind the first
    /// *, so a used slot must have a number there.
    /// </summary>
    private static IEnumerable<(string Item, double Count)> Prizes(Record bracket) =>
        ((string[])["", "_2", "_3", "_4"])
            .Where(end => bracket["item_key" + end] != "0")
            .Select(end => (bracket["item_key" + end], double.Parse(bracket["item_str" + end].Split('*')[1])));
}
