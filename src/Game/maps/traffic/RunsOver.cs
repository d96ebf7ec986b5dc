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
        var alongside = WhileWithin(_bumper.Size.X / 2, apart.X, hero.Running.X - _speed);
        var inLane = WhileWithin(_bumper.Size.Y / 2 + besideLane, apart.Y, hero.Running.Y);
        float hits = Math.Max(0, Math.Max(alongside.From, inLane.From));
        bool hasHit = hits == 0;
        return !hasHit && hits < Math.Min(alongside.To, inLane.To) ? hits : null;
    }

    /// <summary>Returns from when to when something that moves along a line is no further away than a distance.</summary>
    private static (float From, float To) WhileWithin(float distance, float at, float speed)
    {
        if (speed == 0)
            return Math.Abs(at) < distance ? (0, float.PositiveInfinity) : (float.PositiveInfinity, 0);
        float first = (-distance - at) / speed,
            second = (distance - at) / speed;
        return (Math.Min(first, second), Math.Max(first, second));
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
