/*
 * Keeps the list of windows from the index file, builds each window when it is first asked for,
 * and connects it with its owner components. Asking for an owner creates it, and Bind then loads
 * every window that lists it and fills its fields from the shared Names. Filling may ask for
 * further owners, so Owner can call itself; the objects made on the way wait in _making and wake
 * together at the end. Release undoes this for one owner, and its windows are built afresh at the
 * next request.
 */
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Builds windows from the layout files of the content build, and gives their widgets to the components that own them.
/// </summary>
public sealed class Layouts
{
    /// <summary>
    /// One layout file: the id of its window, and the components that own widgets in it, the window's own component
    /// first.
    /// </summary>
    private sealed record File(string Name, string Id, string[] Owners)
    {
        public required Lazy<LayoutElement> Layout { get; set; }
        public SceneObject? Window { get; set; }
    }

    private const string Folder = "ui";

    private readonly World _world;
    private readonly Interface _interface;
    private readonly Dictionary<string, Component> _owners = [];
    /// <summary>
    /// Kept apart from _owners, because a window may name objects for an owner that does not exist
    /// yet.
    /// </summary>
    private readonly Dictionary<string, Names> _names = [];
    private readonly List<string> _missing = [];
    /// <summary>
    /// Objects of owners in the making, the outermost first. Empty whenever no call of Owner is
    /// under way.
    /// </summary>
    private readonly List<SceneObject> _making = [];
    private List<File>? _files;
    private HashSet<string>? _ownerNames;

    internal Layouts(World world, Interface host) => (_world, _interface) = (world, host);

    /// <summary>Fields of owners and rows that no layout fills yet, as "Owner.field".</summary>
    public IReadOnlyList<string> Missing => _missing;

    /// <summary>
    /// Trial builds in TryPatch do not count.
    /// </summary>
    internal int Built { get; private set; }

    public IEnumerable<string> Windows => Files.Select(f => f.Name);

    /// <summary>Returns a component that owns windows, with all its widgets.</summary>
    public T Owner<T>()
        where T : Component => (T)Owner(typeof(T).Name)!;

    internal SceneObject Window(string name)
    {
        var file =
            Files.Find(f => f.Name == name || f.Id == name)
            ?? throw new FileNotFoundException(
                $"no window \"{name}\"; there are {string.Join(", ", Windows)}"
            );
        // Making the owner already loads this window through Bind, so Load below then just returns
        // it.
        if (file.Owners.Length > 0)
            Owner(file.Owners[0]);
        return Load(file);
    }

    /// <summary>
    /// Unlike Window, this does not create the owner, and an unknown name gives null.
    /// </summary>
    public SceneObject? Find(string name) =>
        Files.Find(f => f.Name == name || f.Id == name) is { } file ? Load(file) : null;

    internal bool IsOwner(Type type) =>
        (_ownerNames ??= [.. Files.SelectMany(f => f.Owners)]).Contains(type.Name);

    /// <summary>
    /// The owner is registered before anything is loaded or filled, so that two owners that refer
    /// to each other find one another instead of being made again without end. Windows are loaded
    /// before the filling, because building them is what collects the names.
    /// </summary>
    internal void Bind(Component owner)
    {
        string name = owner.GetType().Name;
        _owners[name] = owner;
        foreach (var file in Files)
            if (file.Owners.Contains(name))
                Load(file);
        Binding.Fill(owner, NamesOf(name), Linked, _missing);
    }

    internal void Release(Component owner)
    {
        string name = owner.GetType().Name;
        // An owner that another one of its type has replaced must not take down the windows of its
        // successor.
        if (!_owners.TryGetValue(name, out var known) || known != owner)
            return;
        _owners.Remove(name);
        // A window belongs to its first owner; the other owners of a file leave it standing.
        foreach (var file in Files.Where(f => f.Owners.Length > 0 && f.Owners[0] == name && f.Window != null))
        {
            file.Window!.DestroyNow();
            file.Window = null;
        }
        // Asks the names of all owners, since a destroyed window may have held objects for others
        // too.
        foreach (var names in _names.Values)
            names.ForgetDead();
    }

    /// <summary>Returns the component to which a field of an owner refers.</summary>
    private Component? Linked(Type type, string field) =>
        IsOwner(type) || field.Equals(type.Name, StringComparison.OrdinalIgnoreCase) ? Owner(type.Name) : null;

    private Component? Owner(string name)
    {
        if (_owners.TryGetValue(name, out var known) && known.Exists)
            return known;
        if (ComponentTypes.Find(name) is not { } type)
        {
            Log.Error($"windows of {name} have no such component to own them");
            return null;
        }
        // A component that owns no window and is only linked from another owner in the making
        // starts inactive.
        var o = new SceneObject(_world, name, _interface.Root)
        {
            Active = IsOwner(type) || _making.Count == 0,
        };
        var owner = (Component)Activator.CreateInstance(type)!;
        o.Attach(owner);
        _making.Add(o);
        Bind(owner);
        // Only the outermost call wakes, when all owners that refer to each other are filled. The
        // list is copied and cleared first, so that a component which asks for an owner while it
        // wakes starts a new round.
        if (_making[0] == o)
        {
            SceneObject[] made = [.. _making];
            _making.Clear();
            foreach (var each in made)
                each.WakeSubtree();
        }
        return owner;
    }

    private List<File> Files => _files ??= ReadIndex();

    private List<File> ReadIndex()
    {
        string index = _world.Content.PathOf(Folder, "index.txt");
        var files = new List<File>();
        if (!System.IO.File.Exists(index))
            return files;
        // A line is a name, an id and any number of owners, separated by spaces; a line with fewer
        // than two words is passed over.
        foreach (string line in System.IO.File.ReadLines(index))
            if (line.Split(' ') is [var name, var id, .. var owners])
                files.Add(new(name, id, owners) { Layout = TextOf(name) });
        return files;
    }

    /// <summary>
    /// Lazy reads once even when the task of ReadAhead and a build ask at the same time, and it
    /// keeps an exception for the next who asks.
    /// </summary>
    private Lazy<LayoutElement> TextOf(string name) =>
        new(() => _world.Content.Read(Folder, name + ".xml", LayoutElement.Load));

    public void ReadAhead()
    {
        // FindAll makes a list of its own, so the task does not walk through Files while it may be
        // replaced.
        var coming = Files.FindAll(f => f.Window == null);
        Task.Run(() => coming.ForEach(f => _ = f.Layout.Value)); // a damaged layout fails again when its window is built, and is reported then
        Task.Run(ComponentTypes.PrepareAll);
        Task.Run(ComponentTypes.CompileLargest);
    }

    /// <summary>Reads the list of layouts again.</summary>
    internal void ReadAnew()
    {
        var standing = Files.FindAll(f => f.Window != null);
        // Built windows keep their entry, or they would be forgotten and built twice. With a and b
        // in the index, and b and c built, the result is a, the old b and c; Union drops the
        // second b.
        _files =
        [
            .. ReadIndex().Select(file => standing.Find(f => f.Name == file.Name) ?? file).Union(standing),
        ];
        _ownerNames = null;
    }

    /// <summary>Builds the windows of a patch once as a test.</summary>
    /// <exception cref="InvalidDataException">Names the file.</exception>
    internal void TryPatch()
    {
        // The windows are built below an inactive object, with throwaway names and a throwaway
        // list of missing fields, and are neither finished nor woken, so the real bindings stay
        // untouched.
        var attic = new SceneObject(_world, "trial", _interface.Root) { Active = false };
        foreach (var file in Files)
        {
            string path = _world.Content.PathOf(Folder, file.Name + ".xml");
            // Passes over files that exist outside the patch; a listed file that exists nowhere is
            // still tried.
            if (System.IO.File.Exists(path) && path != _world.Content.PathInPatch(Folder, file.Name + ".xml"))
                continue;
            try
            {
                var layout = file.Layout.Value;
                if (layout["owner"] is { } owner && ComponentTypes.Find(owner) == null)
                    throw layout.Fault("owner", "is no component of the game");
                new LayoutBuilder(_world, _ => new(), []).Build(layout, attic);
            }
            catch (Exception error)
            {
                throw new InvalidDataException($"{path}: {error.Message}", error);
            }
        }
        attic.DestroyNow();
    }

    private SceneObject Load(File file)
    {
        if (file.Window != null)
            return file.Window;
        file.Window = Build(file.Layout.Value);
        // Lets go of the parsed tree, and makes a build after Release read the layout again.
        file.Layout = TextOf(file.Name);
        return file.Window;
    }

    /// <summary>
    /// No File entry refers to this window, so Release does not destroy it.
    /// </summary>
    public SceneObject Build(XElement layout, string path) => Build(LayoutElement.Of(layout, path));

    private SceneObject Build(LayoutElement layout)
    {
        var builder = new LayoutBuilder(_world, NamesOf, _missing);
        var window = builder.Build(layout, _interface.Root);
        Arranger.Arrange(window.Get<Widget>());
        builder.Finish();
        // Comes last, so that components wake with their sizes arranged and their rows filled.
        window.WakeSubtree();
        Built++;
        return window;
    }

    private Names NamesOf(string owner) =>
        _names.TryGetValue(owner, out var names) ? names : _names[owner] = new();
}
