/*
 * Expands a pattern by recursion, one brace per level, and pairs every key with the values that it
 * was made from. The public Expand reads all braces into value lists at once, so a bad range
 * throws during the call itself. The private overload then yields the keys lazily.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuild.Data;

/// <summary>
/// A pattern that stands for a family of keys: "core_{kind:7001..7020}_{level:1..8}" gives 160 keys, first all levels of
/// kind 7001, then those of 7002, and so on.
/// </summary>
public static partial class KeyPattern
{
    /// <summary>A larger number must be a typing error.</summary>
    private const int LastNumber = 100_000;

    public static IEnumerable<(string Key, Dictionary<string, Value> Names)> Expand(string pattern)
    {
        // A key without such braces gives an empty list here, and so one row: the key itself with
        // no names.
        var names = Part()
            .Matches(pattern)
            .Select(m => (Whole: m.Value, Name: m.Groups[1].Value, Values: Values(m.Groups[2].Value)))
            .ToList();
        return Expand(pattern, names, index: 0, chosen: []);
    }

    /// <summary>
    /// The brace at index is filled in and the rest is left to the next level, so the last brace
    /// changes fastest: "a{x:1..2}_{y:1..2}" gives a1_1, a1_2, a2_1, a2_2.
    /// </summary>
    private static IEnumerable<(string, Dictionary<string, Value>)> Expand(
        string key,
        List<(string Whole, string Name, List<Value> Values)> names,
        int index,
        Dictionary<string, Value> chosen
    )
    {
        if (index == names.Count)
        {
            // Copied, because all branches share the one dictionary and later rows overwrite it.
            yield return (key, new(chosen));
            yield break;
        }
        var (whole, name, values) = names[index];
        foreach (var value in values)
        {
            chosen[name] = value;
            foreach (var row in Expand(key.Replace(whole, value.ToString()), names, index + 1, chosen))
                yield return row;
        }
    }

    private static List<Value> Values(string list)
    {
        var values = new List<Value>();
        foreach (string part in list.Split(','))
        {
            if (Range().Match(part) is not { Success: true } range)
            {
                // Ranges and single values can be mixed: "x,1..3" gives x, 1, 2 and 3. A number
                // loses leading zeros, so "007" puts 7 into the key.
                values.Add(Value.Parse(part));
                continue;
            }
            int last = Int(range.Groups[2]),
                step = range.Groups[3].Success ? Int(range.Groups[3]) : 1;
            // With a step of 0 the loop below would never end.
            if (step == 0 || last > LastNumber)
                throw new FormulaException(
                    $"a range needs a step above 0 and an end up to {LastNumber}: {part}"
                );
            // "1..10/4" gives 1, 5 and 9. A start above the end gives no values, and the pattern
            // then gives no keys.
            for (int i = Int(range.Groups[1]); i <= last; i += step)
                values.Add(i);
        }
        return values;
    }

    private static int Int(Group digits) => int.Parse(digits.ValueSpan, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\{(\w+):([^}]*)\}")]
    private static partial Regex Part();

    [GeneratedRegex(@"^(\d+)\.\.(\d+)(?:/(\d+))?$")]
    private static partial Regex Range();
}
