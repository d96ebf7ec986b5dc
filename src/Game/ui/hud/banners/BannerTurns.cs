/*
 * A banner asks Admit before it shows itself, and is queued if another one is up or it is held
 * back. The banner on show calls GoOn from its update, which only clears the way; the next one
 * comes when ShowNext is called.
 */
namespace EmberWilds;

/// <summary>Shows the large banners one after the other.</summary>
public sealed class BannerTurns : Component
{
    /// <summary>How many seconds a banner stays at least, even if another one waits.</summary>
    private const float LeastSeconds = 2.4f;

    private readonly List<(Banner Banner, float Seconds, bool OnRealTime)> _waiting = [];
    private Banner? _shown;

    public bool IsShowing => _shown is { Object.Active: true };

    public bool IsWaiting(Banner banner) => _waiting.Exists(next => next.Banner == banner);

    public void Forget(Banner banner) => _waiting.RemoveAll(next => next.Banner == banner);

    /// <returns>Whether the banner may be shown now.</returns>
    public bool Admit(Banner banner, float seconds, bool onRealTime)
    {
        // Asking again replaces the old entry, so a banner waits only once, with its latest time.
        Forget(banner);
        bool isFree = IsShowing ? _shown == banner : !banner.IsHeldBack;
        if (isFree)
            _shown = banner;
        else
            _waiting.Add((banner, seconds, onRealTime));
        return isFree;
    }

    public void GoOn(Banner shown)
    {
        // Without a waiting banner that could be shown at once, the present one keeps its full
        // time.
        if (!_waiting.Exists(static next => !next.Banner.IsHeldBack))
            return;
        if (!shown.IsHeldBack)
            shown.GoOnceSeenFor(LeastSeconds);
        else if (shown.StepBack() is { } turn)
            _waiting.Add((shown, turn.Seconds, turn.OnRealTime));
    }

    public void ShowNext()
    {
        if (IsShowing)
            return;
        int next = _waiting.FindIndex(static next => !next.Banner.IsHeldBack);
        // Show comes back through Admit, which takes the entry out of the queue.
        if (next >= 0)
            _waiting[next].Banner.Show(_waiting[next].Seconds, _waiting[next].OnRealTime);
    }
}
