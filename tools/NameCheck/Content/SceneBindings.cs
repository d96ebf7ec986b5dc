/*
 * Compares the "com" elements of scenes and templates with the component classes. The constructor
 * resolves each element to a class and indexes the uses by the members they set. Sets and ValuesOf
 * answer from that index, for the layout check and the code check, while Check goes through the
 * uses and files itself. Its queries are lazy and run when the caller enumerates them.
 */
using System.Reflection;
using System.Xml.Linq;
using Engine;
using Microsoft.CodeAnalysis;
using NameCheck.Code;

namespace NameCheck.Content;

/// <summary>Checks scenes and templates against the code.</summary>
public sealed class SceneBindings
{
    /// <summary>A component in a file. Its class is null when the code has none of this name.</summary>
    private sealed record Use(ContentFile File, XElement Element, string Name, Type? Class)
    {
        /// <summary>
        /// A member can be set by an attribute or by a child element, so both count. The attribute
        /// "is" only names the class.
        /// </summary>
        public IEnumerable<string> Words =>
            Element
                .Attributes()
                .Select(a => a.Name.LocalName)
                .Where(word => word != "is")
                .Concat(Element.Elements().Select(e => e.Name.LocalName));

        /// <summary>A component in a copy may have its fields from the template.</summary>
        public bool IsInCopy => Element.Ancestors().Attributes("like").Any();
    }

    private readonly IReadOnlyList<ContentFile> _files;
    private readonly IReadOnlyDictionary<string, Type> _components;
    private readonly List<Use> _uses;
    /// <summary>
    /// Keyed by the class that declares the member, so an inherited field is found under its base
    /// class, whichever subclass the file uses. A word without a member gets a null class, which no
    /// query asks for.
    /// </summary>
    private readonly ILookup<(string? Class, string Member), Use> _byMember;

    public SceneBindings(IReadOnlyList<ContentFile> files, IReadOnlyDictionary<string, Type> components)
    {
        (_files, _components) = (files, components);
        // An element whose class isn't found is kept with a null Class, so that UnknownComponents
        // can report it.
        _uses =
        [
            .. from file in files
            from element in file.Root.Descendants("com")
            let name = (string?)element.Attribute("is") ?? ""
            select new Use(file, element, name, components.GetValueOrDefault(name)),
        ];
        _byMember = _uses
            .Where(use => use.Class != null)
            .SelectMany(use => use.Words, (use, word) => (use, word))
            .ToLookup(
                set => (ComponentFields.Member(set.use.Class!, set.word)?.DeclaringType?.Name, set.word),
                set => set.use
            );
    }

    /// <summary>
    /// One use anywhere is enough, even if other uses leave the field out.
    /// </summary>
    public bool Sets(FieldInfo field) => _byMember.Contains((field.DeclaringType!.Name, field.Name));

    /// <summary>
    /// Symbols of the source are matched with reflected classes by their simple names, without the
    /// namespace.
    /// </summary>
    public IEnumerable<Spelling> ValuesOf(ISymbol member) =>
        _byMember[(member.ContainingType.Name, member.Name)].SelectMany(use => ValuesOf(use, member.Name));

    public IEnumerable<Finding> Check(Catalogue catalogue, LayoutBindings layouts, CodeIndex code) =>
        UnknownComponents()
            .Concat(UnknownFields())
            .Concat(Names(catalogue))
            .Concat(Templates(catalogue))
            .Concat(Unfilled(layouts, code));

    private static IEnumerable<Spelling> ValuesOf(Use use, string member)
    {
        // A member that is set by a child element has no attribute text, and so gives no values.
        if ((string?)use.Element.Attribute(member) is not { } text)
            return [];
        // A string field takes the text whole, even with spaces or commas; for other types it is
        // split into items. The member must exist, and both callers only pass words for which it
        // was found.
        bool isOne = ComponentFields.TypeOf(ComponentFields.Member(use.Class!, member)!) == typeof(string);
        return (isOne ? [text] : Items(text)).Select(value => new Spelling(value, use.File.PlaceOf(value)));
    }

    /// <summary>
    /// A comma anywhere makes commas the only separator: "a b, c" gives "a b" and "c", while "a b"
    /// gives "a" and "b". Empty items are dropped, so Templates can always look at an item's first
    /// character.
    /// </summary>
    private static string[] Items(string list) =>
        list.Split(
            list.Contains(',') ? ',' : ' ',
            StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries
        );

    /// <summary>
    /// One finding for each name in a file, however often the file uses it.
    /// </summary>
    private IEnumerable<Finding> UnknownComponents() =>
        from use in _uses.Where(use => use.Class == null).DistinctBy(use => (use.File, use.Name))
        select new Finding(
            "component",
            use.Name,
            use.File.PlaceOf(use.Name),
            $"no component \"{use.Name}\", or its class is still empty"
        )
        {
            Valid = _components.Keys,
        };

    private IEnumerable<Finding> UnknownFields() =>
        from use in _uses
        where use.Class != null
        from word in use.Words
        where ComponentFields.Member(use.Class!, word) == null
        select new Finding(
            "component",
            $"{use.Name}.{word}",
            use.File.PlaceOf(word),
            $"{use.Name} has no field \"{word}\""
        )
        {
            Wrong = word,
            Valid = ComponentFields.MembersOf(use.Class!),
        };

    /// <summary>
    /// The type of the attribute on the member chooses the set of names in the catalogue. Values
    /// that pass give null and are dropped.
    /// </summary>
    private IEnumerable<Finding> Names(Catalogue catalogue) =>
        from use in _uses
        where use.Class != null
        from word in use.Words
        let mark = ComponentFields.Member(use.Class!, word)?.GetCustomAttribute<NameAttribute>()
        where mark != null
        from value in ValuesOf(use, word)
        let finding = catalogue.Marked(mark.GetType().Name).Check(value)
        where finding != null
        select finding;

    private IEnumerable<Finding> Templates(Catalogue catalogue) =>
        from file in _files
        from word in file.Root.DescendantsAndSelf().Attributes()
        where word.Name != "name"
        from path in word.Name == "like"
            ? [word.Value]
            : Items(word.Value).Where(item => item[0] == '@').Select(item => item[1..])
        let templates = catalogue.Marked(nameof(TemplateNameAttribute))
        where !templates.Has(path)
        select templates.Check(new(path, file.PlaceOf(path)));

    /// <summary>If no file uses a component, all fields that it needs are reported.</summary>
    private IEnumerable<Finding> Unfilled(LayoutBindings layouts, CodeIndex code)
    {
        var uses = _uses.ToLookup(use => use.Class);
        // Skips the engine's own components, and owners of layouts, whose fields LayoutBindings
        // checks.
        foreach (
            var type in _components.Values.Where(type =>
                type.Assembly != typeof(Component).Assembly && !layouts.IsOwner(type)
            )
        )
        foreach (var field in Fields.NeededBy(type).Where(field => !Fields.IsSetByCode(field, code)))
        {
            string name = $"{type.Name}.{field.Name}";
            // Without a use there is no place in a scene to point to, so the finding points to the
            // field. A type that is only a row in layouts gets no finding here, because
            // LayoutBindings checks its rows.
            if (!uses.Contains(type) && !layouts.Binds(type))
                yield return new(
                    "field",
                    name,
                    Fields.PlaceOf(field, code),
                    $"no layout or scene fills {name}"
                );
            // Each use is judged alone: one that fills the field doesn't excuse another. A type
            // without uses gives an empty sequence.
            foreach (var use in uses[type].Where(use => !use.IsInCopy && !use.Words.Contains(field.Name)))
                yield return new(
                    "field",
                    name,
                    use.File.PlaceOf(use.Name),
                    $"{name} isn't filled here (a field that may stay empty is nullable)"
                );
        }
    }
}
