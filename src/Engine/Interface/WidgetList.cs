using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All shown widgets from back to front, each with the alpha, the clip and the motion that its parents give it.</summary>
internal sealed class WidgetList
{
    public struct Entry
    {
        public long Order;
        public Widget? Widget;
        public TouchArea? Touch;
        public Panel? VeilOf;
        public Matrix3x2 Place;
        public float Alpha,
            Zoom,
            Flash;

        /// <summary>The widget's turn after everything below it.</summary>
        public bool IsDrawnOverChildren;
        public Box? Clip;

        /// <summary>One number for all widgets of a panel.</summary>
        public readonly long PanelOrder => Order >> 36;

        /// <summary>Of a window that is hidden already, and fades.</summary>
        public readonly bool IsFadingOut => (Order & Going) != 0;
    }

    /// <summary>A window that was just hidden or destroyed, as it was shown last: its owner may have emptied it already.</summary>
    /// <param name="IsStillShown">It is shown elsewhere by now, or shows something else.</param>
    public readonly record struct Fading(
        SceneObject Object,
        bool IsStillShown,
        SceneObject? Parent,
        Entry[] Shown,
        float ShareLeft
    );

    /// <summary>What holds for a whole branch of the tree.</summary>
    private readonly record struct Above(
        Matrix3x2 Motion,
        float Alpha,
        float Zoom,
        float Flash,
        Box? Clip,
        long Panel
    );

    /// <summary>Of two panels of one depth, the one that goes lies over the one that comes.</summary>
    private const long Going = 1L << 47;

    /// <summary>Of a widget within its panel; the panel's veil has it.</summary>
    private const int LowestDepth = -32768;

    /// <summary>Layout units by which a picture may be drawn beyond its widget, as a glow is.</summary>
    private const float MostBeyond = 24;
    private List<Entry> _entries = [],
        _unsorted = [];
    private readonly List<Entry> _under = [];
    private long[] _orders = [];
    private int[] _places = [];
    private int _panels;

    public ReadOnlySpan<Entry> Entries => CollectionsMarshal.AsSpan(_entries);

    /// <summary>What was shown of an object and all below it when the list was made. It no longer follows the widgets: a list uses its rows again.</summary>
    public Entry[] CopyOfShown(SceneObject top)
    {
        foreach (var entry in _entries)
            if (!entry.IsFadingOut && (entry.Widget ?? (Component?)entry.VeilOf)?.Object.IsWithin(top) == true)
                _under.Add(
                    entry with
                    {
                        Widget = entry.Widget?.FrozenCopy(),
                        Touch = null,
                        Order = entry.Order | Going,
                    }
                );
        Entry[] shown = [.. _under];
        _under.Clear(); // or it would hold what has long been gone
        return shown;
    }

    public void Collect(SceneObject root, List<Fading>? fading = null)
    {
        _entries.Clear();
        _panels = 0;
        var top = new Above(Matrix3x2.Identity, Alpha: 1, Zoom: 1, Flash: 0, Clip: null, PanelOrder(depth: 0));
        Add(root, top);
        for (int i = 0; i < (fading?.Count ?? 0); i++)
            if (fading![i] is { Parent.ActiveInHierarchy: true } window)
                AddFading(window);
        if (fading != null)
            PlaceVeils();
        var all = CollectionsMarshal.AsSpan(_entries);
        for (int i = 1; i < all.Length; i++)
            if (all[i].Order < all[i - 1].Order)
            {
                Sort();
                break;
            }
    }

    /// <summary>Entries are long, so each is moved only once: to where its order belongs.</summary>
    private void Sort()
    {
        (_entries, _unsorted) = (_unsorted, _entries);
        int count = _unsorted.Count;
        if (_orders.Length < count)
            (_orders, _places) = (new long[2 * count], new int[2 * count]);
        var all = CollectionsMarshal.AsSpan(_unsorted);
        for (int i = 0; i < count; i++)
            (_orders[i], _places[i]) = (all[i].Order, i);
        Array.Sort(_orders, _places, 0, count);
        foreach (int place in _places.AsSpan(0, count))
            _entries.Add(all[place]);
        _unsorted.Clear();
    }

    /// <summary>Only to be drawn so: touches are still kept from all that lies behind the window.</summary>
    private void PlaceVeils()
    {
        foreach (ref var entry in CollectionsMarshal.AsSpan(_entries))
            if (entry is { VeilOf: { } panel, IsFadingOut: false })
                entry.Order = Math.Min(entry.Order, panel.VeilOrder);
    }

    /// <summary>A window's layers add up, and its veil goes ahead: else the picture would get darker before it gets lighter.</summary>
    private void AddFading(in Fading window)
    {
        float layer = window.ShareLeft * window.ShareLeft,
            veil = layer * window.ShareLeft;
        foreach (var entry in window.Shown)
            _entries.Add(entry with { Alpha = entry.Alpha * (entry.VeilOf == null ? layer : veil) });
    }

    /// <summary>
    /// Highest bits: the panel's depth, then which panel came first; below them the widget's own depth and its turn.
    /// They take 15, 12, 16 and 20 bits. Half of the panels' depths are below 0.
    /// </summary>
    private long PanelOrder(int depth) =>
        ((long)Math.Clamp(depth + 16384, 0, 32767) << 48) | ((long)Math.Min(_panels++, 2047) << 36);

    private long Order(in Above above, int depth) =>
        above.Panel
        | ((long)Math.Clamp(depth - LowestDepth, 0, 65535) << 20)
        | (uint)Math.Min(_entries.Count, 0xfffff);

    private void Add(SceneObject o, Above above)
    {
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
                above = above with { Panel = PanelOrder(panel.Depth) };
                if (panel.VeilDarkness > 0)
                    _entries.Add(
                        new()
                        {
                            Order = Order(above, LowestDepth),
                            VeilOf = panel,
                            Alpha = above.Alpha,
                            Zoom = 1,
                            Place = Matrix3x2.Identity,
                        }
                    );
            }
        }
        if (widget != null)
        {
            if (widget is Flow flow)
                flow.CloseUp();
            if (widget.Motion != Motion.None)
                above = Moved(above, widget);
            above = above with { Alpha = above.Alpha * widget.Tint.A };
            if (above.Alpha <= 0 && touch == null && widget is not ScrollView)
                return;
        }
        if (widget != null || touch != null)
        {
            // the widget's own alpha is part of its tint, which it draws with
            float alpha = widget is { Tint.A: > 0 } ? above.Alpha / widget.Tint.A : above.Alpha;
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
                // a frame keeps its own edge clear of what it holds
                var own = (widget is ScrollView ? widget.Area : widget.Area.Grow(new(-3))).Through(place);
                above = above with { Clip = above.Clip is { } outer ? own.Cut(outer) : own };
            }
        }
        var children = o.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].Active)
                Add(children[i], above);
        if (widget is ScrollView)
            _entries.Add(
                new()
                {
                    Order = Order(above, widget.Depth),
                    Widget = widget,
                    IsDrawnOverChildren = true,
                    Place = o.ToWorld * above.Motion,
                    Alpha = above.Alpha,
                    Zoom = above.Zoom,
                    Clip = above.Clip,
                }
            );
    }

    private static bool IsOutside(Box clip, Box box) =>
        box.High.X < clip.Low.X
        || box.Low.X > clip.High.X
        || box.High.Y < clip.Low.Y
        || box.Low.Y > clip.High.Y;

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
