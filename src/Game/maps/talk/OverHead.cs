namespace EmberWilds;

/// <summary>A picture over a person's head, such as a sign or a health bar.</summary>
public sealed class OverHead : Component
{
    private const float FadeSeconds = 0.25f,
        BreathSeconds = 0.4f;

    public bool PalesOverEnemies;

    private Sprite _picture = null!;

    /// <summary>The opacity that was set last; null when the picture has just been switched on.</summary>
    private float? _shown;

    protected override void Awake() => _picture = Object.Get<Sprite>();

    protected override void OnEnable() => _shown = null;

    protected override void Update()
    {
        bool isAway = Registry.Hud is { IsSceneOn: true } || Registry.InControl == Guide.Practice;
        float shown =
            isAway ? 0
            : PalesOverEnemies && Registry.Hud?.HidesEnemy(_picture) == true ? Translucence.Faint
            : 1;
        if (shown == _shown)
            return;
        float wait = _shown == 0 ? BreathSeconds : 0;
        _shown = shown;
        World.Tweens.Kill(_picture);
        World.Tweens.Fade(_picture, shown, FadeSeconds).After(wait);
    }
}
