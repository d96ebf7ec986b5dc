namespace Engine;

/// <summary>Moves its object over the walkable ground to a destination, and keeps it away from other agents.</summary>
public class PathAgent : Component
{
    private const float CheckSeconds = 0.25f;

    /// <summary>In world units a second.</summary>
    public float MaxSpeed { get; set; } = 1.8f;

    /// <summary>Radius that other agents keep free; 0 = this agent and the others walk through each other.</summary>
    public float AvoidRadius { get; set; } = 0.25f;

    /// <summary>An agent through which this one can walk.</summary>
    public PathAgent? WalksThrough { get; set; }

    /// <summary>Whether the agent stands still for now. It keeps its destination.</summary>
    public bool Suspended { get; set; }

    public bool StaysOnGround { get; set; } = true;

    public bool GoesAsNearAsItCan { get; set; } = true;

    /// <summary>The child that stands on the ground; null = the object's own place.</summary>
    public SceneObject? Foot { get; set; }

    public event Action? NavigationStarted;
    public event Action? DestinationInvalid;

    public bool HasPath => _at < _path.Count;

    /// <summary>Zero while the agent stands.</summary>
    public Vector2 Direction { get; private set; }
    public float Speed => Direction == default ? 0 : MaxSpeed;
    public Vector2 FootPosition => Foot?.Position ?? Position;

    internal int Number { get; private set; }

    private readonly List<Vector2> _path = new(capacity: 32); // room for most ways, or the list of each new monster would grow again and again
    private int _at;
    private PathGround? _ground;
    private Vector2 _goal,
        _groundPlace;
    private Action<bool>? _arrived;
    private float _nextCheck;

    protected internal override void Awake()
    {
        Object.IsActor = true;
        Number = World.Paths.AgentsMade++;
    }

    protected internal override void OnEnable() => World.Paths.Agents.Add(this);

    protected internal override void OnDisable()
    {
        World.Paths.Agents.Remove(this);
        ClearPath();
    }

    /// <summary>
    /// Returns false when no way leads to the goal. <paramref name="arrived"/> is told whether the agent has reached the
    /// goal.
    /// </summary>
    public bool SetDestination(Vector2 goal, Action<bool>? arrived = null)
    {
        ClearPath();
        (_goal, _arrived) = (goal, arrived);
        if (!FindPath())
        {
            _arrived = null;
            DestinationInvalid?.Invoke();
            arrived?.Invoke(false);
            return false;
        }
        NavigationStarted?.Invoke();
        return true;
    }

    /// <summary>Ends the walk, and tells whoever waits for the arrival that the agent hasn't arrived.</summary>
    public void Stop()
    {
        var arrived = _arrived;
        ClearPath();
        arrived?.Invoke(false);
    }

    public void ClearPath()
    {
        _path.Clear();
        (_at, _arrived, _ground, Direction) = (0, null, null, default);
    }

    internal void Forget(PathGround ground)
    {
        if (_ground == ground)
            _ground = null;
    }

    public void ReturnToGround()
    {
        var at = FootPosition;
        var inside = World.Paths.Nearest(at);
        if (inside != at)
            Position += inside - at;
    }

    private bool FindPath()
    {
        var from = FootPosition;
        var paths = World.Paths;
        _ground = paths.GroundAt(from) ?? paths.GroundAt(paths.Nearest(from));
        _groundPlace = _ground?.Place ?? default;
        _at = 0;
        _nextCheck = Clock.Now + CheckSeconds;
        return _ground != null && _ground.Find(from, _goal, _path, GoesAsNearAsItCan);
    }

    private void Ride()
    {
        if (_ground == null || _ground.Place == _groundPlace)
            return;
        var way = _ground.Place - _groundPlace;
        _groundPlace = _ground.Place;
        _goal += way;
        for (int i = _at; i < _path.Count; i++)
            _path[i] += way;
    }

    internal override void Think()
    {
        if (Suspended || Clock.Delta <= 0)
        {
            Direction = default;
            return;
        }
        Ride();
        bool walked = HasPath;
        TakeStep(Clock.Delta);
        if (HasPath)
            return;
        Direction = default;
        if (!walked || _arrived is not { } arrived)
            return;
        _arrived = null;
        arrived(true);
    }

    private void TakeStep(float seconds)
    {
        var from = FootPosition;
        var step = HasPath ? Follow(from, seconds) : default;
        if (AvoidRadius > 0)
            step = World.Paths.Crowd.Steer(this, from, step, seconds);
        if (step != default)
            Position += StaysOnGround ? Keep(from, step) : step;
    }

    private Vector2 Follow(Vector2 from, float seconds)
    {
        if (Clock.Now >= _nextCheck)
        {
            _nextCheck = Clock.Now + CheckSeconds;
            if (
                World.Paths.GroundAt(from) is { } ground
                && !ground.IsStraightWayFree(from, _path[_at])
                && !FindPath()
            )
            {
                Stop();
                return default;
            }
        }
        var step = Vector2.Zero;
        float left = MaxSpeed * seconds;
        while (HasPath && left > 0)
        {
            var way = _path[_at] - from - step;
            float length = way.Length();
            if (length > 1e-5f)
                Direction = way / length;
            if (length > left)
                return step + Direction * left;
            step += way;
            left -= length;
            _at++;
        }
        return step;
    }

    /// <summary>Keeps a step on the ground: at the edge, it slides along the edge.</summary>
    private Vector2 Keep(Vector2 from, Vector2 step)
    {
        var paths = World.Paths;
        if (paths.Grounds.Count == 0 || paths.IsWalkable(from + step) || !paths.IsWalkable(from))
            return step;
        if (paths.IsWalkable(from + step with { Y = 0 }))
            return step with { Y = 0 };
        if (paths.IsWalkable(from + step with { X = 0 }))
            return step with { X = 0 };
        return default;
    }
}
