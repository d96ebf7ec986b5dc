/*
 * Keeps the list of loaded scenes and brings scenes in and out of the world. BeginLoading just
 * queues a request; Frame carries out those that may enter, ending other scenes first if asked.
 * Load opens a scene's pictures and ground, then has ObjectBuilder make the objects and wakes
 * them; Unload takes all of that away again. Objects without a scene live in one with an empty
 * name, which Frame spares when it ends the others.
 */
using System.Xml.Linq;

namespace Engine;

/// <summary>Loads scenes by their names.</summary>
public sealed class Scenes(World world)
{
    private const string Folder = "scenes";

    private readonly List<Scene> _loaded = [];
    private readonly List<SceneLoading> _coming = [];
    /// <summary>
    /// Declared scenes go before files of the same name.
    /// </summary>
    private readonly Dictionary<string, XElement> _declared = [];
    private readonly Dictionary<string, string> _substitutes = [];
    /// <summary>
    /// Names that were already logged.
    /// </summary>
    private readonly HashSet<string> _missing = [];

    public IReadOnlyList<Scene> Loaded => _loaded;

    /// <summary>Without a scene, the object lasts until the game ends or somebody destroys it.</summary>
    public SceneObject Make(string name, Scene? scene = null)
    {
        var made = new SceneObject(world, name);
        (scene ?? Nameless).Roots.Add(made);
        return made;
    }

    /// <summary>
    /// Made when first needed, and again if it was unloaded. Its empty name is what marks it.
    /// </summary>
    private Scene Nameless
    {
        get
        {
            if (_loaded.Find(s => s.Name.Length == 0) is { } own)
                return own;
            _loaded.Add(own = new Scene(name: ""));
            return own;
        }
    }

    public bool Exists(string name) => _declared.ContainsKey(name) || File.Exists(FileOf(name, ".xml"));

    /// <summary>
    /// Only the file names change; the scene keeps the name it was asked for by.
    /// </summary>
    public void Substitute(string name, string by) => _substitutes[name] = by;

    public void Declare(string name, XElement source) => _declared[name] = source;

    /// <summary>Loads a scene between two frames.</summary>
    /// <param name="endsOthers">
    /// Whether all loaded scenes end first. Objects given to <see cref="Keep"/> live on.
    /// </param>
    public SceneLoading BeginLoading([SceneName] string name, bool endsOthers)
    {
        // Thrown here, so the caller learns of a wrong name at once and not in a later frame.
        if (!Exists(name))
            throw new FileNotFoundException($"no scene \"{name}\"", FileOf(name, ".xml"));
        var coming = new SceneLoading(name, endsOthers);
        _coming.Add(coming);
        return coming;
    }

    internal void Frame()
    {
        if (_coming.Count == 0)
            return;
        // Works on a copy, since requests leave the list and Entered may add new ones, which wait
        // for the next call. Equal priorities keep the order of asking. If a scene of priority 2
        // enters and one of priority 1 ends the others, the first is unloaded again in the same
        // frame.
        foreach (var coming in _coming.Where(c => c.MayEnter).OrderByDescending(c => c.Priority).ToArray())
        {
            // Removed before loading, so a scene that fails to load isn't tried again in each
            // frame.
            _coming.Remove(coming);
            if (coming.EndsOthers)
                foreach (var scene in _loaded.Where(s => s.Name.Length > 0).ToArray())
                    Unload(scene);
            // Set before Entered runs, so IsDone is already true there.
            coming.Scene = Load(coming.Name);
            coming.Entered?.Invoke();
        }
    }

    /// <summary>The object stays when its scene ends.</summary>
    public void Keep(SceneObject o)
    {
        if (o.Parent != null)
            o.SetParent(parent: null);
        // Must leave its old list first, or it would be destroyed with the old scene.
        Forget(o);
        Adopt(o);
    }

    /// <summary>The scene's objects are awake when this returns; their Start runs in the next frame.</summary>
    public Scene Load([SceneName] string name)
    {
        if (!Exists(name))
            throw new FileNotFoundException($"no scene \"{name}\"", FileOf(name, ".xml"));
        var scene = new Scene(name);
        // Pictures and ground are optional; a scene without these files has null there.
        if (File.Exists(FileOf(name, ".pack")))
            world.Pictures.Open(scene.Pictures = PicturePack.Open(FileOf(name, ".pack")));
        if (File.Exists(FileOf(name, ".walk")))
            world.Paths.Add(scene.Ground = new PathGround(Read(name, ".walk", WalkableGround.Load)));
        world.Pictures.MakeRoom();
        // Added before its objects wake, so that they can already find each other through Find.
        _loaded.Add(scene);
        Fill(scene, _declared.GetValueOrDefault(name) ?? Read(name, ".xml", XmlFile.Load), name);
        return scene;
    }

    internal void Fill(Scene scene, XElement source, string file)
    {
        var builder = new ObjectBuilder(world, file);
        foreach (var obj in source.Elements("obj"))
            scene.Roots.Add(builder.Make(obj));
        builder.Fill();
        // All fields are filled by now, so an object that wakes can use the others. The roots are
        // copied because waking code may add or remove some.
        foreach (var root in scene.Roots.ToArray())
            root.WakeSubtree();
    }

    /// <summary>
    /// Tries out a scene, or a template whose outermost element is an &lt;obj&gt;. The objects
    /// sleep and join no scene.
    /// </summary>
    public void Check(XElement source, Action<XObject, string> fault)
    {
        var builder = new ObjectBuilder(world, file: "", fault);
        foreach (var obj in source.Name == "obj" ? [source] : source.Elements("obj"))
            builder.Make(obj, dormant: true);
        builder.Fill();
    }

    private string FileOf(string name, string ending) => world.Content.PathOf(Folder, FileName(name, ending));

    private T Read<T>(string name, string ending, Func<string, T> load)
        where T : class => world.Content.Read(Folder, FileName(name, ending), load);

    /// <summary>
    /// Follows one substitution: with a replaced by b and b by c, a reads the files of b.
    /// </summary>
    private string FileName(string name, string ending) => _substitutes.GetValueOrDefault(name, name) + ending;

    /// <summary>Logs the components and fields that the content names but the code doesn't have. Each is logged only once.</summary>
    internal void ReportMissing(IEnumerable<string> names, string file)
    {
        // Add returns false for a known name, so this filters and remembers in one step.
        string missing = string.Join(' ', names.Where(_missing.Add));
        if (missing.Length > 0)
            Log.Note($"{file} uses names that the code doesn't have: {missing}");
    }

    internal void Adopt(SceneObject root) => Nameless.Roots.Add(root);

    internal void Forget(SceneObject root)
    {
        // Searches from the end, where Unload takes its roots.
        foreach (var scene in _loaded)
            if (scene.Roots.LastIndexOf(root) is >= 0 and var at)
            {
                scene.Roots.RemoveAt(at);
                return;
            }
    }

    public void Unload(Scene scene)
    {
        // Layouts are released while their owners still exist.
        foreach (
            var owner in scene
                .Roots.SelectMany(r => r.AllBelow<Component>())
                .Where(c => world.Interface.Layouts.IsOwner(c.GetType()))
                .ToArray()
        )
            world.Interface.Layouts.Release(owner);
        // Relies on DestroyNow taking the root out of the list. Roots that are added meanwhile are
        // destroyed too.
        while (scene.Roots.Count > 0)
            scene.Roots[^1].DestroyNow();
        if (scene.Pictures != null)
            world.Pictures.Close(scene.Pictures);
        if (scene.Ground != null)
            world.Paths.Remove(scene.Ground);
        world.Delays.Sweep();
        // Removed last, because Forget looks for roots in loaded scenes only.
        _loaded.Remove(scene);
    }

    internal void UnloadAll()
    {
        // Ends the nameless scene as well, and scenes that appear during the unloading.
        while (_loaded.Count > 0)
            Unload(_loaded[^1]);
    }

    /// <summary>Finds an object by its name, if it is at the top of a scene, or else by a path like "box/lid" that begins there.</summary>
    public SceneObject? Find(string path)
    {
        int cut = path.IndexOf('/');
        string top = cut < 0 ? path : path[..cut];
        // For "box/lid", a root "box" without a "lid" is passed over and the search goes on.
        foreach (var scene in _loaded)
        foreach (var root in scene.Roots)
            if (
                root.Exists
                && root.Name == top
                && (cut < 0 ? root : root.Child(path[(cut + 1)..])) is { } found
            )
                return found;
        return null;
    }
}
