/*
 * Turns a tree of layout elements into scene objects and sorts the ids found on the way into the
 * Names of their owners. Make works depth first: it creates an object, names it, attaches its
 * component if it has one, then descends into its children. An element with a component opens a
 * scope of its own, so ids below it belong to that component. Build comes first; Finish then
 * arranges the templates and fills the rows that Build collected.
 */
namespace Engine;

/// <summary>Makes the objects of one layout file, in which each element stands for one object.</summary>
internal sealed class LayoutBuilder(World world, Func<string, Names> namesOf, List<string> missing)
{
    private readonly List<(Component Component, Names Names)> _rows = [];
    private readonly List<Widget> _templates = [];

    private readonly record struct Scope(string Owner, Names Names);

    public SceneObject Build(LayoutElement window, SceneObject parent)
    {
        string owner = window["owner"] ?? "";
        return Make(window, parent, new(owner, namesOf(owner)));
    }

    public void Finish()
    {
        foreach (var template in _templates)
            template.Arrange();
        for (int i = _rows.Count - 1; i >= 0; i--) // inner rows first
            Binding.Fill(_rows[i].Component, _rows[i].Names, linked: static (_, _) => null, missing);
    }

    private SceneObject Make(LayoutElement words, SceneObject parent, Scope scope)
    {
        if (words.Yes("template"))
            parent = Hidden(parent);
        // An explicit name wins, then the first id without its owner, then the element's own name.
        var o = new SceneObject(world, words["name"] ?? FirstName(words["id"]) ?? words.Element, parent);
        var widget = Widgets.Make(words.Element, o, words);
        Widgets.Dress(widget, words);
        Name(o, words["id"], scope);
        if (words["caption"] is { } caption)
            Name(o.Get<Button>().Caption!.Object, caption, scope);
        if (words["veilid"] is { } veil)
            Name(Widgets.Veil(o), veil, scope);
        if (words["component"] is { } name)
        {
            var type =
                ComponentTypes.Find(name) ?? throw words.Fault("component", "is no component of the game");
            var component = (Component)Activator.CreateInstance(type)!;
            o.Attach(component);
            // Changed only after the element's own ids were given out: those belong to the outer
            // scope, while ids of its children go to this component.
            scope = new(name, new());
            _rows.Add((component, scope.Names));
        }
        foreach (var child in words.Inside)
            if (child.Element == "Tween")
                Widgets.AddTween(o, child);
            else
                Make(child, o, scope);
        // Runs after the loop above, when the child objects exist.
        Widgets.Link(widget);
        if (words.Yes("template"))
            _templates.Add(widget);
        o.Active = !words.Yes("hidden");
        return o;
    }

    private static string? FirstName(string? ids)
    {
        // "Bag:slot spare" is cut to "Bag:slot" and then to "slot". Without a colon IndexOf gives
        // -1, so the slice starts at 0 and keeps the whole id.
        string? first = ids?.IndexOf(' ') is > 0 and var end ? ids[..end] : ids;
        return first?[(first.IndexOf(':') + 1)..];
    }

    /// <summary>With the id "Owner:name" the object goes to the field "name" of another owner.</summary>
    private void Name(SceneObject o, string? ids, Scope scope)
    {
        // One object may have several ids, separated by spaces, and so be given to several owners.
        foreach (string id in ids?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [])
            if (id.IndexOf(':') is > 0 and var cut)
                namesOf(id[..cut]).Add(id[(cut + 1)..], o);
            else
                scope.Names.Add(id, o);
    }

    /// <summary>Templates lie below a hidden object, so that they never start.</summary>
    private SceneObject Hidden(SceneObject parent) =>
        parent.Child("templates") ?? new SceneObject(world, "templates", parent) { Active = false };
}
