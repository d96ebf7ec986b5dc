/*
 * Collects methods of one name by climbing from a class through its base classes, skipping those
 * whose parameter types were already found further down.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds all methods of one name that a class has.</summary>
internal static class MethodVersions
{
    /// <summary>Leaves out inherited methods that the class overrides.</summary>
    public static List<MethodInfo> Of(Type? type, string name)
    {
        // DeclaredOnly asks one class at a time, which also finds the private methods of base
        // classes.
        const BindingFlags All =
            BindingFlags.Public
            | BindingFlags.NonPublic
            | BindingFlags.Static
            | BindingFlags.Instance
            | BindingFlags.DeclaredOnly;
        var found = new List<MethodInfo>();
        // ToArray finishes the search before AddRange changes the list that the filter reads. A
        // null type gives an empty list.
        for (; type != null; type = type.BaseType)
            found.AddRange(
                type.GetMethods(All)
                    .Where(m => m.Name == name && !found.Exists(own => TakeTheSame(own, m)))
                    .ToArray()
            );
        return found;
    }

    /// <summary>
    /// Compares the types in order; the return type doesn't count.
    /// </summary>
    private static bool TakeTheSame(MethodInfo one, MethodInfo other) =>
        one.GetParameters()
            .Select(p => p.ParameterType)
            .SequenceEqual(other.GetParameters().Select(p => p.ParameterType));
}
