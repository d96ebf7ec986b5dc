namespace EmberWilds;

/// <summary>A vehicle that drives along a lane and runs people over.</summary>
public sealed class RunsOver : Component
{
    public Figure Figure { get; private set; } = null!;

    /// <summary>How near to the lane the player must be to be in danger.</summary>
    private const float NearLane = 0.8f;

    private float _lastX,
        _direction;

    public bool ComesForHero
    {
        get
        {
            if (_direction == 0 || Registry.Hero is not { IsSwitchedOn: true } hero)
                return false;
            var feet = hero.getFootPos();
            var (low, high) = Figure.Bounds;
            float tail = _direction > 0 ? low.X : high.X;
            return (feet.X - tail) * _direction > 0 && Math.Abs(feet.Y - Position.Y) < NearLane;
        }
    }

    protected override void Update()
    {
        if (Clock.Delta == 0)
            return;
        _direction = Math.Sign(Position.X - _lastX);
        _lastX = Position.X;
    }

    protected override void Awake() => Figure = Object.Get<Figure>();

    protected override void OnEnable() => Registry.VehiclesOnTheirWay.Add(this);

    protected override void OnDisable() => Registry.VehiclesOnTheirWay.Remove(this);
}
