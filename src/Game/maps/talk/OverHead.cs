namespace EmberWilds;

/// <summary>
/// A picture over somebody's head, such as a sign or his health.
/// It is gone while a scene is told, and until a newcomer has the key for what it offers.
/// </summary>
public sealed class OverHead : Component
{
    private const float FadeSeconds = 0.25f,
        BreathSeconds = 0.4f;

    private Sprite _picture = null!;

    /// <summary>Null when it has just come, in whatever way.</summary>
    private bool? _isAway;

    protected override void Awake() => _picture = Object.Get<Sprite>();

    protected override void OnEnable() => _isAway = null;

    protected override void Update()
    {
        bool isAway = Registry.Hud is { IsSceneOn: true } || Registry.InControl == Guide.Practice;
        if (isAway == _isAway)
            return;
        float wait = _isAway == true ? BreathSeconds : 0; // one scene may follow another at once
        _isAway = isAway;
        World.Tweens.Kill(_picture);
        World.Tweens.Fade(_picture, isAway ? 0 : 1, FadeSeconds).After(wait);
    }
}
