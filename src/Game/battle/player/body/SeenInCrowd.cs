namespace EmberWilds;

/// <summary>Draws the hero once more, faintly, over those who stand before him. In late fights, he is drawn solid and with a rim.</summary>
public sealed class SeenInCrowd : Drawable
{
    /// <summary>In a fight, others who stand less than this behind the hero count as in front of him.</summary>
    private const float SameDepth = 0.2f;

    private const float Strength = 0.75f,
        FadeSeconds = 0.12f;

    /// <summary>In world units.</summary>
    private const float RimWidth = 0.02f;

    private static readonly Colour Rim = Colour.Parse("fff08a");

    /// <summary>The drawing order of the hero's second picture. It lies in front of all bodies and things.</summary>
    public const int BeforeAll = Drawables.HighestOrder / 2;

    public V_Player hero;

    public StrikersInFront strikers;

    private float _shown;
    private bool _isBehindStriker;

    public override Pass Passes =>
        _shown == 0 ? Pass.None
        : _isBehindStriker ? Pass.Over
        : Pass.Standing;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        var body = hero.Figure;
        if (body.Tint.A <= 0 || body.Layer != Layer)
            return;
        bool isLate = LateFight.IsOn;
        if (isLate)
        {
            batch.FlashColour = Rim;
            body.DrawRim(batch, RimWidth * _shown);
            batch.FlashColour = Colour.White;
        }
        var tint = body.Tint;
        body.Tint = tint.Fade((isLate ? 1 : Strength) * _shown);
        body.Draw(batch, Pass.Standing);
        body.Tint = tint;
    }

    protected override void Awake() => Order = BeforeAll;

    protected override void LateUpdate()
    {
        _isBehindStriker = strikers.HidesHero;
        bool isHidden = _isBehindStriker || IsHidden();
        _shown = Math.Clamp(_shown + (isHidden ? 1 : -1) * Clock.Delta / FadeSeconds, 0, 1);
    }

    private bool IsHidden()
    {
        bool isInFight = Registry.MonstersInReach?.Count > 0;
        float feet = hero.mySortLiveUtil.SortY;
        foreach (var other in Registry.DepthSorted)
        {
            if (
                other is { IsSwitchedOn: true, Picture: Figure figure }
                && other.SortY < feet + (isInFight && !other.StandsStill ? SameDepth : 0)
                && Covers(other, figure)
                && (!other.StandsStill || (isInFight && HidesMost(figure)))
            )
                return true;
        }
        return isInFight && (IsBehindNumber() || IsBehindThing());
    }

    private static bool Covers(SortLiveUtil other, Figure figure) =>
        other.vMonster is { } monster ? HerosView.IsCoveredBy(monster) : HerosView.IsCoveredBy(figure);

    private bool IsBehindNumber()
    {
        var (low, high) = hero.Figure.Bounds;
        return Registry.FloatingNumbers?.Hide(low, high) == true;
    }

    /// <summary>Whether a thing covers most of the hero.</summary>
    private bool IsBehindThing()
    {
        const float widest = 2;
        var (order, at) = (hero.Figure.Order, hero.Position.X);
        foreach (var thing in World.Drawables.All)
        {
            if (
                thing.Order > order
                && thing != this
                && thing is Sprite { Pass: Pass.Standing, Tint.A: > 0.5f }
                && Math.Abs(thing.Position.X - at) < widest
                && thing.Layer == Layer
                && HerosView.IsCoveredBy(thing)
                && HidesMost(thing)
                && thing.Object.Find<SeeThrough>() == null
            )
                return true;
        }
        return false;
    }

    private bool HidesMost(Drawable thing)
    {
        const float most = 0.5f;
        var (low, high) = hero.Figure.Bounds;
        return thing.Bounds.High.Y > float.Lerp(low.Y, high.Y, most);
    }
}
