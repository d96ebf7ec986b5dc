/*
 * Sorts objects made during play under one holder per kind, which Holder looks up in its cache,
 * then in the scenes, and makes only when both fail.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The parents of the objects that are made during play.</summary>
public static class ParentHelper
{
    public enum ParentObject
    {
        Particles,
        Powerups,
        Projectiles,
        Actors,
        Singletons,
        Drops,
        UI,
    }

    private static readonly Dictionary<ParentObject, SceneObject> Holders = [];

    public static void Parent(SceneObject objectToParent, ParentObject kind) =>
        objectToParent.SetParent(Holder(kind));

    public static void Clear() => Holders.Clear();

    public static void AddSceneObject(SceneObject newObject) =>
        GameLoadScene.Instance?.AddGameSceneGameObject(newObject, isPlayer: false);

    private static SceneObject Holder(ParentObject kind)
    {
        // A holder may have been destroyed since it was cached, so it must still exist to be used.
        if (Holders.TryGetValue(kind, out var known) && known.Exists)
            return known;
        var scenes = World.Current.Scenes;
        // The enum member's name is also the holder's name in the scene.
        if (scenes.Find(kind.ToString()) is not { } holder)
            AddSceneObject(holder = scenes.Make(kind.ToString()));
        return Holders[kind] = holder;
    }
}
