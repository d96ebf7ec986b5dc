using System.Collections;
using System.Globalization;
using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>Everything that some models hold, field by field, as texts that can be compared.</summary>
public sealed class Snapshot
{
    /// <summary>Announcements, copies, what a window has sorted for itself, the goals of a map and the merchant's stock, which begin anew with the game; and recipes: those of levels left behind go at its next start.</summary>
    public static readonly string[] Passing =
    [
        "makeRuleList",
        "npcMakerRuleList",
        "save_str",
        "isNew",
        "curHp",
        "lastAllPower",
        "last_hp_tmp",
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
        "hasLastSeasonPaid",
        "mapQuestObj",
        "progressAchieveList",
        "overAchieveList",
        "newAchieveList",
        "curTripShopList",
        "one_key_stone_result_list",
        "PowerQuestObj.isOver", // the next ranking tells it again
    ];

    private readonly SortedDictionary<string, string> _values = new(StringComparer.Ordinal);
    private readonly Dictionary<object, string> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<string> _passing;
    private readonly HashSet<CollectObj> _owned =
    [
        .. MyGameGolbal.playerObj!.itemListObj.itemList,
        .. MyGameGolbal.playerObj.playerLiveItemListObj.itemList,
    ];

    /// <param name="passing">Names of fields that don't outlast a run of the game, alone or with their class.</param>
    public Snapshot(IEnumerable<object?> models, IEnumerable<string> passing)
    {
        _passing = [.. passing];
        foreach (var model in models)
            Note(model?.GetType().Name ?? "nothing", model);
    }

    /// <summary>What is different there, a line each.</summary>
    public IEnumerable<string> Changes(Snapshot later)
    {
        string gone = " ";
        foreach (string path in _values.Keys.Union(later._values.Keys).Order(StringComparer.Ordinal))
        {
            string before = _values.GetValueOrDefault(path, "nothing"),
                after = later._values.GetValueOrDefault(path, "nothing");
            if (before == after || path.StartsWith(gone, StringComparison.Ordinal))
                continue;
            yield return $"{path}: {before} -> {after}";
            // Something that was there and isn't, or the other way round: its fields say no more
            if (before == "null" || after == "null")
                gone = path + ".";
        }
    }

    private void Note(string path, object? value)
    {
        switch (value)
        {
            case null:
                _values[path] = "null";
                return;
            case string or Enum or IFormattable:
                _values[path] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
                return;
            case bool flag:
                _values[path] = flag ? "true" : "false";
                return;
            case SceneObject or Component or Delegate:
                return;
            // Offers and rewards are made anew at each start; only what the player has keeps its own marks
            case CollectObj item when !_owned.Contains(item):
                _values[path] = $"{item.data_key} x {item.count}";
                return;
        }
        // The same thing in two places is the same thing after a restart too
        if (!value.GetType().IsValueType && !_seen.TryAdd(value, path))
        {
            _values[path] = "see " + _seen[value];
            return;
        }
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

    private void NoteFields(string path, object value)
    {
        for (var type = value.GetType(); type != null && type != typeof(object); type = type.BaseType)
        {
            foreach (
                var field in type.GetFields(
                    BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
                )
            )
            {
                if (!_passing.Contains(field.Name) && !_passing.Contains($"{type.Name}.{field.Name}"))
                    Note($"{path}.{field.Name}", field.GetValue(value));
            }
        }
    }
}
