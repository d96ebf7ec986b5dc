/*
 * Searches the settings line by line for quoted rewards and checks the part before the star
 * against the catalogue's item keys, so "other3*500" looks up "other3".
 */
using System.Text.RegularExpressions;
using EmberWilds;

namespace NameCheck.Content;

/// <summary>Checks the items that the server's settings give away, written as "other3*500".</summary>
public static partial class ServerGoods
{
    public static IEnumerable<Finding> Check(string path, Catalogue catalogue)
    {
        var items = catalogue.Marked(nameof(ItemKeyAttribute));
        foreach (var (index, line) in File.ReadLines(path).Index())
        foreach (Match reward in Reward().Matches(line))
            if (items.Check(new Spelling(reward.Groups[1].Value, new Place(path, index + 1))) is { } fault)
                yield return fault;
    }

    /// <summary>
    /// The digits must end at the closing quote, so "a*b" isn't taken for a reward.
    /// </summary>
    [GeneratedRegex(
        """
            "([^"*]+)\*\d+"
            """
    )]
    private static partial Regex Reward();
}
