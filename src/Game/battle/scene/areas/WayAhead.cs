namespace EmberWilds;

/// <summary>What the arrow points at while he is on the way to a place: the next corner, since the straight line may end at a wall.</summary>
public sealed partial class WayAhead : Component
{
    /// <summary>Beside a thing that nobody can step on, a way ends.</summary>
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
}
