namespace EmberWilds.KorruEngine;

/// <summary>Finds the platformer's single objects, and makes each when it is asked for first. Each notes itself as the instance in its Awake.</summary>
internal static class Singletons
{
    /// <summary>The instance that is there, or else a new one.</summary>
    public static T Find<T>(T? instance)
        where T : Component, new() =>
        instance is { Exists: true } ? instance : World.Current.Scenes.Make(typeof(T).Name).Add(new T());
}
