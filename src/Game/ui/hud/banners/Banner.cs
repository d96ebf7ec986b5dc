namespace EmberWilds;

/// <summary>Pops up, stays for a while and goes. Shown anew, it stays anew. One on the game's time waits while a window hides it.</summary>
public sealed class Banner : Component
{
    private const float FadeSeconds = 0.4f,
        MostSecondsAfterWindow = 4;

    private float _endsAt;
    private bool _isOnRealTime;

    public bool IsShown => Object.Active;
    private float Now => _isOnRealTime ? Clock.RealNow : Clock.Now;

    public void Show(float seconds, bool onRealTime = false)
    {
        _isOnRealTime = onRealTime;
        _endsAt = Now + seconds;
        var (motions, widget) = (World.Interface.Motions, Object.Get<Widget>());
        if (IsShown)
            motions.Renew(widget);
        else
            motions.Open(widget);
        Object.Active = true;
    }

    protected override void Update()
    {
        if (!_isOnRealTime && MyGameGolbal.vGameingUIRoot is { isOpenAnyWindow: true })
            _endsAt = Now + Math.Min(_endsAt + Clock.Delta - Now, MostSecondsAfterWindow);
        float left = _endsAt - Now;
        Object.Get<Widget>().Alpha = Math.Clamp(left / FadeSeconds, 0, 1);
        Object.Active = left > 0;
    }
}
