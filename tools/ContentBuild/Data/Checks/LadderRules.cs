namespace ContentBuild.Data.Checks;

/// <summary>Ladders that the game climbs step by step: each step must begin where the last one ends.</summary>
public static class LadderRules
{
    public static void Check(DataSet data)
    {
        CheckTotals(data, data.Family("Player", "level"), "exp", "next_exp");
        foreach (
            string line in (string[])
                ["bodyTool1", "bodyTool2", "bodyTool3", "bodyTool4", "kit1", "kit2", "kit3", "ji_jia"]
        )
        {
            CheckTotals(data, data.Family("BodyTool", line + "_"), "exp", "next_exp");
            CheckTotals(data, data.Family("BodyTool", line + "_"), "exp_7", "next_exp_7");
        }
        CheckTotals(data, data.Family("MiJing", ""), "exp", "next_exp");
        CheckTotals(data, data.Family("JiXian", "ji_xian"), "exp", "next_exp");
        CheckTotals(data, data.Family("JiXian", "ying_jiu"), "exp", "next_exp");
        CheckRising(data, data.Family("NormalReward", "guild_mine_"), "rank", last: 10000);
        CheckAchievements(data);
        CheckDropCaps(data);
        CheckRanks(data);
    }

    private static void CheckTotals(DataSet data, IEnumerable<Record> steps, string from, string to)
    {
        string? last = null;
        foreach (var step in steps)
        {
            if (last != null && step[from] != last)
                data.Fault(step, $"{from} is {step[from]}, but the level before it ends at {last}");
            if (step.Number(to) <= step.Number(from))
                data.Fault(step, $"{to} must be above {from}");
            last = step[to];
        }
    }

    private static void CheckRising(DataSet data, IEnumerable<Record> steps, string field, long last)
    {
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

    /// <summary>One row more than there are levels: the last is the finished state.</summary>
    private static void CheckAchievements(DataSet data)
    {
        foreach (var type in data.Family("Achieve", "achieve").GroupBy(a => a["type"]))
        {
            var levels = type.Select(a => (int)a.Number("level")).ToList();
            int top = (int)type.First().Number("max_level");
            if (!levels.SequenceEqual(Enumerable.Range(1, top + 1)))
                data.Fault(type.First(), $"type {type.Key} needs the levels 1 to {top + 1} in order");
            foreach (var a in type)
                if (a.Key != $"achieve{a["type"]}_{a["level"]}")
                    data.Fault(a, "type and level must be those of the key");
        }
    }

    /// <summary>The levels of the first area also cap the gear that a difficulty drops.</summary>
    private static void CheckDropCaps(DataSet data)
    {
        if (!data.Has("CurAreaSet") || data["CurAreaSet"].Find("hard1_map1_area0_area_set") is not { } area)
            return;
        for (int difficulty = 2; difficulty <= 15; difficulty++)
            if (area.Number($"lv_hard_{difficulty}") <= Math.Max(0, area.Number($"lv_hard_{difficulty - 1}")))
                data.Fault(
                    area,
                    $"lv_hard_{difficulty} must be above lv_hard_{difficulty - 1}: it also caps dropped gear"
                );
    }

    /// <summary>Every list of eleven brackets covers the ranks from 1 on without a gap.</summary>
    private static void CheckRanks(DataSet data)
    {
        var lists = data.Family("Sell", "")
            .Where(s => s.Key.Contains("rank"))
            .GroupBy(s => s.Key[..s.Key.LastIndexOf('_')]);
        foreach (var list in lists)
        {
            double next = 1;
            foreach (var bracket in list)
            {
                if (bracket.Number("rank_1") != next)
                    data.Fault(bracket, $"rank_1 must be {next}, right behind the bracket before");
                if (bracket.Number("rank_2") < bracket.Number("rank_1"))
                    data.Fault(bracket, "rank_2 is below rank_1");
                next = bracket.Number("rank_2") + 1;
            }
        }
    }
}
