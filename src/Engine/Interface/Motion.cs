/*
 * Plays short changes of look on widgets by writing to Widget.Motion. The public methods pick a
 * start, an end, a duration and an ease, and pass them to Play, which drops whatever ran on that
 * widget and sets the start at once. Frame then advances each entry by real time, writes the
 * blended look and removes entries that are done. The last look stays on the widget until another
 * movement or Stop changes it.
 */
namespace Engine;

/// <summary>A temporary change of how a widget and everything below it look: moved, scaled, faded or brighter.</summary>
internal readonly record struct Motion(Vector2 Shift, float Zoom, float Alpha, float Flash = 0)
{
    /// <summary>
    /// Not the same as default, whose zoom and alpha of 0 would make the widget vanish.
    /// </summary>
    public static readonly Motion None = new(Shift: default, Zoom: 1, Alpha: 1);

    /// <param name="fade">The same as <paramref name="t"/>, but for the alpha.</param>
    public static Motion Lerp(Motion a, Motion b, float t, float fade) =>
        new(
            Vector2.Lerp(a.Shift, b.Shift, t),
            a.Zoom + (b.Zoom - a.Zoom) * t,
            a.Alpha + (b.Alpha - a.Alpha) * fade,
            a.Flash + (b.Flash - a.Flash) * Math.Clamp(t, 0, 1)
        );
}

/// <summary>The small movements that all windows share.</summary>
public sealed class Motions(World world)
{
    private struct Running
    {
        public Widget Widget;
        public Motion From,
            To;
        public float Delay,
            Seconds,
            At;
        public Ease Ease;
    }

    private readonly List<Running> _running = [];

    public void Open(Widget window, float fromAlpha = 0, float delay = 0) =>
        Play(
            window,
            new(Shift: default, Zoom: 0.94f, fromAlpha),
            Motion.None,
            seconds: 0.16f,
            Ease.OutBack,
            delay
        );

    public void Appear(Widget widget, float fromAlpha) =>
        Play(widget, new(Shift: default, Zoom: 1, fromAlpha), Motion.None, seconds: 0.12f, Ease.OutQuad);

    /// <summary>
    /// Each row starts 0.03 seconds after the one before: index 3 waits 0.06 + 0.09 = 0.15 seconds,
    /// invisible until then.
    /// </summary>
    public void FollowWindow(Widget row, int index) =>
        Play(
            row,
            new(new(0, -8), Zoom: 1, Alpha: 0),
            Motion.None,
            seconds: 0.12f,
            Ease.OutQuad,
            delay: 0.06f + 0.03f * index
        );

    /// <summary>
    /// Starts from the present shift, so that a slide which interrupts another does not jump: with
    /// 4 left to go and 20 back, it starts at 24.
    /// </summary>
    internal void Slide(Widget widget, Vector2 back)
    {
        if (back != Vector2.Zero)
            Play(
                widget,
                widget.Motion with
                {
                    Shift = widget.Motion.Shift + back,
                },
                Motion.None,
                seconds: 0.16f,
                Ease.OutQuad
            );
    }

    public void ShowNews(Widget widget) =>
        Play(
            widget,
            new(Shift: default, Zoom: 1.06f, Alpha: 1, Flash: 0.5f),
            Motion.None,
            seconds: 0.2f,
            Ease.OutQuad
        );

    /// <summary>
    /// The key stays at 0.97 after the 0.05 seconds, until Release starts from whatever look it has
    /// by then.
    /// </summary>
    public void Press(Widget key) =>
        Play(key, key.Motion, new(Shift: default, Zoom: 0.97f, Alpha: 1), seconds: 0.05f, Ease.OutQuad);

    public void Release(Widget key) => Play(key, key.Motion, Motion.None, seconds: 0.12f, Ease.OutBack);

    /// <summary>The content is never quite invisible.</summary>
    public void SlideInContent(Widget content) =>
        Play(content, new(new(8, 0), Zoom: 1, Alpha: 0.4f), Motion.None, seconds: 0.12f, Ease.OutQuad);

    public void ShowGain(Widget slot, float delay = 0)
    {
        const float PopSeconds = 0.15f;
        // A slot already on show swells from its normal size; one that is delayed or not shown
        // grows from nothing.
        bool isThere = delay == 0 && world.Interface.Shows(slot);
        Play(
            slot,
            new(Shift: default, Zoom: isThere ? 1 : 0, Alpha: 1, Flash: 1),
            new(Shift: default, Zoom: 1.15f, Alpha: 1, Flash: 0.6f),
            PopSeconds,
            Ease.OutQuad,
            delay
        );
        // Must follow Play, which would remove it. It waits until the first stage ends and starts
        // with the same look, so the join is not seen.
        Add(
            slot,
            new(Shift: default, Zoom: 1.15f, Alpha: 1, Flash: 0.6f),
            Motion.None,
            seconds: 0.1f,
            Ease.InOutQuad,
            delay + PopSeconds
        );
    }

    public void Stop(Widget widget)
    {
        // Goes backwards, because RemoveAt moves the later entries down.
        for (int i = _running.Count - 1; i >= 0; i--)
            if (_running[i].Widget == widget)
                _running.RemoveAt(i);
        widget.Motion = Motion.None;
    }

    /// <summary>
    /// Callers that start from widget.Motion have it read before this call, so the reset in Stop
    /// does not lose it. Setting the start here also holds it during a delay.
    /// </summary>
    private void Play(Widget widget, Motion from, Motion to, float seconds, Ease ease, float delay = 0)
    {
        Stop(widget);
        widget.Motion = from;
        Add(widget, from, to, seconds, ease, delay);
    }

    private void Add(Widget widget, Motion from, Motion to, float seconds, Ease ease, float delay) =>
        _running.Add(
            new()
            {
                Widget = widget,
                From = from,
                To = to,
                Seconds = seconds,
                Ease = ease,
                Delay = delay,
            }
        );

    internal void Frame()
    {
        // Entries that go on are moved to the front in place; kept never passes i, so no unread
        // entry is overwritten.
        int kept = 0;
        for (int i = 0; i < _running.Count; i++)
        {
            // A copy of the struct: the advanced time lasts only because the copy is written back
            // below.
            var r = _running[i];
            r.At += world.Clock.RealDelta;
            // With a delay of 0.06 and 0.12 seconds to run, At = 0.12 gives 0.5. During the delay
            // the clamp holds it at 0, which keeps the entry alive.
            float t = Math.Clamp((r.At - r.Delay) / r.Seconds, 0, 1);
            // A waiting entry must not write, or the second stage of ShowGain would cover the
            // first. Alpha has an ease of its own, as OutBack usually runs past 1.
            if (r.At >= r.Delay)
                r.Widget.Motion = Motion.Lerp(
                    r.From,
                    r.To,
                    Easing.Apply(r.Ease, t),
                    Easing.Apply(Ease.OutSine, t)
                );
            // Tested after the write, so that the end look is reached exactly before the entry
            // goes.
            if (t < 1)
                _running[kept++] = r;
        }
        _running.RemoveRange(kept, _running.Count - kept);
    }
}
