using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Finds component classes by the simple names that content uses.</summary>
public static class ComponentTypes
{
    private static readonly Lock Gate = new();
    private static readonly HashSet<Assembly> Known = [];
    private static readonly ConcurrentDictionary<string, Type> Types = [];

    public static Type? Find(string name)
    {
        if (!Types.ContainsKey(name))
            ReadNewAssemblies();
        return Types.GetValueOrDefault(name);
    }

    public static IReadOnlyCollection<string> Names
    {
        get
        {
            ReadNewAssemblies();
            return [.. Types.Keys];
        }
    }

    /// <summary>
    /// Finds out what every component has for layouts and for its copies, which is else found out when the first one is made.
    /// Safe beside the game.
    /// </summary>
    internal static void PrepareAll()
    {
        ReadNewAssemblies();
        foreach (var type in Types.Values)
        {
            Binding.PrepareFor(type);
            Cloning.PrepareFor(type);
        }
    }

    private static void ReadNewAssemblies()
    {
        lock (Gate)
        {
            foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
                if (Known.Add(assembly))
                    Read(assembly);
        }
    }

    private static void Read(Assembly assembly)
    {
        var engine = typeof(Component).Assembly;
        string? engineName = engine.GetName().Name;
        if (assembly != engine && !assembly.GetReferencedAssemblies().Any(a => a.Name == engineName))
            return;
        foreach (var type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && HasContent(type))
                Types.TryAdd(type.Name, type);
    }

    /// <summary>A class that is only declared so far, for others to name, can't take the values that content gives it.</summary>
    private static bool HasContent(Type type) =>
        type.BaseType != typeof(Component)
        || type.GetMembers(
                BindingFlags.Instance
                    | BindingFlags.Public
                    | BindingFlags.NonPublic
                    | BindingFlags.DeclaredOnly
            )
            .Any(m => m is not ConstructorInfo);
}
