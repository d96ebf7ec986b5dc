/*
 * Remembers the static fields of an assembly's classes when constructed, and puts them back at
 * each Reset. Whatever the fields hold at construction counts as their first value, so the object
 * must be made before a game changes them. Copy keeps the remembered values apart from the ones in
 * use, both when they are taken and when they are handed out again. Fields that can't be assigned
 * keep their object, and Refill restores its contents instead.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Marks a class whose static fields hold constants or services, not the state of a running game.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class KeepStaticsAttribute : Attribute;

/// <summary>Puts the static fields of an assembly back to their first values.</summary>
public sealed class Statics
{
    private readonly List<(FieldInfo Field, object? Value)> _first = [];

    public Statics(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes().SelectMany(WithFilledBases).Distinct())
        {
            // An open generic type has no static values to read; its filled forms come in through
            // WithFilledBases.
            if (
                type.ContainsGenericParameters
                || type.IsDefined(typeof(KeepStaticsAttribute))
                || type.IsDefined(typeof(CompilerGeneratedAttribute))
            )
                continue;
            var fields = FieldsThatChange(type);
            if (fields.Count == 0)
                continue;
            // Runs the static initialisers now, unless they have run already, so that the values
            // they assign are the ones remembered.
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in fields)
                _first.Add((field, Copy(field.GetValue(null))));
        }
    }

    private static List<FieldInfo> FieldsThatChange(Type type) =>
        type.GetFields(
                BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
            )
            .Where(f => !f.IsLiteral && !(f.IsInitOnly && f.FieldType.IsValueType))
            .ToList();

    /// <summary>Returns the type and its generic base classes.</summary>
    private static IEnumerable<Type> WithFilledBases(Type type)
    {
        yield return type;
        // For a class that derives from Base<int>, this yields Base<int>, whose static fields are
        // separate from those of Base<string>. The walk ends at the first base that isn't generic.
        // Several classes can share a base, hence the Distinct in the constructor.
        for (var above = type.BaseType; above is { IsGenericType: true }; above = above.BaseType)
            if (above.Assembly == type.Assembly)
                yield return above;
    }

    public void Reset()
    {
        foreach (var (field, value) in _first)
            if (!field.IsInitOnly)
                field.SetValue(null, Copy(value));
            else if (field.GetValue(null) is { } held)
                Refill(held, value);
    }

    /// <summary>Lists and the like are copied; an object that can't be made anew is shared by all games.</summary>
    private static object? Copy(object? value)
    {
        // Copies are shallow: the elements of an array or list are shared with the original. In
        // the default case a public constructor without parameters makes a fresh object, which
        // takes over nothing from the old one.
        switch (value)
        {
            case null or string or ValueType or Delegate or Type:
                return value;
            case Array array:
                return array.Clone();
            case IList or IDictionary when value.GetType() is { IsGenericType: true } type:
                var copy = Activator.CreateInstance(type)!;
                Refill(copy, value);
                return copy;
            default:
                return value.GetType().GetConstructor(Type.EmptyTypes) is { } make ? make.Invoke(null) : value;
        }
    }

    private static void Refill(object held, object? first)
    {
        // The held object itself stays, so references to it from elsewhere see the restored
        // contents. An object of another kind, or a first value of null, changes nothing.
        switch (held)
        {
            case Array array when first is Array from:
                Array.Copy(from, array, array.Length);
                break;
            case IDictionary dictionary when first is IDictionary from:
                dictionary.Clear();
                foreach (DictionaryEntry entry in from)
                    dictionary.Add(entry.Key, entry.Value);
                break;
            case IList { IsFixedSize: false } list when first is IList from:
                list.Clear();
                foreach (object? item in from)
                    list.Add(item);
                break;
        }
    }
}
