namespace EmberWilds.KorruEngine;

/// <summary>Lends out copies of a template, and takes them back.</summary>
public sealed class KorruPool : Component
{
    public SceneObject? objectTemplate;
    public int startingPoolSize = 5;

    /// <summary>All copies, whether they are handed out or not.</summary>
    public readonly List<SceneObject> objects = [];

    /// <summary>The copies that are handed out.</summary>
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

    /// <summary>Hands out a copy; null only when the pool has no template.</summary>
    public SceneObject? Spawn()
    {
        var free = objects.Find(static o => o is { Exists: true, ActiveInHierarchy: false }) ?? CreateObject();
        if (free == null)
            return null;
        free.Respawn();
        activeObjects.Add(free);
        return free;
    }

    /// <summary>Takes a copy back.</summary>
    public void Despawn(SceneObject? o)
    {
        if (o != null && activeObjects.Remove(o))
            o.Active = false;
    }

    /// <summary>The number of copies that are handed out.</summary>
    public int ActiveObjects() => activeObjects.Count;
}
