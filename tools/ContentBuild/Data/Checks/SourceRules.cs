using System.Text.RegularExpressions;

namespace ContentBuild.Data.Checks;

/// <summary>Checks that the player can get every item: a table gives it, or needed.csv says how the game gives it.</summary>
public static partial class SourceRules
{
    /// <summary>Drops that come only a few times have names like "drop_once_mp3_02_mp3_2", with the item's key at the end.</summary>
    private const string OnceOnly = "drop_once_";
    private static readonly int OnceOnlyKeyStart = $"{OnceOnly}mp3_01_".Length;

    /// <summary>Items of these types drop by family, so the tables don't name each of them.</summary>
    private static readonly HashSet<string> Families =
    [
        "4", // weapons
        "7", // gear
        "10", // pets
        "12", // accessories
        "19", // body tools
        "22", // kits
        "24", // gems
        "26", // cores
        "27", // parts of mechs
        "29", // wings
    ];

    /// <summary>In these tables a key doesn't mean that the item is given.</summary>
    private static readonly HashSet<string> Describing = ["Item", "Equip"];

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

    private static void CheckFamilies(DataSet data, HashSet<string> given)
    {
        var reached = given.Concat(GearRules.Drawn()).Select(FamilyOf).ToHashSet();
        var families = data["Item"]
            .Records.Where(i => Families.Contains(i["type"]))
            .ToLookup(i => FamilyOf(i.Key));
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
                yield return WithoutMarker(word.Value);
        }
    }

    internal static string WithoutMarker(string drop) =>
        drop.StartsWith(OnceOnly, StringComparison.Ordinal) && drop.Length > OnceOnlyKeyStart
            ? drop[OnceOnlyKeyStart..]
            : drop;

    [GeneratedRegex("[A-Za-z][A-Za-z0-9_]+")]
    private static partial Regex Word();
}
