/*
 * Keeps a table from simple class names to component types, filled from the loaded assemblies.
 * Find, Names and PrepareAll lead to ReadNewAssemblies, which reads each assembly once, so code
 * that is loaded later is still picked up. CompileLargest uses the table as it stands and reads no
 * assemblies itself.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Finds the classes of components by the simple names that content uses.</summary>
public static class ComponentTypes
{
    private const BindingFlags OwnMembers =
        BindingFlags.Instance
        | BindingFlags.Static
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    /// <summary>Larger classes are compiled ahead.</summary>
    private const int MostFields = 250;

    private const int StartMilliseconds = 1500;

    /// <summary>
    /// Guards Known. A second caller waits here until the first has finished filling Types, so it
    /// can't miss a class from an assembly already marked as known.
    /// </summary>
    private static readonly Lock Gate = new();
    private static readonly HashSet<Assembly> Known = [];
    /// <summary>
    /// Read outside the lock, hence concurrent. Names are case-sensitive.
    /// </summary>
    private static readonly ConcurrentDictionary<string, Type> Types = [];

    public static Type? Find(string name)
    {
        // Only an unknown name costs a look through the assemblies, and it does so at each call,
        // since a miss isn't remembered.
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

    /// <summary>Safe on another thread while the game runs.</summary>
    internal static void PrepareAll()
    {
        ReadNewAssemblies();
        foreach (var type in Types.Values)
        {
            Binding.PrepareFor(type);
            // Fills the cache of copied fields now, so that the first clone needn't search for
            // them.
            Cloning.PrepareFor(type);
        }
    }

    /// <summary>Compiles the classes with the most fields before one of their windows is opened.</summary>
    internal static async Task CompileLargest()
    {
        await Task.Delay(StartMilliseconds);
        // The count covers static and private fields but no inherited ones; a class with exactly
        // 250 is left out.
        foreach (var type in Types.Values)
            if (type.GetFields(OwnMembers).Length > MostFields)
                Compile(type);
    }

    private static void Compile(Type type)
    {
        // Abstract methods have no body, and open generic ones can't be compiled until their type
        // arguments are known.
        foreach (var method in type.GetMethods(OwnMembers))
            if (!method.IsAbstract && !method.ContainsGenericParameters)
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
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
        // A class can't derive from Component unless its assembly refers to the engine, so the
        // others are skipped without loading their types.
        if (assembly != engine && !assembly.GetReferencedAssemblies().Any(a => a.Name == engineName))
            return;
        foreach (var type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && HasContent(type))
                Types.TryAdd(type.Name, type);
    }

    /// <summary>False for an empty class that derives directly from <see cref="Component"/>.</summary>
    private static bool HasContent(Type type) =>
        type.BaseType != typeof(Component)
        || type.GetMembers(OwnMembers & ~BindingFlags.Static).Any(m => m is not ConstructorInfo);
}
