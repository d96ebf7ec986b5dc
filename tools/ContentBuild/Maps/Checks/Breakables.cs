using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>What the things of maps count as, whatever they look like.</summary>
internal sealed class Breakables(Build build)
{
    /// <summary>The answer of <see cref="Of"/> for what one searches instead of breaking it.</summary>
    public const string Searched = "searched";

    private readonly Dictionary<string, string> _known = [];

    /// <summary>The kind that the template things/NAME breaks as, or that it is searched.</summary>
    public string Of(string name) => _known.TryGetValue(name, out var kind) ? kind : _known[name] = Read(name);

    private string Read(string name) =>
        XDocument
            .Load(build.BuiltPath($"prefabs/things/{name}.xml"))
            .Descendants("com")
            .Select(com => (string?)com.Attribute("prefab_Name"))
            .FirstOrDefault(kind => kind != null)
        ?? Searched;
}
