namespace EmberWilds;

/// <summary>What the arrow points at while he is on the way to a place: the next corner, since the straight line may end at a wall.</summary>
public sealed class WayAhead : Component
{
    /// <summary>The arrow begins to turn round a corner when he is this near.</summary>
    private const float Turning = 0.7f;

    /// <summary>Beside a thing that nobody can step on, a way is at its end.</summary>
    private const float Beside = 1.6f;

    /// <summary>What waits so near behind a gate is reached by the way to the gate.</summary>
    private const float BehindGate = 4;

    /// <summary>Among things that no way leads through he is led from where he last stood, unless he is further than this from there.</summary>
    private const float Squeeze = 2;

    /// <summary>Who runs along a wall has his feet a little off the open ground.</summary>
    private const float WallSide = 0.5f;

    private readonly List<Vector2> _corners = [];
    private Beat _looks = new(realSeconds: 0.2f, firstAfter: 0);

    /// <summary>A gate may have opened, or a lift may have come.</summary>
    private Beat _looksAnew = new(realSeconds: 1, firstAfter: 0);

    /// <summary>Where he stands or last stood on open ground. The nearest to a narrow place may lie behind its wall.</summary>
    private Vector2 _stood;

    /// <summary>Where the goal was when the way was found.</summary>
    private Vector2 _found;
    private PathGround? _ground;

    /// <summary>False: a lift or a raft may still have to come. A shut gate opens.</summary>
    private bool _leadsThere;

    /// <summary>The car that waits on the way.</summary>
    private playerDriveCar? _car;

    /// <summary>The place that nobody passes without a car.</summary>
    private Msg_MustDrive? _barrier;

    private Vector2 Goal =>
        _car is { isInCar: false } && _barrier is { IsSwitchedOn: true }
            ? _car.Position
            : Object.Parent!.Position;

    /// <summary>The place to which the arrow leads now, whatever corner it points at.</summary>
    public static SceneObject? LeadsTo => Registry.WayArrowPointsAt?.Parent;

    /// <summary>Null: there is nothing to lead to.</summary>
    public static void LeadTo(SceneObject? place)
    {
        if (place == null)
            M_Way_Arrow_Point.Clear();
        else
            M_Way_Arrow_Point.PointTo(MakeAt(place).Object);
    }

    /// <summary>First to the car, if there is no way on foot.</summary>
    public static void LeadThrough(SceneObject map, SceneObject place)
    {
        var way = MakeAt(place);
        (way._car, way._barrier) = (map.FindBelow<playerDriveCar>(), map.FindBelow<Msg_MustDrive>());
        M_Way_Arrow_Point.PointTo(way.Object);
    }

    /// <summary>He has come to the place.</summary>
    public static void StopLeadingTo(SceneObject? place)
    {
        if (place != null && WayAhead.LeadsTo == place)
            M_Way_Arrow_Point.Clear();
    }

    /// <summary>Leads to the place that is the shortest walk away.</summary>
    public static void LeadToNearest(IEnumerable<SceneObject> places) => LeadTo(places.MinBy(Walk));

    private static WayAhead MakeAt(SceneObject place) =>
        new SceneObject(place.World, "way_ahead", place).Add<WayAhead>();

    private static float Walk(SceneObject place)
    {
        var from = Registry.Hero.getFootPos();
        var corners = new List<Vector2>();
        if (GroundAt(place.World.Paths, from)?.Find(from, place.Position, corners, orNearest: true) != true)
            return float.MaxValue;
        corners.Add(place.Position); // it may lie behind a gate
        return corners.Zip(corners.Prepend(from), Vector2.Distance).Sum();
    }

    /// <summary>Who leans against a wall stands on none himself.</summary>
    private static PathGround? GroundAt(Paths paths, Vector2 feet) =>
        paths.GroundAt(feet) ?? paths.GroundAt(paths.Nearest(feet));

    protected override void OnDisable()
    {
        if (Registry.WayArrowPointsAt == Object)
            M_Way_Arrow_Point.Clear();
    }

    protected override void Update()
    {
        if (Registry.WayArrowPointsAt != Object)
            Object.Destroy(); // it leads somewhere else now
        else if (Registry.Hero is { } hero)
        {
            FollowHim(hero.getFootPos());
            if (_looksAnew.IsDue(Clock) || _looks.IsDue(Clock) && HasLeftTheWay(_stood))
                FindWay(_stood);
            Position = NextCorner(hero);
        }
    }

    private void FollowHim(Vector2 feet)
    {
        if (World.Paths.IsWalkable(feet))
            _stood = feet;
        else if (_ground?.Nearest(feet, WallSide) is { } beside && !IsWallBetween(feet, beside))
            _stood = beside; // the ground where he last stood would lie behind him: the arrow would turn back
        else if (Vector2.Distance(feet, _stood) > Squeeze)
            _stood = feet;
    }

    private bool IsWallBetween(Vector2 feet, Vector2 place)
    {
        var way = place - feet;
        float length = way.Length();
        return World.Contacts.FirstHit(feet, way / length, length, World.ContactLayers.Mask("wall"), out _);
    }

    /// <summary>To look whether he sees the next corner costs far less than to find a way.</summary>
    private bool HasLeftTheWay(Vector2 feet) =>
        _leadsThere && !(_found == Goal && _ground!.IsStraightWayFree(feet, _corners[0]));

    private void FindWay(Vector2 feet)
    {
        _found = Goal;
        _ground = GroundAt(World.Paths, feet);
        // A driver needs no way to a shut gate: what bars a road for walkers opens to his car
        _leadsThere =
            LeadsNear(feet, Beside)
            || !Registry.IsDriving && _ground?.Find(feet, Goal, _corners, throughObstacles: true) == true // a gate that bars the way will open
            || LeadsNear(feet, BehindGate);
    }

    private bool LeadsNear(Vector2 feet, float distance) =>
        _ground?.Find(feet, Goal, _corners, orNearest: true) == true
        && Vector2.Distance(_corners[^1], Goal) < distance;

    /// <summary>The place itself as long as no way leads there.</summary>
    private Vector2 NextCorner(V_Player hero)
    {
        var feet = _stood;
        if (!_leadsThere)
            return Goal;
        // He is round a corner sooner than the way is looked for again: the arrow would turn back to it
        while (_corners.Count > 1 && _ground!.IsStraightWayFree(feet, _corners[1]))
            _corners.RemoveAt(0);
        if (IsLastLeg(feet))
            return Goal;
        // The arrow turns round his middle, but it is his feet that go round the corner
        return AlongTheWay(feet) is { } next ? next + hero.Middle.Position - hero.getFootPos() : Goal;
    }

    /// <summary>Who has cut a corner is past it before he sees the next one: the arrow would turn back to it.</summary>
    private Vector2? BesideNextLeg(Vector2 feet)
    {
        if (_corners.Count < 2)
            return null;
        var leg = _corners[1] - _corners[0];
        float done = Vector2.Dot(feet - _corners[0], leg) / leg.LengthSquared();
        return done is > 0 and < 1 ? _corners[0] + leg * done : null;
    }

    private bool IsLastLeg(Vector2 feet) =>
        _corners.Count == 1
        || (Vector2.Distance(feet, _corners[^2]) < Turning && Vector2.Distance(feet, Goal) < Beside);

    /// <summary>Null: the place itself is as near.</summary>
    private Vector2? AlongTheWay(Vector2 feet)
    {
        if (Vector2.Distance(feet, _corners[0]) > Turning)
            return _corners[0];
        float left = Turning;
        var (at, next) = (feet, 0);
        if (BesideNextLeg(feet) is { } beside)
            (at, next) = (beside, 1);
        for (; next < _corners.Count; next++)
        {
            var corner = _corners[next];
            float leg = Vector2.Distance(at, corner);
            if (leg > left)
                return Vector2.Lerp(at, corner, left / leg);
            (at, left) = (corner, left - leg);
        }
        return null;
    }
}
