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

    /// <summary>So far from where the way was found there may be a shorter one.</summary>
    private const float Stroll = 1;

    /// <summary>Nobody walks so far between two searches: something has put him there.</summary>
    private const float Jump = 6;

    private readonly List<Vector2> _corners = [];
    private Beat _looks = new(realSeconds: 0.2f, firstAfter: 0),
        _looksAnew = new(realSeconds: 1, firstAfter: 0);

    /// <summary>Where he stands or last stood on open ground. The nearest to a narrow place may lie behind its wall.</summary>
    private Vector2 _stood;

    /// <summary>The <see cref="Circumstances"/> in which the way was found, and where he stood.</summary>
    private (Vector2 Goal, PathGround? Ground, Vector2 Place, int Changes, bool IsDriving) _found;
    private Vector2 _foundFrom;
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
            bool looksAnew = _looksAnew.IsDue(Clock);
            if ((looksAnew && MayBeAnother(_stood)) || (_looks.IsDue(Clock) && HasLeftTheWay(_stood)))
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

    /// <summary>
    /// While these stay the same, a search would find the way that is known: where the goal is, the ground under him and how far
    /// it has moved, how often a gate or a lift has changed the ground, and whether he drives. To search a whole chapter takes
    /// as long as several frames.
    /// </summary>
    private (Vector2 Goal, PathGround? Ground, Vector2 Place, int Changes, bool IsDriving) Circumstances
    {
        get
        {
            var ground = GroundAt(World.Paths, _stood);
            return (Goal, ground, ground?.Place ?? default, World.Paths.Changes, Registry.IsDriving);
        }
    }

    /// <summary>Who stands or fights before a shut gate needs no search: the way is still the same.</summary>
    private bool MayBeAnother(Vector2 feet) =>
        Vector2.Distance(_foundFrom, feet) > Stroll || _found != Circumstances;

    /// <summary>The hero no longer sees the next corner. One that lies in a shut gate he does see.</summary>
    private bool HasLeftTheWay(Vector2 feet) =>
        _leadsThere
        && !(
            _found.Goal == Goal
            && Vector2.Distance(_foundFrom, feet) < Jump
            && _ground!.IsStraightWayFree(feet, _corners[0], upToObstacle: true)
        );

    private void FindWay(Vector2 feet)
    {
        (_found, _foundFrom) = (Circumstances, feet);
        _ground = _found.Ground;
        float gap = _ground?.GapAtEnd(feet, Goal) ?? float.PositiveInfinity;
        // A driver needs no way to a shut gate: what bars a road for walkers opens to his car
        _leadsThere =
            gap < Beside && Find(throughObstacles: false)
            || !Registry.IsDriving && Find(throughObstacles: true) // a gate that bars the way will open
            || gap < BehindGate && Find(throughObstacles: false);

        bool Find(bool throughObstacles) =>
            _ground?.Find(feet, Goal, _corners, orNearest: !throughObstacles, throughObstacles) == true;
    }
}
