using System.Xml.Linq;

namespace Engine;

/// <summary>
/// The objects that can be copied, by the paths of their files below "prefabs". Templates themselves never start, only
/// their copies.
/// </summary>
public sealed class Templates(World world)
{
    private const string Folder = "prefabs";

    private readonly Dictionary<string, SceneObject?> _known = [];
    private readonly Dictionary<string, XElement> _sources = [];
    private readonly Misses _misses = new();
    private readonly HashSet<string> _beingMade = [];

    /// <summary>When there is no such template, logs an error once and returns null.</summary>
    public SceneObject? Find([TemplateName] string path)
    {
        if (_known.TryGetValue(path, out var known))
            return known;
        if (_beingMade.Contains(path))
            return Effect(path);
        if (_sources.TryGetValue(path, out var source))
            return Read(path, source);
        string file = FileOf(path);
        if (!File.Exists(file))
        {
            var shown = Effect(path);
            if (shown == null)
                _misses.Report("template", path);
            return _known[path] = shown;
        }
        return Read(path, world.Content.Read(Folder, path + ".xml", XmlFile.Load));
    }

    public bool Exists(string path)
    {
        string name = path[(path.LastIndexOf('/') + 1)..];
        return _sources.ContainsKey(path)
            || File.Exists(FileOf(path))
            || world.Effects.Template(name) != null
            || world.Effects.Find(name) != null;
    }

    private string FileOf(string path) => world.Content.PathOf(Folder, path + ".xml");

    /// <summary>
    /// Makes an object with the looks of the <see cref="EffectTemplate"/> of this name, or else with the effect of this
    /// name.
    /// </summary>
    private SceneObject? Effect(string path)
    {
        string name = path[(path.LastIndexOf('/') + 1)..];
        var made = new SceneObject(world, name);
        made.KeepAsleep();
        if (world.Effects.AddLooksOf(made, name))
            return made;
        if (world.Effects.Find(name) == null)
            return null;
        made.Add(new Effect { Name = name });
        return made;
    }

    public void Declare(string path, XElement source)
    {
        _sources[path] = source;
        _known.Remove(path);
    }

    internal void ReadAnew() => _known.Clear();

    private SceneObject Read(string path, XElement source)
    {
        var builder = new ObjectBuilder(world, path);
        _beingMade.Add(path);
        var made = builder.Make(source, dormant: true);
        _beingMade.Remove(path);
        if (made.Name.Length == 0)
            made.Name = path[(path.LastIndexOf('/') + 1)..];
        _known[path] = made; // before its fields are filled: templates may name each other
        builder.Fill();
        return made;
    }

    public SceneObject? Make([TemplateName] string path, SceneObject? parent = null)
    {
        if (Find(path) is not { } template)
            return null;
        var copy = template.Clone(parent);
        copy.Name = template.Name;
        return copy;
    }
}
