namespace Engine;

/// <summary>A stick for the thumb. The arrow keys and WASD move it as well.</summary>
public sealed class Joystick : TouchArea
{
    public Widget? Base { get; set; }
    public Widget? Knob { get; set; }

    /// <summary>In layout units.</summary>
    public float Reach { get; set; } = 50;

    /// <summary>Whether the stick comes to the finger instead of waiting in its place.</summary>
    public bool Follows { get; set; }

    /// <summary>Called in every frame in which a finger holds the stick or keys move it; the vector is at most 1 long, y up.</summary>
    public Action<Vector2>? Moves { get; set; }

    public Action? Ends { get; set; }
    public Vector2 Way { get; private set; }

    private Vector2 _home,
        _touched;
    private bool _homeKnown,
        _moving;
    private readonly Action _move;

    public Joystick() => _move = () => Moves!(Way);

    internal override bool KeepsDrag(bool vertical) => true;

    internal override void Down(Vector2 at)
    {
        _touched = at;
        if (!Follows || Base is not { } rest)
            return;
        if (!_homeKnown)
            (_home, _homeKnown) = (rest.Object.LocalPosition, true);
        rest.Object.Position = at;
    }

    internal override void Moved(Vector2 at) => _touched = at;

    internal override void Up(Vector2 at, bool isInside)
    {
        if (Follows && Base is { } rest && _homeKnown)
            rest.Object.LocalPosition = _home;
    }

    protected internal override void OnEnable() => World.Interface.Touches.Sticks.Add(this);

    internal void Steer()
    {
        Way = Finger != null && Base is { } rest ? Short((_touched - rest.Position) / Reach) : Short(Keys());
        if (Knob is { } knob)
            knob.Object.LocalPosition = Way * Reach;
        bool moving = Way != Vector2.Zero || Finger != null;
        if (moving && Moves != null)
            Run(_move);
        if (_moving && !moving && Ends is { } ends)
            Run(ends);
        _moving = moving;
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        World.Interface.Touches.Sticks.Remove(this);
        Way = default;
        if (_moving && Ends is { } ends)
            Run(ends);
        _moving = false;
    }

    private static Vector2 Short(Vector2 way) => way.LengthSquared() > 1 ? Vector2.Normalize(way) : way;

    private Vector2 Keys()
    {
        var input = World.Input;
        if (World.Interface.Focus != null)
            return default;
        float Axis(Key low, Key alsoLow, Key high, Key alsoHigh) =>
            (input.Steers(high) || input.Steers(alsoHigh) ? 1 : 0)
            - (input.Steers(low) || input.Steers(alsoLow) ? 1 : 0);
        var way = new Vector2(Axis(Key.Left, Key.A, Key.Right, Key.D), Axis(Key.Down, Key.S, Key.Up, Key.W));
        return way == Vector2.Zero || World.Interface.Touches.Reaches(this) ? way : default;
    }
}
