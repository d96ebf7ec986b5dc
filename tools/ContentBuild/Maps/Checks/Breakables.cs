using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Tells which things on maps can be broken or searched, and how the game counts them.</summary>
internal sealed class Breakables(Build build)
{
    public const string Searched = "searched";

    private readonly Dictionary<string, string> _known = [];

    public string Of(string name) => _known.TryGetValue(name, out var kind) ? kind : _known[name] = Read(name);

    private string Read(string name) =>
        XDocument
            .Load(build.BuiltPath($"prefabs/things/{name}.xml"))
            .Descendants("com")
            .Select(com => (string?)com.Attribute("prefab_Name"))
            .FirstOrDefault(kind => kind != null)
        ?? Searched;
}
