namespace EmberWilds.SpaceShooter;

/// <summary>The icon of a spare life. When the life is used up, it blinks away.</summary>
public sealed class Lives : Component
{
    private const float BlinkingSeconds = 1;

    /// <summary>Whether the icon is at rest.</summary>
    public bool aux = true;

    /// <summary>Seconds for which a blink hides the icon.</summary>
    public float ratio = 0.01f;

    /// <inheritdoc cref="ratio"/>
    public ref float BlinkSeconds => ref ratio;

    /// <summary>Only scripts set this. While it is false, each blink plans the icon's end again, which does no harm.</summary>
    public bool dest;
    public Widget? render;

    /// <summary>Whether the icon has gone, so that a blink that isn't over doesn't bring it back.</summary>
    private bool _isGone;

    /// <summary>The number of restarts. What was planned before the last one is ignored.</summary>
    private int _restarts;

    protected override void Start() => render = Object.Get<Widget>();

    /// <summary>Lets the icon blink away, since its life is used up.</summary>
    public void go() => aux = false;

    protected override void Update()
    {
        if (aux || render == null)
            return;
        if (!dest)
            AfterUnlessRestarted(BlinkingSeconds, onDestroy);
        aux = true;
        render.Alpha = 0;
        AfterUnlessRestarted(BlinkSeconds, off);
    }

    private void AfterUnlessRestarted(float seconds, Action call)
    {
        int restarts = _restarts;
        After(
            seconds,
            () =>
            {
                if (restarts == _restarts)
                    call();
            }
        );
    }

    /// <summary>Ends a blink: the icon is visible again.</summary>
    public void off()
    {
        if (_isGone)
            return;
        render!.Alpha = 1;
        aux = false;
    }

    public void onDestroy()
    {
        _isGone = aux = true;
        render!.Alpha = 0;
    }

    /// <summary>Shows the icon again, since its life is back.</summary>
    public void ReStart()
    {
        _restarts++;
        _isGone = false;
        aux = true;
        render!.Alpha = 1;
    }
}
