namespace EmberWilds.SpaceShooter;

/// <summary>Copies of a template. One is free while it is switched off.</summary>
public sealed class ObjectPooler
{
    private const string CloneMark = "(Clone)",
        PooledMark = "(Pooled Game Object)";

    /// <summary>What it keeps copies of.</summary>
    public SceneObject? template;

    /// <summary>Copies that are made at once.</summary>
    public int initialize;

    /// <summary>Carries the copies.</summary>
    public SceneObject? home;

    private readonly List<SceneObject> _pool = [];

    /// <summary>Where the search for a free copy goes on: shots end about in the order in which they left.</summary>
    private int _next;

    /// <summary>All of them, in use or free.</summary>
    public IReadOnlyList<SceneObject> Copies => _pool;

    /// <summary>How many copies are out.</summary>
    public int InUse => _pool.Count(static copy => copy.Exists && copy.Active);

    /// <summary>Makes the first copies.</summary>
    public void Init()
    {
        for (int i = 0; template != null && i < initialize; i++)
            Grow(template);
    }

    /// <summary>A sleeping copy; null when all are in use and there may be no more.</summary>
    public SceneObject? GetAvailableObject(bool allowGrowth)
    {
        if (template == null)
            return null;
        if (initialize > 0 && _pool.Count == 0)
            Init();
        for (int tried = 0; tried < _pool.Count; tried++)
        {
            _next = (_next + 1) % _pool.Count;
            if (_pool[_next] is { Exists: true, ActiveInHierarchy: false } free)
                return free;
        }
        return allowGrowth ? Grow(template) : null;
    }

    private SceneObject Grow(SceneObject source)
    {
        var copy = MakeSleeping(source, home);
        copy.Name = copy.Name.Replace(CloneMark, PooledMark);
        copy.Add(new PooledCopy());
        _pool.Add(copy);
        return copy;
    }

    /// <summary>A copy that stays asleep until it is switched on.</summary>
    public static SceneObject MakeSleeping(SceneObject source, SceneObject? home)
    {
        bool wasActive = source.Active;
        source.Active = false;
        var copy = source.Clone(home);
        source.Active = wasActive;
        return copy;
    }
}

/// <summary>Marks what goes back to a pool instead of ending.</summary>
public sealed class PooledCopy : Component;
