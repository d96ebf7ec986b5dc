/*
 * Loads the table of places and checks the shown texts that name one. Check gives single clauses
 * to Gains, which compares promised things with what the place gives, and the whole text to Ways,
 * which compares the button's goal and the described way with the table. Both rely on patterns
 * made from the table, so the constructor fills the spots before it builds them.
 */
using System.Text.RegularExpressions;
using Engine;

namespace NameCheck.Texts;

/// <summary>Checks what texts say about places against content/text/places.csv.</summary>
public sealed partial class Promises
{
    private sealed record Spot(string Name, string[] Features, string Stands, string[] Gives);

    private readonly Dictionary<string, Spot> _spots = [];
    private readonly Regex _names,
        _things;

    public Promises(string path)
    {
        // Positions of the columns. If two rows have the same name, the later one replaces the
        // earlier.
        const int Name = 0,
            Features = 1,
            Stands = 2,
            Gives = 4,
            Pays = 5;
        using var file = new CsvFile(path);
        while (file.Read())
            if (!file[0].StartsWith("#"))
                _spots[file.Text(Name)] = new(
                    file.Text(Name),
                    Words(Features),
                    file.Text(Stands),
                    [.. Words(Gives), .. Words(Pays)]
                );
        // Gains also uses this pattern to cut the names out of a clause, so that a thing's word
        // inside a place's name doesn't count as promised.
        _names = AnyOf(_spots.Keys);
        _things = AnyOf(_spots.Values.SelectMany(spot => spot.Gives));

        // A row may end early; a list column behind its last cell is then empty.
        string[] Words(int column) =>
            column < file.CellsInRow
                ? file.Text(column).Split(' ', StringSplitOptions.RemoveEmptyEntries)
                : [];
    }

    public IEnumerable<Finding> Check(ShownText shown)
    {
        var named = SpotsIn(shown.Text);
        if (named.Count == 0)
            return [];
        // A place and a promise are compared only within one clause, so a gain in the next
        // sentence isn't held against the place.
        return Clause()
            .Split(shown.Text)
            .SelectMany(clause => Gains(clause, shown.Place))
            .Concat(Ways(shown, named));
    }

    private IEnumerable<Finding> Ways(ShownText shown, List<Spot> named)
    {
        // One named place with a fitting feature is enough; otherwise the first one named is
        // reported.
        if (shown.LeadsTo.Count > 0 && !named.Exists(spot => spot.Features.Any(shown.LeadsTo.Contains)))
            yield return new(
                Wording.Kind,
                named[0].Name,
                shown.Place,
                $"the go button leads to {string.Join('/', shown.LeadsTo)}, not to {named[0].Name}"
            );
        // Checked only if the text names a single place and the table says where it stands, since
        // with two places the way could belong to either. Only the first way counts: "从营地" gives
        // "营地".
        if (named is [{ Stands.Length: > 0 } only] && Way().Match(shown.Text) is { Success: true } way)
            if (way.Groups[1].Value != only.Stands)
                yield return new(
                    Wording.Kind,
                    only.Name,
                    shown.Place,
                    $"{only.Name} is reached from {only.Stands}, not from {way.Groups[1].Value}"
                );
    }

    /// <summary>Things that a sentence promises at a place which doesn't give them.</summary>
    private IEnumerable<Finding> Gains(string clause, Place place) =>
        from spot in Promise().IsMatch(clause) ? SpotsIn(clause) : []
        from Match thing in _things.Matches(_names.Replace(clause, ""))
        where !spot.Gives.Contains(thing.Value)
        select new Finding(
            Wording.Kind,
            $"{spot.Name}/{thing.Value}",
            place,
            $"{spot.Name} gives no {thing.Value}, says content/text/places.csv"
        );

    /// <summary>
    /// The pattern consists of the dictionary's keys, so each match has its spot. A place named
    /// twice is returned once.
    /// </summary>
    private List<Spot> SpotsIn(string text) =>
        [.. _names.Matches(text).Select(name => _spots[name.Value]).Distinct()];

    /// <summary>The longest words come first, because some contain others.</summary>
    private static Regex AnyOf(IEnumerable<string> words) =>
        new(string.Join('|', words.Distinct().OrderByDescending(word => word.Length).Select(Regex.Escape)));

    [GeneratedRegex("[，。；！\n]")]
    private static partial Regex Clause();

    /// <summary>
    /// A clause without one of these words promises nothing, and Gains skips it.
    /// </summary>
    [GeneratedRegex("获得|获取|带回|产出")]
    private static partial Regex Promise();

    /// <summary>
    /// The place must follow directly after the first word, or the text describes no way.
    /// </summary>
    [GeneratedRegex("(?:前往|从|在)(营地|避难所|大地图)")]
    private static partial Regex Way();
}
