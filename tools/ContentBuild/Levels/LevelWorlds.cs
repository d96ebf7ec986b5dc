using System.Xml.Linq;

namespace ContentBuild.Levels;

/// <summary>The worlds that a level leads through. It begins in its own world; each <c>&lt;stretch from="38" world="works"/&gt;</c> begins another.</summary>
internal sealed class LevelWorlds
{
    /// <param name="To">The column where the next world begins; null for the last one.</param>
    public readonly record struct Stretch(string World, int From, int? To);

    public IReadOnlyList<Stretch> Stretches { get; }

    public LevelWorlds(XElement level)
    {
        XElement[] begins = [level, .. level.Elements("stretch")];
        int?[] from = [.. begins.Select(static each => (int?)each.Attribute("from")), null];
        Stretches =
        [
            .. begins.Select(
                (each, i) => new Stretch((string?)each.Attribute("world") ?? "", from[i] ?? 0, from[i + 1])
            ),
        ];
    }

    /// <summary>Returns the name of the world at a column of the level.</summary>
    public string At(float x) => Stretches.Last(stretch => stretch.From <= Math.Max(x, 0)).World;
}
