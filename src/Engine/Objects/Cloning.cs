using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Marks a private field that is copied when the object is cloned.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CopiedToClonesAttribute : Attribute;

/// <summary>Copies an object with everything below it: the components and their values. References inside the original become references inside the copy.</summary>
internal static class Cloning
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = [];

    public static SceneObject Copy(SceneObject source, SceneObject? parent)
    {
        var twins = new Dictionary<object, object>(CountParts(source), ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, parent, twins);
        foreach (var (original, twin) in twins)
            if (original is Component from)
                CopyContent(from, (Component)twin, twins);
        return copy;
    }

    private static int CountParts(SceneObject o)
    {
        int count = 1 + o.Components.Count;
        for (int i = 0; i < o.Children.Count; i++)
            count += CountParts(o.Children[i]);
        return count;
    }

    private static SceneObject CopyTree(
        SceneObject source,
        SceneObject? parent,
        Dictionary<object, object> twins
    )
    {
        var copy = new SceneObject(source.World, source.Name, parent);
        copy.CopyPlaceOf(source);
        twins[source] = copy;
        foreach (var component in source.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            copy.Attach(twin);
            twins[component] = twin;
        }
        foreach (var child in source.Children)
            CopyTree(child, copy, twins);
        return copy;
    }

    private static void CopyContent(Component from, Component to, Dictionary<object, object> twins)
    {
        CopyFields(from, to, twins);
        to.Enabled = from.Enabled;
    }

    private static void CopyFields(object from, object to, Dictionary<object, object> twins)
    {
        foreach (var field in ContentOf(from.GetType()))
        {
            object? value = field.GetValue(from);
            field.SetValue(to, IsPlain(value) ? value : Translate(value!, field.GetValue(to), twins));
        }
    }

    private static bool IsPlain(object? value) => value is null or string or ValueType;

    /// <param name="own">
    /// The value that the copy has made for itself; null when it has made none. The copy then refers to the original's
    /// value.
    /// </param>
    private static object Translate(object value, object? own, Dictionary<object, object> twins)
    {
        switch (value)
        {
            case SceneObject or Component:
                return twins.GetValueOrDefault(value, value);
            case IList list when Lists.ItemOf(value.GetType()) is { } item:
                return TranslateList(list, item, twins);
            case var _ when own == null || own == value || own.GetType() != value.GetType():
                return value;
            // What a component makes for itself is its own state, which the copy must not share with the original
            case IEnumerable:
                return own;
            case var _ when value.GetType().GetConstructor([]) == null:
                return value;
            default:
                object part = Activator.CreateInstance(value.GetType())!;
                CopyFields(value, part, twins);
                return part;
        }
    }

    private static object TranslateList(IList list, Type item, Dictionary<object, object> twins) =>
        Lists.Make(
            list.GetType(),
            item,
            list.Cast<object?>()
                .Select(each => IsPlain(each) ? each : Translate(each!, OwnRecord(item), twins))
        );

    private static object? OwnRecord(Type item) =>
        item.DeclaringType?.IsSubclassOf(typeof(Component)) == true && item.GetConstructor([]) != null
            ? Activator.CreateInstance(item)
            : null;

    /// <summary>
    /// Returns the fields of a type that are copied: the public ones that can be set and hold no delegate, and those with a
    /// <see cref="CopiedToClonesAttribute"/>.
    /// </summary>
    private static FieldInfo[] ContentOf(Type type) => Known.GetOrAdd(type, FindContent);

    public static void PrepareFor(Type type) => ContentOf(type);

    private static FieldInfo[] FindContent(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
            fields.AddRange(
                t.GetFields(
                        BindingFlags.Instance
                            | BindingFlags.Public
                            | BindingFlags.NonPublic
                            | BindingFlags.DeclaredOnly
                    )
                    .Where(f =>
                        (f.IsPublic && !f.IsInitOnly && !typeof(Delegate).IsAssignableFrom(f.FieldType))
                        || f.GetCustomAttribute<CopiedToClonesAttribute>() != null
                        || IsPublicProperty(t, f)
                    )
            );
        return [.. fields];
    }

    private static bool IsPublicProperty(Type type, FieldInfo field) =>
        field.Name.StartsWith('<')
        && !typeof(Delegate).IsAssignableFrom(field.FieldType)
        && type.GetProperty(field.Name[1..field.Name.IndexOf('>')]) is { SetMethod.IsPublic: true };
}
