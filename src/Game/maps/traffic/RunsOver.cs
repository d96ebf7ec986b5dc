namespace EmberWilds;

/// <summary>It drives down a lane, and over whoever stands there: he must see it come.</summary>
public sealed class RunsOver : Component
{
    public Figure Figure { get; private set; } = null!;

    /// <summary>The hero stands so near to its lane that the next step may take him into it.</summary>
    private const float NearLane = 0.8f;

    private float _lastX,
        _direction;

    /// <summary>It drives, hasn't passed the hero yet, and he stands in its lane or beside it.</summary>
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
            return; // a pause stops nobody for good
        _direction = Math.Sign(Position.X - _lastX);
        _lastX = Position.X;
    }

    protected override void Awake() => Figure = Object.Get<Figure>();

    protected override void OnEnable() => Registry.VehiclesOnTheirWay.Add(this);

    protected override void OnDisable() => Registry.VehiclesOnTheirWay.Remove(this);
}
