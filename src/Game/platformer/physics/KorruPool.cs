/*
 * Fills a list with inactive clones of the template in Awake and lends them out: Spawn wakes one,
 * Despawn puts it back to sleep. A copy counts as free when it is inactive in the scene, whatever
 * activeObjects says.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lends out copies of a template, and takes them back.</summary>
public sealed class KorruPool : Component
{
    public SceneObject? objectTemplate;
    public int startingPoolSize = 5;

    public readonly List<SceneObject> objects = [];

    public readonly List<SceneObject> activeObjects = [];

    protected override void Awake()
    {
        for (int i = 0; i < startingPoolSize; i++)
            CreateObject();
    }

    public SceneObject? CreateObject()
    {
        if (objectTemplate == null)
            return null;
        var made = objectTemplate.Clone(Object);
        made.Active = false;
        objects.Add(made);
        return made;
    }

    /// <summary>Takes a free copy out of the pool, or makes one.</summary>
    public SceneObject? Spawn()
    {
        // Destroyed copies are passed over, and the pool grows when none is free, so null comes
        // back only without a template.
        var free = objects.Find(static o => o is { Exists: true, ActiveInHierarchy: false }) ?? CreateObject();
        if (free == null)
            return null;
        free.Respawn();
        activeObjects.Add(free);
        return free;
    }

    public void Despawn(SceneObject? o)
    {
        // An object that is not on loan from this pool is left as it is.
        if (o != null && activeObjects.Remove(o))
            o.Active = false;
    }

    public int ActiveObjects() => activeObjects.Count;
}
