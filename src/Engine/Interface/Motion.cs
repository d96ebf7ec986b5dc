namespace Engine;

/// <summary>A passing change of how a widget and all below it look: moved, scaled, faded.</summary>
internal readonly record struct Motion(Vector2 Shift, float Zoom, float Alpha)
{
    public static readonly Motion None = new(default, 1, 1);

    public static Motion Lerp(Motion a, Motion b, float t) =>
        new(Vector2.Lerp(a.Shift, b.Shift, t), a.Zoom + (b.Zoom - a.Zoom) * t, a.Alpha + (b.Alpha - a.Alpha) * Math.Clamp(t, 0, 1));
}

/// <summary>The small motions that every window shares. They run on real time and touch no object.</summary>
public sealed class Motions(Clock clock)
{
    private struct Running
    {
        public Widget Widget;
        public Motion From, To;
        public float Delay, Seconds, At;
        public Ease Ease;
    }

    private readonly List<Running> _running = [];

    /// <summary>A window comes up: it grows a little past its size and back.</summary>
    public void Open(Widget window) => Play(window, new(default, 0.94f, 0), Motion.None, 0.16f, Ease.OutBack);

    /// <summary>A row of a list follows its window.</summary>
    public void Follow(Widget row, int index) => Play(row, new(new(0, -8), 1, 0), Motion.None, 0.12f, Ease.OutQuad, 0.06f + 0.03f * index);

    public void Press(Widget key) => Play(key, key.Motion, new(default, 0.97f, 1), 0.05f, Ease.OutQuad);
    public void Release(Widget key) => Play(key, key.Motion, Motion.None, 0.12f, Ease.OutBack);

    /// <summary>New content slides in behind a tab.</summary>
    public void Turn(Widget content) => Play(content, new(new(8, 0), 1, 0), Motion.None, 0.12f, Ease.OutQuad);

    /// <summary>Something was won: it pops up and settles.</summary>
    public void Gain(Widget slot)
    {
        Play(slot, new(default, 0, 1), new(default, 1.15f, 1), 0.15f, Ease.OutQuad);
        Add(slot, new(default, 1.15f, 1), Motion.None, 0.1f, Ease.InOutQuad, 0.15f);
    }

    private void Play(Widget widget, Motion from, Motion to, float seconds, Ease ease, float delay = 0)
    {
        _running.RemoveAll(r => r.Widget == widget);
        widget.Motion = from;
        Add(widget, from, to, seconds, ease, delay);
    }

    private void Add(Widget widget, Motion from, Motion to, float seconds, Ease ease, float delay) =>
        _running.Add(new() { Widget = widget, From = from, To = to, Seconds = seconds, Ease = ease, Delay = delay });

    internal void Frame()
    {
        for (int i = _running.Count - 1; i >= 0; i--)
        {
            var r = _running[i];
            r.At += clock.RealDelta;
            float t = Math.Clamp((r.At - r.Delay) / r.Seconds, 0, 1);
            if (r.At >= r.Delay) r.Widget.Motion = Motion.Lerp(r.From, r.To, Easing.Apply(r.Ease, t));
            if (t >= 1) _running.RemoveAt(i);
            else _running[i] = r;
        }
    }
}
