/*
 * Applies the attributes that all kinds of elements share, after the element's own widget was
 * made. Dress sets place, look and turn directly, and leaves depth to Lift and touch to Touch. A
 * button is attached only where an attribute needs one and none is there yet.
 */
namespace Engine;

internal static partial class Widgets
{
    public static void Dress(Widget widget, LayoutElement words)
    {
        var o = widget.Object;
        widget.Place = PlacementWords.Read(words);
        // Holds for labels and columns that lie directly in a vertical scroll view.
        if (widget is Label or Flow { Vertical: true } && o.Parent?.Find<ScrollView>() is { Vertical: true })
            widget.Place = PlacementWords.FromTheStart(widget.Place);
        if (widget is not Label && words["tint"] != null)
            widget.Tint = words.Colour("tint", Colour.White);
        if (words.Yes("clip"))
            widget.Clips = true;
        if (words.Number("alpha") is { } alpha)
            widget.Alpha = alpha;
        if (words.Pair("scale") is { } scale)
            o.LocalScale = scale;
        // The sign is turned around: turn="90" gives an angle of -90.
        o.LocalAngle = -words.Number("turn", otherwise: 0);
        Lift(widget, words);
        if (words.Yes("fades"))
            Attach(o, new Fades());
        if (words["touch"] is { } touch)
            Touch(o, touch, words);
        if (words["key"] is { } keys)
            ButtonOf(o).Keys = KeyNames.Read(keys) ?? throw words.Fault("key", "is no key");
        if (words.Number("spin") is { } speed)
            Attach(o, TweenWords.Spin(speed));
    }

    private static Button ButtonOf(SceneObject o) => o.Find<Button>() ?? Attach(o, new Button());

    /// <summary>
    /// Gives the widget a panel of its own if it is a window with a depth, if it has a veil, or if its depth begins with
    /// a plus.
    /// </summary>
    private static void Lift(Widget widget, LayoutElement words)
    {
        string? written = words["depth"];
        int depth = (int)words.Number("depth", otherwise: 0);
        bool isRelative = written?[0] == '+';
        bool hasVeil = words["veil"] != null;
        if (!isRelative && !hasVeil && (written == null || words.Element != "Window"))
        {
            widget.Depth = depth;
            return;
        }
        // A depth with a plus counts from the nearest panel above: +5 under a panel of depth 10
        // gives 15. A veil without a written depth takes that panel's depth itself.
        if (isRelative || written == null)
            depth += widget.Object.Parent?.FindInParents<Panel>()?.Depth ?? 0;
        Attach(
            widget.Object,
            new Panel
            {
                Depth = depth,
                VeilDarkness = words.Number("veil", otherwise: 0),
                Pops = words.Yes("pops"),
                ManyFingers = words.Yes("manyfingers"),
            }
        );
    }

    /// <summary>
    /// The value yes only makes sure that there is a touch area. Numbers also set its least size,
    /// and a single 40 means 40 40.
    /// </summary>
    private static void Touch(SceneObject o, string touch, LayoutElement words)
    {
        var area = o.Find<TouchArea>() ?? Attach(o, new Button());
        if (touch == "no")
            area.Touchable = false;
        else if (touch != "yes")
            area.LeastSize = words.Pair("touch")!.Value;
    }
}
