/*
 * Builds objects from <obj> elements in two steps, so that a field can refer to an object that
 * comes later in the file. Make creates an object with its children, sets its place and state, and
 * queues its components in _toFill. Fill, called after the Make calls, has ComponentFields read
 * the queued fields and answers its questions about names from _named and _all. Nested objects
 * call Make again during Fill and lengthen the queue. Waking the objects is left to the caller.
 * With a fault callback the builder checks content: it binds no layouts and reports no missing
 * names.
 */
using System.IO.Enumeration;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Makes the objects of one scene or template file. First it makes all objects and then fills their fields. Only after
/// that do the objects wake up.
/// </summary>
/// <param name="fault">Null in the game, where faults are logged.</param>
internal sealed class ObjectBuilder(World world, string file, Action<XObject, string>? fault = null)
    : IReferences
{
    /// <summary>
    /// Objects of the same name stand in the order in which they were made.
    /// </summary>
    private readonly Dictionary<string, List<SceneObject>> _named = [];
    private readonly List<SceneObject> _all = [];
    private readonly List<(Component Component, XElement Source)> _toFill = [];
    private readonly List<string> _missing = [];
    /// <summary>
    /// The object whose component is being filled, so that its own parts are preferred among
    /// namesakes.
    /// </summary>
    private SceneObject? _asker;

    /// <summary>
    /// With like="template" the object begins as a copy of that template, and this element changes the copy.
    /// </summary>
    public SceneObject Make(XElement source, SceneObject? parent = null, bool dormant = false)
    {
        var made =
            (string?)source.Attribute("like") is { } like && Template(like) is { } template
                ? Cloning.Copy(template, parent)
                : new SceneObject(world, name: "", parent);
        // The name must be set before Note, which files the object under it.
        made.Name = (string?)source.Attribute("name") ?? made.Name;
        if (dormant)
            made.KeepAsleep();
        // Must come before Change: the children that Change adds go through Make and are noted
        // there, so they would be listed twice.
        foreach (var part in made.Subtree())
            Note(part);
        Change(made, source);
        return made;
    }

    private void Note(SceneObject made)
    {
        _all.Add(made);
        if (!_named.TryGetValue(made.Name, out var same))
            _named[made.Name] = same = [];
        same.Add(made);
    }

    /// <summary>
    /// Components of the same class are matched in order: the second collider in the element changes the object's
    /// second collider.
    /// </summary>
    private void Change(SceneObject made, XElement source)
    {
        made.Tag = (string?)source.Attribute("tag") ?? made.Tag;
        made.LocalPosition = Value(source, "at", made.LocalPosition);
        // scale="2" is one number for both directions, "2 3" is a vector. A wrong single number
        // gives 1, not the copy's scale.
        made.LocalScale =
            (string?)source.Attribute("scale") is { } scale && !scale.Contains(' ')
                ? new(Value(source, "scale", standard: 1f))
                : Value(source, "scale", made.LocalScale);
        // Files turn the other way round: turn="30" gives the angle -30. Without the attribute,
        // the two signs cancel out and the angle stays.
        made.LocalAngle = -Value(source, "turn", -made.LocalAngle);
        made.PresetActive(Value(source, "active", made.Active));
        // These lists hold what came with the copy and isn't matched yet. They are separate lists
        // because matching removes items, while the object itself gets new ones.
        List<SceneObject> children = [.. made.Children];
        List<Component> components = [.. made.Components];
        foreach (var child in source.Elements())
            if (child.Name == "obj")
                MakeOrChange(child, made, children);
            else if (ComponentTypes.Find((string?)child.Attribute("is") ?? "") is { } type)
                _toFill.Add((TakeOrAttach(type, made, components), child));
            else
                _missing.Add($"{(string?)child.Attribute("is")}");
    }

    /// <summary>
    /// If the copy has one child "leg" and the element names "leg" twice, the first changes that
    /// child and the second makes a new one. An element without a name is made anew.
    /// </summary>
    private void MakeOrChange(XElement source, SceneObject parent, List<SceneObject> copied)
    {
        string? name = (string?)source.Attribute("name");
        if (Take(copied, c => c.Name == name) is not { } child)
            Make(source, parent);
        else if (source.Attribute("like") is { } like)
            Fault(
                like,
                $"\"{name}\" comes with the copy and can't be like something else",
                $"\"{parent.Path}\""
            );
        else
            Change(child, source);
    }

    private static Component TakeOrAttach(Type type, SceneObject made, List<Component> copied)
    {
        // The class must be exactly the same; a subclass doesn't match.
        var component = Take(copied, c => c.GetType() == type);
        if (component == null)
            made.Attach(component = (Component)Activator.CreateInstance(type, nonPublic: true)!);
        return component;
    }

    private static T? Take<T>(List<T> left, Predicate<T> fits)
        where T : class
    {
        var found = left.Find(fits);
        if (found != null)
            left.Remove(found);
        return found;
    }

    public void Fill()
    {
        for (int i = 0; i < _toFill.Count; i++) // the list can grow meanwhile, because of nested templates
        {
            var (component, source) = _toFill[i];
            _asker = component.Object;
            ComponentFields.Fill(
                component,
                source,
                this,
                (at, what) => Fault(at, what, $"\"{component.Object.Path}\"")
            );
            // Binding comes after the fields are filled.
            if (fault == null && world.Interface.Layouts.IsOwner(component.GetType()))
                world.Interface.Layouts.Bind(component);
        }
        _toFill.Clear();
        if (fault == null)
            world.Scenes.ReportMissing(_missing, file);
    }

    private T Value<T>(XElement source, string name, T standard)
    {
        // A missing or wrong attribute leaves the value that was passed in, which for a copy is
        // mostly the template's.
        if (source.Attribute(name) is not { } attribute)
            return standard;
        try
        {
            return (T)ComponentFields.Read(typeof(T), attribute.Value, this)!;
        }
        catch (FormatException wrong)
        {
            Fault(attribute, $"{name}: {wrong.Message}", $"\"{(string?)source.Attribute("name")}\"");
            return standard;
        }
    }

    private void Fault(XObject source, string what, string where)
    {
        if (fault != null)
            fault(source, what);
        else
            Log.Error($"{file}: {where}: {what}");
    }

    IReadOnlyList<SceneObject> IReferences.Objects(string name)
    {
        // The whole text is tried as a name first, so a name that contains a slash is found too.
        if (_named.TryGetValue(name, out var found))
            return found.Count > 1 ? OwnFirst(found) : found;
        string[] names = name.Split('/');
        // For "box/lid", only the objects called "lid" are checked for a parent "box". With a star
        // in the last name, every object must be tested.
        return names[^1].Contains('*') ? _all.FindAll(o => IsAt(o, names))
            : _named.TryGetValue(names[^1], out var namesakes) ? namesakes.FindAll(o => IsAt(o, names))
            : [];
    }

    /// <summary>Whether the object's path ends with these names, in which * stands for any text.</summary>
    private static bool IsAt(SceneObject? o, string[] names)
    {
        // Climbs from the last name to the first, one parent per step; a path longer than the
        // chain of parents doesn't match.
        for (int i = names.Length - 1; i >= 0; i--, o = o.Parent)
            if (o == null || !Fits(o.Name, names[i]))
                return false;
        return true;
    }

    /// <summary>
    /// The text before the star is compared first, which rules out other names cheaply.
    /// </summary>
    private static bool Fits(string name, string pattern) =>
        pattern.IndexOf('*') is >= 0 and var star
            ? name.AsSpan().StartsWith(pattern.AsSpan(0, star))
                && FileSystemName.MatchesSimpleExpression(pattern, name, ignoreCase: false)
            : name == pattern;

    /// <summary>Puts those objects first that belong to the object whose fields are being filled.</summary>
    private List<SceneObject> OwnFirst(List<SceneObject> namesakes) =>
        [.. namesakes.OrderByDescending(BelongsToAsker)];

    /// <summary>
    /// Climbs through the parents. With two cars that each have a "wheel", a component of the
    /// second car gets its own wheel first. The sorting is stable, so the rest keep their order.
    /// </summary>
    private bool BelongsToAsker(SceneObject? part) =>
        part != null && (part == _asker || BelongsToAsker(part.Parent));

    void IReferences.Miss(Type component, string field) => _missing.Add($"{component.Name}.{field}");

    /// <summary>Returns a template; null when it is missing.</summary>
    public SceneObject? Template(string path) =>
        fault == null || world.Templates.Exists(path) ? world.Templates.Find(path) : null;

    /// <summary>
    /// The object has no parent and sleeps. Its components join the queue that Fill is working
    /// through, so they are filled in the same run.
    /// </summary>
    SceneObject IReferences.Nested(XElement obj) => Make(obj, dormant: true);
}
