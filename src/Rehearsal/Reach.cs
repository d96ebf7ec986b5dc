namespace EmberWilds.Rehearsal;

/// <summary>
/// Tells whether a finger can reach a widget. A "key" here is a button on the screen, and places are in units of the
/// interface.
/// </summary>
public static class Reach
{
    /// <summary>Returns why a touch on the button's middle wouldn't press it; null if it would.</summary>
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

    public static Box Screen(World world) => world.Interface.Root.Get<Widget>().Area;

    public static Box BoxOf(SceneObject o)
    {
        if (o.Find<Widget>() is { } widget)
            return widget.Area.Through(o.ToWorld);
        var below = o.Children.Where(child => child.Active).Select(BoxOf);
        return below.DefaultIfEmpty(new Box(o.Position, o.Position)).Aggregate((a, b) => a.Join(b));
    }

    /// <summary>Can be larger than the button's picture.</summary>
    public static Box TouchBoxOf(SceneObject key)
    {
        if (key.Find<Widget>() is not { } widget || key.Find<TouchArea>() is not { } touch)
            return BoxOf(key);
        return widget
            .Area.Grow(Vector2.Max(default, (touch.LeastSize - widget.Area.Size) / 2))
            .Through(key.ToWorld);
    }

    public static Vector2 Middle(SceneObject o) => BoxOf(o).Middle;

    public static bool IsScrolledAway(SceneObject o) =>
        Upwards(o).Skip(1).Any(above => above.Find<ScrollView>() != null && !BoxOf(above).Contains(Middle(o)));

    /// <summary>How much the objects around this one let it show: their opacities, multiplied.</summary>
    public static float Opacity(SceneObject o) =>
        Upwards(o).Skip(1).Aggregate(1f, (alpha, above) => alpha * (above.Find<Widget>()?.Alpha ?? 1));

    public static bool IsSeen(Widget widget) =>
        widget is { Enabled: true, Alpha: > 0, Object.ActiveInHierarchy: true } && Opacity(widget.Object) > 0;

    public static IEnumerable<SceneObject> Upwards(SceneObject o)
    {
        for (var at = o; at != null; at = at.Parent)
            yield return at;
    }

    /// <summary>Null if no panel darkens what lies behind it.</summary>
    public static SceneObject? FrontWindow(SceneObject top) =>
        Front.Shown<Panel>(top).Where(panel => panel.VeilDarkness > 0).MaxBy(panel => panel.Depth)?.Object;
}
