namespace Engine;

/// <summary>Plays one effect at its object's place.</summary>
/// <remarks>The size of an effect doesn't depend on the scale of its object.</remarks>
public sealed partial class Effect : Drawable, IAnimator
{
    /// <summary>How deep effects may be nested in one another.</summary>
    internal const int DeepestInner = 4;

    [CopiedToClones]
    private string _name = "";

    [CopiedToClones]
    private string? _ramp;

    private EffectLook? _look;
    private EffectKind? _kind;
    private EffectBack? _back;
    private EffectPath? _path;
    private EffectHurt? _hurt;
    private float _time;

    /// <summary>In seconds since the effect's start.</summary>
    private float _stoppedAt;
    private uint _seed;
    private EffectDetail _detail;

    /// <summary>Null when the effect is sorted by its own place.</summary>
    private Drawable? _neighbour;

    private bool _findsLayer;

    private int _sortedAt;

    /// <summary>Changing the name starts the new effect.</summary>
    [EffectName]
    public string Name
    {
        get => _name;
        set
        {
            (_name, _look, _kind) = (value, null, null);
            if (IsSwitchedOn)
                Play();
        }
    }

    public string? Ramp
    {
        get => _ramp;
        set => (_ramp, _look) = (value, null);
    }

    public float Size { get; set; } = 1;

    /// <summary>0 for the length that the effect's kind has.</summary>
    public float Seconds { get; set; }

    public SceneObject? Follows { get; set; }

    /// <summary>In the world; null for none.</summary>
    public Vector2? Target { get; set; }

    /// <summary>Whether the effect's left and right sides are swapped, seen along its direction.</summary>
    public bool Flipped { get; set; }

    /// <summary>Whether the effect is always drawn in full, however much is going on.</summary>
    public bool Important { get; set; }

    public bool Hurts { get; set; } = true;

    /// <summary>Whether the effect finds its own place among the figures; otherwise the game sets layer and order.</summary>
    public bool SortsItself { get; set; } = true;

    public string HurtLayer { get; set; } = ContactLayers.Standard;

    public bool RoundCollider { get; set; }

    internal bool Pooled { get; set; }

    /// <summary>Whether the effect hurts nobody on the player's side, and may become paler where there are many.</summary>
    private bool Decorates => Pooled ? !Important : HurtLayer == World.Effects.FriendlyLayer;

    internal uint Seed => _seed;

    internal Effect? PlaysRestOf { get; set; }

    /// <summary>How far the effect has been played: 0.5 = half of it, 1 = all. For a loop, the number goes on above 1.</summary>
    public float Progress => _kind == null ? 1 : _time / _kind.Seconds;

    public EffectKind? Kind => _kind ??= World.Effects.Find(_name);

    protected internal override void OnEnable()
    {
        base.OnEnable();
        _findsLayer |= Layer == SortingLayers.Standard;
        if (_name.Length > 0)
            Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        _hurt?.Close();
        // When the object is removed, its flying particles still finish their flight
        if (!Pooled && _kind != null && _time > 0 && !IsOver)
            World.Effects.FinishRestOf(this);
    }

    public void Play()
    {
        if (Kind is not { } kind)
        {
            World.Effects.ReportMissing(_name);
            return;
        }
        State = "";
        var effects = World.Effects;
        (_time, _stoppedAt, _seed) = (0, float.MaxValue, effects.NextSeed());
        _detail = Important ? EffectDetail.Full : effects.Detail;
        _path?.Clear();
        _neighbour = null;
        if (Hurts && kind.Layers.Any(static l => l.Shape == EffectShape.Hurt))
            (_hurt ??= new(this)).Begin(kind);
        if (SortsItself)
            Sort();
        if (PlaysRestOf is { } rest)
            Finish(rest);
    }

    private void Finish(Effect rest)
    {
        (_time, _seed, _detail, PlaysRestOf) = (rest._time, rest._seed, rest._detail, null);
        Stop();
    }

    /// <summary>The state that the last <see cref="Play(string, float?)"/> has named; "" after a call without a state.</summary>
    public string State { get; private set; } = "";

    /// <param name="from">The moment of the effect at which it begins, from 0 to 1; null = at its start, or no change if it already plays in this state.</param>
    public void Play(string state, float? from = null)
    {
        if (State == state && from == null && Progress < 1)
            return;
        Play();
        State = state;
        _time = (from ?? 0) * (_kind?.Seconds ?? 1);
    }

    /// <summary>Lets the particles that are flying finish their flight.</summary>
    public void Stop() => _stoppedAt = Math.Min(_stoppedAt, _time);

    private bool IsOver =>
        Kind is not { } kind
        || _time > _stoppedAt + kind.SeenAfterStopSeconds
        || (!kind.Loops && _time > kind.GoneAfterSeconds);

    internal override void Animate()
    {
        if (Kind is not { } kind)
            return;
        float before = _time;
        _time += Clock.Delta * (Seconds > 0 ? kind.Seconds / Seconds : 1);
        if (Follows != null)
            Follow(Follows);
        if (kind.LeavesTrack)
            NotePlace(isFirst: before == 0); // not noted in Play, because a new object gets its place only after that call
        _hurt?.Frame(_time);
        if (before == 0 && _time > 0 && kind.HasMarks)
            World.Effects.LeaveMark(this, Moment(look: null));
        Act(kind, _ramp, before, _time, at: default, Size, depth: 0);
        Call(kind, before);
        if (Pooled && IsSwitchedOn && IsOver)
            World.Effects.GiveBack(this);
    }

    /// <summary>Sorts the effect after the drawables around it have got their order.</summary>
    protected internal override void LateUpdate()
    {
        if (SortsItself && _kind != null && (_neighbour != null || _sortedAt != Object.TimesMoved))
            Sort();
    }

    private void Follow(SceneObject on)
    {
        if (on is { Exists: true, ActiveInHierarchy: true })
            Object.Position = on.Position;
        else
        {
            Follows = null;
            _neighbour = null;
            Stop();
        }
    }

    private void NotePlace(bool isFirst)
    {
        _path ??= new();
        var place = Position + Object.DrawOffset;
        if (isFirst)
            _path.Begin(place);
        _path.Add(_time, place, leastSeconds: 0.03f);
    }

    private void Call(EffectKind kind, float before)
    {
        foreach (var call in kind.Calls)
            if (before <= call.At && call.At < _time && IsSwitchedOn)
                ClipCalls.Call(Object, call.Method, number: 0);
    }

    /// <summary>In degrees, clockwise.</summary>
    internal float Turn => -Object.Angle - (Kind is { FacesUp: true } ? 90 : 0);
}
