namespace EmberWilds.KorruEngine;

/// <summary>The platformer's single objects: whoever asks first makes them. Each takes its place in its Awake.</summary>
internal static class Singletons
{
    /// <summary>The one that is there, or else a new one.</summary>
    public static T Find<T>(T? instance)
        where T : Component, new() =>
        instance is { Exists: true } ? instance : World.Current.Scenes.Make(typeof(T).Name).Add(new T());
}
