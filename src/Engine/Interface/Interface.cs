namespace Engine;

/// <summary>
/// The windows and the head-up display: one tree of widgets above the world, in layout units of 1024 x 600 with the origin in the middle.
/// It runs on real time, so also while the game is paused.
/// </summary>
public sealed class Interface
{
    public static readonly Vector2 DesignSize = new(1024, 600);

    private const float FadeSeconds = 0.12f;

    private static readonly Colour VeilColour = Colour.Parse("140E24");

    private readonly World _world;
    private readonly WidgetList _shown = new();
    private readonly Canvas _canvas = new();
    private readonly List<WidgetList.Fading> _fading = [];
    private readonly Blend _blend = new();
    private readonly Scene _scene = new("interface");
    private readonly Widget _root;
    private InputField? _focus;
    private (int Built, int TimesEmptied) _preloadedFor;

    public Motions Motions { get; }
    public Touches Touches { get; }
    public Layouts Layouts { get; }

    /// <summary>Written by the theme.</summary>
    public TextPalette TextPalette => field ??= TextPalette.Load(_world.Content.PathOf("ui", "tones.txt"));

    /// <summary>Parent of all windows; it is as large as the screen.</summary>
    public SceneObject Root => _root.Object;

    /// <summary>Pixels in one layout unit: windows always fit, a wider or higher screen shows more around them.</summary>
    public float Scale { get; private set; } = 1.2f;

    /// <summary>Layout units that the display keeps for notches and rounded corners: left, top, right, bottom.</summary>
    public Vector4 Safe { get; set; }

    /// <summary>Escape, or the back key of a phone.</summary>
    public Action? BackPressed { get; set; }

    /// <summary>A button has done its work without a sound.</summary>
    public Action<Button>? ClickedWithoutSound { get; set; }

    /// <summary>Somebody has typed what no font can show, and it was left out.</summary>
    public Action? TypedUndrawable { get; set; }

    /// <summary>Space and buttons with a key of their own answer only while no text is typed.</summary>
    public InputField? Focus
    {
        get => _focus;
        set
        {
            if (_focus == value)
                return;
            var left = _focus;
            _focus = value;
            left?.Leave();
        }
    }

    /// <summary>A window darkens what is behind it.</summary>
    public bool HasVeil => VeilDepth != null;

    /// <summary>Of the foremost window that darkens what is behind it; null when there is none.</summary>
    public int? VeilDepth
    {
        get
        {
            var entries = _shown.Entries;
            for (int i = entries.Length - 1; i >= 0; i--)
                if (entries[i].VeilOf is { } panel)
                    return panel.Depth;
            return null;
        }
    }

    internal Interface(World world)
    {
        _world = world;
        Motions = new(world);
        Touches = new(world, _shown);
        Layouts = new(world, this);
        var root = new SceneObject(world, "interface");
        _scene.Roots.Add(root);
        _root = root.Add(new Widget { Size = DesignSize });
    }

    /// <summary>Shows a window by the name of its file or its own; loads it, and the component it belongs to, when that hasn't happened yet.</summary>
    public SceneObject Open([LayoutName] string name)
    {
        var window = Layouts.Window(name);
        window.Active = true;
        return window;
    }

    /// <summary>From a point of the interface to a pixel of the screen.</summary>
    public Vector2 ToPixel(Vector2 at) => Vector2.Transform(at, View);

    public Vector2 FromPixel(Vector2 pixel) => (pixel - _world.Camera.Screen / 2) / new Vector2(Scale, -Scale);

    /// <summary>The pixels that a widget covers, from the upper left to the lower right.</summary>
    public Box PixelsOf(Widget widget) => widget.Area.Through(widget.Object.ToWorld * View);

    private Matrix3x2 View => new(Scale, 0, 0, -Scale, _world.Camera.Screen.X / 2, _world.Camera.Screen.Y / 2);

    /// <summary>
    /// Lets what is hidden in this frame fade as it was, while everything behind it can already be touched.
    /// Windows and what <see cref="Fades"/> do so by themselves.
    /// </summary>
    public void FadeOut(SceneObject o)
    {
        if (_shown.CopyOfShown(o) is not { Length: > 0 } shown)
            return;
        _fading.RemoveAll(f => f.Object == o && !f.IsStillShown);
        _fading.Add(new(o, IsStillShown: false, o.Parent, shown, ShareLeft: 1));
    }

    /// <summary>Lets the old look fade of what stays, but moves elsewhere or shows something else from now on. False when there is nothing to fade.</summary>
    public bool FadeOldLook(SceneObject o)
    {
        if (_fading.Exists(f => f.Object == o && f.ShareLeft == 1))
            return true;
        if (_shown.CopyOfShown(o) is not { Length: > 0 } shown)
            return false;
        _fading.Add(new(o, IsStillShown: true, o.Parent, shown, ShareLeft: 1));
        return true;
    }

    /// <summary>A list shows other rows from this frame on: they come up under the last ones, which fade. To be called before they change.</summary>
    public void FadeToOtherRows(Widget list)
    {
        FadeOldLook(list.Object);
        _blend.Forget(list.Object);
        if (_fading.Exists(f => f.Object == list.Object && f.Shown.Length > 1))
            Motions.Appear(list, fromAlpha: 0.75f); // any less, and what looks alike in both would dim
        else
            Motions.SlideInContent(list);
    }

    /// <summary>All that shows another picture from this frame on does so softly. To be called before they change.</summary>
    public void BlendChanges() => _blend.Begin(_shown.Entries, _world.Clock.RealDelta);

    /// <summary>What was hidden a moment ago, or only within this frame, goes on from what is left of it.</summary>
    internal void FadeIn(Widget widget)
    {
        float left = 0;
        foreach (var fading in _fading)
            if (fading.Object == widget.Object && !fading.IsStillShown)
                left = fading.ShareLeft;
        _fading.RemoveAll(f => f.Object == widget.Object && !f.IsStillShown);
        if (left < 1 && !ComesWithWindow(widget.Object.Parent))
            Motions.Appear(widget, left);
    }

    /// <summary>What is there from its window's first frame on needs no fade of its own: one would see what lies behind it.</summary>
    private static bool ComesWithWindow(SceneObject? above)
    {
        for (; above != null; above = above.Parent)
            if (above.Find<Widget>() is { Motion.Alpha: 0 })
                return true;
        return false;
    }

    /// <summary>Before the game's own callbacks: fits the screen and hands out what the player touched.</summary>
    internal void Frame()
    {
        Fit();
        Motions.Frame();
        _blend.Frame(_world.Clock.RealDelta);
        for (int i = _fading.Count - 1; i >= 0; i--)
        {
            var fading = _fading[i];
            float left = fading.ShareLeft - _world.Clock.RealDelta / FadeSeconds;
            if (left <= 0 || (!fading.IsStillShown && IsSeen(fading.Object)))
                _fading.RemoveAt(i);
            else
                _fading[i] = fading with { ShareLeft = left };
        }
        _shown.Collect(Root);
        var focus = _focus; // the key that opens a window isn't typed into its field
        Touches.Frame();
        var input = _world.Input;
        bool goesBack = input.Pressed(Key.Escape) && _focus is not { Value.Length: > 0 };
        if (_focus is { IsSwitchedOn: false })
            Focus = null;
        else if (focus != null && focus == _focus)
            focus.Type(input.Typed, input);
        if (goesBack && BackPressed is { } back)
        {
            try
            {
                back();
            }
            catch (Exception error)
            {
                Log.Error("the back key", error);
            }
        }
    }

    /// <summary>Whether the last frame has shown it.</summary>
    internal bool Shows(Widget widget)
    {
        foreach (ref readonly var entry in _shown.Entries)
            if (entry.Widget == widget)
                return true;
        return false;
    }

    private static bool IsSeen(SceneObject window) =>
        window is { Exists: true, Active: true } && window.Find<Widget>() is not { Alpha: 0 };

    private void Fit()
    {
        var screen = _world.Camera.Screen;
        Scale = Math.Min(screen.X / DesignSize.X, screen.Y / DesignSize.Y);
        var size = screen / Scale;
        if (_root.Size == size && (_root.Place?.Pad ?? default) == Safe)
            return;
        _root.Size = size;
        _root.Place = new() { Pad = Safe };
        Arranger.Inside(_root);
    }

    /// <summary>
    /// Draws everything. <paramref name="blur"/> is called once, before the lowest window with a veil, and hears how much: it comes and goes with the veils.
    /// </summary>
    public void Draw(QuadBatch batch, Action<float>? blur = null)
    {
        Fit();
        PreloadWindowPictures();
        _shown.Collect(Root, _fading);
        bool hasNewOrder = Veils.PassToComingWindow(_shown.Entries, Motions);
        if (hasNewOrder)
            _shown.Collect(Root, _fading);
        if (!HasVeil)
            _world.Pictures.DelayLongWork();
        _canvas.Begin(batch, _world.Fonts, TextPalette);
        var view = View;
        foreach (ref readonly var entry in _shown.Entries[FirstSeen(_shown.Entries)..])
        {
            if (entry.VeilOf is { } panel)
                DrawVeil(panel, entry.Alpha, ref blur, batch);
            if (entry.Widget is not { } widget)
                continue;
            Draw(widget, entry, view);
            if (!entry.IsFadingOut && _blend.Before(widget) is var (former, left))
                Draw(former, entry with { Alpha = entry.Alpha * left }, view);
        }
        batch.Clip = null;
    }

    /// <summary>What lies under a veil that hides it needn't be drawn.</summary>
    private static int FirstSeen(ReadOnlySpan<WidgetList.Entry> entries)
    {
        const float Hides = 0.95f;
        for (int i = entries.Length - 1; i > 0; i--)
            if (entries[i] is { Alpha: >= 1, VeilOf: { VeilDarkness: >= Hides, VeilProgress: >= 1 } })
                return i;
        return 0;
    }

    /// <summary>Windows are built with the display whose keys open them: their pictures come before the first of them is opened. They come again after a new scene has emptied the page.</summary>
    private void PreloadWindowPictures()
    {
        if (_preloadedFor == (Layouts.Built, _world.Pictures.TimesEmptied))
            return;
        _preloadedFor = (Layouts.Built, _world.Pictures.TimesEmptied);
        _world.Pictures.Preload(Root.AllBelow<Image>().Select(image => image.Art));
    }

    private void DrawVeil(Panel panel, float alpha, ref Action<float>? blur, QuadBatch batch)
    {
        if (blur != null)
        {
            batch.Flush();
            blur(Veils.Softness(_shown.Entries));
            blur = null;
            _canvas.Begin(batch, _world.Fonts, TextPalette);
        }
        _canvas.BeginWidget(View, alpha, zoom: 1, flash: 0, clip: null);
        _canvas.Fill(new(-_root.Size / 2, _root.Size / 2), VeilColour with { A = panel.DarknessNow });
    }

    private void Draw(Widget widget, in WidgetList.Entry entry, in Matrix3x2 view)
    {
        var clip = entry.Clip is { } box ? box.Through(view) : (Box?)null;
        _canvas.BeginWidget(
            entry.Place * view,
            entry.Alpha,
            entry.Zoom,
            entry.Flash,
            clip is { } c ? new Vector4(c.Low, c.High.X, c.High.Y) : null
        );
        try
        {
            if (entry.IsDrawnOverChildren)
                widget.DrawOver(_canvas);
            else
                widget.Draw(_canvas);
        }
        catch (Exception error)
        {
            widget.Enabled = false; // or it would fill the log in every frame
            Log.Error($"drawing {widget.GetType().Name} \"{widget.Object.Path}\", now switched off", error);
        }
    }

    internal void Clear() => Root.DestroyNow();
}
