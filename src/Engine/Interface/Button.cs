namespace Engine;

/// <summary>A component that wants to know of touches on its own object.</summary>
public interface ITouched
{
    /// <summary>A finger comes down on the object, or goes.</summary>
    void OnPress(bool pressed) { }
    void OnClick() { }
}

/// <summary>Something to press. Any widget becomes one: a picture with its own pressed look, a label, a bare object.</summary>
public sealed class Button : TouchArea
{
    private const float LongPressSeconds = 0.3f;
    private static readonly Colour OffText = Colour.Parse("9A91AC");

    /// <summary>Called with the touched object. Binding again replaces what was bound before.</summary>
    public Action<SceneObject?>? Clicked { get; set; }

    /// <summary>Called when a finger comes down and when it goes, wherever it goes.</summary>
    public Action<SceneObject, bool>? Pressed { get; set; }

    /// <summary>Called once a finger has rested for 0.3 s; no click follows then.</summary>
    public Action<SceneObject>? LongPressed { get; set; }

    /// <summary>Pictures for the pressed and the disabled look; "" keeps the normal one.</summary>
    public string DownArt { get; set; } = "";
    public string OffArt { get; set; } = "";

    public Label? Caption { get; set; }
    public string Text
    {
        get => Caption?.Text ?? "";
        set
        {
            if (Caption != null)
                Caption.Text = value;
        }
    }

    /// <summary>Off: looks disabled and can't be clicked.</summary>
    public bool Usable
    {
        get => _usable;
        set
        {
            if (_usable == value)
                return;
            _usable = value;
            Show();
        }
    }

    [Kept]
    private bool _usable = true;

    [Kept]
    private string? _art;

    [Kept]
    private TextStyle _textStyle;

    [Kept]
    private Colour _textTint;
    private bool _down,
        _long;
    private float _heldFor;

    internal override void Down(Vector2 at)
    {
        (_long, _heldFor) = (false, 0);
        Look(down: true);
        Tell(true);
    }

    internal override void Moved(Vector2 at)
    {
        _heldFor += Clock.RealDelta;
        if (_long || LongPressed is not { } call || _heldFor < LongPressSeconds)
            return;
        _long = true;
        Run(() => call(Object));
    }

    internal override void Up(Vector2 at, bool over)
    {
        Look(down: false);
        Tell(false);
        if (!over || _long || !_usable || !IsRunning)
            return;
        if (Clicked is { } clicked)
            Run(() => clicked(Object));
        foreach (var listener in Object.Components.OfType<ITouched>().ToArray())
            Run(listener.OnClick);
    }

    private void Tell(bool pressed)
    {
        if (Pressed is { } call)
            Run(() => call(Object, pressed));
        foreach (var listener in Object.Components.OfType<ITouched>().ToArray())
            Run(() => listener.OnPress(pressed));
    }

    private void Look(bool down)
    {
        if (_down == down)
            return;
        _down = down;
        if (Object.Find<Widget>() is { } widget && _usable)
        {
            if (down)
                World.Interface.Motions.Press(widget);
            else
                World.Interface.Motions.Release(widget);
        }
        Show();
    }

    private void Show()
    {
        if (Object.Find<Image>() is { } image && (DownArt.Length > 0 || OffArt.Length > 0))
        {
            _art ??= image.Art;
            image.Art =
                !_usable && OffArt.Length > 0 ? OffArt
                : _down && DownArt.Length > 0 ? DownArt
                : _art;
        }
        if (Caption is not { } caption)
            return;
        if (_textStyle == default)
            (_textStyle, _textTint) = (caption.Style, caption.Tint);
        caption.Style = _usable ? _textStyle : _textStyle with { Ink = 0 };
        caption.Tint = _usable ? _textTint : OffText;
        caption.Motion = _down && _usable ? Motion.None with { Shift = new(0, -2) } : Motion.None;
    }
}
