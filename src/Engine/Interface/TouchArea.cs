namespace Engine;

/// <summary>
/// Makes a widget feel fingers and the mouse. The area is at least as large as <see cref="LeastSize"/>. An object
/// without a widget feels touches of its children's widgets.
/// </summary>
public abstract class TouchArea : Component
{
    public bool Touchable { get; set; } = true;

    /// <summary>In the widget's units.</summary>
    public Vector2 LeastSize { get; set; } = new(40);

    public Finger? Finger { get; internal set; }

    internal virtual bool ShowsHand => false;

    internal Box Box =>
        Object.Find<Widget>() is { } widget
            ? widget.Area.Through(Object.ToWorld)
            : new Box(Object.Position, Object.Position).Grow(LeastSize / 2);

    internal virtual bool Meets(Vector2 at)
    {
        var local = Object.ToLocal(at);
        if (Object.Find<Widget>() is not { } widget)
            return Object.Children.Any(c => c.Find<Widget>() is { } w && w.Area.Contains(c.ToLocal(at)));
        var area = widget.Area;
        return area.Grow(Vector2.Max(default, (LeastSize - area.Size) / 2)).Contains(local);
    }

    /// <summary>Whether a drag along this axis belongs to the area itself, not to a scroll view around it.</summary>
    internal virtual bool KeepsDrag(bool vertical) => false;

    /// <summary>The point is in layout units, as in the methods below.</summary>
    internal virtual void Down(Vector2 at) { }

    internal virtual void Moved(Vector2 at) { }

    /// <summary>Called when the finger is lifted, or no longer belongs to the area.</summary>
    internal virtual void Up(Vector2 at, bool isInside) { }

    protected void Run(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error($"touch of \"{Object.Path}\"", error);
        }
    }

    protected internal override void OnDisable()
    {
        if (Finger != null)
            World.Interface.Touches.Cancel(this);
    }
}
