namespace EmberWilds;

/// <summary>Lets the arrow point at the next corner of the way, so that it leads the player round walls.</summary>
public sealed partial class WayAhead : Component
{
    /// <summary>How far from its goal a way may end, in world units.</summary>
    private const float Beside = 1.6f;

    /// <summary>How far from its goal a way may end if a gate bars it, in world units.</summary>
    private const float BehindGate = 4;

    /// <summary>
    /// While the player is off the open ground, the way starts where he last stood on it. If that is farther away than
    /// this, in world units, the way starts at his feet.
    /// </summary>
    private const float Squeeze = 2;

    /// <summary>How far the player's feet may be off the open ground while he runs along a wall, in world units.</summary>
    private const float WallSide = 0.5f;

    /// <summary>How far the player walks before a new search may find a shorter way, in world units.</summary>
    private const float Stroll = 1;

    /// <summary>
    /// A player who is this far from the start of the last search was moved, and needs a new search. In world units.
    /// </summary>
    private const float Jump = 6;

    private readonly List<Vector2> _corners = [];
    private Beat _looks = new(realSeconds: 0.2f, firstAfter: 0),
        _looksAnew = new(realSeconds: 1, firstAfter: 0);

    /// <summary>The last open ground on which the player stood.</summary>
    private Vector2 _stood;

    private (Vector2 Goal, PathGround? Ground, Vector2 Place, int Changes, bool IsDriving) _found;
    private Vector2 _foundFrom;
    private PathGround? _ground;

    /// <summary>Whether a way leads to the place.</summary>
    private bool _leadsThere;
    private playerDriveCar? _car;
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
            Object.Destroy();
        else if (Registry.Hero is { } hero)
        {
            FollowHim(hero.getFootPos());
            bool looksAnew = _looksAnew.Tick(Clock);
            if ((looksAnew && MayBeAnother(_stood)) || (_looks.Tick(Clock) && HasLeftTheWay(_stood)))
                FindWay(_stood);
            Position = NextCorner(hero);
        }
    }

    private void FollowHim(Vector2 feet)
    {
        if (World.Paths.IsWalkable(feet))
            _stood = feet;
        else if (_ground?.Nearest(feet, WallSide) is { } beside && !IsWallBetween(feet, beside))
            _stood = beside;
        else if (Vector2.Distance(feet, _stood) > Squeeze)
            _stood = feet;
    }

    private bool IsWallBetween(Vector2 feet, Vector2 place)
    {
        var way = place - feet;
        float length = way.Length();
        return World.Contacts.FirstHit(feet, way / length, length, World.ContactLayers.Mask("wall"), out _);
    }

    /// <summary>Everything on which the way depends. While these values stay the same, no search is needed.</summary>
    private (Vector2 Goal, PathGround? Ground, Vector2 Place, int Changes, bool IsDriving) Circumstances
    {
        get
        {
            var ground = GroundAt(World.Paths, _stood);
            return (Goal, ground, ground?.Place ?? default, World.Paths.Changes, Registry.IsDriving);
        }
    }

    private bool MayBeAnother(Vector2 feet) =>
        Vector2.Distance(_foundFrom, feet) > Stroll || _found != Circumstances;

    /// <summary>Whether the player has left the way that was found.</summary>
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
        _leadsThere =
            gap < Beside && Find(throughObstacles: false)
            || !Registry.IsDriving && Find(throughObstacles: true) // a gate that bars the way will open
            || gap < BehindGate && Find(throughObstacles: false);

        bool Find(bool throughObstacles) =>
            _ground?.Find(feet, Goal, _corners, orNearest: !throughObstacles, throughObstacles) == true;
    }
}
