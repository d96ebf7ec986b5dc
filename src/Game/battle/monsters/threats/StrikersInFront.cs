namespace EmberWilds;

/// <summary>
/// In late fights, shows who is about to hit the hero. These monsters are drawn once more, in front of all that hides them, and with a rim. A thread leads from the next striker to the hero.
/// </summary>
public sealed class StrikersInFront : Drawable
{
    private const float GrowSeconds = 0.1f;

    /// <summary>In world units.</summary>
    private const float RimWidth = 0.045f,
        InnerWidth = 0.02f;

    /// <summary>How much of the rim the later strikers have.</summary>
    private const float ShownOfLater = 0.4f;

    private static readonly Colour Rim = Colour.Parse("e0102c"),
        Inner = Colour.White;

    private readonly List<(V_Monster Monster, float Shown)> _shown = [];
    private Playing _thread;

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

    public override Pass Passes => _shown.Count > 0 ? Pass.Over : Pass.None;
    public override float DrawnRadius => float.MaxValue;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        DrawRims(batch, Rim, RimWidth, from: 0);
        DrawRims(batch, Inner, InnerWidth, from: ShownOfLater);
        foreach (var (monster, _) in _shown)
            if (IsSeen(monster))
                DrawPlainly(batch, monster.Figure);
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

    /// <param name="from">The rim appears when more than this of the whole is shown.</param>
    private void DrawRims(QuadBatch batch, Colour colour, float width, float from)
    {
        batch.FlashColour = colour;
        foreach (var (monster, shown) in _shown)
            if (IsSeen(monster) && shown > from)
                monster.Figure.DrawRim(batch, width * (shown - from) / (1 - from));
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
        foreach (var (monster, _) in hero.Threats.Strikers)
            if (!IsShown(monster))
                _shown.Add((monster, 0));
        float step = Clock.Delta / GrowSeconds;
        for (int i = _shown.Count - 1; i >= 0; i--)
        {
            var (monster, shown) = _shown[i];
            shown += Math.Clamp(RimOf(monster, hero.Threats) - shown, -step, step);
            if (shown > 0)
                _shown[i] = (monster, shown);
            else
                _shown.RemoveAt(i);
        }
        SpanThread(hero);
    }

    /// <summary>Returns how much of its rim a monster should have.</summary>
    private static float RimOf(V_Monster monster, Threats threats)
    {
        for (int i = 0; i < threats.Strikers.Count; i++)
            if (threats.Strikers[i].Monster == monster)
                return i == 0 ? 1 : ShownOfLater;
        return 0;
    }

    private bool IsShown(V_Monster monster)
    {
        foreach (var (shown, _) in _shown)
            if (shown == monster)
                return true;
        return false;
    }

    /// <summary>Leads the thread from the next striker to the hero, unless they are close together.</summary>
    private void SpanThread(V_Player hero)
    {
        const float nearest = 0.9f,
            gap = 0.3f;
        var to = hero.Middle.Position;
        var from = hero.Threats.Strikers is [var next, ..] ? next.Monster.Middle.Position : to;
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
    }
}
