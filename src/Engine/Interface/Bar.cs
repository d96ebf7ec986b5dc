namespace Engine;

/// <summary>Shows a value from 0 to 1 by filling a part of a picture. A bar with a handle can be dragged.</summary>
public sealed class Bar : TouchArea
{
    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public Image? Fill { get; set; }

    /// <summary>The widget that the player drags: the neighbour named "handle".</summary>
    public Widget? Handle { get; set; }

    public Widget? Tip { get; set; }

    public Action? Changed { get; set; }

    [CopiedToClones]
    private float _value = 1;

    internal override bool ShowsHand => Handle != null;

    internal override bool Meets(Vector2 at) => Handle != null && base.Meets(at);

    internal override bool KeepsDrag(bool vertical) => !vertical;

    private void Show()
    {
        if (Fill is not { } fill)
            return;
        fill.Filled = _value;
        PutAtEnd(fill, Handle);
        PutAtEnd(fill, Tip);
    }

    private void PutAtEnd(Image fill, Widget? moving) =>
        moving?.Object.LocalPosition = moving.Object.LocalPosition with
        {
            X = fill.Object.LocalPosition.X + fill.Area.Low.X + fill.Size.X * _value,
        };

    /// <summary>
    /// Runs in every frame, since a row that is arranged anew moves the handle back to its place in the layout.
    /// </summary>
    internal override void Animate()
    {
        if (Handle != null || Tip != null)
            Show();
    }

    internal override void Down(Vector2 at) => Moved(at);

    internal override void Moved(Vector2 at)
    {
        if (Fill is not { } fill || fill.Size.X <= 0)
            return;
        Choose((fill.Object.ToLocal(at).X - fill.Area.Low.X) / fill.Size.X);
    }

    internal void Step(float way) => Choose(_value + way / 20);

    private void Choose(float value)
    {
        value = Math.Clamp(value, 0, 1);
        if (value == _value)
            return;
        Value = value;
        if (Changed is { } changed)
            Run(changed);
    }

    protected internal override void OnEnable()
    {
        Handle ??= Object.Parent?.Child("handle")?.Find<Widget>();
        Tip ??= Object.Parent?.Child("tip")?.Find<Widget>();
        Show();
    }
}
