using System.Text.RegularExpressions;

namespace ContentBuild.Data.Checks;

/// <summary>Checks what the description of a gun says about its magazine, its reloading and its bolts.</summary>
public static partial class GunCards
{
    private const string Clip = "danjia";

    /// <summary>Phrases that are true of no gun: "silent", "no sound" and "can be picked up again".</summary>
    private static readonly string[] TrueOfNone = ["安静", "没声音", "捡回来"];

    public static void Check(DataSet data)
    {
        if (!data.Has("Item") || !data.Has("Equip") || data["Equip"].Schema.IndexOf(Clip) < 0)
            return;
        var guns = data.Family("Equip", "eq_usp").Concat(data.Family("Equip", "eq_ak")).ToList();
        var usualReload = guns.ToLookup(gun => gun["type"], Reload);
        foreach (var gun in guns)
            if (data["Item"].Find(gun["item_key"]) is { } item)
                foreach (string lie in Lies(item["desc"], gun, usualReload[gun["type"]].Average()))
                    data.Fault(item, $"its card says \"{lie}\", but its Equip record doesn't");
    }

    private static IEnumerable<string> Lies(string card, Record gun, double usualReload) =>
        Rounds()
            .Matches(card)
            .Where(said => NumberOf(said.Groups[1].Value) != gun.Number(Clip))
            .Select(said => said.Value)
            .Concat(TrueOfNone.Where(card.Contains))
            .Concat(card.Contains("装得快") && Reload(gun) >= usualReload ? ["装得快"] : [])
            .Concat(card.Contains("装得慢") && Reload(gun) <= usualReload ? ["装得慢"] : []);

    private static double Reload(Record gun) => gun.Number("reloadSpeed");

    private static int NumberOf(string written)
    {
        const string digits = "零一二三四五六七八九";
        int ten = written.IndexOf('十');
        int ones = written[^1] == '十' ? 0 : digits.IndexOf(written[^1]);
        return ten < 0 ? ones : 10 * (ten == 0 ? 1 : digits.IndexOf(written[0])) + ones;
    }

    /// <summary>Finds how many shots a card promises, if there are two or more.</summary>
    [GeneratedRegex("([二三四五六七八九十][一二三四五六七八九十]*)(?:发|支)")]
    private static partial Regex Rounds();
}
