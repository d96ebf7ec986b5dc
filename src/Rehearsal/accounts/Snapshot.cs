/*
 * Turns object graphs into a flat map from path to text, so that two states of the game can be
 * compared line by line. The constructor walks each model through Note, which writes simple values
 * at once and descends into collections and, through NoteFields, into fields. Changes then
 * compares two such maps. Field lists and data tables are cached for all snapshots, while the
 * values and the objects already seen belong to one snapshot.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>All values in some of the game's data objects, field by field, as texts that can be compared.</summary>
public sealed class Snapshot
{
    /// <summary>Fields that a restart may change.</summary>
    public static readonly string[] Passing =
    [
        "makeRuleList",
        "npcMakerRuleList",
        "save_str",
        "isNew",
        "curHp",
        "lastAllPower",
        "last_hp_tmp",
        "_savedHealth",
        "last_food_tmp",
        "last_water_tmp",
        "showItem",
        "local_data",
        "hasRockLocalKey",
        "hasStoneLocalKey",
        "hasStoneLocalKey_2",
        "is24hour",
        "has_gen_charge_count",
        "has_gen_charge_key",
        "curSeasonWeek",
        "curSeasonResetNow",
        "HasReceivedLeftRewards",
        "mapQuestObj",
        "progressAchieveList",
        "overAchieveList",
        "newAchieveList",
        "curTripShopList",
        "one_key_stone_result_list",
        "buffListTmp",
        "PowerQuestObj.isOver", // the server sends it again with the next ranking
    ];

    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];
    private static readonly Dictionary<Type, Dictionary<string, IGDEData>> Tables = [];

    private readonly Dictionary<string, string> _values = [];
    /// <summary>
    /// Compares by reference, so two separate objects with equal contents are both noted in full.
    /// </summary>
    private readonly Dictionary<object, string> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<string> _passing;
    /// <summary>
    /// Collected when the snapshot is created, so the player must be loaded by then. Note uses it
    /// to tell the player's items from offers and rewards.
    /// </summary>
    private readonly HashSet<CollectObj> _owned =
    [
        .. Registry.Player.Bag.Items,
        .. Registry.Player.SurvivalBag.Items,
    ];

    /// <param name="passing">Names of fields, alone or with their class.</param>
    public Snapshot(IEnumerable<object?> models, IEnumerable<string> passing)
    {
        // Must be set before the first Note, because NoteFields reads it. Paths begin with the
        // type's name, so each model needs a type name of its own.
        _passing = [.. passing];
        foreach (var model in models)
            Note(model?.GetType().Name ?? "nothing", model);
    }

    public IReadOnlyDictionary<string, string> Values => _values;

    public IEnumerable<string> Changes(Snapshot later) => Changes(_values, later._values);

    /// <summary>
    /// Goes through the paths of both maps; a path that only one of them has counts as "nothing" in
    /// the other. If pet was null and is now an object, the result is "pet: null -&gt; nothing", as
    /// an object with fields has no text at its own path. The fields below it, such as pet.level,
    /// are then left out.
    /// </summary>
    public static IEnumerable<string> Changes(
        IReadOnlyDictionary<string, string> earlier,
        IReadOnlyDictionary<string, string> later
    )
    {
        string gone = " "; // no path begins with this text
        // Ordinal order puts a path before the longer ones that begin with it, so the change from
        // or to null is met before the fields it hides.
        foreach (string path in earlier.Keys.Union(later.Keys).Order(StringComparer.Ordinal))
        {
            string before = earlier.GetValueOrDefault(path, "nothing"),
                after = later.GetValueOrDefault(path, "nothing");
            if (before == after || path.StartsWith(gone, StringComparison.Ordinal))
                continue;
            yield return $"{path}: {before} -> {after}";
            if (before == "null" || after == "null")
                gone = path + ".";
        }
    }

    private void Note(string path, object? value)
    {
        // The order of the cases matters: strings are also enumerable, and unchanged records must
        // be caught before the walk through fields. A changed record, or an item of the player,
        // matches no case and is noted in detail below.
        switch (value)
        {
            case null:
                _values[path] = "null";
                return;
            case string or Enum or IFormattable:
                // The invariant culture keeps the texts equal on machines with other number
                // formats.
                _values[path] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
                return;
            case bool flag:
                _values[path] = flag ? "true" : "false";
                return;
            case SceneObject or Component or Delegate:
                return;
            // A record of the tables, or an unchanged copy of it
            case IGDEData row when IsAsWritten(row):
                _values[path] = row.Key;
                return;
            // Offers and rewards are made anew at each start, so only their key and count are compared. Items of the player are compared with all their properties
            case CollectObj item when !_owned.Contains(item):
                _values[path] = $"{item.Key} x {item.count}";
                return;
        }
        // If the object was already noted at another path, note only that path.
        if (!value.GetType().IsValueType && !_seen.TryAdd(value, path))
        {
            // This also ends cycles: an object that leads back to its owner gets a "see" text
            // instead of an endless descent. Value types are exempt, as each read boxes them anew.
            _values[path] = "see " + _seen[value];
            return;
        }
        // Dictionaries are enumerable too, so they come first and are noted by key, not by
        // position. An empty collection leaves no entry.
        if (value is IDictionary dictionary)
        {
            foreach (DictionaryEntry entry in dictionary)
                Note($"{path}[{(entry.Key is IGDEData row ? row.Key : entry.Key)}]", entry.Value);
        }
        else if (value is IEnumerable list)
        {
            int i = 0;
            foreach (object? entry in list)
                Note($"{path}[{i++}]", entry);
        }
        else
            NoteFields(path, value);
    }

    /// <summary>
    /// A field is skipped if its plain name is listed, or its name with the class that declares it,
    /// which may be a base class of the object's own.
    /// </summary>
    private void NoteFields(string path, object value)
    {
        foreach (var field in FieldsOf(value.GetType()))
            if (
                !_passing.Contains(field.Name)
                && !_passing.Contains($"{field.DeclaringType!.Name}.{field.Name}")
            )
                Note($"{path}.{field.Name}", field.GetValue(value));
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (Fields.TryGetValue(type, out var known))
            return known;
        List<FieldInfo> fields = [];
        // Reflection doesn't return the private fields of base classes, so each class up the chain
        // is asked for its own fields.
        for (var part = type; part != null && part != typeof(object); part = part.BaseType)
            fields.AddRange(
                part.GetFields(
                    BindingFlags.Instance
                        | BindingFlags.Public
                        | BindingFlags.NonPublic
                        | BindingFlags.DeclaredOnly
                )
            );
        return Fields[type] = [.. fields];
    }

    /// <summary>
    /// True if the table has a record with this key and its fields match. One differing field is
    /// enough to have the row noted field by field, which makes changes to copied records visible.
    /// </summary>
    private static bool IsAsWritten(IGDEData row) =>
        TableOf(row).GetValueOrDefault(row.Key) is { } written
        && (
            row == written
            || FieldsOf(row.GetType()).All(field => IsSame(field.GetValue(row), field.GetValue(written)))
        );

    /// <summary>
    /// Lists match if their elements are equal in the same order. This goes one level deep: lists
    /// within lists are compared with Equals.
    /// </summary>
    private static bool IsSame(object? one, object? other) =>
        Equals(one, other)
        || (one, other) is (IEnumerable ones, IEnumerable others)
            && ones.Cast<object?>().SequenceEqual(others.Cast<object?>());

    private static Dictionary<string, IGDEData> TableOf(IGDEData row)
    {
        // Built once for each type. A type without data gets an empty table, so its rows never
        // count as written.
        if (!Tables.TryGetValue(row.GetType(), out var table))
            table = Tables[row.GetType()] = (GdeRootUtil.GetAllGDEData(row.GetType()) ?? []).ToDictionary(r =>
                r.Key
            );
        return table;
    }
}
