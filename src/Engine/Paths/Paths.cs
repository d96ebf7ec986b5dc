namespace Engine;

/// <summary>All walkable ground of the loaded scenes, and the agents that walk on it.</summary>
public sealed class Paths
{
    private const float Cell = 0.5f;

    private readonly List<PathGround> _grounds = [];
    private readonly List<PathObstacle> _obstacles = [];
    private readonly Dictionary<(int, int), PathAgent> _crowd = [];

    internal List<PathAgent> Agents { get; } = [];

    public IReadOnlyList<PathGround> Grounds => _grounds;

    public void Add(PathGround ground)
    {
        _grounds.Add(ground);
        foreach (var obstacle in _obstacles)
            ground.Block(obstacle.Outline, true);
    }

    public void Remove(PathGround ground) => _grounds.Remove(ground);

    internal void Add(PathObstacle obstacle)
    {
        _obstacles.Add(obstacle);
        foreach (var ground in _grounds)
            ground.Block(obstacle.Outline, true);
    }

    internal void Remove(PathObstacle obstacle)
    {
        if (!_obstacles.Remove(obstacle))
            return;
        foreach (var ground in _grounds)
            ground.Block(obstacle.Outline, false);
    }

    public bool IsWalkable(Vector2 at) => GroundAt(at) != null;

    /// <summary>The ground under a place; the piece that was added last wins.</summary>
    public PathGround? GroundAt(Vector2 at)
    {
        for (int i = _grounds.Count - 1; i >= 0; i--)
            if (_grounds[i].IsWalkable(at))
                return _grounds[i];
        return null;
    }

    /// <summary>The nearest walkable place of any ground; the place itself when there is none near.</summary>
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

    /// <summary>How far one gets on the straight way to a place. Who starts off the ground isn't held back.</summary>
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

    /// <summary>Sorts the agents into cells, so that each finds its neighbours at once.</summary>
    internal void Frame()
    {
        _crowd.Clear();
        foreach (var agent in Agents)
        {
            var key = KeyOf(agent.FootPosition);
            agent.NextInCell = _crowd.GetValueOrDefault(key);
            _crowd[key] = agent;
        }
    }

    private static (int, int) KeyOf(Vector2 at) => ((int)MathF.Floor(at.X / Cell), (int)MathF.Floor(at.Y / Cell));

    /// <summary>The way in which the neighbours crowd an agent, per frame at most its own radius.</summary>
    internal Vector2 PushOn(PathAgent agent)
    {
        Vector2 at = agent.FootPosition,
            push = default;
        var (cx, cy) = KeyOf(at);
        for (int y = cy - 1; y <= cy + 1; y++)
        for (int x = cx - 1; x <= cx + 1; x++)
        for (var other = _crowd.GetValueOrDefault((x, y)); other != null; other = other.NextInCell)
        {
            if (other == agent || other.AvoidRadius <= 0)
                continue;
            var away = at - other.FootPosition;
            float room = agent.AvoidRadius + other.AvoidRadius,
                d = away.Length();
            if (d >= room)
                continue;
            push += d > 1e-4f ? away / d * (room - d) : new Vector2(agent.Number % 7 - 3, agent.Number % 5 - 2) * 0.01f;
        }
        return push;
    }
}
