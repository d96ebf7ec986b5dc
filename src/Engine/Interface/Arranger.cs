/*
 * Gives widgets their sizes and positions from the top down, since a child's place depends on the
 * room of its parent. Arrange starts from one widget: Put places it within a room, while Line sets
 * the children of a Flow one after another. Both go on to the children through Inside. Sizes that
 * the layout leaves open come from below instead, through Widget.Natural, and HeightForText adds
 * room for labels. Y grows upwards, and widgets keep their sizes unscaled, so the scale is applied
 * when positions are worked out.
 */
namespace Engine;

/// <summary>Works out the sizes and positions of widgets from what the layout says.</summary>
internal static class Arranger
{
    /// <summary>Passed to <see cref="Widget.Natural"/> when no width is given.</summary>
    private const float NoWidth = 0;

    public static void Arrange(Widget widget)
    {
        var parent = widget.Object.Parent?.Find<Widget>();
        // A widget in a line can't be placed alone, as its size shifts its neighbours, so the
        // whole flow is laid out again.
        if (parent is Flow flow && widget.Place is not { IsFree: true })
            Inside(flow);
        else
            Put(widget, parent?.Room ?? default, parent?.Place?.Pad ?? default);
    }

    private static void Put(Widget widget, Box parent, Vector4 pad)
    {
        if (widget.Place is not { } place)
            return;
        // Padding holds only for widgets that fill the parent and for flows without a size of
        // their own; others measure from the bare edges.
        if (place.Fill || (widget is Flow && !place.IsFree && place.Width == null && place.Height == null))
            parent = Inner(parent, pad);
        Vector2 room = parent.Size,
            scale = Vector2.Abs(widget.Object.LocalScale);
        // A stated size wins; else the room between two margins counts, divided by the scale that
        // is applied later. A room of 200 with margins of 20 and 30 and a scale of 0.5 gives 300,
        // which shows as 150. The result 0 means that the size is still open.
        float Fit(float? size, float? near, float? far, float all, float scale) =>
            size
            ?? (place.Fill || (near != null && far != null) ? (all - (near ?? 0) - (far ?? 0)) / scale : 0);
        float width = Fit(place.Width, place.Left, place.Right, room.X, scale.X),
            height = Fit(place.Height, place.Top, place.Bottom, room.Y, scale.Y);
        // Must be noted before a natural width fills the gap, so that Resize is told whether the
        // width was given or measured.
        bool fixedWidth = width > 0;
        var natural = width > 0 && height > 0 ? default : widget.Natural(width);
        bool stretches = widget is Flow && !place.IsFree;
        if (width <= 0)
            width = stretches ? room.X : natural.X;
        if (height <= 0)
            height = stretches ? room.Y : natural.Y;
        // Labels may raise even a stated height.
        height = Math.Max(height, HeightForText(widget, width));
        widget.Resize(new(width, height), fixedWidth);

        // The vector from leads from the pivot to the lower left corner, and at is the pivot's
        // position, which first centres the widget in the room. Later steps win: At sets the pivot
        // itself, Corner the widget's centre, and margins one axis each, with left before right
        // and bottom before top.
        Vector2 size = widget.Size * scale,
            from = -widget.Pivot * size,
            middle = parent.Middle;
        Vector2 at = middle - from - size / 2;
        if (place.At is { } own)
            at = middle + own;
        if (place.Corner is { } corner)
            at = middle + corner * room / 2 - from - size / 2;
        // With the room's low edge at -200, a margin of 10, a width of 80 and the pivot in the
        // centre, this gives -200 + 10 + 40 = -150.
        if (place.Left is { } left)
            at.X = parent.Low.X + left - from.X;
        else if (place.Right is { } right)
            at.X = parent.High.X - right - size.X - from.X;
        if (place.Bottom is { } bottom)
            at.Y = parent.Low.Y + bottom - from.Y;
        else if (place.Top is { } top)
            at.Y = parent.High.Y - top - size.Y - from.Y;
        widget.Object.LocalPosition = at + place.Shift;
        widget.OnPlaced();
        Inside(widget);
    }

    /// <summary>
    /// Returns the height that a widget needs for the texts of its labels with <see cref="Label.GrowsParent"/>.
    /// </summary>
    private static float HeightForText(Widget widget, float width)
    {
        // Stays 0 without such labels, so the callers' Math.Max leaves their height alone.
        float height = 0;
        var children = widget.Object.Children;
        for (int i = 0; i < children.Count; i++) // a plain loop makes no garbage
        {
            if (children[i].Find<Label>() is not { GrowsParent: true, Place: { } place } label)
                continue;
            float textWidth = place.Width ?? width - (place.Left ?? 0) - (place.Right ?? 0);
            height = Math.Max(height, (place.Top ?? 0) + label.Natural(textWidth).Y + (place.Bottom ?? 0));
        }
        return height;
    }

    /// <summary>
    /// Sets a size directly and keeps the position; the children must follow, because their places
    /// depend on the room.
    /// </summary>
    public static void Size(Widget widget, Vector2 size)
    {
        widget.Resize(size, fixedWidth: true);
        Inside(widget);
    }

    /// <summary>
    /// Children in the line of a flow or in a grid are placed by it, so of those only the free ones
    /// are put here.
    /// </summary>
    public static void Inside(Widget widget)
    {
        if (widget is Flow flow)
            Line(flow);
        if (widget is Grid grid)
            grid.Reposition();
        var (room, pad) = (widget.Room, widget.Place?.Pad ?? default);
        var children = widget.Object.Children;
        for (int i = 0; i < children.Count; i++)
            if (
                children[i].Find<Widget>() is { } inner
                && (widget is not (Flow or Grid) || inner.Place is { IsFree: true })
            )
                Put(inner, room, pad);
    }

    /// <summary>
    /// The padding runs left, top, right, bottom.
    /// </summary>
    private static Box Inner(Box box, Vector4 pad) =>
        new(box.Low + new Vector2(pad.X, pad.W), box.High - new Vector2(pad.Z, pad.Y));

    /// <summary>Null for a child that is hidden or has a place of its own.</summary>
    private static Widget? InLine(SceneObject child) =>
        child.Active && child.Find<Widget>() is { Place: not { IsFree: true } } widget ? widget : null;

    public static Vector2 Natural(Flow flow, float width)
    {
        // Starts at minus one gap because each child adds one: three of 50 with gaps of 10 give
        // -10 + 180 = 170. Without children it would stay negative, hence the Math.Max below.
        float along = -flow.Gap,
            across = 0;
        var children = flow.Object.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (InLine(children[i]) is not { } child)
                continue;
            var size = Wanted(child, flow.Vertical ? width : NoWidth);
            along += (flow.Vertical ? size.Y : size.X) + flow.Gap;
            across = Math.Max(across, flow.Vertical ? size.X : size.Y);
        }
        along = Math.Max(0, along);
        var pad = flow.Place?.Pad ?? default;
        return (flow.Vertical ? new Vector2(across, along) : new(along, across))
            + new Vector2(pad.X + pad.Z, pad.Y + pad.W);
    }

    /// <summary>
    /// Returns the size after scaling, as it counts in the line.
    /// </summary>
    private static Vector2 Wanted(Widget child, float width)
    {
        var place = child.Place ?? Placement.Nothing;
        var size =
            place.Width is { } w && place.Height is { } h ? new(w, h) : child.Natural(place.Width ?? width);
        float height = Math.Max(place.Height ?? size.Y, HeightForText(child, place.Width ?? width));
        return new Vector2(place.Width ?? size.X, height) * Vector2.Abs(child.Object.LocalScale);
    }

    /// <summary>
    /// Measures the children first and places them in a second pass, since those that fill share
    /// what the others leave.
    /// </summary>
    private static void Line(Flow flow)
    {
        var box = Inner(flow.Room, flow.Place?.Pad ?? default);
        var room = box.Size;
        float all = flow.Vertical ? room.Y : room.X,
            across = flow.Vertical ? room.X : room.Y,
            used = -flow.Gap;
        int growing = 0;
        var children = flow.Object.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (InLine(children[i]) is not { } child)
                continue;
            if (child.Place is { Fill: true })
                growing++;
            else
                used += flow.Vertical ? Wanted(child, across).Y : Wanted(child, NoWidth).X;
            used += flow.Gap;
        }
        // In a room of 300 with gaps of 10, one child of 80 and two that fill, 100 is used, 200 is
        // left and each gets 100. The rest is negative when the children overflow; a centred line
        // then sticks out equally at both ends.
        float rest = all - used,
            share = growing > 0 ? Math.Max(0, rest / growing) : 0;
        float at =
            growing > 0
                ? 0
                : flow.Align switch
                {
                    Align.Left => 0,
                    Align.Right => rest,
                    _ => rest / 2,
                };
        for (int i = 0; i < children.Count; i++)
        {
            if (InLine(children[i]) is not { } child)
            {
                // Otherwise a child that is shown again would glide in from its old position.
                if (flow.Glides && children[i].Find<Widget>() is { } hidden)
                    hidden.StandsInLine = false;
                continue;
            }
            var (place, scale) = (child.Place ?? Placement.Nothing, Vector2.Abs(child.Object.LocalScale));
            var size = Wanted(child, flow.Vertical ? across : NoWidth);
            float length =
                place.Fill ? share
                : flow.Vertical ? size.Y
                : size.X;
            float? stated = flow.Vertical ? place.Width : place.Height;
            float natural = flow.Vertical ? size.X : size.Y;
            // A child takes the full breadth unless it states its own, or has a natural one and
            // doesn't stretch.
            float breadth =
                stated != null || (natural > 0 && !child.Stretches(flow.Vertical)) ? natural : across;
            Vector2 outer = flow.Vertical ? new(breadth, length) : new(length, breadth);
            child.Resize(outer / scale, fixedWidth: flow.Vertical || place.Fill || place.Width != null);
            // The offset counts from the left, or from the top in a vertical flow, hence the
            // subtraction.
            Vector2 middle = flow.Vertical
                ? new(box.Middle.X, box.High.Y - at - length / 2)
                : new(box.Low.X + at + length / 2, box.Middle.Y);
            var before = child.Object.LocalPosition;
            child.Object.LocalPosition =
                middle + (child.Pivot - new Vector2(0.5f)) * child.Size * scale + place.Shift;
            // Slide gets the way back to the old position. A child that is new in the line has no
            // earlier place there, so it appears where it belongs.
            if (flow.Glides && child.StandsInLine)
                flow.World.Interface.Motions.Slide(child, before - child.Object.LocalPosition);
            child.StandsInLine = flow.Glides;
            child.OnPlaced();
            at += length + flow.Gap;
            Inside(child);
        }
    }
}
