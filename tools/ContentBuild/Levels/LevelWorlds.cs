/*
 * Divides a level's x axis into successive stretches, the root element being the first and each
 * "stretch" child another, and tells which world lies at a given x.
 */
using System.Xml.Linq;

namespace ContentBuild.Levels;

/// <summary>The worlds that a level leads through.</summary>
internal sealed class LevelWorlds
{
    /// <param name="To">Null for the last world.</param>
    public readonly record struct Stretch(string World, int From, int? To);

    public IReadOnlyList<Stretch> Stretches { get; }

    public LevelWorlds(XElement level)
    {
        XElement[] begins = [level, .. level.Elements("stretch")];
        // The extra null at the end lets from[i + 1] serve as the end of each stretch, leaving the
        // last one open.
        int?[] from = [.. begins.Select(static each => (int?)each.Attribute("from")), null];
        Stretches =
        [
            .. begins.Select(
                (each, i) => new Stretch((string?)each.Attribute("world") ?? "", from[i] ?? 0, from[i + 1])
            ),
        ];
    }

    public string At(float x) => Stretches.Last(stretch => stretch.From <= Math.Max(x, 0)).World;
}
