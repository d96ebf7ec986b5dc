using System.Globalization;
using System.Text.RegularExpressions;

namespace EmberWilds.Server;

/// <summary>The keys that the settings can use, from the tables of content/data.</summary>
internal static partial class GameKeys
{
    private const string Header = "key";
    private const char Comment = '#';

    private static HashSet<string> Items => field ??= Of("Item");
    private static HashSet<string> Charges => field ??= Of("Charge");

    /// <summary>
    /// Also true for keys that are in no table, but from which the game can make an item: with a higher rarity
    /// ("near1_10_4"), with the player's level ("near1_x_4") or with a set ("hat_70_7_2").
    /// </summary>
    public static bool IsItem(string key) =>
        Items.Contains(key)
        || (
            key.Split('_')
                is [
                    { Length: > 0 } name,
                    { Length: > 0 } level,
                    [>= '1' and <= '8'] rarity,
                    .. { Length: < 2 },
                ]
            && Items.Contains(RowOf(name, level, rarity))
        );

    /// <summary>Returns the key of the row from which the game makes an item. "kit_3x_5" means any of the three kits.</summary>
    private static string RowOf(string name, string level, string rarity) =>
        (name, level) switch
        {
            ("kit", "3x") => $"kit1_0_{rarity}",
            ("wing", "3x") => "wing_1_1",
            ("jijia", "6x") => "jijia1_1_1",
            (_, "x") => $"{name}_10_1",
            _ => $"{name}_{level}_1",
        };

    /// <summary>The game's shop sells only for a few fixed sums.</summary>
    public static bool IsPrice(int yuan) => Charges.Contains($"charge_{yuan}");

    /// <summary>A table may have several files: "Item.csv", "Item.gear.csv".</summary>
    private static HashSet<string> Of(string table) =>
        [
            .. from file in typeof(GameKeys).Assembly.GetManifestResourceNames()
            where file.StartsWith(table + '.', StringComparison.Ordinal)
            from row in Rows(file)
            from key in Family(row)
            select key,
        ];

    private static IEnumerable<string> Rows(string file)
    {
        using var text = new StreamReader(typeof(GameKeys).Assembly.GetManifestResourceStream(file)!);
        while (text.ReadLine() is { } line)
        {
            string cell = FirstCell().Match(line).Groups["cell"].Value;
            if (cell.Length > 0 && cell[0] != Comment && cell != Header)
                yield return cell;
        }
    }

    /// <summary>The row "hat_{level:4,10..240/10}_1" stands for one hat of each level in the braces.</summary>
    private static IEnumerable<string> Family(string key) =>
        Part().Match(key) is { Success: true } part
            ? Values(part.Groups["values"].Value).SelectMany(value => Family(key.Replace(part.Value, value)))
            : [key];

    private static IEnumerable<string> Values(string list) =>
        list.Split(',')
            .SelectMany(part => Range().Match(part) is { Success: true } range ? Numbers(range) : [part]);

    private static IEnumerable<string> Numbers(Match range)
    {
        int step = range.Groups["step"].Success ? Number("step") : 1;
        for (int number = Number("first"); number <= Number("last"); number += step)
            yield return $"{number}";

        int Number(string part) => int.Parse(range.Groups[part].ValueSpan, CultureInfo.InvariantCulture);
    }

    [GeneratedRegex("""^("(?<cell>[^"]*)"|(?<cell>[^,]*))""")]
    private static partial Regex FirstCell();

    [GeneratedRegex(@"\{\w+:(?<values>[^}]*)\}")]
    private static partial Regex Part();

    [GeneratedRegex(@"^(?<first>\d+)\.\.(?<last>\d+)(/(?<step>\d+))?$")]
    private static partial Regex Range();
}
