/*
 * Runs methods of components that are known by name. Call looks up the component's type and the
 * method's name in Known; on the first request, Make finds the method by reflection and Wrap turns
 * it into a delegate. Later calls go straight through that delegate.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls public methods of components by the names that clips and scenes use.</summary>
internal static class ClipCalls
{
    /// <summary>
    /// Holds null for a type without such a method, so that the search isn't repeated.
    /// </summary>
    private static readonly Dictionary<(Type, string), Action<Component, int>?> Known = [];

    /// <summary>Methods that take a number get <paramref name="number"/>.</summary>
    public static void Call(SceneObject target, string method, int number)
    {
        var components = target.Components;
        for (int i = 0; i < components.Count; i++)
            Call(components[i], method, number);
    }

    public static void Call(Component component, string method, int number)
    {
        if (Find(component.GetType(), method) is not { } call)
            return;
        // A failing method is logged here, so the loop over the object's components goes on to the
        // next one.
        try
        {
            call(component, number);
        }
        catch (Exception error)
        {
            Log.Error(
                $"{component.GetType().Name}.{method}({number}), called by its name on \"{component.Object.Path}\"",
                error
            );
        }
    }

    private static Action<Component, int>? Find(Type type, string method)
    {
        if (!Known.TryGetValue((type, method), out var call))
            Known[(type, method)] = call = Make(type, method);
        return call;
    }

    private static Action<Component, int>? Make(Type type, string method)
    {
        const BindingFlags open = BindingFlags.Instance | BindingFlags.Public;
        // A method that takes an int wins over one of the same name without parameters.
        if (type.GetMethod(method, open, [typeof(int)]) is { } withNumber)
            return (Action<Component, int>)Wrap(nameof(WithNumber), type, withNumber);
        return type.GetMethod(method, open, []) is { } plain
            ? (Action<Component, int>)Wrap(nameof(Plain), type, plain)
            : null;
    }

    /// <summary>
    /// The component's type is known just at run time, so WithNumber or Plain is found by name and
    /// closed over that type before it is invoked.
    /// </summary>
    private static object Wrap(string how, Type type, MethodInfo method) =>
        typeof(ClipCalls)
            .GetMethod(how, BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(type)
            .Invoke(null, [method])!;

    private static Action<Component, int> WithNumber<T>(MethodInfo method)
        where T : Component
    {
        // The method must return nothing, or CreateDelegate can't bind it to an Action. The cast
        // below holds because Known is keyed by the component's exact type.
        var call = method.CreateDelegate<Action<T, int>>();
        return (component, number) => call((T)component, number);
    }

    private static Action<Component, int> Plain<T>(MethodInfo method)
        where T : Component
    {
        var call = method.CreateDelegate<Action<T>>();
        return (component, _) => call((T)component);
    }
}
