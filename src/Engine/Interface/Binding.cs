using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>How many widgets the layouts must give an array field.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CountAttribute(int count) : Attribute
{
    public int Count { get; } = count;
}

/// <summary>
/// Gives each public field of a component the widget of its name: an object, a widget or another component,
/// an array or a list of them. A field that may be null and finds nothing stays null; any other gets a hidden stand-in,
/// so that the player can go on; for the check of names it is a fault.
/// </summary>
public static class Binding
{
    /// <summary>A field that takes widgets or components, and the class of what it takes.</summary>
    private sealed record Slot(FieldInfo Field, Type Item, bool MayBeNull);

    private static readonly ConcurrentDictionary<Type, Slot[]> Known = [];
    private static readonly NullabilityInfoContext Nullability = new();

    /// <param name="linked">Another owner that a field stands for, by the field's type and name; null when it stands for none.</param>
    internal static void Fill(
        Component target,
        Names names,
        Func<Type, string, Component?> linked,
        List<string> missing
    )
    {
        foreach (var (field, item, mayBeNull) in Known.GetOrAdd(target.GetType(), SlotsOf))
        {
            var found = names[field.Name];
            if (found.Count > 0)
                field.SetValue(target, Value(field.FieldType, item, found.Select(o => As(o, item))));
            else if (mayBeNull || field.GetValue(target) != null)
                continue;
            else if (
                item == field.FieldType
                && item.Assembly != typeof(Component).Assembly
                && linked(item, field.Name) is { } owner
            )
                field.SetValue(target, owner);
            else
            {
                missing.Add($"{target.GetType().Name}.{field.Name}");
                var stands = Enumerable.Range(
                    0,
                    item == field.FieldType ? 1 : field.GetCustomAttribute<CountAttribute>()?.Count ?? 1
                );
                field.SetValue(
                    target,
                    Value(field.FieldType, item, stands.Select(_ => StandIn(target, field.Name, item)))
                );
            }
        }
    }

    private static Slot[] SlotsOf(Type type) =>
        [
            .. from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public)
            let item = TakenBy(field)
            where item != null
            select new Slot(field, item, MayBeNull(field)),
        ];

    /// <summary>The class of the objects or components that a field takes; null when it takes none.</summary>
    public static Type? TakenBy(FieldInfo field)
    {
        var item = Lists.ItemOf(field.FieldType) ?? field.FieldType;
        return IsBindable(item) ? item : null;
    }

    private static bool IsBindable(Type type) =>
        type == typeof(SceneObject) || (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract);

    public static bool MayBeNull(FieldInfo field)
    {
        lock (Nullability)
            return Nullability.Create(field).WriteState == NullabilityState.Nullable;
    }

    private static object Value(Type type, Type item, IEnumerable<object> found) =>
        type == item ? found.First() : Lists.Make(type, item, found);

    /// <summary>The object itself or its component; one that it lacks is added, so any widget can be a button.</summary>
    private static object As(SceneObject o, Type type)
    {
        if (type == typeof(SceneObject))
            return o;
        foreach (var below in o.Subtree())
        foreach (var component in below.Components)
            if (type.IsInstanceOfType(component))
                return component;
        return Add(o, type);
    }

    private static Component Add(SceneObject o, Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        o.Attach(component);
        return component;
    }

    private static object StandIn(Component target, string name, Type type)
    {
        var o = new SceneObject(target.World, name, target.Object) { Active = false };
        if (type == typeof(SceneObject))
            return o;
        if (!type.IsSubclassOf(typeof(Widget)))
            Add(o, typeof(Widget));
        return Add(o, type);
    }
}
