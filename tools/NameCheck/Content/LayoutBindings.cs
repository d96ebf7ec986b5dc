/*
 * Sorts the widget ids of layouts into scopes, one for the fields of one component, and then
 * compares each scope with the component's class by reflection. The constructor walks the layouts
 * with Read, which puts an id under the owner named in it, or else under the nearest enclosing row
 * component or the layout's owner. Owner scopes are shared between layouts, while each row element
 * gets its own. Check may only run on the finished scopes, since a later layout can still add
 * widgets to an earlier owner.
 */
using System.Reflection;
using System.Xml.Linq;
using ContentBuild.Interface;
using Engine;
using NameCheck.Code;

namespace NameCheck.Content;

/// <summary>Checks layouts against their components: every id in a layout needs a field, and every field needs a widget.</summary>
public sealed class LayoutBindings
{
    /// <param name="NeedsField">
    /// Two kinds of ids need no field: a window's own id, and ids from a part that the layout uses.
    /// </param>
    private sealed record Named(string Id, Place Place, Func<bool> NeedsField);

    /// <summary>All widgets for the fields of one component.</summary>
    private sealed class Scope(string component, Place place)
    {
        public string Component { get; } = component;
        public Place Place { get; } = place;
        public List<Named> Widgets { get; } = [];
    }

    /// <summary>
    /// Keyed by component name, so several layouts can fill one owner together.
    /// </summary>
    private readonly Dictionary<string, Scope> _owners = [];
    /// <summary>
    /// Not merged by name: two rows of the same component are checked apart, and each must fill the
    /// needed fields by itself.
    /// </summary>
    private readonly List<Scope> _rows = [];

    public LayoutBindings(IEnumerable<ContentFile> layouts)
    {
        foreach (var layout in layouts)
        {
            // A layout without an owner goes to the scope with the empty name. That scope has no
            // fields, so its widgets are reported unless they need none.
            string owner = (string?)layout.Root.Attribute("owner") ?? "";
            Read(layout.Root, layout, Owner(owner, new(layout.Source, Line: 1)));
        }
    }

    /// <summary>
    /// SceneBindings asks this before it reports that nothing fills a component.
    /// </summary>
    public bool Binds(Type component) =>
        IsOwner(component) || _rows.Exists(row => row.Component == component.Name);

    public bool IsOwner(Type component) => _owners.ContainsKey(component.Name);

    public IEnumerable<Finding> Check(
        IReadOnlyDictionary<string, Type> components,
        Func<FieldInfo, bool> isSetInScene,
        CodeIndex code
    )
    {
        foreach (var scope in _owners.Values.Concat(_rows))
        {
            var type = components.GetValueOrDefault(scope.Component);
            // The empty name isn't reported as an unknown component. For a real name without a
            // class the fields can't be known, so the four comparisons are skipped.
            if (type == null && scope.Component.Length > 0)
            {
                yield return new(
                    "component",
                    scope.Component,
                    scope.Place,
                    $"no component \"{scope.Component}\""
                )
                {
                    Valid = components.Keys,
                };
                continue;
            }
            List<FieldInfo> fields = type == null ? [] : [.. Fields.Of(type)];
            List<FieldInfo> needed = type == null ? [] : [.. Fields.NeededBy(type)];
            // Only owners are let off fields that a scene sets or that link to another owner; a
            // row must get its needed fields from the layout. Contains compares references here,
            // because Scope is a plain class.
            if (!_rows.Contains(scope))
                needed.RemoveAll(field => IsLink(field) || isSetInScene(field));
            foreach (
                var finding in Untaken(scope, fields)
                    .Concat(Unfilled(scope, needed, code))
                    .Concat(Miscounted(scope, fields))
                    .Concat(Doubled(scope, fields))
            )
                yield return finding;
        }
    }

    /// <summary>
    /// The scope is passed down as an argument, so a row's scope ends with its element and the
    /// siblings keep the outer one.
    /// </summary>
    private void Read(XElement element, ContentFile file, Scope scope)
    {
        var place = new Place(file.Source, (int?)element.Attribute("line") ?? 1);
        // One attribute may hold several ids. A missing attribute joins as nothing, and the split
        // below drops the empty pieces.
        string ids = string.Join(' ', Vocabulary.IdWords.Select(word => (string?)element.Attribute(word)));
        foreach (string id in ids.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // An id such as "Shop:title" gives the widget "title" to the owner Shop, whatever
            // scope it stands in. The file is searched for the whole id, because it is written
            // there with its prefix.
            if (id.Split(':') is [var owner, var name])
                Owner(owner, place).Widgets.Add(new(name, place, () => file.Writes(id)));
            else
                scope.Widgets.Add(new(id, place, () => element.Parent != null && file.Writes(id)));
        }
        // Must come after the ids: the row's own id belongs to the scope outside, and only its
        // children go to the new one.
        if ((string?)element.Attribute("component") is { } component)
            _rows.Add(scope = new(component, place));
        foreach (var child in element.Elements())
            Read(child, file, scope);
    }

    /// <summary>
    /// The place of the first mention is kept, so an unknown owner is reported once, there.
    /// </summary>
    private Scope Owner(string name, Place place) =>
        _owners.TryGetValue(name, out var owner) ? owner : _owners[name] = new(name, place);

    /// <summary>
    /// Names are compared first, since NeedsField searches the lines of the source file.
    /// </summary>
    private static IEnumerable<Finding> Untaken(Scope scope, List<FieldInfo> fields) =>
        from widget in scope.Widgets
        where !fields.Exists(field => field.Name == widget.Id) && widget.NeedsField()
        let what = $"no field of {scope.Component} takes the widget \"{widget.Id}\""
        select new Finding("widget", $"{scope.Component}.{widget.Id}", widget.Place, what)
        {
            Wrong = widget.Id,
            Valid = fields.Select(field => field.Name),
        };

    /// <summary>
    /// Only widget ids that match no public field of the component are offered as suggestions, so a
    /// widget that already has its field is never proposed for another.
    /// </summary>
    private static IEnumerable<Finding> Unfilled(Scope scope, List<FieldInfo> needed, CodeIndex code) =>
        from field in needed
        where !scope.Widgets.Exists(widget => widget.Id == field.Name)
        let name = $"{scope.Component}.{field.Name}"
        let what = $"no layout fills {name}; if code fills it, make it nullable or give it a first value"
        select new Finding("field", name, Fields.PlaceOf(field, code), what)
        {
            Wrong = field.Name,
            Valid = scope
                .Widgets.Select(widget => widget.Id)
                .Where(id => field.ReflectedType!.GetField(id) == null),
        };

    /// <summary>
    /// A field with a count of 3 that gets 2 widgets is reported at the first of them; a field that
    /// gets none is passed over. Widgets from used parts count too, since NeedsField isn't asked
    /// here as it is in Doubled.
    /// </summary>
    private static IEnumerable<Finding> Miscounted(Scope scope, List<FieldInfo> fields) =>
        from field in fields
        let wanted = field.GetCustomAttribute<CountAttribute>()?.Count
        let widgets = scope.Widgets.FindAll(widget => widget.Id == field.Name)
        where wanted != null && widgets.Count > 0 && widgets.Count != wanted
        let name = $"{scope.Component}.{field.Name}"
        select new Finding(
            "field",
            name,
            widgets[0].Place,
            $"{name} counts {wanted} widgets, the layouts give it {widgets.Count}"
        );

    /// <summary>Finds fields that can hold only one widget, but get several.</summary>
    private static IEnumerable<Finding> Doubled(Scope scope, List<FieldInfo> fields) =>
        from field in fields
        where !field.FieldType.IsAssignableTo(typeof(System.Collections.IList))
        let widgets = scope.Widgets.FindAll(widget => widget.Id == field.Name && widget.NeedsField())
        where widgets.Count > 1
        let name = $"{scope.Component}.{field.Name}"
        select new Finding(
            "field",
            name,
            widgets[1].Place,
            $"{name} takes one widget, and {widgets[0].Place} gives it one already"
        );

    /// <summary>A field for the component that owns another window; the game fills it itself.</summary>
    private bool IsLink(FieldInfo field) =>
        IsOwner(field.FieldType)
        || field.Name.Equals(field.FieldType.Name, StringComparison.OrdinalIgnoreCase);
}
