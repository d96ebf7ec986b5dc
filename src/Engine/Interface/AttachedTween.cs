/*
 * Moves one property of an object or its widget from one value to another over time. The play
 * methods only set the direction; Animate then advances Progress in real time and Show writes the
 * eased value. At an end, the movement stops, turns round or starts over.
 */
namespace Engine;

/// <summary>A movement that the layout gives a widget.</summary>
public sealed class AttachedTween : Component
{
    public enum Kind
    {
        Scale,
        Alpha,
        Colour,
        Position,
        Turn,
        Fill,
    }

    public Kind Property { get; set; }

    /// <summary>The values at the start.</summary>
    public Vector4 From { get; set; }

    public Vector4 To { get; set; }
    public float Seconds { get; set; } = 1;
    public Ease Ease { get; set; } = Ease.Linear;

    public bool Loops { get; set; }
    public bool BackAndForth { get; set; }
    public float RestSeconds { get; set; }
    public bool PlaysAtOnce { get; set; }

    public float Progress { get; private set; }

    /// <summary>1 = forward, -1 = backward, 0 = it stands still.</summary>
    private int _way;
    private float _rests;

    public void PlayForward() => _way = 1;

    public void PlayBackward() => _way = -1;

    public void Rewind()
    {
        (Progress, _way) = (0, 0);
        Show();
    }

    protected internal override void OnEnable()
    {
        if (!PlaysAtOnce)
            return;
        // Rewind also sets the direction to 0, so the start must come after it.
        Rewind();
        _way = 1;
    }

    internal override void Animate()
    {
        // The rest runs down only while a direction is set.
        if (_way == 0 || (_rests -= Clock.RealDelta) > 0)
            return;
        // The lower limit avoids a division by zero when Seconds is 0.
        Progress += _way * Clock.RealDelta / Math.Max(Seconds, 1e-3f);
        if (Progress is < 0 or > 1)
        {
            // Going forward to 1.1, a single run stops at 1, BackAndForth mirrors to 0.9 and
            // turns, and a plain loop goes on at 0.1. The inner limits keep a very long frame
            // within 0 to 1.
            if (!Loops)
                (Progress, _way) = (Math.Clamp(Progress, 0, 1), 0);
            else if (BackAndForth)
                (Progress, _way) = (Progress > 1 ? 2 - Math.Min(Progress, 2) : -Math.Max(Progress, -1), -_way);
            else
                Progress -= MathF.Floor(Progress);
            // The direction may just have turned, so BackAndForth rests at the start only, and a
            // plain loop whenever it wraps forward.
            if (Loops && _way > 0)
                _rests = RestSeconds;
        }
        Show();
    }

    private void Show()
    {
        var now = Vector4.Lerp(From, To, Easing.Apply(Ease, Progress));
        var widget = Object.Find<Widget>();
        switch (Property)
        {
            case Kind.Scale:
                Object.LocalScale = new(now.X, now.Y);
                break;
            case Kind.Position:
                Object.LocalPosition = new(now.X, now.Y);
                break;
            case Kind.Turn:
                Object.LocalAngle = now.X;
                break;
            case Kind.Alpha:
                if (widget != null)
                    widget.Alpha = now.X;
                break;
            case Kind.Colour:
                if (widget != null)
                    widget.Tint = new(now);
                break;
            case Kind.Fill:
                if (widget is Image image)
                    image.Filled = now.X;
                break;
        }
    }
}
