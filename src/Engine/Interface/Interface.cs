namespace Engine;

/// <summary>
/// The windows and the head-up display: one tree of widgets above the world, in layout units of 1024 x 600 with the origin
/// in the middle.
/// It runs in real time, even while the game is paused.
/// </summary>
public sealed partial class Interface
{
    /// <summary>In layout units; every screen shows at least this much.</summary>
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

    public TextPalette TextPalette => field ??= TextPalette.Load(_world.Content.PathOf("ui", "tones.txt"));
    public SceneObject Root => _root.Object;

    /// <summary>Pixels in a layout unit.</summary>
    public float Scale { get; private set; } = 1.2f;

    /// <summary>The room for notches and rounded corners, in layout units: left, top, right, bottom.</summary>
    public Vector4 Safe { get; set; }

    /// <summary>Called when the player presses Escape, except in a field with text.</summary>
    public Action? BackPressed { get; set; }

    public Action<Button>? ClickedWithoutSound { get; set; }

    /// <summary>Whether Enter may press this button now; null = it may press every button that reacts to Enter.</summary>
    public Func<Button, bool>? MayAnswer { get; set; }

    /// <summary>Whether a tap on this button only selects a row of a list; null = no button does this.</summary>
    public Func<Button, bool>? OnlySelects { get; set; }

    /// <summary>
    /// The buttons at which the arrow keys begin while no window is open; null = the arrow keys work only in windows.
    /// </summary>
    public SceneObject? ArrowsBeginIn { get; set; }

    public Action? TypedUndrawable { get; set; }

    /// <summary>The field in which the player is typing; null for none. Meanwhile neither Space nor the buttons' own keys press anything.</summary>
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

    public bool HasVeil => VeilDepth != null;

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

    public SceneObject Open([LayoutName] string name)
    {
        var window = Layouts.Window(name);
        window.Active = true;
        return window;
    }

    public Vector2 ToPixel(Vector2 at) => Vector2.Transform(at, View);

    public Vector2 FromPixel(Vector2 pixel) => (pixel - _world.Camera.Screen / 2) / new Vector2(Scale, -Scale);

    public Box PixelsOf(Widget widget) => widget.Area.Through(widget.Object.ToWorld * View);

    private Matrix3x2 View => new(Scale, 0, 0, -Scale, _world.Camera.Screen.X / 2, _world.Camera.Screen.Y / 2);

    /// <summary>Fades out an object that is hidden in this frame.</summary>
    public void FadeOut(SceneObject o) => _former.FadeHidden(o);

    /// <summary>Lets an object's old look fade out over the new one. Returns false when the object wasn't shown.</summary>
    public bool FadeOldLook(SceneObject o) => _former.FadeChanged(o);

    /// <summary>Call this before the rows change.</summary>
    public void FadeToOtherRows(Widget list)
    {
        FadeOldLook(list.Object);
        _blend.Forget(list.Object);
        if (_former.HasManyOf(list.Object))
            Motions.Appear(list, fromAlpha: 0.75f);
        else
            Motions.SlideInContent(list);
    }

    /// <summary>Call this before the pictures change.</summary>
    public void BlendChanges() => _blend.Begin(_shown.Entries, _world.Clock.RealDelta);

    internal void FadeIn(Widget widget)
    {
        float left = _former.TakeHidden(widget.Object);
        if (left < 1 && !ComesWithWindow(widget.Object.Parent))
            Motions.Appear(widget, left);
    }

    /// <summary>Whether a window around the object is about to fade in.</summary>
    private static bool ComesWithWindow(SceneObject? above)
    {
        for (; above != null; above = above.Parent)
            if (above.Find<Widget>() is { Motion.Alpha: 0 })
                return true;
        return false;
    }

    /// <summary>
    /// Call this when the player spends something: until he chooses anew, Enter presses only the same button again.
    /// </summary>
    public void NoteCost() => Touches.Limits.NoteCost();

    internal void Frame()
    {
        Fit();
        Motions.Frame();
        _blend.Frame(_world.Clock.RealDelta);
        _former.Frame(_world.Clock.RealDelta);
        _shown.Collect(Root);
        var focus = _focus; // noted before Touches.Frame, so that the key that opens a window isn't typed into a field of that window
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
