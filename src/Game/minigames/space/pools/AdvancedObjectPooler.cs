namespace EmberWilds.SpaceShooter;

/// <summary>Keeps copies of one template ready for use.</summary>
public sealed class AdvancedObjectPooler : Component
{
    /// <summary>The template of the copies.</summary>
    public SceneObject? template;

    /// <summary>How many copies are made at the beginning.</summary>
    public int initialize;

    /// <summary>Whether more copies are made when all are in use.</summary>
    public bool allowGrowth;

    private static readonly List<AdvancedObjectPooler> _objectPooler = [];
    private readonly ObjectPooler _pool = new();

    /// <summary>All poolers, one for each template.</summary>
    public static IReadOnlyList<AdvancedObjectPooler> All => _objectPooler;

    /// <summary>How many copies are in use.</summary>
    public int InUse => _pool.InUse;

    /// <summary>
    /// A copy that is switched off, which the caller puts in its place and starts with <see cref="Launch"/>.
    /// Null when all are in use.
    /// </summary>
    public static SceneObject? GetAvailableObject(SceneObject? template)
    {
        if (template == null)
            return null;
        int index = GetIndex(template.Name, template);
        return index < 0 ? ObjectPooler.MakeSleeping(template, home: null) : GetAvailableObject(index);
    }

    public static SceneObject? GetAvailableObject(int index) => _objectPooler[index].Take();

    /// <summary>The index of a template's pooler among all, or -1.</summary>
    public static int GetIndex(string name, SceneObject id)
    {
        for (int i = 0; i < _objectPooler.Count; i++)
            if (_objectPooler[i].template == id && id.Name == name)
                return i;
        return -1;
    }

    /// <summary>Starts a copy for a new flight. Everything that was planned in its last flight is cancelled.</summary>
    public static void Launch(SceneObject copy) => copy.Respawn();

    /// <summary>Ends a flight. An object that comes from no pool is destroyed.</summary>
    public static void GiveBack(SceneObject copy)
    {
        copy.Active = false;
        if (copy.Find<PooledCopy>() == null)
            copy.Destroy();
    }

    /// <summary>Ends all flights.</summary>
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
