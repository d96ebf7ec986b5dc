/*
 * Show starts a banner or restarts it, unless a BannerTurns on the parent puts it in the queue
 * instead. From then on Update moves _endsAt and _presence, derives the opacity from both and
 * switches the object off when no time is left. At the end of each update the banner reports to
 * BannerTurns, which may shorten it or make it step back.
 */
namespace EmberWilds;

/// <summary>A text that pops up, stays for a while and goes.</summary>
public sealed class Banner : Component
{
    private const float FadeSeconds = 0.4f,
        MostSecondsAfterWindow = 4,
        SecondsToRead = 2;

    private float _endsAt,
        _seenSeconds,
        _hiddenSeconds;
    private bool _isOnRealTime,
        _isFresh;
    private float _wholeSeconds;

    private float _presence = 1;

    /// <summary>This banner's own rule for when it has to wait, for example during a fight.</summary>
    public Func<bool>? IsInTheWay { get; set; }
    public bool IsHeldBack => IsInTheWay?.Invoke() == true;

    public bool IsShownOrWaits => Object.Active || Turns?.IsWaiting(this) == true;

    public bool IsSeen => Object.Active && _presence > 0.5f;

    private BannerTurns? Turns => Object.Parent?.Find<BannerTurns>();
    private float Now => _isOnRealTime ? Clock.RealNow : Clock.Now;
    private float Passed => _isOnRealTime ? Clock.RealDelta : Clock.Delta;

    /// <summary>
    /// A banner on real time makes room for a story only, the others for any scene; both obey
    /// IsInTheWay.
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
            (_presence, _isFresh) = (0, true);
        var (motions, widget) = (World.Interface.Motions, Object.Get<Widget>());
        if (Object.Active)
            motions.ShowNews(widget);
        else
            motions.Open(widget);
        Object.Active = true;
    }

    public void GoOnceSeenFor(float seconds)
    {
        // Leaves just the time to fade out. Min keeps a banner that ends sooner from being
        // prolonged.
        if (_seenSeconds >= seconds)
            _endsAt = Math.Min(_endsAt, Now + FadeSeconds);
    }

    public (float Seconds, bool OnRealTime)? StepBack()
    {
        Object.Active = false;
        // A banner seen for less than 2 seconds asks for another turn of full length; otherwise
        // null lets it go for good.
        return _seenSeconds < SecondsToRead ? (_wholeSeconds, _isOnRealTime) : null;
    }

    protected override void Update()
    {
        bool isTold = MakesRoom;
        if (_isFresh && !isTold)
            _presence = 1; // a scene may have begun since Show, and the banner must not flash up before it
        _isFresh = false;
        _presence = Math.Clamp(_presence + (isTold ? -1 : 1) * Clock.RealDelta / FadeSeconds, 0, 1);
        // An open window stops the time too, but only a scene or IsInTheWay lowers _presence.
        if (isTold || (!_isOnRealTime && Registry.Hud is { IsAsideForWindow: true }))
        {
            _hiddenSeconds += Clock.RealDelta;
            bool isDone = _seenSeconds >= SecondsToRead && _hiddenSeconds >= FadeSeconds; // nobody needs to read it twice
            // Adding Passed cancels the clock's step, so the time left stands still, cut to 4
            // seconds: with 6 left when a scene begins, 4 remain after it.
            _endsAt = isDone ? Now : Now + Math.Min(_endsAt + Passed - Now, MostSecondsAfterWindow);
        }
        else
            _seenSeconds += Passed;
        float left = _endsAt - Now;
        Object.Get<Widget>().Alpha = Math.Clamp(left / FadeSeconds, 0, 1) * _presence;
        Object.Active = left > 0;
        Turns?.GoOn(this);
    }
}
