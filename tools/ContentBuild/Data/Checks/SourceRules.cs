using System.Text.RegularExpressions;

namespace ContentBuild.Data.Checks;

/// <summary>Every thing must come from somewhere: a table gives it, or needed.csv says how the game does.</summary>
public static partial class SourceRules
{
    private const string OnceOnly = "drop_once_";

    /// <summary>Where the thing's key begins in such a drop: behind those words, six letters of the drop's own and a sign.</summary>
    internal const int KeyOfOnceOnly = 17;

    /// <summary>Weapons, gear, pets, parts, cores, gems, tools, kits, mechs and wings fall by family.</summary>
    private static readonly HashSet<string> Families = ["4", "7", "10", "12", "19", "22", "24", "26", "27", "29"];

    /// <summary>Tables that say what a thing is; they name it without giving it.</summary>
    private static readonly HashSet<string> Describing = ["Item", "Equip"];

    /// <summary>Fields that ask for a thing or show it.</summary>
    private static readonly HashSet<string> Asking =
    [
        "key_1",
        "key_2",
        "key_3",
        "key_4",
        "key_5",
        "key_6",
        "m1_key",
        "m2_key",
        "m3_key",
        "bulle_key1",
        "bulle_key2",
        "show_item",
    ];

    public static void Check(DataSet data)
    {
        if (!data.Has("Item") || !data.Has("Drop"))
            return;
        var given = data
            .Tables.Where(t => !Describing.Contains(t.Schema.Name))
            .SelectMany(t => t.Records)
            .SelectMany(Given)
            .Concat(NeededKeys.Of(data, "Item"))
            .ToHashSet();
        foreach (var item in data["Item"].Records)
            if (!Families.Contains(item["type"]) && !given.Contains(item.Key))
                data.Fault(item, "nobody can get this: no table gives it, and needed.csv doesn't name it");
        CheckFamilies(data, given);
    }

    /// <summary>Of a family, one piece that falls or is given is enough: the game chooses level and rarity.</summary>
    private static void CheckFamilies(DataSet data, HashSet<string> given)
    {
        var reached = given.Concat(GearRules.Drawn()).Select(FamilyOf).ToHashSet();
        var families = data["Item"].Records.Where(i => Families.Contains(i["type"])).ToLookup(i => FamilyOf(i.Key));
        var valid = families.Select(family => family.Key).Where(reached.Contains).ToList();
        foreach (var family in families.Where(family => !reached.Contains(family.Key)))
            data.Unknown(family.First(), "nothing drops or gives the family", family.Key, valid);
    }

    private static string FamilyOf(string key) => key.Split('_')[0];

    private static IEnumerable<string> Given(Record record)
    {
        for (int i = 0; i < record.Cells.Length; i++)
        {
            var field = record.Schema.Fields[i];
            if (field.Type != "text" || Asking.Contains(field.Name) || record.Cells[i] is not { } cell)
                continue;
            foreach (Match word in Word().Matches(cell))
                yield return word.Value.StartsWith(OnceOnly, StringComparison.Ordinal) && word.Length > KeyOfOnceOnly
                    ? word.Value[KeyOfOnceOnly..]
                    : word.Value;
        }
    }

    [GeneratedRegex("[A-Za-z][A-Za-z0-9_]+")]
    private static partial Regex Word();
}
