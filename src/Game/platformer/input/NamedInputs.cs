namespace EmberWilds.KorruEngine;

/// <summary>
/// Knows which keys stand behind the names of buttons and axes. A key that went down between two time steps (0.02 s)
/// counts at the next one, even if it is up again by then.
/// </summary>
public sealed class NamedInputs
{
    private readonly record struct Axis(Key[] Less, Key[] More);

    private static readonly Dictionary<string, Key[]> Buttons = new()
    {
        ["Jump"] = [Key.Space, Key.K],
        ["Fire1"] = [Key.J],
        ["Fire2"] = [Key.L],
        ["Dash"] = [Key.Shift],
        ["Run"] = [Key.Shift],
        ["Submit"] = [Key.Escape], // pauses
        ["Misc1"] = [Key.Q], // the previous weapon
        ["Misc2"] = [Key.E], // the next weapon
    };

    private static readonly Dictionary<string, Axis> Axes = new()
    {
        ["Horizontal"] = new([Key.A, Key.Left], [Key.D, Key.Right]),
        ["Vertical"] = new([Key.S, Key.Down], [Key.W, Key.Up]),
    };

    private readonly Input _input;
    private readonly Clock _clock;
    private readonly HashSet<Key> _waiting = [],
        _pressed = [];
    private int _frame = -1;

    /// <summary>True when time stood still at the end of the last frame. Keys pressed then are meant for the window in front.</summary>
    private bool _rested;

    private readonly Func<Key, bool> _isDown,
        _isPressed,
        _isReleased;

    public NamedInputs(Input input, Clock clock)
    {
        (_input, _clock) = (input, clock);
        _isDown = key => input.IsDown(key) || _pressed.Contains(key);
        _isPressed = _pressed.Contains;
        _isReleased = input.Released;
    }

    /// <summary>
    /// Finds out which keys count as pressed at this time step. Must run before the components read their input.
    /// </summary>
    public void BeginStep()
    {
        _pressed.Clear();
        if (_frame == _clock.FrameNumber)
            return; // a slow frame has several time steps, and only the first one notes its keys
        _frame = _clock.FrameNumber;
        _pressed.UnionWith(_waiting);
        _waiting.Clear();
        if (!_rested)
            Note(_pressed);
    }

    public void EndFrame()
    {
        if (_frame != _clock.FrameNumber && !_rested)
            Note(_waiting);
        _rested = _clock.Scale == 0;
    }

    private void Note(HashSet<Key> keys)
    {
        foreach (var group in Buttons.Values)
        foreach (var key in group)
            if (_input.Pressed(key))
                keys.Add(key);
    }

    public bool IsDown(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(_isDown);

    public bool Pressed(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(_isPressed);

    public bool Released(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(_isReleased);

    public float GetAxis(string name) =>
        Axes.TryGetValue(name, out var axis)
            ? (axis.More.Any(_isDown) ? 1 : 0) - (axis.Less.Any(_isDown) ? 1 : 0)
            : 0;
}
