/*
 * Blinks a life's icon after go is called, and hides it once BlinkingSeconds have passed. Update
 * hides the icon and plans off, which shows it again and asks Update for the next blink. ReStart
 * brings the icon back for a new run.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The icon of a spare life.</summary>
public sealed class Lives : Component
{
    private const float BlinkingSeconds = 1;

    /// <summary>
    /// True means that Update has nothing to do; false asks it for one blink.
    /// </summary>
    public bool aux = true;
    public float ratio = 0.01f;

    public ref float BlinkSeconds => ref ratio;

    public bool dest;
    public Widget? render;

    private bool _isGone;

    /// <summary>Counts the restarts, so that everything that was planned before the last one is ignored.</summary>
    private int _restarts;

    protected override void Start() => render = Object.Get<Widget>();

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
        // The call keeps the count of its own time. Planned at 0 and due after a ReStart has made
        // it 1, it does nothing.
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

    public void off()
    {
        // An off planned just before onDestroy can come after it and would show the lost life
        // again.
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

    public void ReStart()
    {
        _restarts++;
        _isGone = false;
        aux = true;
        render!.Alpha = 1;
    }
}
