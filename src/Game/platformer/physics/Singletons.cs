namespace EmberWilds.KorruEngine;

/// <summary>
/// Finds the platformer's singletons. Each singleton is made when it is first asked for, and notes itself as the
/// instance in its Awake.
/// </summary>
internal static class Singletons
{
    public static T Find<T>(T? instance)
        where T : Component, new() =>
        instance is { Exists: true } ? instance : World.Current.Scenes.Make(typeof(T).Name).Add(new T());
}
