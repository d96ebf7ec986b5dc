/*
 * Lends out the copies of one template. A copy is free when it is switched off below a visible
 * parent; if none is, spawn clones Prefab.
 */
namespace EmberWilds;

/// <summary>All copies of one template.</summary>
public sealed class PoolGroup : Component
{
    public SceneObject Prefab;
    public List<SceneObject> pool = [];

    private int _next;
    private long _searchedIn;

    public SceneObject spawn(bool isNewCopy = false)
    {
        if (!isNewCopy && FindFree() is { } copy)
        {
            copy.Respawn();
            return copy;
        }
        var made = Prefab.Clone(Object, keepWorldPlace: true);
        made.Active = true;
        pool.Add(made);
        return made;
    }

    public void destroySelf()
    {
        foreach (var copy in pool)
            copy.Destroy();
        pool.Clear();
        Object.Destroy();
    }

    /// <summary>
    /// However the pool ends, the manager forgets it, so the next findPool makes a new one.
    /// </summary>
    protected override void OnDestroy() => UltimatePool.poolManager.removePool(this);

    private SceneObject? FindFree()
    {
        // Several spawns in one frame go on from the last find instead of passing the same busy
        // copies again.
        bool goesOn = _searchedIn == Clock.FrameNumber && _next > 0;
        _searchedIn = Clock.FrameNumber;
        return (goesOn ? FindFree(from: _next) : null) ?? FindFree(from: 0);
    }

    private SceneObject? FindFree(int from)
    {
        for (_next = from; _next < pool.Count; _next++)
        {
            var copy = pool[_next];
            // Stepping back keeps the loop from skipping the copy that moves up into the gap.
            if (!copy.Exists)
                pool.RemoveAt(_next--);
            // below a hidden parent the copy would stay unseen
            else if (!copy.Active && copy.Parent is { ActiveInHierarchy: true })
                return copy;
        }
        return null;
    }
}
