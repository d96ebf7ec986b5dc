using EmberWilds;

namespace ContentBuild.Data.Checks;

/// <summary>Checks that a record exists for each piece of gear that the game can draw by lot.</summary>
public static class GearRules
{
    private const int FirstDrawn = 10;

    /// <summary>Only the piece of the lowest rarity has a record; the game derives the others from it.</summary>
    private const string InWhite = "_1";

    /// <summary>Only the collection book shows entries of this rarity.</summary>
    private const string BookRarity = "999";

    public static void Check(DataSet data)
    {
        if (!data.Has("Item") || !data.Has("Equip"))
            return;
        var missing = Drawn()
            .Distinct()
            .Where(piece => data["Item"].Find(piece) == null || data["Equip"].Find("eq_" + piece) == null)
            .ToList();
        if (missing.Count > 0)
            data.Build.Faults.Add(
                data.Build.SourcePath("data/tables/Equip.csv"),
                line: 1,
                $"drops can draw these, but they lack an Item or Equip record: {string.Join(", ", missing)}"
            );
        foreach (
            var entry in data.Family("Item", "core")
                .Concat(data.Family("Item", "stone"))
                .Where(i => i.Key.EndsWith(Consts.StarRow))
        )
            if (entry["rarity"] != BookRarity || entry["pb_key"] != entry.Key)
                data.Fault(
                    entry,
                    $"an entry of the collection book needs rarity {BookRarity} and its own key as pb_key"
                );
    }

    public static IEnumerable<string> Drawn()
    {
        for (int level = FirstDrawn; level <= Consts.TopLevel; level++)
        {
            int lastDigit = level % 10; // the tables of drops are chosen by the last digit of the level
            string[] lists =
            [
                Consts.WeaponsByDigit[lastDigit],
                Consts.LightSwordsByDigit[lastDigit],
                Consts.SpecialWeaponsByDigit[lastDigit],
                Consts.EquipmentByDigit[lastDigit].Replace("all", Consts.allEqKey),
            ];
            foreach (string family in lists.SelectMany(l => l.Split('|')).Where(f => f is not ("0" or "null")))
                yield return $"{family}_{level}{InWhite}";
        }
        // For levels below FirstDrawn, drops have lists of their own
        foreach (
            string piece in (string[])
                [
                    "near1_1",
                    "usp1_1",
                    "ak1_1",
                    "usp1_5",
                    "ak1_5",
                    "clothes_1",
                    "shose_2",
                    "pants_3",
                    "armor_7",
                    "hat_8",
                ]
        )
            yield return piece + InWhite;
        foreach (string part in Consts.allEqKey.Split('|'))
            yield return $"{part}_5{InWhite}";
    }
}
