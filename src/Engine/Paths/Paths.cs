namespace Engine;

/// <summary>All walkable ground of the loaded scenes, and the agents that walk on it.</summary>
public sealed class Paths
{
    private readonly List<PathGround> _grounds = [];
    private readonly List<PathObstacle> _obstacles = [];

    internal List<PathAgent> Agents { get; } = [];
    internal int AgentsMade { get; set; }
    internal Crowd Crowd { get; } = new();

    public IReadOnlyList<PathGround> Grounds => _grounds;

    /// <summary>As long as this number stays the same, all ways stay the same.</summary>
    public int Changes { get; private set; }

    public void Add(PathGround ground)
    {
        _grounds.Add(ground);
        Changes++;
        foreach (var obstacle in _obstacles)
            ground.Block(obstacle.Outline, on: true);
    }

    public void Remove(PathGround ground)
    {
        _grounds.Remove(ground);
        Changes++;
        foreach (var agent in Agents)
            agent.Forget(ground);
    }

    internal void Add(PathObstacle obstacle)
    {
        _obstacles.Add(obstacle);
        Changes++;
        foreach (var ground in _grounds)
            ground.Block(obstacle.Outline, on: true);
    }

    internal void Remove(PathObstacle obstacle)
    {
        if (!_obstacles.Remove(obstacle))
            return;
        Changes++;
        foreach (var ground in _grounds)
            ground.Block(obstacle.Outline, on: false);
    }

    public bool IsWalkable(Vector2 at) => GroundAt(at) != null;

    /// <summary>When several grounds overlap, returns the one that was added last.</summary>
    public PathGround? GroundAt(Vector2 at)
    {
        for (int i = _grounds.Count - 1; i >= 0; i--)
            if (_grounds[i].IsWalkable(at))
                return _grounds[i];
        return null;
    }

    /// <summary>Returns the place itself when no ground is near.</summary>
    public Vector2 Nearest(Vector2 at)
    {
        if (GroundAt(at) != null)
            return at;
        var best = at;
        float least = float.MaxValue;
        foreach (var ground in _grounds)
            if (ground.Nearest(at) is { } near && Vector2.DistanceSquared(near, at) is var d && d < least)
                (least, best) = (d, near);
        return best;
    }

    public bool Connects(Vector2 from, Vector2 to) =>
        _grounds.Count == 0 || (GroundAt(from) ?? GroundAt(Nearest(from)))?.Connects(from, to) == true;

    /// <summary>Returns <paramref name="to"/> itself if <paramref name="from"/> isn't walkable.</summary>
    public Vector2 LastWalkable(Vector2 from, Vector2 to)
    {
        const float stride = 0.05f;
        if (!IsWalkable(from))
            return to;
        int strides = (int)MathF.Ceiling(Vector2.Distance(from, to) / stride);
        var last = from;
        for (int i = 1; i <= strides; i++)
        {
            var next = Vector2.Lerp(from, to, (float)i / strides);
            if (!IsWalkable(next))
                break;
            last = next;
        }
        return last;
    }

    /// <summary>How much of the straight way between two places isn't walkable, in world units.</summary>
    public float BlockedLength(Vector2 from, Vector2 to)
    {
        const float stride = 0.1f;
        float length = Vector2.Distance(from, to);
        int strides = (int)MathF.Ceiling(length / stride),
            blocked = 0;
        for (int i = 1; i < strides; i++)
            if (!IsWalkable(Vector2.Lerp(from, to, (float)i / strides)))
                blocked++;
        return strides == 0 ? 0 : blocked * length / strides;
    }

    internal void Frame() => Crowd.Sort(Agents);
}
