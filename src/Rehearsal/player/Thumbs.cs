/*
 * Turns the test player's intentions into input: one finger that drags the on-screen stick, a fire
 * key that can stay held, and short key taps. The caller repeats the steering each frame, since
 * one call only touches, drags or lifts. Taps end with LiftKeys, while Rest ends steering and
 * firing.
 */
namespace EmberWilds.Rehearsal;

/// <summary>The test player's hands: a finger on the stick, and keys.</summary>
internal sealed class Thumbs(Session session)
{
    private const int StickFinger = 7;

    private const float KeyRestSeconds = 0.3f;

    private readonly Dictionary<Key, float> _hitAt = [];
    private readonly List<Key> _down = [];
    private Joystick? _stick;
    private Vector2 _stickMiddle;
    private bool _fires;

    private World World => session.World;

    /// <summary>
    /// Touching and leaning take separate calls: the first call with a direction only puts the
    /// finger down, and the next one drags it.
    /// </summary>
    public void Steer(Vector2 way)
    {
        // Windows and stories release the stick, and then the finger must touch it again
        if (_stick != null && (way == default || !_stick.IsSwitchedOn || HasSlipped))
            LetGoOfStick();
        else if (way != default && _stick == null)
            TakeStick();
        else if (_stick != null)
        {
            // The Y is negated for pixels: with a reach of 50 and a scale of 2, the way (0, 1)
            // drags to 100 pixels less in Y.
            var lean = Vector2.Normalize(way) * _stick.Reach * World.Interface.Scale;
            World.Input.Drag(StickFinger, _stickMiddle + lean with { Y = -lean.Y });
            _leanedFrames++;
        }
    }

    public void Fire(bool isOn)
    {
        if (isOn == _fires)
            return;
        _fires = isOn;
        if (isOn)
            World.Input.Press(Key.Space);
        else
            World.Input.Release(Key.Space);
    }

    /// <summary>
    /// A repeat within the rest time is dropped, not queued.
    /// </summary>
    public void Hit(Key key)
    {
        if (World.Clock.RealNow < _hitAt.GetValueOrDefault(key, float.MinValue) + KeyRestSeconds)
            return;
        _hitAt[key] = World.Clock.RealNow;
        _down.Add(key);
        World.Input.Press(key);
    }

    /// <summary>Must be called once a frame, before anything else.</summary>
    public void LiftKeys()
    {
        foreach (var key in _down)
            World.Input.Release(key);
        _down.Clear();
    }

    public void Rest()
    {
        Steer(way: default);
        Fire(isOn: false);
    }

    private int _leanedFrames;

    /// <summary>
    /// Needs two drags since the touch, so that a stick that hasn't reacted yet isn't let go.
    /// </summary>
    private bool HasSlipped => _leanedFrames > 1 && _stick!.Way == default;

    private void TakeStick()
    {
        _stick = Registry.StickOnScreen?.AllBelow<Joystick>().FirstOrDefault(stick => stick.IsSwitchedOn);
        if (_stick == null)
            return;
        _leanedFrames = 0;
        _stickMiddle = World.Interface.ToPixel((_stick.Base?.Object ?? _stick.Object).Position);
        World.Input.Touch(StickFinger, _stickMiddle);
    }

    private void LetGoOfStick()
    {
        World.Input.Lift(StickFinger);
        _stick = null;
    }
}
