namespace EmberWilds.SpaceShooter;

/// <summary>Keeps copies of one template ready for use.</summary>
public sealed class AdvancedObjectPooler : Component
{
    public SceneObject? template;

    public int initialize;

    public bool allowGrowth;

    private static readonly List<AdvancedObjectPooler> _objectPooler = [];
    private readonly ObjectPooler _pool = new();

    public static IReadOnlyList<AdvancedObjectPooler> All => _objectPooler;

    public int InUse => _pool.InUse;

    /// <summary>
    /// Returns a free copy; null when all are in use and no more may be made. The caller puts the copy in its place, and
    /// starts it with <see cref="Launch"/>.
    /// </summary>
    public static SceneObject? GetAvailableObject(SceneObject? template)
    {
        if (template == null)
            return null;
        int index = GetIndex(template.Name, template);
        return index < 0 ? ObjectPooler.MakeSleeping(template, home: null) : GetAvailableObject(index);
    }

    public static SceneObject? GetAvailableObject(int index) => _objectPooler[index].Take();

    public static int GetIndex(string name, SceneObject id)
    {
        for (int i = 0; i < _objectPooler.Count; i++)
            if (_objectPooler[i].template == id && id.Name == name)
                return i;
        return -1;
    }

    /// <summary>Starts a copy. Everything that was planned in its last flight is cancelled.</summary>
    public static void Launch(SceneObject copy) => copy.Respawn();

    /// <summary>Takes a copy back.</summary>
    public static void GiveBack(SceneObject copy)
    {
        copy.Active = false;
        if (copy.Find<PooledCopy>() == null)
            copy.Destroy();
    }

    public static void GiveAllBack()
    {
        foreach (var pooler in _objectPooler)
        foreach (var copy in pooler._pool.Copies)
            copy.Active = false;
    }

    protected override void Awake()
    {
        if (template == null)
            return;
        (_pool.template, _pool.initialize, _pool.home) = (template, initialize, Object);
        _pool.Init();
        _objectPooler.Add(this);
    }

    protected override void OnDestroy() => _objectPooler.Remove(this);

    private SceneObject? Take()
    {
        if (_pool.GetAvailableObject(allowGrowth) is not { } copy)
            return null;
        (copy.LocalPosition, copy.LocalScale) = (template!.LocalPosition, template.LocalScale);
        return copy;
    }
}
