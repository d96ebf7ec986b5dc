/*
 * Returns the given component while it exists, and otherwise makes a new one on an object named
 * after its type.
 */
namespace EmberWilds.KorruEngine;

internal static class Singletons
{
    public static T Find<T>(T? instance)
        where T : Component, new() =>
        instance is { Exists: true } ? instance : World.Current.Scenes.Make(typeof(T).Name).Add(new T());
}
