namespace EmberWilds.SpaceShooter;

/// <summary>The copies of a template. A copy is free while it is switched off.</summary>
public sealed class ObjectPooler
{
    private const string CloneMark = "(Clone)",
        PooledMark = "(Pooled Game Object)";

    public SceneObject? template;

    public int initialize;

    public SceneObject? home;

    private readonly List<SceneObject> _pool = [];

    /// <summary>Shots end in about the same order in which they left, so the copy at this index is mostly free.</summary>
    private int _next;

    public IReadOnlyList<SceneObject> Copies => _pool;

    public int InUse => _pool.Count(static copy => copy.Exists && copy.Active);

    public void Init()
    {
        for (int i = 0; template != null && i < initialize; i++)
            Grow(template);
    }

    /// <summary>Finds or makes a free copy. Null when all copies are in use and no more may be made.</summary>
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

    public static SceneObject MakeSleeping(SceneObject source, SceneObject? home)
    {
        bool wasActive = source.Active;
        source.Active = false;
        var copy = source.Clone(home);
        source.Active = wasActive;
        return copy;
    }
}

/// <summary>Marks an object that goes back to a pool instead of being destroyed.</summary>
public sealed class PooledCopy : Component;
