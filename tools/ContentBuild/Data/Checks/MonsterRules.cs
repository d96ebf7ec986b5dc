/*
 * Goes through the Boss and MonsterSp tables and reports codes, kinds and numbers that lead
 * nowhere. Check is the way in: it cuts a boss's attack_order into attacks for CheckAttack, which
 * picks the test by the attack's code, while CheckKind tests the keys of little bosses.
 * CheckSummon looks up summoned kinds in MonsterSp, for bosses and monsters alike. Nothing is
 * returned; what is found goes to the DataSet as faults on the record concerned.
 */
using System.Globalization;

namespace ContentBuild.Data.Checks;

/// <summary>Checks bosses: the game must know the codes of their attacks, and find the elites by their kinds.</summary>
public static class MonsterRules
{
    private const string LittleBoss = "little_boss_";

    // An attack is written as "code,rate". These three have a kind of monster or another attack in place of the rate
    private const string SummonOne = "skill18",
        Summon = "skill113",
        WhenWounded = "skill129";

    /// <summary>
    /// Summon, SummonOne and WhenWounded must stay in this set, since CheckAttack looks a code up
    /// here before it turns to their special values.
    /// </summary>
    private static readonly HashSet<string> AttackCodes =
    [
        "atk",
        "atk_n",
        "skill2",
        "skill4",
        "skill5",
        .. Skills(first: 8, last: 26),
        .. Skills(first: 101, last: 113),
        "skill115",
        .. Skills(first: 116, last: 130),
        "skill201",
        "skill1271",
    ];

    /// <summary>
    /// Both ends are included: 8 to 26 gives 19 codes.
    /// </summary>
    private static IEnumerable<string> Skills(int first, int last) =>
        Enumerable.Range(first, last - first + 1).Select(number => $"skill{number}");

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
        // The last underscore parts kind and number, so a kind may hold underscores itself:
        // little_boss_ice_wolf_2 gives the kind ice_wolf and the number 2.
        int end = boss.Key.LastIndexOf('_');
        string kind = boss.Key[LittleBoss.Length..end];
        if (data["MonsterSp"].Find(kind) == null)
            data.Unknown(boss, "no monster kind", kind, data["MonsterSp"].Keys);
        int number = int.Parse(boss.Key[(end + 1)..], CultureInfo.InvariantCulture);
        // Looking one number back is enough, as each little boss gets this check: of 1, 2 and 4,
        // only 4 is reported.
        if (number > 1 && data["Boss"].Find($"{LittleBoss}{kind}_{number - 1}") == null)
            data.Fault(boss, $"number {number - 1} is missing, so the game never finds this one");
    }

    private static void CheckAttack(DataSet data, Record boss, string[] attack)
    {
        if (attack is not [var code, var value])
            data.Fault(
                boss,
                $"an attack is a code and a rate joined by a comma, not \"{string.Join(',', attack)}\""
            );
        else if (!AttackCodes.Contains(code))
            data.Unknown(boss, "no attack", code, AttackCodes);
        else if (code is Summon or SummonOne)
            CheckSummon(data, boss, kind: value);
        else if (code == WhenWounded)
            CheckLowHealthAttack(data, boss, value.Split('#'));
        else if (!IsRate(value))
            data.Fault(boss, $"the rate of {code} is \"{value}\", which is no number");
    }

    /// <summary>
    /// The attack at low health consists of the code of another attack, "#", and the rate or kind of that attack.
    /// </summary>
    private static void CheckLowHealthAttack(DataSet data, Record boss, string[] borrowed)
    {
        // In "skill129,skill5#0.3" the borrowed attack is skill5 with the rate 0.3, and it goes
        // through CheckAttack like one written alone. This recursion ends after one round, because
        // the split leaves no "#" for a second skill129 inside.
        if (borrowed.Length == 2)
            CheckAttack(data, boss, borrowed);
        else
            data.Fault(boss, $"{WhenWounded} needs another code, \"#\" and its rate");
    }

    private static void CheckSummon(DataSet data, Record record, string kind)
    {
        if (data["MonsterSp"].Find(kind) == null)
            data.Unknown(record, "it summons the unknown kind", kind, data["MonsterSp"].Keys);
    }

    private static bool IsRate(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _);
}
