namespace EmberWilds;

/// <summary>
/// A text that pops up, stays for a while and goes. If it is shown again meanwhile, its time begins anew. While
/// characters talk, the banner waits and is invisible. A banner on the game's time also waits during a scene or
/// behind a window. A banner that was already read doesn't come back after a long scene.
/// </summary>
public sealed class Banner : Component
{
    private const float FadeSeconds = 0.4f,
        MostSecondsAfterWindow = 4,
        SecondsToRead = 1,
        SecondsUntilStale = 20;

    private float _endsAt,
        _seenSeconds,
        _hiddenSeconds;
    private bool _isOnRealTime;
    private float _wholeSeconds;

    /// <summary>How visible the banner is, 0 to 1. It fades out for a scene and in afterwards.</summary>
    private float _presence = 1;

    /// <summary>
    /// This banner's own rule for when it has to wait, for example during a fight. As long as the rule returns true,
    /// the banner is invisible.
    /// </summary>
    public Func<bool>? IsInTheWay { get; set; }
    public bool IsHeldBack => IsInTheWay?.Invoke() == true;

    /// <summary>Whether the banner is shown, or waits for another one to go.</summary>
    public bool IsShownOrWaits => Object.Active || Turns?.IsWaiting(this) == true;

    /// <summary>Whether the banner is on the screen, and hasn't faded for a scene.</summary>
    public bool IsSeen => Object.Active && _presence > 0.5f;

    private BannerTurns? Turns => Object.Parent?.Find<BannerTurns>();
    private float Now => _isOnRealTime ? Clock.RealNow : Clock.Now;
    private float Passed => _isOnRealTime ? Clock.RealDelta : Clock.Delta;

    /// <summary>
    /// Whether the banner has to fade for something else. Banners on real time, such as the name of a place, fade for a
    /// conversation, but not for other scenes.
    /// </summary>
    private bool MakesRoom =>
        Registry.Hud is { } hud && ((_isOnRealTime ? hud.isPlayingStory : hud.IsSceneOn) || IsHeldBack);

    public void Show(float seconds, bool onRealTime = false)
    {
        if (Turns?.Admit(this, seconds, onRealTime) == false)
            return;
        _isOnRealTime = onRealTime;
        (_endsAt, _seenSeconds, _hiddenSeconds, _wholeSeconds) = (Now + seconds, 0, 0, seconds);
        if (!Object.Active)
            _presence = MakesRoom ? 0 : 1;
        var (motions, widget) = (World.Interface.Motions, Object.Get<Widget>());
        if (Object.Active)
            motions.ShowNews(widget);
        else
            motions.Open(widget);
        Object.Active = true;
    }

    /// <summary>Makes room for another banner as soon as this one has been visible for some seconds.</summary>
    public void GoOnceSeenFor(float seconds)
    {
        if (_seenSeconds >= seconds)
            _endsAt = Math.Min(_endsAt, Now + FadeSeconds);
    }

    /// <summary>Hides the banner while it is invisible anyway, so that another one can be shown.</summary>
    /// <returns>How the banner has to be shown later; null when it was already read.</returns>
    public (float Seconds, bool OnRealTime)? StepBack()
    {
        Object.Active = false;
        return _seenSeconds < SecondsToRead ? (_wholeSeconds, _isOnRealTime) : null;
    }

    protected override void Update()
    {
        bool isTold = MakesRoom;
        _presence = Math.Clamp(_presence + (isTold ? -1 : 1) * Clock.RealDelta / FadeSeconds, 0, 1);
        if (isTold || (!_isOnRealTime && Registry.Hud is { IsAsideForWindow: true }))
        {
            _hiddenSeconds += Clock.RealDelta;
            bool isStale = _seenSeconds >= SecondsToRead && _hiddenSeconds >= SecondsUntilStale;
            _endsAt = isStale ? Now : Now + Math.Min(_endsAt + Passed - Now, MostSecondsAfterWindow);
        }
        else
            _seenSeconds += Passed;
        float left = _endsAt - Now;
        Object.Get<Widget>().Alpha = Math.Clamp(left / FadeSeconds, 0, 1) * _presence;
        Object.Active = left > 0;
        Turns?.GoOn(this);
    }
}
