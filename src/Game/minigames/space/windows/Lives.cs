namespace EmberWilds.SpaceShooter;

/// <summary>The icon of a spare life. When the life is used up, it blinks away.</summary>
public sealed class Lives : Component
{
    private const float BlinkingSeconds = 1;

    /// <summary>At rest.</summary>
    public bool aux = true;

    /// <summary>Seconds for which a blink hides the icon.</summary>
    public float ratio = 0.01f;

    /// <inheritdoc cref="ratio"/>
    public ref float BlinkSeconds => ref ratio;

    /// <summary>It blinks on and on.</summary>
    public bool dest;
    public Widget? render;

    /// <summary>A blink that is still on its way must not bring the icon back.</summary>
    private bool _isGone;

    /// <summary>Rises when all begins anew: what was planned before must not come any more.</summary>
    private int _restarts;

    protected override void Start() => render = Object.Get<Widget>();

    /// <summary>The life is used up.</summary>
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

    /// <summary>The blink is over, and the icon is seen again.</summary>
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

    /// <summary>The life is there again.</summary>
    public void ReStart()
    {
        _restarts++;
        _isGone = false;
        aux = true;
        render!.Alpha = 1;
    }
}
