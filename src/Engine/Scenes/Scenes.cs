namespace Engine;

/// <summary>A loaded scene: the objects that came with it and go with it.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];
}

/// <summary>Loads scenes and templates by name. Several scenes live side by side.</summary>
public sealed class Scenes(World world)
{
    private readonly List<Scene> _loaded = [];

    public IReadOnlyList<Scene> Loaded => _loaded;

    /// <summary>An object at the top of a scene without a file, such as one that code fills.</summary>
    public SceneObject Make(string name, Scene? scene = null)
    {
        var made = new SceneObject(world, name);
        (scene ?? Own).Roots.Add(made);
        return made;
    }

    private Scene Own
    {
        get
        {
            if (_loaded.Count == 0) _loaded.Add(new Scene(""));
            return _loaded[0];
        }
    }

    public Scene Load(string name) => NotBuilt.Yet<Scene>();

    public void Unload(Scene scene)
    {
        foreach (var root in scene.Roots) root.DestroyNow();
        _loaded.Remove(scene);
    }

    internal void UnloadAll()
    {
        while (_loaded.Count > 0) Unload(_loaded[^1]);
    }

    /// <summary>The first active object at any scene's top with this name or path.</summary>
    public SceneObject? Find(string path)
    {
        int cut = path.IndexOf('/');
        string top = cut < 0 ? path : path[..cut];
        foreach (var scene in _loaded)
            foreach (var root in scene.Roots)
                if (root.IsAlive && root.Name == top && (cut < 0 ? root : root.Child(path[(cut + 1)..])) is { } found) return found;
        return null;
    }
}
