namespace EmberWilds.KorruEngine;

/// <summary>
/// Which keys stand behind the names of buttons and axes. Its answers hold for one step: a key that went down between two steps
/// counts in the next one, even if it is up again by then.
/// </summary>
public sealed class NamedInputs(Input input, Clock clock)
{
    private readonly record struct Axis(Key[] Less, Key[] More);

    private static readonly Dictionary<string, Key[]> Buttons = new()
    {
        ["Jump"] = [Key.Space, Key.K],
        ["Fire1"] = [Key.J],
        ["Fire2"] = [Key.L],
        ["Dash"] = [Key.Shift],
        ["Run"] = [Key.Shift],
        ["Submit"] = [Key.Escape],
        ["Misc1"] = [Key.Q],
        ["Misc2"] = [Key.E],
    };

    private static readonly Dictionary<string, Axis> Axes = new()
    {
        ["Horizontal"] = new([Key.A, Key.Left], [Key.D, Key.Right]),
        ["Vertical"] = new([Key.S, Key.Down], [Key.W, Key.Up]),
    };

    private readonly HashSet<Key> _waiting = [],
        _pressed = [];
    private int _frame = -1;

    /// <summary>Before the components read their input in a step.</summary>
    public void BeginStep()
    {
        _pressed.Clear();
        if (_frame == clock.Frame)
            return; // a long frame's second step
        _frame = clock.Frame;
        _pressed.UnionWith(_waiting);
        _waiting.Clear();
        Note(_pressed);
    }

    /// <summary>At the end of a frame; keeps what no step has seen.</summary>
    public void EndFrame()
    {
        if (_frame != clock.Frame)
            Note(_waiting);
    }

    private void Note(HashSet<Key> keys)
    {
        foreach (var group in Buttons.Values)
        foreach (var key in group)
            if (input.Pressed(key))
                keys.Add(key);
    }

    public bool IsDown(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(IsDown);

    public bool Pressed(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(_pressed.Contains);

    public bool Released(string name) => Buttons.TryGetValue(name, out var keys) && keys.Any(input.Released);

    public float GetAxis(string name) =>
        Axes.TryGetValue(name, out var axis) ? (axis.More.Any(IsDown) ? 1 : 0) - (axis.Less.Any(IsDown) ? 1 : 0) : 0;

    private bool IsDown(Key key) => input.IsDown(key) || _pressed.Contains(key);
}
