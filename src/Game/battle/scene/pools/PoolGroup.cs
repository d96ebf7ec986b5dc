namespace EmberWilds;

/// <summary>All copies of one template.</summary>
public sealed class PoolGroup : Component
{
    public SceneObject Prefab;
    public List<SceneObject> pool = [];

    public SceneObject spawn(bool isMust)
    {
        for (int i = 0; !isMust && i < pool.Count; i++)
        {
            var copy = pool[i];
            if (!copy.IsAlive)
                pool.RemoveAt(i--);
            else if (!copy.Active && copy.Parent is { Active: true })
            {
                copy.Respawn();
                return copy;
            }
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

    protected override void OnDestroy() => UltimatePool.poolManager.removePool(this);
}
