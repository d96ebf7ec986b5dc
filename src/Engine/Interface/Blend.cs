namespace Engine;

/// <summary>
/// The pictures of one moment, which fade over those that take their places: half a window changes with a blink
/// when another row of its list is chosen. Texts change at once, since two of them over each other can't be read.
/// </summary>
internal sealed class Blend
{
    private const float Seconds = 0.12f;

    private readonly Dictionary<Widget, Widget> _formers = [];
    private float _left;
    private bool _hasJustBegun;

    /// <summary>The first call in a frame counts: later ones would find some pictures changed.</summary>
    public void Begin(ReadOnlySpan<WidgetList.Entry> shown, float frameSeconds)
    {
        if (_hasJustBegun)
            return;
        _formers.Clear();
        _left = 1;
        Frame(frameSeconds);
        _hasJustBegun = true;
        foreach (ref readonly var entry in shown)
            if (entry is { Widget: { ShownPicture.Length: > 0 } widget, IsFadingOut: false })
                _formers[widget] = widget.FrozenCopy();
    }

    /// <summary>All below it fades by itself.</summary>
    public void Forget(SceneObject top)
    {
        foreach (var widget in _formers.Keys)
            if (widget.Object.IsWithin(top))
                _formers.Remove(widget);
    }

    public void Frame(float seconds)
    {
        _hasJustBegun = false;
        _left -= seconds / Seconds;
        if (_left <= 0)
            _formers.Clear();
    }

    /// <summary>What the widget showed before, and how much of it is left; null when it still shows the same.</summary>
    public (Widget Still, float Left)? Before(Widget widget) =>
        _formers.TryGetValue(widget, out var still) && still.ShownPicture != widget.ShownPicture
            ? (still, _left * _left)
            : null;
}
