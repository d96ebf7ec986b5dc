namespace Engine;

/// <summary>
/// A picture of many parts that moves: plays the states of one kind and calls methods of its object at the moments its clips name.
/// </summary>
/// <remarks>
/// <code>
/// figure.Play("attack");                       // at once; a missing state keeps the last picture
/// figure.SetArt("gun_art", "weapons#pistol");
/// figure.Turn("gun", aimDegrees);
/// Vector2 muzzle = figure.PlaceOf("muzzle").Translation;
/// </code>
/// </remarks>
public sealed partial class Figure : Drawable, IAnimator
{
    /// <summary>The slowest playing at which steps still look like steps.</summary>
    private const float SlowestSteps = 0.7f;

    /// <summary>The fastest playing at which steps still look like steps.</summary>
    private const float FastestSteps = 1.6f;

    /// <summary>How much shorter than drawn a stride may be.</summary>
    private const float ShortestStride = 0.6f;

    /// <summary>How much longer than drawn a stride may be.</summary>
    private const float LongestStride = 1.5f;

    [CopiedToClones]
    private string _kindName = "",
        _stateName = "",
        _shares = "";

    [CopiedToClones]
    private Figure? _body;

    [CopiedToClones]
    private string[]? _arts;

    [CopiedToClones]
    private float[] _turns = [];

    [CopiedToClones]
    private sbyte[] _shownOrHidden = [];

    private FigureKind? _kind;
    private FigureState? _state;
    private bool _ready,
        _dressed,
        _stale = true;

    /// <summary>The state was begun at a certain moment, so its loop doesn't start at <see cref="LoopStart"/>.</summary>
    private bool _beganAtGivenMoment;

    /// <summary>The state has just begun: what it calls at its very first moment is still to come.</summary>
    private bool _fresh = true;

    /// <summary>How often the state was played through, and by how much of a round the picture lags while it is held.</summary>
    private double _at;
    private float _lagWhileHeld;

    /// <summary>Seconds for which the picture is still held.</summary>
    private float _hold;

    /// <summary>Below 0 until the figure is ready.</summary>
    private float _ownLoopStart = -1;
    private int _plays;

    /// <summary>Factor on the way of the feet in a loop.</summary>
    private float _stride = 1;

    /// <summary>The moment at which the picture stands while the kind has no such state; below 0 = it has.</summary>
    private float _standsAtMoment = -1;
    private Matrix3x2[] _places = [];
    private float[] _alphas = [];

    /// <summary>By part, its pictures in the present state, and from which percent of the clip each is shown.</summary>
    private (float FromPercent, Picture? Picture)[]?[] _dress = [];

    /// <summary>What it wears in each state that it has been drawn in since a part got another drawing.</summary>
    private Dictionary<FigureState, (float FromPercent, Picture? Picture)[]?[]>? _ownDresses;
    private readonly List<Figure> _limbs = [];

    // ---- what it is

    /// <summary>The kind by name; changing it keeps state and moment.</summary>
    [FigureName]
    public string Kind
    {
        get => _kindName;
        set
        {
            if (_kindName == value)
                return;
            _kindName = value;
            (_arts, _turns, _shownOrHidden) = (null, [], []);
            _ready = false;
        }
    }

    /// <summary>Drawing units in one local unit: <see cref="Units.PerActorUnit"/> below an actor's root, else <see cref="Units.PerWorldUnit"/>.</summary>
    public float UnitsInOne { get; set; } = Units.PerActorUnit;

    /// <summary>Pictures look left; this one looks right.</summary>
    public bool FlipX { get; set; }

    public bool HasShadow { get; set; } = true;

    /// <summary>In world units: how far beside its shadow it is drawn, as after a push.</summary>
    public Vector2 DrawnAside { get; set; }

    /// <summary>The only place at which its tint's alpha lets something shine through; null = the whole figure fades.</summary>
    public ThinPlace? FadesOnlyAt { get; set; }

    /// <summary>
    /// Names of the owners whose parts and events are this figure's ("body", "arms B"); empty = all of them.
    /// Lets several figures play different states of one body.
    /// </summary>
    public string PartsOf
    {
        get => _shares;
        set
        {
            _shares = value;
            Undress();
        }
    }

    /// <summary>The figure that draws this one's share together with its own, at its ground point and in the right order.</summary>
    public Figure? Body
    {
        get => _body;
        set
        {
            _body?._limbs.Remove(this);
            _body = value;
            if (IsSwitchedOn)
                _body?._limbs.Add(this);
        }
    }

    /// <summary>What the kind covers at rest, in the world, from its lower left to its upper right corner; the same in every state.</summary>
    public override (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            Ready();
            var (from, to) = _kind?.Extent ?? default;
            var place = ToObject * Object.ToWorld;
            (from, to) = (Vector2.Transform(from, place), Vector2.Transform(to, place));
            return (Vector2.Min(from, to), Vector2.Max(from, to));
        }
    }

    // ---- playing

    /// <summary>1 = as the clip was made, 0 = stands still, below 0 = backwards.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Keeps the last picture and calls nothing, until it is switched off again.</summary>
    public bool Paused { get; set; }

    /// <summary>Name of the state that was asked for last.</summary>
    public string State
    {
        get => _stateName;
        set => Play(value);
    }

    /// <summary>How often the state was played through: 0.5 = half, 1 and more = over or in a later round.</summary>
    public float Progress => (float)_at;

    /// <summary>Length of the present state in seconds, at speed 1.</summary>
    public float Seconds => Playing()?.Clip.Seconds ?? 1;

    /// <summary>Seconds from the start of the present state to its first call of a method, at speed 1; null when it has none.</summary>
    public float? SecondsUntil(string call)
    {
        foreach (var moment in Playing()?.Clip.Events ?? [])
        {
            if (moment.Call == call)
                return moment.At * Seconds;
        }
        return null;
    }

    /// <summary>Length of a state in seconds, at speed 1; 0 when the kind doesn't have it.</summary>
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
    /// Changes the state at once. A state that plays already goes on, unless <paramref name="from"/> says where to begin (0 to 1).
    /// One that the kind doesn't have keeps the last picture, while its time runs as if it took a second.
    /// </summary>
    public void Play(string state, float? from = null)
    {
        if (_stateName == state && from == null)
            return;
        float last = _ready && _state != null ? Moment : 0;
        (_stateName, _at, _beganAtGivenMoment, _fresh, _lagWhileHeld) = (
            state,
            from ?? 0,
            from != null,
            true,
            0
        );
        _plays++;
        if (_ready && _kind != null)
            Enter(last);
    }

    /// <summary>
    /// Takes such steps that the feet keep pace with the ground: who is faster steps both wider and more often.
    /// Where even that isn't enough, the figure raises dust.
    /// </summary>
    public void WalkAt(float unitsASecond)
    {
        Ready();
        float own = (_kind?.FeetSpeed ?? 0) / UnitsInOne * MathF.Abs(Object.Scale.Y);
        if (own <= 0)
        {
            Speed = 1;
            return;
        }
        float fit = unitsASecond / own,
            wide = Math.Min(MathF.Sqrt(Math.Max(fit, 1)), LongestStride);
        Speed = Math.Clamp(fit / wide, SlowestSteps, FastestSteps);
        _stride = Math.Clamp(fit / Speed, ShortestStride, LongestStride);
        Slides = fit > FastestSteps * LongestStride;
    }

    /// <summary>True while the ground is faster than the feet.</summary>
    public bool Slides { get; private set; }

    /// <summary>The effect that each step raises while the figure slides; "" = none.</summary>
    [EffectName]
    public string Dust { get; set; } = "";

    /// <summary>Holds the picture for a moment of impact; the state itself runs on, and the picture catches up.</summary>
    public void HoldPicture(float seconds) => _hold = Math.Max(_hold, seconds);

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
            Lag((float)step, delta);
            if (Slides && Dust.Length > 0 && Steps(before) != Steps(_at))
                World.Effects.Play(Dust, Position, angle: FlipX == Object.Scale.X < 0 ? 180 : 0);
            _stale = true;
            if (step > 0 && state != null)
                Fire(state, before, _at);
        }
    }

    /// <summary>Number of steps taken: a foot comes down at the start and in the middle of each round.</summary>
    private int Steps(double at) => (int)Math.Floor((at + (_beganAtGivenMoment ? 0 : LoopStart)) * 2);

    private void Lag(float step, float delta)
    {
        if (_hold > 0)
            _lagWhileHeld += step;
        else if (_lagWhileHeld != 0)
            _lagWhileHeld = Math.Abs(_lagWhileHeld) < Math.Abs(step) * 2 ? 0 : _lagWhileHeld - step * 2;
        _hold -= delta;
    }

    /// <summary>Calls what lies between two moments, in order. When a call starts another state, the rest of the old one is dropped.</summary>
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

    // ---- parts

    /// <summary>Shows another drawing on a part: one of the kind's own ("head_hat") or any other ("weapons#pistol"); "" = nothing, null = its own again.</summary>
    public void SetArt(string part, [PictureName] string? art)
    {
        if (Part(part) is not { } i || _arts?[i] == art)
            return;
        _arts ??= new string[_kind!.Parts.Length];
        _arts[i] = art!;
        _ownDresses?.Clear();
        Undress();
    }

    /// <summary>What <see cref="SetArt"/> has hung on a part; null while it shows its own.</summary>
    public string? GivenArt(string part) => Part(part) is { } i ? _arts?[i] : null;

    /// <summary>The picture that the kind itself hangs on a part, by a name that any figure can show; null without such a part.</summary>
    public string? OwnArt(string part) =>
        Part(part) is { } i && _kind!.Parts[i].Art is var art
            ? _kind.Pictures.GetValueOrDefault(art, art)
            : null;

    /// <summary>Shows or hides a part with all that hangs on it; a clip that does so itself goes first. Null = as the kind has it.</summary>
    public void Show(string part, bool? show)
    {
        if (Part(part) is not { } i)
            return;
        if (_shownOrHidden.Length == 0)
            _shownOrHidden = new sbyte[_kind!.Parts.Length];
        _shownOrHidden[i] = (sbyte)(
            show == null ? 0
            : show.Value ? 1
            : -1
        );
        _stale = true;
    }

    /// <summary>Turns a part by degrees, counter-clockwise before the picture is mirrored, on top of what the state does.</summary>
    public void Turn(string part, float degrees)
    {
        if (Part(part) is not { } i)
            return;
        if (_turns.Length == 0)
            _turns = new float[_kind!.Parts.Length];
        _turns[i] = degrees * (-MathF.PI / 180);
        _stale = true;
    }

    /// <summary>Leads from a part's own drawing units (y down) to the world; its translation is the joint's place. Without such a part: the ground point.</summary>
    public Matrix3x2 PlaceOf(string part) => Part(part) is { } i ? PlaceOf(i) : ToObject * Object.ToWorld;

    private Matrix3x2 PlaceOf(int part)
    {
        Settle();
        return (_places.Length > part ? _places[part] : Matrix3x2.Identity) * ToObject * Object.ToWorld;
    }

    private int? Part(string name)
    {
        Ready();
        if (_kind == null)
            return null;
        int i = _kind.IndexOf(name);
        if (i >= 0)
            return i;
        World.Figures.Misses.Report("part of a figure", $"{_kindName}.{name}");
        return null;
    }

    // ---- getting ready

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (_body is { } body && !body._limbs.Contains(this))
            body._limbs.Add(this);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        _body?._limbs.Remove(this);
    }

    /// <summary>Finds kind and state when they were set by name, changed or copied.</summary>
    private FigureState? Ready()
    {
        if (_ready)
            return _state;
        _ready = true;
        _kind = _kindName.Length == 0 ? null : World.Figures.Find(_kindName);
        _state = null;
        if (_kind == null)
            return null;
        if (_places.Length < _kind.Parts.Length)
            (_places, _alphas) = (new Matrix3x2[_kind.Parts.Length], new float[_kind.Parts.Length]);
        if (_stateName.Length == 0)
            _stateName = "idle";
        if (_ownLoopStart < 0)
            _ownLoopStart = World.Figures.NextPhase();
        Enter(last: 0);
        return _state;
    }

    /// <summary>The state whose clip runs now; null while the kind doesn't know the one that was asked for.</summary>
    private FigureState? Playing() => Ready() is { } state && _standsAtMoment < 0 ? state : null;

    /// <param name="last">The moment that the picture showed until now.</param>
    private void Enter(float last)
    {
        _stale = true;
        var state = _kind!.State(_stateName);
        if (state != null)
            _standsAtMoment = -1;
        else if (_standsAtMoment < 0)
            _standsAtMoment = last;
        state ??=
            _state ?? _kind.State("idle") ?? (_kind.Clips is [var any, ..] ? _kind.State(any.Names[0]) : null);
        if (_state == state)
            return;
        _state = state;
        Undress();
    }

    private void Undress() => _dressed = false;

    /// <summary>Finds the pictures of the present state; only what is drawn needs any.</summary>
    private void FindPictures(FigureState state)
    {
        if (_dressed)
            return;
        _dressed = true;
        _dress = _arts == null ? World.Figures.PicturesOf(state) : Own(state, _arts);
    }

    private bool OwnsPart(FigureState state, int part) =>
        _shares.Length == 0 || Owns(state.Clip.IsDrawnByBody ? "" : state.Parts[part].DrawnBy);

    private (float, Picture?)[]?[] Own(FigureState state, string[] arts)
    {
        _ownDresses ??= [];
        if (_ownDresses.TryGetValue(state, out var worn))
            return worn;
        var dress = ((float, Picture?)[]?[])World.Figures.PicturesOf(state).Clone();
        for (int i = 0; i < arts.Length; i++)
            if (arts[i] != null)
                dress[i] = state.PicturesOfPart(i, arts[i], World.Pictures);
        return _ownDresses[state] = dress;
    }

    private bool Owns(string owner)
    {
        if (_shares.Length == 0)
            return true;
        if (owner.Length == 0)
            owner = "body";
        foreach (var share in _shares.AsSpan().Split(' '))
            if (_shares.AsSpan()[share].SequenceEqual(owner))
                return true;
        return false;
    }
}
