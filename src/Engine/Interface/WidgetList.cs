/*
 * Flattens the tree of active objects into one list of entries, ordered from back to front.
 * Collect walks down from the root and hands each child the motion, alpha, clip and panel gathered
 * on the way. Then it adds the former looks of fading windows, puts the veils behind them and
 * sorts if needed. CopyOfShown takes such a former look from the entries of the last Collect, so
 * it has to run before the next one clears them. The lists and arrays are kept between calls and
 * reused.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All shown widgets from back to front.</summary>
internal sealed partial class WidgetList
{
    /// <summary>
    /// What an object takes over from those above it. It is a value, so what one branch changes
    /// doesn't reach its siblings.
    /// </summary>
    private readonly record struct Above(
        Matrix3x2 Motion,
        float Alpha,
        float Zoom,
        float Flash,
        Box? Clip,
        long Panel
    );

    /// <summary>How far a picture may be drawn beyond its widget, in layout units.</summary>
    private const float MostBeyond = 24;
    /// <summary>
    /// Sort swaps these two lists, so the second has to be empty whenever no sort is running.
    /// </summary>
    private List<Entry> _entries = [],
        _unsorted = [];
    private readonly List<Entry> _under = [];
    private long[] _orders = [];
    private int[] _places = [];
    /// <summary>
    /// Counts the panels met in the current walk, so that each call of NextPanel passes on a
    /// different number.
    /// </summary>
    private int _panels;

    /// <summary>
    /// The span looks into the list's own memory, so don't keep it over a call of Collect, which
    /// refills the list and may swap it.
    /// </summary>
    public ReadOnlySpan<Entry> Entries => CollectionsMarshal.AsSpan(_entries);

    /// <summary>Returns how an object looks now.</summary>
    public Entry[] CopyOfShown(SceneObject top)
    {
        // A veil's entry has no widget and is matched by its panel. An entry with only a touch
        // area matches neither and is left out. The copies hold frozen widgets, so later changes
        // to the real ones don't show, and they have no touch area, so a fading window takes no
        // touches.
        foreach (var entry in _entries)
            if (!entry.IsFadingOut && (entry.Widget ?? (Component?)entry.VeilOf)?.Object.IsWithin(top) == true)
                _under.Add(
                    entry with
                    {
                        Widget = entry.Widget?.FrozenCopy(),
                        Touch = null,
                        Order = entry.Order | DrawingOrder.Going,
                    }
                );
        Entry[] shown = [.. _under];
        _under.Clear(); // otherwise it would keep removed widgets in memory
        return shown;
    }

    public void Collect(SceneObject root, List<Fading>? fading = null)
    {
        _entries.Clear();
        _panels = 0;
        var top = new Above(Matrix3x2.Identity, Alpha: 1, Zoom: 1, Flash: 0, Clip: null, NextPanel(depth: 0));
        Add(root, top);
        // A former look is drawn only while the parent of its object is still active. Without a
        // parent it is dropped.
        for (int i = 0; i < (fading?.Count ?? 0); i++)
            if (fading![i] is { Parent.ActiveInHierarchy: true } window)
                AddFading(window);
        if (fading != null)
            PlaceVeils();
        var all = CollectionsMarshal.AsSpan(_entries);
        // One pass over the neighbours tells whether the walk already left everything in order,
        // which saves the sort.
        for (int i = 1; i < all.Length; i++)
            if (all[i].Order < all[i - 1].Order)
            {
                Sort();
                break;
            }
    }

    /// <summary>
    /// Sorts small keys together with their places, and then copies each entry only once. Orders
    /// 30, 10, 20 give the places 1, 2, 0.
    /// </summary>
    private void Sort()
    {
        (_entries, _unsorted) = (_unsorted, _entries);
        int count = _unsorted.Count;
        // Twice the needed length leaves room for growth: 100 entries make arrays of 200, which
        // last until there are more than 200.
        if (_orders.Length < count)
            (_orders, _places) = (new long[2 * count], new int[2 * count]);
        var all = CollectionsMarshal.AsSpan(_unsorted);
        for (int i = 0; i < count; i++)
            (_orders[i], _places[i]) = (all[i].Order, i);
        Array.Sort(_orders, _places, 0, count);
        foreach (int place in _places.AsSpan(0, count))
            _entries.Add(all[place]);
        // Empties the list for the next swap, and lets go of the widgets it refers to.
        _unsorted.Clear();
    }

    /// <summary>Moves the dark veils of open windows behind the windows that fade out.</summary>
    private void PlaceVeils()
    {
        foreach (ref var entry in CollectionsMarshal.AsSpan(_entries))
            if (entry is { VeilOf: { } panel, IsFadingOut: false })
                entry.Order = Math.Min(entry.Order, panel.VeilOrder);
    }

    /// <summary>The veil fades faster than its window.</summary>
    private void AddFading(in Fading window)
    {
        // With half of the time left, the window's entries keep 0.25 of their alpha and its veil
        // 0.125.
        float layer = window.ShareLeft * window.ShareLeft,
            veil = layer * window.ShareLeft;
        foreach (var entry in window.Shown)
            _entries.Add(entry with { Alpha = entry.Alpha * (entry.VeilOf == null ? layer : veil) });
    }

    /// <summary>
    /// Adds the object before its children, so that a parent gets the lower number in the order.
    /// </summary>
    private void Add(SceneObject o, Above above)
    {
        // Only the first enabled widget and the first enabled touch area of an object count.
        Widget? widget = null;
        TouchArea? touch = null;
        var components = o.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].Enabled)
                continue;
            if (components[i] is Widget w)
                widget ??= w;
            else if (components[i] is TouchArea t)
                touch ??= t;
            else if (components[i] is Panel panel)
            {
                // The new panel holds for the object's own widget too, in whatever order the
                // components stand, since its entry is added after this loop. The veil is added
                // before the widget's motion and alpha are applied, so they don't change it.
                above = above with { Panel = NextPanel(panel.Depth) };
                if (panel.VeilDarkness > 0)
                    AddVeil(panel, above);
            }
        }
        if (widget != null)
        {
            if (widget is Flow flow)
                flow.CloseUp();
            if (widget.Motion != Motion.None)
                above = Moved(above, widget);
            // Children inherit the product: 0.5 from above and a tint alpha of 0.4 give 0.2. The
            // division further down wins back the 0.5 for the widget's own entry.
            above = above with { Alpha = above.Alpha * widget.Tint.A };
            // An invisible widget ends the branch with all its children, unless it can be touched
            // or scrolls.
            if (above.Alpha <= 0 && touch == null && widget is not ScrollView)
                return;
        }
        if (widget != null || touch != null)
        {
            // The widget's own alpha is left out here, since its tint contains it
            float alpha = widget is { Tint.A: > 0 } ? above.Alpha / widget.Tint.A : above.Alpha;
            // A widget wholly outside the clip is left out together with its children. One of size
            // 0 0 is kept, as its size says nothing about where its children lie.
            var place = o.ToWorld * above.Motion;
            if (
                above.Clip is { } clip
                && widget is { Size: var size }
                && size != default
                && IsOutside(clip, widget.Area.Grow(new(MostBeyond)).Through(place))
            )
                return;
            _entries.Add(
                new()
                {
                    Order = Order(above, widget?.Depth ?? 0),
                    Widget = widget,
                    Touch = touch,
                    Place = place,
                    Alpha = alpha,
                    Zoom = above.Zoom,
                    Flash = above.Flash,
                    Clip = above.Clip,
                }
            );
            if (widget is { Clips: true })
            {
                // The content is cut off a little inside the widget, so that it doesn't cover the widget's border
                var own = (widget is ScrollView ? widget.Area : widget.Area.Grow(new(-3))).Through(place);
                // Set after the widget's own entry was added, so it cuts only what comes below. A
                // clip inside another is cut by the outer one.
                above = above with { Clip = above.Clip is { } outer ? own.Cut(outer) : own };
            }
        }
        var children = o.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Active)
                Add(children[i], above);
        // Comes after the children, so that the bar gets a higher number than they have.
        if (widget is ScrollView view)
            AddBar(view, above);
    }

    private long NextPanel(int depth) => DrawingOrder.OfPanel(depth, _panels++);

    /// <summary>
    /// The count of entries so far grows along the walk, which keeps widgets of the same depth in
    /// the order of the tree.
    /// </summary>
    private long Order(in Above above, int depth) => DrawingOrder.OfWidget(above.Panel, depth, _entries.Count);

    private void AddVeil(Panel panel, in Above above) =>
        _entries.Add(
            new()
            {
                Order = Order(above, DrawingOrder.LowestDepth),
                VeilOf = panel,
                Alpha = above.Alpha,
                Zoom = 1,
                Place = Matrix3x2.Identity,
            }
        );

    private void AddBar(ScrollView view, in Above above) =>
        _entries.Add(
            new()
            {
                Order = Order(above, view.Depth),
                Widget = view,
                IsDrawnOverChildren = true,
                Place = view.Object.ToWorld * above.Motion,
                Alpha = above.Alpha,
                Zoom = above.Zoom,
                Clip = above.Clip,
            }
        );

    /// <summary>
    /// Boxes that only touch at an edge don't count as outside.
    /// </summary>
    private static bool IsOutside(Box clip, Box box) =>
        box.High.X < clip.Low.X
        || box.Low.X > clip.High.X
        || box.High.Y < clip.Low.Y
        || box.Low.Y > clip.High.Y;

    /// <summary>
    /// Zooms around the object's position, then shifts, and only then applies the motion from
    /// above. The lower limit of 0.01 keeps the handed-down zoom from becoming 0, while the matrix
    /// takes the real one. Of two flashes the stronger holds.
    /// </summary>
    private static Above Moved(in Above above, Widget widget)
    {
        var motion = widget.Motion;
        var middle = widget.Object.Position;
        var own = Matrix3x2.CreateScale(motion.Zoom, middle) * Matrix3x2.CreateTranslation(motion.Shift);
        return above with
        {
            Motion = own * above.Motion,
            Alpha = above.Alpha * motion.Alpha,
            Zoom = above.Zoom * Math.Max(motion.Zoom, 0.01f),
            Flash = Math.Max(above.Flash, motion.Flash),
        };
    }
}
