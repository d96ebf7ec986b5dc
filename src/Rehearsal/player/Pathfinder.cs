namespace EmberWilds.Rehearsal;

/// <summary>Tells the test player which way to lean the stick, round walls and things.</summary>
internal sealed class Pathfinder(Session session)
{
    private const float RethinkSeconds = 0.3f,
        CornerReach = 0.16f;

    private readonly List<Vector2> _path = [],
        _trial = [];
    private Vector2 _goal;
    private float _foundAt = float.MinValue;

    private static Vector2 Feet => Registry.playerViewJs!.getFootPos();

    private PathGround? Ground => session.World.Paths.GroundAt(session.World.Paths.Nearest(Feet));

    /// <summary>Zero when he is there, or as near as he can get.</summary>
    public Vector2 Towards(Vector2 goal)
    {
        float now = session.World.Clock.RealNow;
        if (now > _foundAt + RethinkSeconds || Vector2.Distance(goal, _goal) > 1)
        {
            (_goal, _foundAt) = (goal, now);
            _path.Clear();
            Ground?.Find(session.World.Paths.Nearest(Feet), goal, _path, closest: true);
        }
        while (_path.Count > 0 && Vector2.Distance(_path[0], Feet) < CornerReach)
            _path.RemoveAt(0);
        return _path.Count > 0 ? _path[0] - Feet : default;
    }

    /// <summary>How far one walks to within <paramref name="reach"/> of a place; null when no way leads there.</summary>
    public float? WayTo(Vector2 goal, float reach)
    {
        _trial.Clear();
        Ground?.Find(session.World.Paths.Nearest(Feet), goal, _trial, closest: true);
        if (Vector2.Distance(_trial.Count > 0 ? _trial[^1] : Feet, goal) > reach)
            return null;
        return _trial.Prepend(Feet).Zip(_trial, Vector2.Distance).Sum();
    }

    public bool Sees(Vector2 place) => Ground?.Sees(Feet, session.World.Paths.Nearest(place)) ?? false;

    /// <summary>The free way that leads furthest from a threat; zero in a corner.</summary>
    public Vector2 AwayFrom(Vector2 threat)
    {
        const int Ways = 8;
        const float Stride = 0.8f;
        var best = Vector2.Zero;
        float furthest = Vector2.Distance(Feet, threat);
        for (int i = 0; i < Ways; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Ways);
            var step = new Vector2(cos, sin) * Stride;
            float distance = Vector2.Distance(Feet + step, threat);
            if (distance > furthest && session.World.Paths.IsWalkable(Feet + step) && Sees(Feet + step))
                (best, furthest) = (step, distance);
        }
        return best;
    }
}
