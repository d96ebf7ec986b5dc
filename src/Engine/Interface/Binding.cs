using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Says how many widgets an array field must get from the layouts.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CountAttribute(int count) : Attribute
{
    public int Count { get; } = count;
}

/// <summary>
/// Gives each public field of a component the widget that has the field's name. When there is no such widget, a field
/// that may be null stays null. Any other field gets a hidden replacement, so that the player can go on.
/// </summary>
public static class Binding
{
    private sealed record Slot(FieldInfo Field, Type Item, bool MayBeNull);

    private static readonly ConcurrentDictionary<Type, Slot[]> Known = [];
    private static readonly NullabilityInfoContext Nullability = new();

    /// <param name="linked">
    /// Returns the component of another window for a field of this type and name; null when there is none.
    /// </param>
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
                field.SetValue(target, Value(field, item, found));
            else if (mayBeNull || field.GetValue(target) != null) // code may already have given the field a value
                continue;
            // The field may be meant for the component that owns another window
            else if (
                item == field.FieldType
                && item.Assembly != typeof(Component).Assembly
                && linked(item, field.Name) is { } owner
            )
                field.SetValue(target, owner);
            else
            {
                missing.Add($"{target.GetType().Name}.{field.Name}");
                field.SetValue(target, StandIns(target, field, item));
            }
        }
    }

    internal static void PrepareFor(Type type) => Known.GetOrAdd(type, SlotsOf);

    private static Slot[] SlotsOf(Type type) =>
        [
            .. from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public)
            let item = TakenBy(field)
            where item != null
            select new Slot(field, item, MayBeNull(field)),
        ];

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

    private static object Value(FieldInfo field, Type item, IReadOnlyList<SceneObject> found) =>
        field.FieldType == item
            ? As(found[0], item)
            : Lists.Make(field.FieldType, item, found.Select(o => As(o, item)));

    /// <summary>Adds a missing component, so that any widget can be a button.</summary>
    private static object As(SceneObject o, Type type) =>
        type == typeof(SceneObject) ? o : Within(o, type) ?? Add(o, type);

    private static Component? Within(SceneObject o, Type type)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (type.IsInstanceOfType(o.Components[i]))
                return o.Components[i];
        for (int i = 0; i < o.Children.Count; i++)
            if (Within(o.Children[i], type) is { } found)
                return found;
        return null;
    }

    private static Component Add(SceneObject o, Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        o.Attach(component);
        return component;
    }

    private static object StandIns(Component target, FieldInfo field, Type item)
    {
        if (field.FieldType == item)
            return StandIn(target, field.Name, item);
        int count = field.GetCustomAttribute<CountAttribute>()?.Count ?? 1;
        return Lists.Make(
            field.FieldType,
            item,
            Enumerable.Range(0, count).Select(_ => StandIn(target, field.Name, item))
        );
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
