namespace Engine;

public sealed partial class Figure
{
    /// <summary>True when the call of <see cref="Play"/> said where in the state to begin.</summary>
    private bool _beganAtGivenMoment;

    /// <summary>True while the calls at the state's very first moment are still to come.</summary>
    private bool _fresh = true;

    private double _at;
    private int _plays;
    private HeldPicture _held;

    /// <summary>Speed of the clip: 1 = as it was made, 0 = it stands still, below 0 = backwards.</summary>
    public float Speed { get; set; } = 1;

    public bool Paused { get; set; }

    public string State
    {
        get => _stateName;
        set => Play(value);
    }

    /// <summary>How far the state has been played: 0.5 is half of it.</summary>
    public float Progress => (float)_at;

    public float Seconds => Playing()?.Clip.Seconds ?? 1;

    /// <summary>The time from the start of the present state to one of its calls, at speed 1; null when it doesn't make this call.</summary>
    public float? SecondsUntil(string call)
    {
        foreach (var moment in Playing()?.Clip.Events ?? [])
        {
            if (moment.Call == call)
                return moment.At * Seconds;
        }
        return null;
    }

    public bool Calls(string state, string method)
    {
        Ready();
        foreach (var moment in _kind?.State(state)?.Clip.Events ?? [])
            if (moment.Call == method)
                return true;
        return false;
    }

    /// <summary>At speed 1; 0 when the kind doesn't have this state.</summary>
    public float SecondsOf(string state)
    {
        Ready();
        return _kind?.State(state)?.Clip.Seconds ?? 0;
    }

    public bool HasState(string state)
    {
        Ready();
        return _kind?.State(state) != null;
    }

    /// <summary>
    /// Changes the state at once. If this state is playing already, it goes on, unless <paramref name="from"/> says
    /// where to begin (0 to 1).
    /// </summary>
    public void Play(string state, float? from = null)
    {
        if (_stateName == state && from == null)
            return;
        float last = _ready && _state != null ? Moment : 0;
        (_stateName, _at, _beganAtGivenMoment, _fresh) = (state, from ?? 0, from != null, true);
        _held.CatchUp();
        _plays++;
        if (_ready && _kind != null)
            Enter(last);
    }

    internal override void Animate()
    {
        var state = Playing();
        float delta = Clock.Delta,
            seconds = state?.Clip.Seconds ?? 1;
        if (!Paused && Speed != 0 && delta > 0)
        {
            double before = _at,
                step = delta * Speed / seconds;
            _at += step;
            if (_at < 0)
                _at += Math.Ceiling(-_at);
            _held.Follow((float)step, delta);
            if (Slides && Dust.Length > 0 && Steps(before) != Steps(_at))
                World.Effects.Play(Dust, Position, angle: FlipX == Object.Scale.X < 0 ? 180 : 0);
            _stale = true;
            if (step > 0 && state != null)
                Fire(state, before, _at);
        }
    }

    /// <summary>When a call starts another state, the remaining calls of the old state are dropped.</summary>
    private void Fire(FigureState state, double from, double to)
    {
        var events = state.Clip.Events;
        bool fresh = _fresh;
        _fresh = false;
        if (events.Length == 0)
            return;
        int plays = _plays,
            last = state.Clip.Loops ? (int)to : 0;
        for (int round = state.Clip.Loops ? (int)from : 0; round <= last; round++)
            foreach (var call in events)
            {
                double at = round + call.At;
                if (at > to || at < from || (at == from && !fresh) || !Owns(call.CalledBy))
                    continue;
                ClipCalls.Call(Object, call.Call, call.Number);
                if (plays != _plays || !IsSwitchedOn)
                    return;
            }
    }

    /// <summary>Holds the picture still while the state goes on; the picture catches up afterwards.</summary>
    public void HoldPicture(float seconds) => _held.Hold(seconds);
}
