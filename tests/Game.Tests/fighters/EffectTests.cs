/*
 * Steps the effects of gear, talents, research, cores, mechs and buffs through their levels and
 * checks that no number falls on the way. A test gives Try a callback that rebuilds the state for
 * one level, with 0 as the baseline, and returns the objects to read. Numbers takes a snapshot of
 * their public fields by reflection, and Try compares each snapshot with the one before. Kinds
 * turns the rows of a table into effects with ordered levels. Findings gather in _faults, and
 * Passed turns them into a failure at the end of a test. The last test compares table rows
 * directly instead.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace EmberWilds.Tests;

/// <summary>Tries the effects of affixes, talents, buffs and the like at each of their levels.</summary>
public sealed class EffectTests : FighterGame
{
    /// <summary>
    /// Messages are gathered rather than asserted at once, so one weak effect doesn't hide the
    /// next. xUnit makes a new instance of the class for each test, so the list starts empty.
    /// </summary>
    private readonly List<string> _faults = [];

    /// <summary>The first level must increase at least one number, and no level may decrease any.</summary>
    /// <param name="take">
    /// Sets the effect's level (0 = without the effect), and returns the objects that have it now.
    /// </param>
    private void Try(string effect, int levels, Func<int, object[]> take)
    {
        // A snapshot holds copied values, not the objects, so the callback may return the same
        // Player at each level and still be compared with its earlier state.
        var before = Numbers(take(0));
        for (int level = 1; level <= levels; level++)
        {
            var now = Numbers(take(level));
            // A number missing from the earlier snapshot counts as 0, the default of double. The
            // margin absorbs the rounding of floats: a fall from 0.3 to 0.299999 passes, a fall to
            // 0.29 is reported.
            var less = now.Where(number => number.Value < before.GetValueOrDefault(number.Key) - 1e-5)
                .Select(number => number.Key);
            // The query is lazy and reads the variable "before", so AddRange has to run it here,
            // ahead of the assignment that replaces that snapshot.
            _faults.AddRange(less.Select(name => $"{effect} lowers {name} at level {level}"));
            // Only level 1 must raise something; a later level may equal its predecessor. There is
            // no margin here, so even a tiny rise counts.
            if (level == 1 && now.All(number => number.Value <= before.GetValueOrDefault(number.Key)))
                _faults.Add($"{effect} does nothing");
            // Each level is measured against its predecessor, not against the baseline: with 10,
            // 30, 20 for levels 0 to 2, level 2 is reported although it is still above 10.
            before = now;
        }
    }

    /// <summary>Returns the numbers in the public fields.</summary>
    private static Dictionary<string, double> Numbers(object[] owners) =>
        owners
            .SelectMany(owner =>
                owner
                    .GetType()
                    .GetFields(BindingFlags.Public | BindingFlags.Instance)
                    .Where(field => field.Name is not ("curHp" or "curHNew"))
                    .Select(field =>
                        (Name: $"{owner.GetType().Name}.{field.Name}", Value: field.GetValue(owner))
                    )
            )
            // The thorns of the shield are a text: "level,share"
            .Select(field =>
                field.Value is string { Length: > 0 } text ? (field.Name, text.Split(',')[0]) : field
            )
            .Where(field =>
                field.Value is int or long or float or bool || double.TryParse(field.Value as string, out _)
            )
            .ToDictionary(
                field => field.Name,
                field => Convert.ToDouble(field.Value, CultureInfo.InvariantCulture)
            );

    /// <summary>Returns the kinds of a table, each with its levels in order. Level 9 is left out, since it is for fixed affixes.</summary>
    private static IEnumerable<(string Kind, List<T> Levels)> Kinds<T>(RecordTable<T> table, string stem)
        where T : IGDEData, IRecordClass<T> =>
        table
            .Keys.Select(key => key.Split('_'))
            .Where(key => key is [_, _, { Length: 1 } level] && key[0] == stem && level != "9")
            .GroupBy(key => $"{stem}_{key[1]}")
            .Select(kind =>
                (
                    kind.Key,
                    kind.OrderBy(key => key[2])
                        .Select(key => GdeRootUtil.Needed<T>(string.Join('_', key)))
                        .ToList()
                )
            );

    /// <summary>
    /// A test has to end with this call, since Try only takes notes and a test without it would
    /// pass whatever was found.
    /// </summary>
    private void Passed() => Assert.True(_faults.Count == 0, string.Join('\n', _faults));

    [Fact]
    public void No_affix_of_gear_gets_weaker_with_its_level()
    {
        // Kinds reads a key such as "epic_4_2" as level 2 of the kind "epic_4". It takes only keys
        // of three parts whose last part is a single character, so sorting the levels as text puts
        // digits in numeric order. The type of the first level decides for the whole kind.
        foreach (
            var (kind, levels) in Kinds(GdeRootUtil.EquipEpicRoot, "epic")
                .Where(k => k.Levels[0].type < SuperAffix.Lightning) // from this type on, the affixes are super affixes
        )
            Try(
                kind,
                levels.Count,
                level =>
                {
                    // A new item for each level carries nothing over from the last one. Its values
                    // are above zero so that an affix which multiplies them has something to
                    // raise.
                    var gear = Item(ItemKind.Equipment, Rarity.Red, atk: 1000, def: 1000, hp: 1000);
                    // Levels count from 1 and the list from 0, so level 1 takes levels[0]. Level 0
                    // wears the same item without an affix, which leaves the affix as the only
                    // difference.
                    gear.Affix1 = level > 0 ? levels[level - 1] : null;
                    Wear(slot: 0, gear);
                    // Wear only fills the slot, so the stats have to be computed afterwards,
                    // before the player is read.
                    Player.ComputeStats();
                    return [Player];
                }
            );
        Passed();
    }

    [Fact]
    public void No_talent_gets_weaker_with_its_level()
    {
        foreach (
            string key in GdeRootUtil.TalentRoot.Keys.Where(key =>
                key.StartsWith("talent", StringComparison.Ordinal)
            )
        )
            Try(
                key,
                GdeRootUtil.Needed<GDETalentRootData>(key).max_level,
                level =>
                {
                    var talents = Player.Talents;
                    // The order matters: the talents tried before are taken back, then the new one
                    // goes in, and only then are the skills and the stats worked out from it.
                    talents.resetAllTalent();
                    // The talent under test stands alone in the column. For the baseline it isn't
                    // removed but present with level 0.
                    talents.FirstColumn = new() { ["row_0"] = [new(key, col: 1, row: 1, level)] };
                    talents.updateTalentSkill();
                    Player.ComputeStats();
                    // Both objects are read because a talent may show in either of them; a rise in
                    // one is enough for level 1.
                    return [Player, talents];
                }
            );
        Passed();
    }

    [Fact]
    public void No_research_gets_weaker_with_its_level()
    {
        foreach (
            string key in GdeRootUtil.ScienceRoot.Keys.Where(key =>
                key.StartsWith("science", StringComparison.Ordinal)
            )
        )
            Try(
                key,
                GdeRootUtil.Needed<GDEScienceRootData>(key).max_level,
                level =>
                {
                    // Assigning a new dictionary drops the research of the previous round, so no
                    // reset is needed here.
                    Player.Research.Columns = new() { ["col0"] = [new(key, col: 0, row: 0, level)] };
                    Player.ComputeStats();
                    return [Player];
                }
            );
        Passed();
    }

    [Fact]
    public void No_core_or_add_on_of_the_mech_gets_weaker_with_its_level()
    {
        // The rows of core_group are bonuses for different numbers of fitted cores, not levels of one effect
        foreach (var (kind, levels) in Kinds(GdeRootUtil.CoreRoot, "core").Where(k => k.Kind != "core_group"))
            Try(
                kind,
                levels.Count,
                level =>
                {
                    // The list is made anew for each level and gets one row at most, so level 3
                    // shows the third row alone and not the sum of three.
                    var cores = new CoreListObj(savedKeys: []);
                    if (level > 0)
                        cores.updateOneCoreEffect(levels[level - 1]);
                    return [cores];
                }
            );
        var ofThePartItself = new[] { MechKind.OwnAttack, MechKind.OwnDefence, MechKind.OwnHealth };
        foreach (
            var (kind, levels) in Kinds(GdeRootUtil.JiJiaRoot, "jijia")
                .Where(k => k.Kind != "jijia_group" && !ofThePartItself.Contains(k.Levels[0].type))
        )
            Try(
                kind,
                levels.Count,
                level =>
                {
                    // The new array holds only nulls, so no part is fitted, and the row applied
                    // below is what makes the levels differ.
                    var mech = new JiJiaListObj(savedKeys: null, new JiJiaObj?[MechStand.PartsOfMech]);
                    if (level > 0)
                        mech.updateOneJiJiaEffect(levels[level - 1]);
                    return [mech];
                }
            );
        Passed();
    }

    [Fact]
    public void Every_talent_of_a_follower_has_an_effect()
    {
        const int LastPassiveKind = 200;
        foreach (var kind in Enum.GetValues<FollowerFight_All_Pb>())
        foreach (string pick in (string[])["a", "b"])
            for (int row = 0; row < Consts.const_follower_talent_row_count; row++)
            {
                // Picks are read by position, so the rows above the tested one must be filled. For
                // row 2 and pick "b" the baseline is "a,a" and level 1 is "a,a,b"; the earlier
                // picks stand in both and cancel out.
                string[] earlier = [.. Enumerable.Repeat("a", row)];
                // The keys count rows from 1, so row 0 with pick "b" of Cowboy is "Cowboy_1_b".
                string key = $"{kind}_{row + 1}_{pick}";
                if (GdeRootUtil.Needed<GDETalentRootData>(key).type > LastPassiveKind)
                    continue;
                Try(
                    key,
                    levels: 1,
                    level =>
                    {
                        // In row 0 the baseline has no picks at all, and the join gives an empty
                        // text, which is replaced by Noted.None below.
                        string picks = string.Join(',', level == 0 ? earlier : [.. earlier, pick]);
                        var follower = new FollowerFightObj(kind);
                        follower.Talents = new($"{kind}", picks == "" ? Noted.None : picks);
                        follower.ComputeStats();
                        return [follower, follower.Talents];
                    }
                );
            }
        Passed();
    }

    [Fact]
    public void No_buff_of_a_run_gets_weaker_with_its_level()
    {
        var run = Player.RunBuffs;
        // Numbers skips the current health, so a buff that only heals would be reported as doing
        // nothing.
        foreach (var row in run.allBuffList.Where(row => row.type != RunBuffKind.Healing))
        {
            Try(
                row.Key,
                row.max_floor,
                level =>
                {
                    // Level n is reached by adding the buff n times from an empty run. Without
                    // clearing, level 3 would hold 1 + 2 + 3 = 6 buffs. The rates kept on the
                    // player are reset along with the list.
                    run.clearAllBuff();
                    Player.ResetRunRates();
                    for (int i = 0; i < level; i++)
                        run.addBuff(new MapBuffObj(row));
                    Player.ComputeStats();
                    // The Salvo lays its volley in its constructor, so it has to be made after the
                    // buffs are added. It makes changes to the arrows visible to Numbers.
                    return [Player, run, new Salvo(run)];
                }
            );
            run.clearAllBuff();
            Player.ResetRunRates();
        }
        Passed();
    }

    /// <summary>How strong a volley is.</summary>
    private sealed class Salvo
    {
        /// <summary>
        /// These must stay public fields: Numbers looks at neither properties nor private members.
        /// </summary>
        public readonly float Damage;
        public readonly int Arrows;

        public Salvo(MapBuffListObj run)
        {
            List<Vector2> starts = [],
                ways = [];
            // Lay fills both lists; the shot is aimed along the X axis, which the count of
            // straight arrows below relies on.
            Volley.Lay(run, start: default, new(1, 0), starts, ways);
            // Arrows in every direction count here, so a buff that adds only slanted ones still
            // raises a number.
            Arrows = starts.Count;
            // Only arrows that fly nearly straight count as damage; for a way of length 1, X above
            // 0.99 means within about 8 degrees of the aim. With a factor of 1.2, three straight
            // arrows and one further volley this gives 1.2 * 3 * 2 = 7.2.
            Damage =
                Volley.DamageFactor(run, healthShare: 1, distance: 1)
                * ways.Count(way => way.X > 0.99f)
                * (run.FurtherVolleys + 1);
        }
    }

    [Fact]
    public void No_buff_gets_weaker_with_its_rank()
    {
        var raising = GdeRootUtil.BuffRoot.Values.Where(buff =>
            // An effect that acts every few seconds doesn't change any number of its bearer
            buff is { main_type: BuffNature.Gain, value1: > 0, cast_skip: <= 0 }
        );
        foreach (var kind in raising.GroupBy(buff => buff.sub_type))
        {
            // Rows of one sub_type form a ladder, and the place in it serves as the level for Try.
            // Rows of equal type_sub_level are ordered by Strength, so that a weaker one doesn't
            // follow a stronger one.
            var byRank = kind.OrderBy(buff => buff.type_sub_level).ThenBy(Strength).ToList();
            Try(
                string.Join(", ", byRank.Select(buff => buff.Key)),
                byRank.Count,
                rank =>
                {
                    Player.Buffs.clearAllBuff();
                    // Each rank replaces the one before rather than joining it. The buff comes
                    // with its full stacks, as Strength assumes, and with one stack if max_floor
                    // is 0.
                    if (rank > 0)
                        Player.addBuff(
                            new(byRank[rank - 1].Key, BuffObj.SecondsOfRecord)
                            {
                                StackCount = Math.Max(1, byRank[rank - 1].max_floor),
                            }
                        );
                    Player.ComputeStats();
                    return [Player];
                }
            );
        }
        Passed();

        // The value at full stacks: 0.1 with five stacks (0.5) ranks above 0.2 with none given
        // (0.2).
        static float Strength(GDEBuffRootData buff) => buff.value1 * Math.Max(1, buff.max_floor);
    }

    /// <summary>Effects that act on a hit change no number of their bearer, so this test compares their rows in the tables.</summary>
    [Fact]
    public void The_chance_and_strength_of_affixes_and_accessories_never_fall_with_the_level()
    {
        // Super affixes are included here, unlike in the test that wears the gear.
        foreach (var (kind, levels) in Kinds(GdeRootUtil.EquipEpicRoot, "epic"))
            Rise(kind, [.. levels.Select(row => (row.value1_float, row.value1_ps))]);
        foreach (var (kind, levels) in Kinds(GdeRootUtil.StoneRoot, "stone"))
            Rise(kind, [.. levels.Select(row => (row.value1_float, row.value1_ps))]);
        Passed();

        // Neighbouring rows are compared without a margin, and equal values pass. Index 1 is the
        // second level, hence i + 1 in the message; a kind with a single level has nothing to
        // compare.
        void Rise(string kind, (float Chance, float Strength)[] levels)
        {
            for (int i = 1; i < levels.Length; i++)
                if (levels[i].Chance < levels[i - 1].Chance || levels[i].Strength < levels[i - 1].Strength)
                    _faults.Add($"{kind} is weaker at level {i + 1}");
        }
    }
}
