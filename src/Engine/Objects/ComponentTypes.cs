using System.Reflection;

namespace Engine;

/// <summary>Finds component classes by the simple names that content uses.</summary>
public static class ComponentTypes
{
    private static Dictionary<string, Type>? _types;
    private static int _assemblies;

    public static Type? Find(string name) => Types.GetValueOrDefault(name);

    public static IReadOnlyCollection<string> Names => Types.Keys;

    private static Dictionary<string, Type> Types
    {
        get
        {
            var loaded = AppDomain.CurrentDomain.GetAssemblies();
            if (_types == null || loaded.Length != _assemblies)
                (_types, _assemblies) = (Read(loaded), loaded.Length);
            return _types;
        }
    }

    private static Dictionary<string, Type> Read(Assembly[] loaded)
    {
        var types = new Dictionary<string, Type>();
        string engine = typeof(Component).Assembly.GetName().Name!;
        foreach (var assembly in loaded)
            if (assembly == typeof(Component).Assembly || assembly.GetReferencedAssemblies().Any(a => a.Name == engine))
                foreach (var type in assembly.GetTypes())
                    if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && HasContent(type))
                        types.TryAdd(type.Name, type);
        return types;
    }

    /// <summary>A class that is only declared so far, for others to name, can't take the values that content gives it.</summary>
    private static bool HasContent(Type type) =>
        type.BaseType != typeof(Component)
        || type.GetMembers(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
            )
            .Any(m => m is not ConstructorInfo);
}
