using System.Reflection;
using Engine;
using NameCheck.Code;

namespace NameCheck.Content;

/// <summary>Finds the fields of components that hold objects or other components, and so must be filled by content.</summary>
internal static class Fields
{
    public static IEnumerable<FieldInfo> Of(Type component) =>
        component
            .GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => Binding.TakenBy(field) != null);

    /// <summary>The fields that content or code must fill, since the class itself leaves them null.</summary>
    public static IEnumerable<FieldInfo> NeededBy(Type component)
    {
        var fields = Of(component).Where(field => !Binding.MayBeNull(field)).ToList();
        if (fields.Count == 0)
            return [];
        object blank = Activator.CreateInstance(component, nonPublic: true)!;
        return fields.Where(field => field.GetValue(blank) == null);
    }

    public static bool IsSetByCode(FieldInfo field, CodeIndex code) =>
        code.Find(field) is { } symbol && code.SourcesOf(symbol).Count > 0;

    public static Place PlaceOf(FieldInfo field, CodeIndex code) =>
        code.Find(field) is { } symbol
            ? SourceFiles.PlaceOf(symbol.Locations[0])
            : new(field.DeclaringType!.Name, Line: 1);
}
