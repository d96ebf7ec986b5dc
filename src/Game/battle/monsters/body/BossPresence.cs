namespace EmberWilds;

/// <summary>Keeps a boss from spoiling the view: it fades while it covers the player, and hits only brighten it.</summary>
public sealed class BossPresence : Component
{
    public const float CoveringAlpha = 0.55f;

    private const float FadeSeconds = 0.15f,
        FlashStrength = 0.35f,
        FlashSeconds = 0.12f;

    /// <summary>The corners of its picture are empty.</summary>
    private const float SolidShareOfWidth = 0.8f;

    private V_Monster _boss = null!;
    private float _faded,
        _flashLeft;

    /// <summary>A giant that is hit all the time must not be a white spot.</summary>
    public void Flash() => _flashLeft = FlashSeconds;

    protected override void Awake() => _boss = Object.Get<V_Monster>();

    protected override void LateUpdate()
    {
        var figure = _boss.sp;
        if (_flashLeft > 0)
        {
            _flashLeft = Math.Max(0, _flashLeft - Clock.Delta);
            figure.Flash = FlashStrength * _flashLeft / FlashSeconds;
        }
        float faded = Math.Clamp(_faded + (CoversPlayer() ? 1 : -1) * Clock.Delta / FadeSeconds, 0, 1);
        if (faded == _faded)
            return;
        _faded = faded;
        figure.Tint = figure.Tint with { A = float.Lerp(1, CoveringAlpha, faded) };
    }

    private bool CoversPlayer()
    {
        if (
            _boss.isDead
            || MyGameGolbal.playerViewJs is not { IsAlive: true } player
            || player.box.Position.Y <= Position.Y
        )
            return false;
        var (low, high) = _boss.sp.Bounds;
        var middle = player.blood.Position;
        float offCentre = MathF.Abs(middle.X - (low.X + high.X) / 2);
        return offCentre < (high.X - low.X) / 2 * SolidShareOfWidth && middle.Y > low.Y && middle.Y < high.Y;
    }
}
