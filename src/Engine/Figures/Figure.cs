namespace Engine;

/// <summary>
/// A picture that consists of many moving parts. <see cref="Kind"/> says which parts and clips the figure has. A clip can
/// call methods of the figure's object.
/// </summary>
/// <remarks>
/// <code>
/// figure.Play("attack");                       // at once; if the clip is missing, the last picture stays
/// figure.SetArt("gun_art", "weapons#pistol");
/// figure.Turn("gun", aimDegrees);
/// Vector2 muzzle = figure.PlaceOf("muzzle").Translation;
/// </code>
/// </remarks>
public sealed partial class Figure : Drawable, IAnimator
{
    [CopiedToClones]
    private string _kindName = "",
        _stateName = "";

    [CopiedToClones]
    private Figure? _body;

    private FigureKind? _kind;
    private FigureState? _state;
    private bool _ready;
    private bool _stale = true;

    private float _ownLoopStart = -1;

    /// <summary>The moment at which the picture stands still because the kind lacks the state; otherwise below 0.</summary>
    private float _standsAtMoment = -1;
    private Matrix3x2[] _places = [];
    private float[] _alphas = [];
    private readonly List<Figure> _limbs = [];

    /// <summary>Changing the kind keeps the state and the moment.</summary>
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

    /// <summary>How many drawing units are one local unit: <see cref="Units.PerActorUnit"/> below an actor's root, and otherwise <see cref="Units.PerWorldUnit"/>.</summary>
    public float UnitsInOne { get; set; } = Units.PerActorUnit;

    /// <summary>Whether the figure is mirrored and faces right; its pictures face left.</summary>
    public bool FlipX { get; set; }

    public bool HasShadow { get; set; } = true;

    /// <summary>How far the figure is drawn away from its place, in world units.</summary>
    public Vector2 DrawnAside { get; set; }

    /// <summary>Where the tint's alpha makes the figure transparent; null = everywhere.</summary>
    public ThinPlace? FadesOnlyAt { get; set; }

    /// <summary>Another figure, which draws this one's parts among its own.</summary>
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

    /// <summary>The rectangle that the kind covers at rest, in the world.</summary>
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

    private FigureState? Playing() => Ready() is { } state && _standsAtMoment < 0 ? state : null;

    /// <param name="last">The moment that the picture has shown until now.</param>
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
}
