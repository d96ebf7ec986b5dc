namespace EmberWilds;

/// <summary>Draws the hero once more, faintly, over those who stand before him: in any crowd one sees where he is.</summary>
public sealed class SeenInCrowd : Drawable
{
    private const float Strength = 0.75f,
        FadeSeconds = 0.12f;
    private const int BeforeAll = 1 << 25;

    public V_Player hero;

    private float _shown;

    public override Pass Passes => _shown > 0 ? Pass.Standing : Pass.None;

    public override void Draw(QuadBatch batch, Pass pass)
    {
        var body = hero.sp;
        if (body.Tint.A <= 0 || body.Layer != Layer)
            return;
        var tint = body.Tint;
        body.Tint = tint.Fade(Strength * _shown);
        body.Draw(batch, pass);
        body.Tint = tint;
    }

    protected override void Awake() => Order = BeforeAll;

    protected override void LateUpdate() =>
        _shown = Math.Clamp(_shown + (IsHidden() ? 1 : -1) * Clock.Delta / FadeSeconds, 0, 1);

    private bool IsHidden()
    {
        float feet = hero.mySortLiveUtil.SortY;
        foreach (var other in Registry.allLiveList)
        {
            if (
                other is { m_isBuild: false, IsRunning: true, sp: Figure figure }
                && other.SortY < feet
                && HerosView.IsCoveredBy(figure)
            )
                return true;
        }
        return false;
    }
}
