namespace EmberWilds;

/// <summary>The pools of the running map, one for each template. They are removed with the map.</summary>
public sealed class PoolManager
{
    private const string CloneMark = "(Clone)";
    public const string poolPrefix = "PoolGroup_";

    /// <summary>The pools by the keys of their templates: see <see cref="KeyOf"/>.</summary>
    public Dictionary<string, PoolGroup> pools = [];

    /// <summary>The parent of the pools, in the map's own scene.</summary>
    public SceneObject? MainPollArr => Registry.CurrentMap?.Object.Child("normal_map/@PoolArr");

    /// <summary>Makes the pool if it isn't there yet.</summary>
    public PoolGroup findPool(SceneObject obj)
    {
        if (!pools.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(KeyOf(obj), out var pool))
            return createPool(obj);
        // The pool was made before the map was there
        if (pool.Object.Parent == null && MainPollArr is { } home)
            pool.Object.SetParent(home);
        return pool;
    }

    public PoolGroup createPool(SceneObject obj)
    {
        string key = KeyOf(obj).ToString();
        if (pools.TryGetValue(key, out var known))
            return known;
        var home = MainPollArr;
        var carrier =
            home == null
                ? obj.World.Scenes.Make(poolPrefix + key)
                : new SceneObject(obj.World, poolPrefix + key, home);
        return pools[key] = carrier.Add(new PoolGroup { Prefab = obj });
    }

    public void removePool(PoolGroup pool) => pools.Remove(KeyOf(pool.Prefab).ToString());

    /// <param name="keepSpawnedInstances">Not used: copies in use are removed, too.</param>
    public void destroyPool(PoolGroup pool, bool keepSpawnedInstances = false) => pool.destroySelf();

    private static ReadOnlySpan<char> KeyOf(SceneObject obj) =>
        obj.Name.EndsWith(CloneMark, StringComparison.Ordinal)
            ? obj.Name.AsSpan(..^CloneMark.Length)
            : obj.Name;
}
