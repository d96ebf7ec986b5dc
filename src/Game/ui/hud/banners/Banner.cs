namespace EmberWilds;

/// <summary>Pops up, stays for a while and goes. Shown anew, it stays anew. One on the game's time waits while a window or a film hides it.</summary>
public sealed class Banner : Component
{
    private const float FadeSeconds = 0.4f,
        MostSecondsAfterWindow = 4;

    private float _endsAt,
        _seenSeconds;
    private bool _isOnRealTime;

    /// <summary>Also while it waits for another one to go.</summary>
    public bool IsShown => Object.Active || Turns?.IsWaiting(this) == true;
    private BannerTurns? Turns => Object.Parent?.Find<BannerTurns>();
    private float Now => _isOnRealTime ? Clock.RealNow : Clock.Now;

    public void Show(float seconds, bool onRealTime = false)
    {
        if (Turns?.Admit(this, seconds, onRealTime) == false)
            return;
        _isOnRealTime = onRealTime;
        (_endsAt, _seenSeconds) = (Now + seconds, 0);
        var (motions, widget) = (World.Interface.Motions, Object.Get<Widget>());
        if (Object.Active)
            motions.Renew(widget);
        else
            motions.Open(widget);
        Object.Active = true;
    }

    /// <summary>Makes room for another one, as soon as it has been seen for so long.</summary>
    public void GoAfter(float seconds)
    {
        if (_seenSeconds >= seconds)
            _endsAt = Math.Min(_endsAt, Now + FadeSeconds);
    }

    protected override void Update()
    {
        if (!_isOnRealTime && Registry.vGameingUIRoot is { isOpenAnyWindow: true } or { IsInFilm: true })
            _endsAt = Now + Math.Min(_endsAt + Clock.Delta - Now, MostSecondsAfterWindow);
        else
            _seenSeconds += _isOnRealTime ? Clock.RealDelta : Clock.Delta;
        float left = _endsAt - Now;
        Object.Get<Widget>().Alpha = Math.Clamp(left / FadeSeconds, 0, 1);
        Object.Active = left > 0;
        Turns?.GoOn(this);
    }
}
