namespace Engine;

/// <summary>The reactions of the game that an effect asks for.</summary>
public readonly record struct Impact(Vector2 At, int ShakeKind, float FigureHoldSeconds, Colour Flash);

/// <summary>Plays effects, and keeps the marks that they leave on the ground.</summary>
/// <remarks>
/// <code>
/// world.Effects.Play("boom_small", place);
/// world.Effects.Play("muzzle_rifle", muzzle, angle: aimDegrees);
/// world.Effects.Play("heal", on: actor);
/// world.Effects.Play("light_line", from, target: to);
/// </code>
/// </remarks>
public sealed partial class Effects
{
    /// <summary>
    /// How many full screens the effects of a frame may cover. Above the first number, new effects get only half their
    /// particles. Above the second, they get no particles, rings, beams and trails at all.
    /// </summary>
    private const float ManyScreens = 1,
        TooManyScreens = 1.5f;
    private const float Screen = 1280 * 720;

    private readonly World _world;
    private readonly Dictionary<string, EffectKind> _kinds = [];
    private readonly Stack<Effect> _free = [];
    private readonly List<Impact> _impacts = [];
    private readonly Misses _misses = new();
    private SceneObject? _home;
    private EffectMarks? _marks;
    private EffectPack? _pack;
    private uint _seed;

    internal readonly EffectPainter Painter = new();

    public string SortingLayer { get; set; } = SortingLayers.Standard;

    public event Action<Impact>? ImpactHappened;

    /// <summary>The area that the effects of the last frame covered, in full screens.</summary>
    public float Screens { get; private set; }

    internal Effects(World world) => _world = world;

    private EffectPack Pack
    {
        get
        {
            if (_pack != null)
                return _pack;
            UsePack(_world.Content.ReadInstalled("effects.pack", EffectPack.Load));
            return _pack!;
        }
    }

    public void UsePack(EffectPack pack)
    {
        _pack = pack;
        foreach (var kind in pack.Kinds)
            _kinds[kind.Name] = kind;
        foreach (var kind in pack.Kinds)
            kind.Measure(_kinds.GetValueOrDefault);
    }

    public IEnumerable<Effect> Shown => Home.AllBelow<Effect>().Where(effect => effect.IsSwitchedOn);

    public IEnumerable<string> Names => Pack.Kinds.Select(k => k.Name);

    public EffectKind? Find(string name) => Pack.Kinds.Length == 0 ? null : _kinds.GetValueOrDefault(name);

    /// <summary>Plays an effect once, or until <see cref="Effect.Stop"/> when it loops.</summary>
    /// <param name="angle">The direction of the effect, counter-clockwise from the right.</param>
    /// <param name="target">In the world.</param>
    /// <param name="seconds">The length of the effect; 0 = its usual one.</param>
    public Playing Play(
        [EffectName] string name,
        Vector2 at = default,
        float angle = 0,
        float scale = 1,
        string? ramp = null,
        SceneObject? on = null,
        Vector2? target = null,
        float seconds = 0,
        bool important = false,
        bool flipped = false
    )
    {
        if (Find(name) == null)
        {
            ReportMissing(name);
            return default;
        }
        return new(Begin(name, at, angle, scale, ramp, on, target, seconds, important, flipped, rest: null));
    }

    internal void ReportMissing(string name) => _misses.Report("effect", name);

    internal void FinishRestOf(Effect rest) =>
        Begin(
            rest.Name,
            rest.Position,
            rest.Object.Angle,
            rest.Size,
            rest.Ramp,
            on: null,
            rest.Target,
            rest.Seconds,
            important: true,
            rest.Flipped,
            rest
        );

    private Effect Begin(
        string name,
        Vector2 at,
        float angle,
        float scale,
        string? ramp,
        SceneObject? on,
        Vector2? target,
        float seconds,
        bool important,
        bool flipped,
        Effect? rest
    )
    {
        var effect = Take();
        (effect.PlaysRestOf, effect.Flipped, effect.Tint) = (rest, flipped, Colour.White);
        (
            effect.Name,
            effect.Ramp,
            effect.Size,
            effect.Follows,
            effect.Target,
            effect.Seconds,
            effect.Important
        ) = (name, ramp, scale, on, target, seconds, important);
        (effect.Object.LocalPosition, effect.Object.LocalAngle) = (on?.Position ?? at, angle);
        effect.Object.Active = true;
        return effect;
    }

    private Effect Take()
    {
        while (_free.TryPop(out var free))
            if (free.Exists)
                return free;
        var made = new SceneObject(_world, "effect", Home) { Active = false };
        return made.Add(new Effect { Pooled = true, Hurts = false });
    }

    private SceneObject Home => _home ??= new SceneObject(_world, "effects");

    internal void GiveBack(Effect effect)
    {
        effect.Object.Active = false;
        _free.Push(effect);
    }

    internal uint NextSeed() => ++_seed;

    internal EffectDetail Detail =>
        Screens > TooManyScreens ? EffectDetail.Outline
        : Screens > ManyScreens ? EffectDetail.Half
        : EffectDetail.Full;

    internal void AddImpact(Vector2 at, EffectKind kind)
    {
        if (kind.ShakeKind != 0 || kind.FigureHoldSeconds > 0 || kind.Flash.A > 0)
            _impacts.Add(new(at, kind.ShakeKind, kind.FigureHoldSeconds, kind.Flash));
    }

    internal void LeaveMark(Effect effect, EffectMoment moment)
    {
        _marks ??= Home.Add(new EffectMarks());
        _marks.Layer = SortingLayer;
        _marks.Add(effect.Position, _world.Clock.Now - moment.Time, effect.Name, effect.Ramp, moment);
    }

    internal void Frame()
    {
        Screens = Painter.CoveredPixels / Screen;
        Painter.CoveredPixels = 0;
        for (int i = 0; i < _impacts.Count; i++)
        {
            try
            {
                ImpactHappened?.Invoke(_impacts[i]);
            }
            catch (Exception error)
            {
                Log.Error("the impact of an effect", error);
            }
        }
        _impacts.Clear();
    }
}
