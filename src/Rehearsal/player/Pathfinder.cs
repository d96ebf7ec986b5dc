namespace EmberWilds.Rehearsal;

internal sealed class Pathfinder(Session session)
{
    private const float RethinkSeconds = 0.3f,
        CornerReach = 0.16f;

    private readonly List<Vector2> _path = [],
        _trial = [];
    private Vector2 _goal;
    private Vector2 _escape;
    private float _foundAt = float.MinValue,
        _escapeAt = float.MinValue;

    private static Vector2 Feet => Registry.Hero.getFootPos();

    private PathGround? Ground => GroundAt(Feet);

    /// <summary>The direction in which the player gets to a place; zero if he is there, or as near as he can get.</summary>
    public Vector2 Towards(Vector2 goal)
    {
        float now = session.World.Clock.RealNow;
        if (now > _foundAt + RethinkSeconds || Vector2.Distance(goal, _goal) > 1)
        {
            (_goal, _foundAt) = (goal, now);
            _path.Clear();
            Ground?.Find(session.World.Paths.Nearest(Feet), goal, _path, orNearest: true);
        }
        while (_path.Count > 0 && Vector2.Distance(_path[0], Feet) < CornerReach)
            _path.RemoveAt(0);
        return _path.Count > 0 ? _path[0] - Feet : default;
    }

    /// <summary>Null if the player can't come within <paramref name="reach"/> of the goal.</summary>
    public float? WayTo(Vector2 goal, float reach) => WayBetween(Feet, goal, reach);

    public float? WayBetween(Vector2 start, Vector2 goal, float reach)
    {
        _trial.Clear();
        GroundAt(start)?.Find(session.World.Paths.Nearest(start), goal, _trial, orNearest: true);
        if (Vector2.Distance(_trial.Count > 0 ? _trial[^1] : start, goal) > reach)
            return null;
        return _trial.Prepend(start).Zip(_trial, Vector2.Distance).Sum();
    }

    /// <summary>
    /// Close to an obstacle, the player's feet can be just outside the walkable ground, so the nearest points on it are
    /// used.
    /// </summary>
    public bool Sees(Vector2 place) =>
        Ground?.IsStraightWayFree(session.World.Paths.Nearest(Feet), session.World.Paths.Nearest(place))
        ?? false;

    /// <summary>The direction in which the player gets away from threats; zero if his present place is best.</summary>
    /// <remarks>The direction is kept for a moment.</remarks>
    public Vector2 AwayFrom(params ReadOnlySpan<Vector2> threats)
    {
        const int Ways = 16;
        const float Stride = 0.8f,
            KeepsToItSeconds = 0.3f;
        float now = session.World.Clock.RealNow;
        if (now < _escapeAt + KeepsToItSeconds && IsFree(_escape))
            return _escape;
        (_escape, _escapeAt) = (default, now);
        float furthest = Gap(Feet, threats);
        for (int i = 0; i < Ways; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Ways);
            var step = new Vector2(cos, sin) * Stride;
            if (!IsFree(step))
                continue;
            float gap = Gap(Feet + (IsFree(2 * step) ? 2 : 1) * step, threats);
            if (gap > furthest)
                (_escape, furthest) = (step, gap);
        }
        return _escape;
    }

    private PathGround? GroundAt(Vector2 place) =>
        session.World.Paths.GroundAt(session.World.Paths.Nearest(place));

    private bool IsFree(Vector2 step) => session.World.Paths.IsWalkable(Feet + step) && Sees(Feet + step);

    private static float Gap(Vector2 at, ReadOnlySpan<Vector2> threats)
    {
        float least = float.MaxValue;
        foreach (var threat in threats)
            least = Math.Min(least, Vector2.Distance(at, threat));
        return least;
    }
}
