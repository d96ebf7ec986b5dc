/*
 * Holds one running change: what it writes to, its start and end values, and its timing. Tweens
 * calls Begin, the caller chains the setters, and then Frame runs once a frame: it uses up the
 * delay, reads the start value, works out the place within the current turn and writes the blended
 * value. When the last turn is over it sets IsOver and calls the planned action. End clears the
 * references before the object goes back to the pool.
 */
namespace Engine;

/// <summary>A thing whose colour and alpha a tween can change.</summary>
public interface ITinted
{
    Colour Tint { get; set; }
}

/// <summary>
/// Changes one value over time. Set a tween up completely in the statement that makes it, since the object is used again
/// for another tween when this one is over.
/// </summary>
public sealed class Tween
{
    internal enum Kind
    {
        Position,
        LocalPosition,
        X,
        Y,
        LocalX,
        LocalY,
        Scale,
        Angle,
        Colour,
        Alpha,
        Number,
    }

    internal SceneObject Owner = null!;
    /// <summary>
    /// Start and end share one layout: a single number lies in X, also for the Y kinds, a place or
    /// scale in X and Y, and a colour fills all four.
    /// </summary>
    internal Vector4 From;
    internal bool HasFrom,
        IsOver,
        RealTime;
    private object _target = null!;
    private Kind _kind;
    private Vector4 _to;
    private float _seconds,
        _delay,
        _at;
    private Ease _ease;
    private int _loops;
    private bool _backAndForth;
    private Action? _then;
    private Component? _starter;

    /// <summary>
    /// Sets every option back except _starter, which End has already cleared on a used tween. The
    /// least duration of 0.0001 seconds keeps Frame from dividing by zero.
    /// </summary>
    internal void Begin(SceneObject owner, object target, Kind kind, Vector4 to, float seconds)
    {
        (Owner, _target, _kind, _to, _seconds) = (owner, target, kind, to, Math.Max(seconds, 1e-4f));
        (_delay, _at, _ease, _loops, _backAndForth, _then) = (0, 0, Engine.Ease.OutQuad, 1, false, null);
        HasFrom = IsOver = RealTime = false;
    }

    public Tween Ease(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    public Tween InRealTime()
    {
        RealTime = true;
        return this;
    }

    /// <summary>0 = for ever; with <paramref name="backAndForth"/> every second time runs backwards.</summary>
    public Tween Repeat(int times = 0, bool backAndForth = false)
    {
        (_loops, _backAndForth) = (times, backAndForth);
        return this;
    }

    /// <summary><see cref="Tweens.Kill(Component)"/> also ends the tweens that the component has started.</summary>
    public Tween StartedBy(Component starter)
    {
        _starter = starter;
        return this;
    }

    public Tween Then(Action call)
    {
        _then = call;
        return this;
    }

    internal void Frame(float seconds)
    {
        if (_delay > 0)
        {
            _delay -= seconds;
            if (_delay > 0)
                return;
            // The part of the frame left after the delay counts as running time: with 0.1 to wait
            // and a frame of 0.25, the tween starts 0.15 in. The delay stays at or below zero, so
            // this block is skipped from then on.
            seconds = -_delay;
        }
        // Read only once the delay is over, so that the tween starts from where its target is
        // then, not from where it was when the tween was made.
        if (!HasFrom)
        {
            From = Read();
            HasFrom = true;
        }
        _at += seconds;
        // The remainder is taken over two turns, not one, to keep odd and even turns apart for
        // running back and forth. With turns of 1 second, 3.25 becomes 1.25, which is still an odd
        // turn.
        if (_loops == 0)
            _at %= 2 * _seconds; // otherwise an endless tween would lose its precision in an hour
        float turns = _at / _seconds;
        bool last = _loops > 0 && turns >= _loops;
        if (last)
            turns = _loops;
        // On the last frame the turn stays at the final one, so that t is exactly 1. With two
        // turns of 1 second and a time of 2.3, turns becomes 2, turn 1 and t 1; back and forth
        // makes that 0, so the tween ends at its start value.
        int turn = last ? _loops - 1 : (int)turns;
        float t = turns - turn;
        if (_backAndForth && turn % 2 == 1)
            t = 1 - t;
        Write(Vector4.Lerp(From, _to, Easing.Apply(_ease, t)));
        // Write can run a caller's action that kills this very tween, and then the planned action
        // must not be called.
        if (!last || IsOver)
            return;
        // Set before the call, so the tween counts as over even if the action throws. It isn't in
        // the pool yet, so a tween started by the action gets another object.
        IsOver = true;
        _then?.Invoke();
    }

    internal bool Animates(Component component) => _target == component || _starter == component;

    internal void End() => (_then, _starter, _target, Owner) = (null, null, null!, null!);

    /// <summary>
    /// A Number has nothing to read and would start from zero, which is why Tweens.Value sets From
    /// and HasFrom itself.
    /// </summary>
    private Vector4 Read() =>
        _kind switch
        {
            Kind.Position => new(Owner.Position, 0, 0),
            Kind.LocalPosition => new(Owner.LocalPosition, 0, 0),
            Kind.X => new(Owner.Position.X, 0, 0, 0),
            Kind.Y => new(Owner.Position.Y, 0, 0, 0),
            Kind.LocalX => new(Owner.LocalPosition.X, 0, 0, 0),
            Kind.LocalY => new(Owner.LocalPosition.Y, 0, 0, 0),
            Kind.Scale => new(Owner.LocalScale, 0, 0),
            Kind.Angle => new(Owner.LocalAngle, 0, 0, 0),
            Kind.Colour => ((ITinted)_target).Tint.ToVector4(),
            Kind.Alpha => new(((ITinted)_target).Tint.A, 0, 0, 0),
            _ => default,
        };

    private void Write(Vector4 v)
    {
        switch (_kind)
        {
            case Kind.Position:
                Owner.Position = new(v.X, v.Y);
                break;
            case Kind.LocalPosition:
                Owner.LocalPosition = new(v.X, v.Y);
                break;
            case Kind.X:
                // The other coordinate is read afresh each time, so that one tween on X and
                // another on Y can move the same object together.
                Owner.Position = Owner.Position with { X = v.X };
                break;
            case Kind.Y:
                Owner.Position = Owner.Position with { Y = v.X };
                break;
            case Kind.LocalX:
                Owner.LocalPosition = Owner.LocalPosition with { X = v.X };
                break;
            case Kind.LocalY:
                Owner.LocalPosition = Owner.LocalPosition with { Y = v.X };
                break;
            case Kind.Scale:
                Owner.LocalScale = new(v.X, v.Y);
                break;
            case Kind.Angle:
                Owner.LocalAngle = v.X;
                break;
            case Kind.Colour:
                ((ITinted)_target).Tint = new(v);
                break;
            case Kind.Alpha:
                ((ITinted)_target).Tint = ((ITinted)_target).Tint with { A = v.X };
                break;
            case Kind.Number:
                ((Action<float>)_target)(v.X);
                break;
        }
    }
}
