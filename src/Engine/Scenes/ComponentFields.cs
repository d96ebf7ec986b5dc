/*
 * Fills the fields of components from their XML elements by reflection. The public Fill looks up
 * each attribute and child element by name with Member and hands the member's type to one of the
 * two Read methods. Read tries lists first, then objects and components, then plain values; lists
 * and nested records call Read again for their parts. Whatever needs the world goes through
 * IReferences. Text that doesn't fit is thrown as a FormatException, which the public Fill catches
 * per field, so one wrong field doesn't stop the others.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Xml.Linq;

namespace Engine;

/// <summary>Finds the objects and templates that the values in a scene file refer to.</summary>
public interface IReferences
{
    /// <summary>Returns the objects with this name, in which * stands for any text.</summary>
    IReadOnlyList<SceneObject> Objects(string name);

    /// <summary>Logs an error and returns null when there is no such template.</summary>
    SceneObject? Template(string path);

    /// <summary>
    /// Takes note of a field name that the component's class doesn't have; the loading goes on.
    /// </summary>
    void Miss(Type component, string field);

    SceneObject Nested(XElement obj);
}

/// <summary>
/// Turns the text of scene files into typed values: numbers, yes and no, text, names of an enum, "x y", colours,
/// #objects, @templates and lists of them. The elements of a list are separated by commas, or by spaces when the text has
/// no comma.
/// </summary>
public static class ComponentFields
{
    /// <summary>
    /// Null is stored too, so a name that a class lacks isn't searched for again.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), MemberInfo?> Known = [];

    public static MemberInfo? Member(Type type, string name) => Known.GetOrAdd((type, name), Find);

    private static MemberInfo? Find((Type, string) wanted)
    {
        const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;
        var (type, name) = wanted;
        // A field goes before a property. The public setter is checked separately because CanWrite
        // is also true for "get; private set;", which must not be filled from a file.
        return type.GetField(name, Public) is { IsInitOnly: false } field ? field
            : type.GetProperty(name, Public) is { CanWrite: true, SetMethod.IsPublic: true } property
                ? property
            : null;
    }

    public static IEnumerable<string> MembersOf(Type type) =>
        type.GetMembers(BindingFlags.Instance | BindingFlags.Public)
            .Select(m => m.Name)
            .Where(n => Member(type, n) != null);

    public static Type TypeOf(MemberInfo member) =>
        member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    /// <summary>
    /// A struct must come boxed: reflection writes into the box, and so the record that Read makes
    /// keeps its values.
    /// </summary>
    public static void Set(object target, MemberInfo member, object? value)
    {
        if (member is FieldInfo field)
            field.SetValue(target, value);
        else
            ((PropertyInfo)member).SetValue(target, value);
    }

    /// <exception cref="FormatException">The text doesn't fit the type.</exception>
    public static object? Read(Type type, string text, IReferences references)
    {
        if (Lists.ItemOf(type) is { } item)
            return Lists.Make(type, item, Items(item, text, references));
        if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)))
            return Reference(type, text, references);
        // A float? is read like a float, so empty text is an error there and doesn't mean null.
        return Plain(Nullable.GetUnderlyingType(type) ?? type, text);
    }

    public static object? Read(Type type, XElement element, IReferences references)
    {
        if (Lists.ItemOf(type) is { } item)
            return Lists.Make(type, item, element.Elements().Select(e => Read(item, e, references)));
        // In a list the element is the <obj> itself; for a field it is named after the field and
        // holds the <obj>.
        if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)))
            return Part(
                type,
                references.Nested(
                    element.Name == "obj"
                        ? element
                        : element.Element("obj")
                            ?? throw new FormatException($"<{element.Name}> needs an <obj>")
                )
            );
        // <speed>3</speed> means the same as speed="3".
        if (!element.HasAttributes && !element.HasElements)
            return Read(type, element.Value, references);
        object record =
            Activator.CreateInstance(type) ?? throw new FormatException($"{type.Name} can't be made");
        // Attributes come before child elements, so a child wins when both name the same field.
        // Unlike in a component, an unknown name throws here, and the whole record is dropped.
        foreach (var attribute in element.Attributes())
            Fill(record, attribute.Name.LocalName, part => Read(part, attribute.Value, references));
        foreach (var child in element.Elements())
            Fill(record, child.Name.LocalName, part => Read(part, child, references));
        return record;
    }

    /// <summary>A wrong value is reported, and the field keeps its default.</summary>
    public static void Fill(
        object target,
        XElement element,
        IReferences references,
        Action<XObject, string> fault
    )
    {
        foreach (var attribute in element.Attributes())
            if (attribute.Name != "is")
                Try(attribute, attribute.Name.LocalName, type => Read(type, attribute.Value, references));
        foreach (var child in element.Elements())
            Try(child, child.Name.LocalName, type => Read(type, child, references));

        void Try(XObject source, string name, Func<Type, object?> read)
        {
            // Asked first, because the private Fill would throw for an unknown name, and that
            // would be reported as a wrong value instead of a miss.
            if (Member(target.GetType(), name) == null)
            {
                references.Miss(target.GetType(), name);
                return;
            }
            try
            {
                Fill(target, name, read);
            }
            catch (FormatException wrong)
            {
                fault(source, $"{target.GetType().Name}.{name}: {wrong.Message}");
            }
        }
    }

    private static void Fill(object target, string name, Func<Type, object?> read)
    {
        var member = Member(target.GetType(), name) ?? throw new FormatException($"no field \"{name}\"");
        // The value is read before Set runs, so the field stays untouched when reading throws.
        Set(target, member, read(TypeOf(member)));
    }

    private static IEnumerable<object?> Items(Type item, string text, IReferences references)
    {
        // A Vector2 contains a space itself: "1 2" must stay one item, and "1 2, 3 4" gives two.
        char parting = text.Contains(',') || item == typeof(Vector2) ? ',' : ' ';
        // Empty parts are removed, so part[0] exists. In a list, "#wheel" adds all objects of that
        // name, not just the first. A pattern such as "#wheel*" may match nothing, while a plain
        // name without an object throws.
        foreach (
            string part in text.Split(
                parting,
                StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries
            )
        )
            if (part[0] == '#' && item != typeof(string))
                foreach (
                    var found in part.Contains('*') ? references.Objects(part[1..]) : Objects(part, references)
                )
                    yield return Part(item, found);
            else
                yield return Read(item, part, references);
    }

    /// <summary>
    /// Takes the first object of that name; ObjectBuilder puts the asking object's own parts in
    /// front. A missing template gives null without an exception, because the lookup of templates
    /// reports it.
    /// </summary>
    private static object? Reference(Type type, string text, IReferences references) =>
        text switch
        {
            "" => null,
            ['#', ..] => Part(type, Objects(text, references)[0]),
            ['@', ..] => references.Template(text[1..]) is { } template ? Part(type, template) : null,
            _ => throw new FormatException($"\"{text}\" must be #object or @template"),
        };

    /// <summary>
    /// Throws rather than return an empty list, so Reference can take the first item.
    /// </summary>
    private static IReadOnlyList<SceneObject> Objects(string text, IReferences references) =>
        references.Objects(text[1..]) is { Count: > 0 } found
            ? found
            : throw new FormatException($"no object \"{text[1..]}\"");

    /// <summary>
    /// Subclasses count as well; the first component that fits is taken.
    /// </summary>
    private static object Part(Type type, SceneObject found) =>
        type == typeof(SceneObject)
            ? found
            : found.Components.FirstOrDefault(type.IsInstanceOfType)
                ?? throw new FormatException($"\"{found.Name}\" has no {type.Name}");

    private static object Plain(Type type, string text)
    {
        if (type == typeof(string))
            return text;
        if (type == typeof(bool))
            return text switch
            {
                "yes" => true,
                "no" => false,
                _ => throw new FormatException($"\"{text}\" must be yes or no"),
            };
        if (type == typeof(Vector2))
            return Pair(text);
        if (type == typeof(Colour))
            return Colour.Parse(text);
        // The case of a name matters. TryParse also takes numbers.
        if (type.IsEnum)
            return Enum.TryParse(type, text, out object? named)
                ? named
                : throw new FormatException(
                    $"\"{text}\" is no {type.Name}; valid: {string.Join(' ', Enum.GetNames(type))}"
                );
        // ChangeType would throw an InvalidCastException for such a type, which the catch below
        // doesn't turn into a FormatException.
        if (!typeof(IConvertible).IsAssignableFrom(type))
            throw new FormatException($"a {type.Name} can't be written as text");
        try
        {
            // The invariant culture reads "0.5" alike on every computer. A number that is too
            // large, such as 300 for a byte, ends as a FormatException like any other wrong text.
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception wrong) when (wrong is FormatException or OverflowException)
        {
            throw new FormatException($"\"{text}\" is no {type.Name}");
        }
    }

    private static Vector2 Pair(string text)
    {
        string[] parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return
            parts.Length == 2
            && float.TryParse(parts[0], CultureInfo.InvariantCulture, out float x)
            && float.TryParse(parts[1], CultureInfo.InvariantCulture, out float y)
            ? new(x, y)
            : throw new FormatException($"\"{text}\" must be \"x y\"");
    }
}
