namespace Engine;

/// <summary>A component that is told of touches on its own object.</summary>
public interface ITouched
{
    void OnPress(bool pressed) { }
    void OnClick() { }
}

/// <summary>Makes a widget a button.</summary>
public sealed partial class Button : TouchArea
{
    /// <summary>Called with the touched object. Setting it replaces the call that was set before.</summary>
    public Action<SceneObject?>? Clicked { get; set; }

    public Action<SceneObject, bool>? Pressed { get; set; }

    /// <summary>The sound of a click, unless the click starts another sound; "" = the sound of all buttons.</summary>
    [SoundName]
    public string Sound { get; set; } = "";

    public bool IsQuiet { get; set; }

    /// <summary>The pictures of the pressed and of the disabled button; "" keeps the normal picture.</summary>
    [PictureName]
    public string DownArt { get; set; } = "";

    [PictureName]
    public string OffArt { get; set; } = "";

    /// <summary>The click comes as soon as one of these keys goes down.</summary>
    public Key[] Keys { get; set; } = [];

    /// <summary>Whether Enter presses this button rather than any other that answers to Enter.</summary>
    public bool CallsForEnter { get; set; }

    /// <summary>Whether a guide shows the player this button. Enter then prefers it, too.</summary>
    public bool IsPointedAt { get; set; }

    /// <summary>
    /// Whether the first Enter only chooses this button, as an arrow does, and the second one presses it.
    /// </summary>
    public bool WantsSecondEnter { get; set; }

    /// <summary>Called when the first Enter has chosen the button, so that the window can show what the second one does.</summary>
    public Action? ChosenByEnter { get; set; }

    /// <summary>Whether an arrow key chooses this button only if nothing else lies in its direction.</summary>
    public bool ComesLast { get; set; }

    /// <summary>True for a tab with something new behind it.</summary>
    public bool TurnsToNews { get; set; }

    /// <summary>
    /// How deep the tab lies: 0 for a window's main tabs, 1 for tabs on the page of such a tab, and so on.
    /// </summary>
    public int PageDepth { get; set; }

    /// <summary>Whether a held Enter presses this button again and then goes on to others.</summary>
    internal bool GoesOnWhileHeld => CallsForEnter || TurnsToNews;

    internal bool KnowsEnter => CallsForEnter || IsPointedAt || Keys.Contains(Key.Enter);

    /// <summary>True while a key holds the button.</summary>
    public bool IsHeldByKey => World.Interface.Touches.Keys.Holds(this);

    internal bool IsAnswer
    {
        get;
        set
        {
            field = value;
            ShowKeyCap();
        }
    }

    /// <summary>The panel in front of this button; null unless the button is a veil, the dark cover behind a panel.</summary>
    public Panel? VeilOf { get; set; }

    /// <summary>The label on the button: the child named "txt", unless code has set another one.</summary>
    public Label? Caption
    {
        get => field ??= Object.Child("txt")?.Find<Label>();
        set
        {
            if (field == value)
                return;
            field?.Greyed = false; // the old caption was pale only because the button was off
            field = value;
            Word?.Greyed = !IsLit;
        }
    }
    public string Text
    {
        get => Caption?.Text ?? "";
        set
        {
            if (Caption != null)
                Caption.Text = value;
        }
    }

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

    /// <summary>True for a button that looks disabled but can still be clicked.</summary>
    public bool Refuses
    {
        get => _refuses;
        set
        {
            if (_refuses == value)
                return;
            _refuses = value;
            Show();
        }
    }

    public bool IsLit => _usable && !_refuses;

    [CopiedToClones]
    private bool _usable = true,
        _refuses;

    internal override bool ShowsHand => IsLit && VeilOf == null && HasListener;

    public bool HasListener => Clicked != null || Pressed != null || HasTouched();

    private bool HasTouched()
    {
        for (int i = 0; i < Object.Components.Count; i++)
            if (Object.Components[i] is ITouched)
                return true;
        return false;
    }

    /// <summary>
    /// Acts as if the finger or key that holds the button let go of it, and pressed it again in the next frame.
    /// </summary>
    public void PressAgain() => World.Interface.Touches.PressAgain(this);

    internal override bool Meets(Vector2 at) =>
        VeilOf == null ? base.Meets(at) : World.Interface.Touches.IsBeside(VeilOf, at);

    internal override void Down(Vector2 at)
    {
        Look(down: true);
        Tell(pressed: true);
    }

    internal override void Up(Vector2 at, bool isInside)
    {
        Look(down: false);
        Tell(pressed: false);
        if (isInside)
            Click();
    }

    internal void Click()
    {
        if (!_usable || !IsSwitchedOn)
            return;
        var listeners = Object.Components.OfType<ITouched>().ToArray();
        if (Clicked == null && listeners.Length == 0)
            return;
        var (world, begun) = (World, World.Sounds.PlayCount);
        if (Clicked is { } clicked)
            Run(() => clicked(Object));
        foreach (var listener in listeners)
            Run(listener.OnClick);
        if (!IsQuiet && world.Sounds.PlayCount == begun)
            world.Interface.ClickedWithoutSound?.Invoke(this);
    }

    private void Tell(bool pressed)
    {
        if (Pressed is { } call)
            Run(() => call(Object, pressed));
        foreach (var listener in Object.Components.OfType<ITouched>().ToArray())
            Run(() => listener.OnPress(pressed));
    }
}
