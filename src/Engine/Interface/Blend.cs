namespace Engine;

/// <summary>Fades out former pictures over the new ones.</summary>
internal sealed class Blend
{
    private const float Seconds = 0.12f;

    private readonly Dictionary<Widget, Widget> _formers = [];
    private float _left;
    private bool _hasJustBegun;

    /// <summary>Notes the pictures that are shown now. Only the first call in a frame counts.</summary>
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

    /// <summary>Returns a widget's former picture and how solid it still is; null when the widget shows the same picture as before.</summary>
    public (Widget Still, float Left)? Before(Widget widget) =>
        _formers.TryGetValue(widget, out var still) && still.ShownPicture != widget.ShownPicture
            ? (still, _left * _left)
            : null;
}
