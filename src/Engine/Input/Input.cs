/*
 * Collects reports of keys, fingers and the wheel and shows them to the game as a steady picture
 * of one frame. Reports wait in a queue; Frame first clears what lasts a single frame, then runs
 * the queue in order, so questions asked between two calls of Frame see the same input.
 * ForgetHeldKeys, by contrast, acts at once.
 */
namespace Engine;

/// <summary>The keys, fingers and mouse wheel in this frame.</summary>
public sealed class Input
{
    private readonly HashSet<Key> _down = [],
        _pressed = [],
        _released = [],
        _forgotten = [];
    private readonly List<Finger> _fingers = [];
    private readonly List<Action> _coming = [];
    private readonly System.Text.StringBuilder _typed = new();

    public IReadOnlyList<Finger> Fingers => _fingers;

    public string Typed { get; private set; } = "";

    /// <summary>Notches since the last frame; upwards is positive.</summary>
    public float Wheel { get; private set; }

    public Vector2 Pointer { get; private set; }

    public Func<string> Clipboard { get; set; } = () => "";

    /// <summary>
    /// A key pressed and released between two frames is no longer in _down but still in _pressed,
    /// so both are checked.
    /// </summary>
    public bool AreKeysUp => _down.Count == 0 && _pressed.Count == 0;

    /// <summary>The mouse's right button doesn't count.</summary>
    public bool HasKeyGoneDown => _pressed.Count > (_pressed.Contains(Key.MouseRight) ? 1 : 0);

    public bool IsDown(Key key) => _down.Contains(key);

    /// <summary>Whether a key is held and may steer. A key that was held at <see cref="ForgetHeldKeys"/> must first be pressed again.</summary>
    public bool Steers(Key key) => _down.Contains(key) && !_forgotten.Contains(key);

    public void ForgetHeldKeys() => _forgotten.UnionWith(_down);

    public bool Pressed(Key key) => _pressed.Contains(key);

    public bool Released(Key key) => _released.Contains(key);

    // What these methods report takes effect in the next frame

    public void Press(Key key) =>
        _coming.Add(() =>
        {
            // Repeated reports of a held key add nothing, so Pressed is true only in the first
            // frame.
            if (_down.Add(key))
                _pressed.Add(key);
        });

    public void Release(Key key) =>
        _coming.Add(() =>
        {
            _forgotten.Remove(key);
            if (_down.Remove(key))
                _released.Add(key);
        });

    public void Type(char letter) => _typed.Append(letter);

    public void Turn(float wheel) => _coming.Add(() => Wheel += wheel);

    public void Point(Vector2 at) => _coming.Add(() => Pointer = at);

    public void Touch(int id, Vector2 at) =>
        _coming.Add(() =>
        {
            // A lifted finger stays listed until the next frame, but its id may be taken again at
            // once, as Find skips the ended one.
            if (_fingers.Any(f => f.Id == id && !f.Ended))
                return;
            _fingers.Add(
                new Finger(id)
                {
                    At = at,
                    Start = at,
                    Began = true,
                }
            );
        });

    public void Drag(int id, Vector2 at) =>
        _coming.Add(() =>
        {
            if (Find(id) is { } finger)
                finger.At = at;
        });

    public void Lift(int id) =>
        _coming.Add(() =>
        {
            if (Find(id) is { } finger)
                finger.Ended = true;
        });

    private Finger? Find(int id)
    {
        foreach (var finger in _fingers)
            if (finger.Id == id && !finger.Ended)
                return finger;
        return null;
    }

    internal void Frame()
    {
        _pressed.Clear();
        _released.Clear();
        // Comes before the queue runs, so a finger that the queue lifts stays visible, with Ended
        // set, for one whole frame.
        _fingers.RemoveAll(static f => f.Ended);
        foreach (var finger in _fingers)
            finger.Began = false;
        Wheel = 0;
        Typed = _typed.Length == 0 ? "" : _typed.ToString();
        _typed.Clear();
        // Reports that arrive while the queue runs are kept for the next frame.
        int count = _coming.Count;
        for (int i = 0; i < count; i++)
            _coming[i]();
        _coming.RemoveRange(0, count);
    }
}
