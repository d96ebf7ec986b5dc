namespace EmberWilds.SpaceShooter;

/// <summary>Keeps copies of one template ready, for whoever asks for that template.</summary>
public sealed class AdvancedObjectPooler : Component
{
    /// <summary>What it keeps copies of.</summary>
    public SceneObject? template;

    /// <summary>Copies that are made at once.</summary>
    public int initialize;

    /// <summary>More are made when all are in use.</summary>
    public bool allowGrowth;

    private static readonly List<AdvancedObjectPooler> _objectPooler = [];
    private readonly ObjectPooler _pool = new();

    /// <summary>One for each template.</summary>
    public static IReadOnlyList<AdvancedObjectPooler> All => _objectPooler;

    /// <summary>How many copies are out.</summary>
    public int InUse => _pool.InUse;

    /// <summary>A sleeping copy, which the caller puts in its place and wakes with <see cref="Launch"/>; null when all are in use.</summary>
    public static SceneObject? GetAvailableObject(SceneObject? template)
    {
        if (template == null)
            return null;
        int index = GetIndex(template.Name, template);
        return index < 0 ? ObjectPooler.MakeSleeping(template, home: null) : GetAvailableObject(index);
    }

    public static SceneObject? GetAvailableObject(int index) => _objectPooler[index].Take();

    /// <summary>The place of a template's pooler among all, or -1.</summary>
    public static int GetIndex(string name, SceneObject id)
    {
        for (int i = 0; i < _objectPooler.Count; i++)
            if (_objectPooler[i].template == id && id.Name == name)
                return i;
        return -1;
    }

    /// <summary>Wakes a copy for a new flight; what its last one had planned is void.</summary>
    public static void Launch(SceneObject copy) => copy.Respawn();

    /// <summary>Ends a flight. What comes from no pool is gone for good.</summary>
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
