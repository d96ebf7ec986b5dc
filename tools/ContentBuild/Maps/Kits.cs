using System.Xml.Linq;
using ContentBuild.Art;

namespace ContentBuild.Maps;

/// <summary>The files of drawings, in the order in which a map searches them.</summary>
internal sealed class Kits
{
    private readonly Drawings _drawings;
    private readonly string[] _own,
        _all,
        _ofWalls,
        _standing;

    /// <param name="map">Null for templates and plain scenes, which have no files of their own.</param>
    public Kits(Drawings drawings, Themes themes, XElement? map)
    {
        _drawings = drawings;
        string[] files = [.. drawings.Files().Order(StringComparer.Ordinal)];
        var byTheme = themes
            .Source.Elements("theme")
            .ToDictionary(theme => (string)theme.Attribute("name")!, theme => FilesOf(theme, files));
        var common = themes.Source.Element("kits");
        (_standing, _ofWalls) = (Names(common, "standing"), Names(common, "walls"));
        string[] wanted = [.. Names(map, "kits"), .. Names(map, "theme")];
        _own = [.. wanted.SelectMany(name => byTheme.GetValueOrDefault(name) ?? [name])];
        _all = [.. _own.Union(Names(common, "common")).Union(byTheme.Values.SelectMany(kits => kits))];
    }

    private static string[] Names(XElement? element, string attribute) =>
        ((string?)element?.Attribute(attribute))?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>THEME.svg, files that begin with "THEME-", and those that the theme names.</summary>
    private static string[] FilesOf(XElement theme, string[] files)
    {
        string name = (string)theme.Attribute("name")!;
        return [.. files.Where(file => file.Split('-')[0] == name), .. Names(theme, "kits")];
    }

    public IEnumerable<string> Ids => _all.SelectMany(_drawings.Ids);

    /// <summary>As "file#id"; null when there is no such drawing. The name may also say its file: "road.barrier".</summary>
    public string? Find(string id) => In(_all, id).FirstOrDefault();

    public string? FindForWall(string id) =>
        In(_own, id)
            .Where(art => _drawings.Describe(art)!.FootSize == null)
            .Concat(In(_ofWalls, id))
            .Concat(In(_all, id))
            .FirstOrDefault();

    /// <param name="isOwnOnly">Whether to look only in the files that the map and its theme name.</param>
    public Material? FindFloor(string id, bool isOwnOnly) =>
        In(isOwnOnly ? _own : _all, id)
            .Select(art => _drawings.Describe(art)!.Floor is { } floor ? Material.Of(id, art, floor) : null)
            .FirstOrDefault(floor => floor != null);

    public bool StandsAnyway(string art) => _standing.Contains(art[..art.IndexOf('#')]);

    private IEnumerable<string> In(string[] files, string id) =>
        (id.Contains('.') ? [id.Replace('.', '#')] : files.Select(file => $"{file}#{id}")).Where(
            _drawings.Has
        );
}
