namespace EmberWilds.Rehearsal;

/// <summary>
/// Tells whether a finger can reach a widget. A "key" here is a button on the screen. Places are in units of the
/// interface.
/// </summary>
public static class Reach
{
    /// <summary>Returns why a touch on the middle of a button wouldn't press it, such as "is hidden"; null if it would.</summary>
    public static string? Obstacle(SceneObject key)
    {
        if (!key.ActiveInHierarchy)
            return $"is hidden, by \"{Upwards(key).LastOrDefault(o => !o.Active)?.Name ?? "its end"}\"";
        if (Opacity(key) <= 0)
            return "is transparent";
        if (key.Find<TouchArea>() is not { Enabled: true, Touchable: true })
            return "takes no touches";
        if (IsScrolledAway(key))
            return "is scrolled out of sight";
        if (!Screen(key.World).Contains(Middle(key)))
            return "lies off the screen";
        var met = key.World.Interface.Touches.TopmostAt(Middle(key));
        return met == key ? null : $"is covered by \"{met?.Path ?? "nothing that can be touched"}\"";
    }

    /// <summary>Returns the area of the whole screen.</summary>
    public static Box Screen(World world) => world.Interface.Root.Get<Widget>().Area;

    /// <summary>Returns the area of an object. Without a widget it is the area of its shown children.</summary>
    public static Box BoxOf(SceneObject o)
    {
        if (o.Find<Widget>() is { } widget)
            return widget.Area.Through(o.ToWorld);
        var below = o.Children.Where(child => child.Active).Select(BoxOf);
        return below.DefaultIfEmpty(new Box(o.Position, o.Position)).Aggregate((a, b) => a.Join(b));
    }

    /// <summary>Returns the area in which a touch presses the button. It can be larger than the button's picture.</summary>
    public static Box TouchBoxOf(SceneObject key)
    {
        if (key.Find<Widget>() is not { } widget || key.Find<TouchArea>() is not { } touch)
            return BoxOf(key);
        return widget
            .Area.Grow(Vector2.Max(default, (touch.LeastSize - widget.Area.Size) / 2))
            .Through(key.ToWorld);
    }

    public static Vector2 Middle(SceneObject o) => BoxOf(o).Middle;

    /// <summary>Whether the object is in a list that doesn't show its middle now.</summary>
    public static bool IsScrolledAway(SceneObject o) =>
        Upwards(o).Skip(1).Any(above => above.Find<ScrollView>() != null && !BoxOf(above).Contains(Middle(o)));

    /// <summary>
    /// Returns the opacity that the object gets from its parents. The object itself doesn't count, since a button may
    /// have no picture of its own.
    /// </summary>
    public static float Opacity(SceneObject o) =>
        Upwards(o).Skip(1).Aggregate(1f, (alpha, above) => alpha * (above.Find<Widget>()?.Alpha ?? 1));

    /// <summary>Whether the widget is shown and not transparent, wherever it is.</summary>
    public static bool IsSeen(Widget widget) =>
        widget is { Enabled: true, Alpha: > 0, Object.ActiveInHierarchy: true } && Opacity(widget.Object) > 0;

    /// <summary>Returns the object itself and then its parents.</summary>
    public static IEnumerable<SceneObject> Upwards(SceneObject o)
    {
        for (var at = o; at != null; at = at.Parent)
            yield return at;
    }

    /// <summary>Returns the foremost window: the panel in front that darkens everything behind it. Null if none is shown.</summary>
    public static SceneObject? FrontWindow(SceneObject top) =>
        Front.Shown<Panel>(top).Where(panel => panel.VeilDarkness > 0).MaxBy(panel => panel.Depth)?.Object;
}
