using System.Globalization;

namespace ContentBuild.Data.Checks;

/// <summary>Bosses: little ones are found by their kind, and all fight by codes that the game knows.</summary>
public static class MonsterRules
{
    private const string LittleBoss = "little_boss_";

    private static readonly HashSet<string> AttackCodes =
    [
        "atk",
        "atk_n",
        "skill113",
        "skill115",
        "skill201",
        "skill1271",
        .. ((int[])[2, 4, 5, .. Enumerable.Range(8, 19)]).Select(n => $"skill{n}"),
        .. ((int[])[.. Enumerable.Range(101, 12), .. Enumerable.Range(116, 15)]).Select(n => $"skill{n}"),
    ];

    public static void Check(DataSet data)
    {
        if (!data.Has("Boss") || !data.Has("MonsterSp"))
            return;
        foreach (var boss in data["Boss"].Records)
        {
            if (boss.Key.StartsWith(LittleBoss))
                CheckKind(data, boss);
            foreach (string attack in boss["attack_order"].Split('|'))
                CheckAttack(data, boss, attack.Split(','));
        }
        foreach (var monster in data["MonsterSp"].Records)
        {
            if (monster["attack_sp"] is "spawn_monster" or "spawn_monster_2")
                CheckSummon(data, monster, monster["attack_sp_value"]);
            foreach (string code in (string[])[monster["attack_sp"], monster["attack_sp_2"]])
                if (code.Contains("buff") && data["Buff"].Find(code) == null)
                    data.Unknown(monster, "no buff", code, data["Buff"].Keys);
        }
    }

    private static void CheckKind(DataSet data, Record boss)
    {
        int end = boss.Key.LastIndexOf('_');
        string kind = boss.Key[LittleBoss.Length..end];
        if (data["MonsterSp"].Find(kind) == null)
            data.Unknown(boss, "no monster kind", kind, data["MonsterSp"].Keys);
        int number = int.Parse(boss.Key[(end + 1)..], CultureInfo.InvariantCulture);
        if (number > 1 && data["Boss"].Find($"{LittleBoss}{kind}_{number - 1}") == null)
            data.Fault(boss, $"number {number - 1} is missing, so the game never finds this one");
    }

    private static void CheckAttack(DataSet data, Record boss, string[] attack)
    {
        if (attack.Length != 2)
            data.Fault(boss, $"an attack is a code and a rate joined by a comma, not \"{string.Join(',', attack)}\"");
        else if (!AttackCodes.Contains(attack[0]))
            data.Unknown(boss, "no attack", attack[0], AttackCodes);
        else if (attack[0] is "skill113" or "skill18")
            CheckSummon(data, boss, attack[1]);
        else if (attack[0] == "skill129")
            CheckLowHealthAttack(data, boss, attack[1].Split('#'));
        else if (!IsRate(attack[1]))
            data.Fault(boss, $"the rate of {attack[0]} is \"{attack[1]}\", which is no number");
    }

    /// <summary>The attack for low health borrows another one: its code, "#", and that one's rate or kind.</summary>
    private static void CheckLowHealthAttack(DataSet data, Record boss, string[] borrowed)
    {
        if (borrowed.Length == 2)
            CheckAttack(data, boss, borrowed);
        else
            data.Fault(boss, "skill129 needs another code, \"#\" and its rate");
    }

    private static void CheckSummon(DataSet data, Record record, string kind)
    {
        if (data["MonsterSp"].Find(kind) == null)
            data.Unknown(record, "it summons the unknown kind", kind, data["MonsterSp"].Keys);
    }

    private static bool IsRate(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
}
