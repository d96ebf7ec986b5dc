namespace EmberWilds;

/// <summary>
/// In late fights, draws monsters that are about to strike once more, in front of the effects, numbers and other monsters that hide them.
/// </summary>
public sealed class StrikersInFront : Drawable
{
    private const float FadeSeconds = 0.12f;

    /// <summary>From this much <see cref="Clutter"/> on, a monster is drawn once more.</summary>
    private const float LeastClutter = 0.1f;

    /// <summary>A monster is also drawn once more if another one covers this share of it.</summary>
    private const float LeastCovered = 0.4f;

    private readonly List<(V_Monster Monster, float Shown)> _strikers = [];

    /// <summary>Whether the hero stands in front of one of the monsters that are drawn once more, or is hidden by it.</summary>
    public bool HidesHero
    {
        get
        {
            foreach (var (monster, _) in _strikers)
                if (HerosView.IsCoveredBy(monster) || HerosView.IsBeforePartOf(monster))
                    return true;
            return false;
        }
    }

    public override Pass Passes => _strikers.Count > 0 ? Pass.Over : Pass.None;
    public override float DrawnRadius => float.MaxValue;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float alpha = batch.Alpha;
        foreach (var (monster, shown) in _strikers)
        {
            if (!monster.IsSwitchedOn)
                continue;
            batch.Alpha = alpha * shown;
            monster.Figure.Draw(batch, Pass.Standing);
        }
        batch.Alpha = alpha;
    }

    protected override void Awake() => Order = SeenInCrowd.BeforeAll - 1;

    protected override void LateUpdate()
    {
        float step = Clock.Delta / FadeSeconds;
        for (int i = _strikers.Count - 1; i >= 0; i--)
        {
            var (monster, shown) = _strikers[i];
            shown = Math.Min(1, shown + (monster.IsSwitchedOn && monster.WindsUp ? step : -step));
            if (shown > 0)
                _strikers[i] = (monster, shown);
            else
                _strikers.RemoveAt(i);
        }
        foreach (var monster in Registry.Monsters)
            if (IsHidden(monster) && !IsShown(monster))
                _strikers.Add((monster, step));
    }

    private bool IsShown(V_Monster monster)
    {
        foreach (var striker in _strikers)
            if (striker.Monster == monster)
                return true;
        return false;
    }

    private bool IsHidden(V_Monster monster) =>
        monster.WindsUp
        && (
            World.Clutter.At(monster.Middle.Position) > LeastClutter
            || (LateFight.IsOn && IsBehindOther(monster))
        );

    private static bool IsBehindOther(V_Monster monster)
    {
        var (low, high) = monster.Figure.Bounds;
        var size = high - low;
        foreach (var other in Registry.Monsters)
        {
            if (other.isDead || !other.IsSwitchedOn || other.Figure.Order <= monster.Figure.Order)
                continue;
            var (otherLow, otherHigh) = other.Figure.Bounds;
            var common = Vector2.Max(default, Vector2.Min(high, otherHigh) - Vector2.Max(low, otherLow));
            if (common.X * common.Y > LeastCovered * size.X * size.Y)
                return true;
        }
        return false;
    }
}
