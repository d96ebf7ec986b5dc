namespace EmberWilds;

/// <summary>A vehicle that drives along a lane and runs people over.</summary>
[Children("bumper")]
public sealed class RunsOver : Component
{
    public Figure Figure { get; private set; } = null!;

    /// <summary>How near to the lane the player must be to be in danger.</summary>
    private const float NearLane = 0.8f;

    private float _lastX,
        _speed;
    private Collider _bumper = null!;

    public bool ComesForHero
    {
        get
        {
            if (_speed == 0 || Registry.Hero is not { IsSwitchedOn: true } hero)
                return false;
            var feet = hero.getFootPos();
            var (low, high) = Figure.Bounds;
            float tail = _speed > 0 ? low.X : high.X;
            return (feet.X - tail) * _speed > 0 && Math.Abs(feet.Y - Position.Y) < NearLane;
        }
    }

    /// <summary>Seconds until the vehicle runs over the hero, if both go on as they do now; null if it doesn't.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        const float besideLane = 0.1f;
        var apart = hero.getFootPos() - _bumper.Object.Position - _bumper.Offset;
        var moves = hero.Running - new Vector2(_speed, 0);
        var reach = _bumper.Size / 2 + new Vector2(0, besideLane);
        return Meeting.SecondsUntil(apart, moves, reach) is > 0 and var seconds ? seconds : null;
    }

    protected override void Update()
    {
        if (Clock.Delta == 0)
            return;
        _speed = (Position.X - _lastX) / Clock.Delta;
        _lastX = Position.X;
    }

    protected override void Awake() =>
        (Figure, _bumper) = (Object.Get<Figure>(), Object.Child("bumper")!.Get<Collider>());

    protected override void OnEnable() => Registry.VehiclesOnTheirWay.Add(this);

    protected override void OnDisable() => Registry.VehiclesOnTheirWay.Remove(this);
}
