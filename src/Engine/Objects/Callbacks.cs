/*
 * Works out by reflection which callbacks a component class overrides and remembers the answer as
 * a set of flags for each class. The constructor of Component stores that set, and WakeUp and
 * RunStart test it before they call Awake or Start.
 */
using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Each value is a single bit, so that sets can be joined with | and tested with &amp;.
/// </summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    Awake = 1,
    Start = 2,
    Update = 4,
    FixedUpdate = 8,
    LateUpdate = 16,
    Trigger = 32,
    Think = 64,
    Animate = 128,
}

/// <summary>Finds out which callbacks a class of components overrides.</summary>
internal static class Callback
{
    private static readonly ConcurrentDictionary<Type, Callbacks> Known = [];

    public static Callbacks Of(Type type) => Known.GetOrAdd(type, Find);

    private static Callbacks Find(Type type)
    {
        // A method counts when its most derived version is declared below Component, so an
        // override inherited from a class in between counts too.
        bool Has(string method) =>
            type.GetMethod(
                method,
                System.Reflection.BindingFlags.Instance
                    | System.Reflection.BindingFlags.NonPublic
                    | System.Reflection.BindingFlags.Public,
                method.StartsWith("OnTrigger") ? [typeof(Collider), typeof(Collider)] : []
            )
                is { } m
            && m.DeclaringType != typeof(Component);
        // A class that overrides Update and OnTriggerExit gets 4 | 32 = 36; either trigger method
        // alone sets Trigger.
        return (Has("Awake") ? Callbacks.Awake : 0)
            | (Has("Start") ? Callbacks.Start : 0)
            | (Has("Update") ? Callbacks.Update : 0)
            | (Has("FixedUpdate") ? Callbacks.FixedUpdate : 0)
            | (Has("LateUpdate") ? Callbacks.LateUpdate : 0)
            | (Has("Think") ? Callbacks.Think : 0)
            | (Has("Animate") ? Callbacks.Animate : 0)
            | (Has("OnTriggerEnter") || Has("OnTriggerExit") ? Callbacks.Trigger : 0);
    }
}
