namespace Engine;

/// <summary>
/// The windows and the head-up display: one tree of widgets above the world, in layout units of 1024 x 600 with the origin in the middle.
/// It runs on real time, so also while the game is paused.
/// </summary>
public sealed partial class Interface
{
    /// <summary>Layout units that every screen shows at least.</summary>
    public static readonly Vector2 DesignSize = new(1024, 600);

    private readonly World _world;
    private readonly WidgetList _shown = new();
    private readonly FormerLooks _former;
    private readonly Blend _blend = new();
    private readonly Scene _scene = new("interface");
    private readonly Widget _root;
    private InputField? _focus;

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

    /// <summary>The game's say in what Enter may press; null = all that knows it.</summary>
    public Func<Button, bool>? MayAnswer { get; set; }

    /// <summary>The arrows choose among the keys in sight, though no window is open.</summary>
    public bool ArrowsChoose { get; set; }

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
        _former = new(_shown);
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

    /// <summary>From a pixel of the screen to a point of the interface.</summary>
    public Vector2 FromPixel(Vector2 pixel) => (pixel - _world.Camera.Screen / 2) / new Vector2(Scale, -Scale);

    /// <summary>The pixels that a widget covers, from the upper left to the lower right.</summary>
    public Box PixelsOf(Widget widget) => widget.Area.Through(widget.Object.ToWorld * View);

    /// <summary>Leads from points of the interface to pixels of the screen.</summary>
    private Matrix3x2 View => new(Scale, 0, 0, -Scale, _world.Camera.Screen.X / 2, _world.Camera.Screen.Y / 2);

    /// <summary>
    /// Lets what is hidden in this frame fade as it was, while everything behind it can already be touched.
    /// Windows and what <see cref="Fades"/> do so by themselves.
    /// </summary>
    public void FadeOut(SceneObject o) => _former.FadeHidden(o);

    /// <summary>Lets the old look fade of what stays, but moves elsewhere or shows something else from now on. False when there is nothing to fade.</summary>
    public bool FadeOldLook(SceneObject o) => _former.FadeChanged(o);

    /// <summary>A list shows other rows from this frame on: they come up under the last ones, which fade. To be called before they change.</summary>
    public void FadeToOtherRows(Widget list)
    {
        FadeOldLook(list.Object);
        _blend.Forget(list.Object);
        if (_former.HasManyOf(list.Object))
            Motions.Appear(list, fromAlpha: 0.75f); // any less, and what looks alike in both would dim
        else
            Motions.SlideInContent(list);
    }

    /// <summary>All that shows another picture from this frame on does so softly. To be called before they change.</summary>
    public void BlendChanges() => _blend.Begin(_shown.Entries, _world.Clock.RealDelta);

    /// <summary>What was hidden a moment ago, or only within this frame, goes on from what is left of it.</summary>
    internal void FadeIn(Widget widget)
    {
        float left = _former.TakeHidden(widget.Object);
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
        _former.Frame(_world.Clock.RealDelta);
        _shown.Collect(Root);
        var focus = _focus; // the key that opens a window isn't typed into its field
        Touches.Frame();
        var input = _world.Input;
        bool goesBack = input.Pressed(Key.Escape) && _focus is not { Value.Length: > 0 };
        if (_focus is { IsSwitchedOn: false })
            Focus = null;
        else if (focus != null && focus == _focus)
            focus.Type(input.Typed, input);
        if (goesBack)
            GoBack();
    }

    private void GoBack()
    {
        try
        {
            BackPressed?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error("the back key", error);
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

    internal void Clear() => Root.DestroyNow();
}
