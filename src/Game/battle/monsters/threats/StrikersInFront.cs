namespace EmberWilds;

/// <summary>
/// In late fights, shows who is about to hit the hero. These monsters are drawn once more, in front of all that hides them. Whoever comes next gets a rim, and a thread leads from him to the hero. If a pool, a trap's ball or a car comes next, it gets the rim.
/// </summary>
public sealed class StrikersInFront : Drawable
{
    private const float GrowSeconds = 0.1f;

    /// <summary>How long before a hit the rim and the thread are seen.</summary>
    public const float RimSeconds = 0.6f;

    /// <summary>In world units.</summary>
    private const float RimWidth = 0.045f,
        InnerWidth = 0.02f;

    private static readonly Colour Rim = Colour.Parse("e0102c"),
        Inner = Colour.White;

    private readonly List<(V_Monster Monster, float Rim)> _shown = [];
    private Playing _thread,
        _thingRim;
    private SceneObject? _rimmedThing;
    private float _thingRimStrength;
    private RunsOver? _vehicle;

    /// <summary>Whether the hero stands in front of one of the monsters that are drawn once more, or is hidden by it.</summary>
    public bool HidesHero
    {
        get
        {
            foreach (var (monster, _) in _shown)
                if (HerosView.IsCoveredBy(monster) || HerosView.IsBeforePartOf(monster))
                    return true;
            return false;
        }
    }

    public override Pass Passes => _shown.Count > 0 || _vehicle != null ? Pass.Over : Pass.None;
    public override float DrawnRadius => float.MaxValue;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        DrawBodies(batch, areNext: false);
        DrawRims(batch, Rim, RimWidth);
        DrawRims(batch, Inner, InnerWidth);
        DrawBodies(batch, areNext: true);
    }

    private void DrawBodies(QuadBatch batch, bool areNext)
    {
        foreach (var (monster, rim) in _shown)
            if (IsSeen(monster) && rim > 0 == areNext)
                DrawPlainly(batch, monster.Figure);
        if (areNext)
            _vehicle?.Figure.Draw(batch, Pass.Standing);
    }

    /// <summary>Draws a figure solid, and so that its colours are seen even while a hit makes it flash.</summary>
    private static void DrawPlainly(QuadBatch batch, Figure figure)
    {
        const float mostFlash = 0.35f;
        var (flash, tint) = (figure.Flash, figure.Tint);
        (figure.Flash, figure.Tint) = (Math.Min(flash, mostFlash), tint with { A = 1 });
        figure.Draw(batch, Pass.Standing);
        (figure.Flash, figure.Tint) = (flash, tint);
    }

    /// <summary>Whether a monster is above the ground, and on the map.</summary>
    private static bool IsSeen(V_Monster monster) => monster is { IsSwitchedOn: true, Figure.Tint.A: > 0.1f };

    private void DrawRims(QuadBatch batch, Colour colour, float width)
    {
        batch.FlashColour = colour;
        foreach (var (monster, rim) in _shown)
            if (IsSeen(monster) && rim > 0)
                monster.Figure.DrawRim(batch, width * rim);
        _vehicle?.Figure.DrawRim(batch, width);
        batch.FlashColour = Colour.White;
    }

    protected override void Awake() => Order = SeenInCrowd.BeforeAll - 1;

    protected override void LateUpdate()
    {
        var hero = Registry.Hero;
        if (LateFight.IsOn)
            hero.Threats.FindStrikers(hero);
        else
            hero.Threats.Forget();
        var next = hero.Threats.Next;
        _vehicle = next.Vehicle;
        foreach (var (monster, _) in hero.Threats.Strikers)
            Show(monster);
        Show(next.Monster);
        float step = Clock.Delta / GrowSeconds;
        for (int i = _shown.Count - 1; i >= 0; i--)
        {
            var (monster, rim) = _shown[i];
            rim = Math.Clamp(rim + (monster == next.Monster ? step : -step), 0, 1);
            if (monster == next.Monster)
                SpanThread(hero, monster, strength: rim);
            if (rim > 0 || hero.Threats.IsStriker(monster))
                _shown[i] = (monster, rim);
            else
                _shown.RemoveAt(i);
        }
        if (next.Monster == null)
            _thread.Cancel();
        RimThing(next.Thing, step);
    }

    private void Show(V_Monster? monster)
    {
        if (monster == null)
            return;
        foreach (var (shown, _) in _shown)
            if (shown == monster)
                return;
        _shown.Add((monster, 0));
    }

    /// <summary>Leads the thread from the next striker to the hero, unless they are close together.</summary>
    private void SpanThread(V_Player hero, V_Monster striker, float strength)
    {
        const float nearest = 0.9f,
            gap = 0.3f;
        var to = hero.Middle.Position;
        var from = striker.Middle.Position;
        if (Vector2.Distance(from, to) < nearest)
        {
            _thread.Cancel();
            return;
        }
        if (_thread.Effect == null)
            _thread = World.Effects.Play("strike_thread", important: true);
        var inset = Bursts.DirectionFromTo(from, to) * gap;
        var effect = _thread.Effect!;
        (effect.Position, effect.Target) = (from + inset, to - inset);
        effect.Tint = effect.Tint with { A = strength };
    }

    private void RimThing(SceneObject? thing, float step)
    {
        const float least = 0.25f;
        if (_rimmedThing != thing)
        {
            (_rimmedThing, _thingRimStrength) = (thing, 0);
            _thingRim.Cancel();
            if (thing != null)
                _thingRim = World.Effects.Play(
                    "strike_pool",
                    scale: Math.Max(least, thing.Get<Collider>().Radius),
                    on: thing,
                    important: true
                );
        }
        _thingRimStrength = Math.Min(1, _thingRimStrength + step);
        if (_thingRim.Effect is { } rim)
            rim.Tint = rim.Tint with { A = _thingRimStrength };
    }
}
