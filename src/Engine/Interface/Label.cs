namespace Engine;

/// <summary>Shows a text with markup.</summary>
public sealed class Label : Widget
{
    private static readonly Colour Grey = Colour.Parse("9A91AC");

    public string Text
    {
        get => _text;
        set
        {
            if (_text == value)
                return;
            _text = value;
            _stale = true;
            FollowText();
        }
    }

    public TextStyle Style
    {
        get => _style;
        set
        {
            _style = value;
            _stale = true;
        }
    }

    /// <summary>Also says which point of the label sits at its object's place: the middle, or the middle of an edge.</summary>
    public Align Align
    {
        get => _align;
        set
        {
            _align = value;
            _stale = true;
            Pivot = new(
                value switch
                {
                    Align.Left => 0,
                    Align.Right => 1,
                    _ => 0.5f,
                },
                0.5f
            );
        }
    }

    public float TwoCharacterSpacing { get; set; }

    /// <summary>Width of the line up to the caret, while somebody writes; null = nobody writes.</summary>
    public float? WrittenWidth { get; set; }

    /// <summary>0 for any number.</summary>
    public int MostLines { get; set; } = 1;

    /// <summary>True when the text has more lines than the label may have, and ends in dots.</summary>
    public bool IsCutShort => Block.IsCutShort;

    /// <summary>Whether the label makes its parent higher when the text has no room between the label's top and bottom.</summary>
    public bool GrowsParent { get; set; }

    /// <summary>The label is drawn grey and flat, while colour and style stay what they were set to.</summary>
    public bool Greyed
    {
        get => _greyed;
        internal set
        {
            _stale |= _greyed != value;
            _greyed = value;
        }
    }

    [CopiedToClones]
    private bool _greyed;

    [CopiedToClones]
    private string _text = "";

    [CopiedToClones]
    private TextStyle _style = new(Face.Bold, Size: 14);

    [CopiedToClones]
    private Align _align;

    [CopiedToClones]
    private bool _fixed;
    private TextBlock _block = new();
    private bool _stale = true,
        _sharesBlock;
    private int _keyNamesVersion;
    private GlyphScale _glyphScale;

    public Vector2 TextSize => Block.Size;

    private TextBlock Block
    {
        get
        {
            if (!_stale && _keyNamesVersion == KeyNames.ChangeCount)
                return _block;
            (_stale, _keyNamesVersion) = (false, KeyNames.ChangeCount);
            if (_sharesBlock)
                (_block, _sharesBlock) = (new(), false);
            var style =
                TwoCharacterSpacing > 0 && _text.Length == 2
                    ? _style with
                    {
                        Spacing = TwoCharacterSpacing,
                    }
                    : _style;
            if (_greyed)
                style = style with { OutlineWidth = 0 };
            _block.Set(World.Fonts, _text, style, _align, Wraps ? Size.X : 0, Wraps ? MostLines : 0);
            return _block;
        }
    }

    private bool Wraps => _fixed && MostLines != 1;

    /// <summary>Fits the label's size to a new text, unless the layout gives the size.</summary>
    private void FollowText()
    {
        var place = Place ?? Placement.Nothing;
        if (GrowsParent && Place != null)
            Object.Parent?.Find<Widget>()?.Arrange();
        else if (!_fixed)
            GrowTo(TextSize, place);
        else if (Wraps && !place.SetsHeight)
            GrowTo(Size with { Y = TextSize.Y }, place);
    }

    private void GrowTo(Vector2 size, Placement place)
    {
        var more = (size - Size) * Vector2.Abs(Object.LocalScale);
        Size = size;
        var shift = place.ShiftOnGrowth(more, Pivot);
        if (shift != default)
            Object.LocalPosition += shift;
    }

    /// <summary>The copy shares its lines with this label until one of them gets another text.</summary>
    internal override Widget FrozenCopy()
    {
        _sharesBlock = true;
        return base.FrozenCopy();
    }

    internal override Vector2 Natural(float width)
    {
        if (width <= 0 || MostLines == 1)
            return _fixed && MostLines != 1 ? World.Fonts.Measure(_text, _style) : TextSize;
        return World.Fonts.Measure(_text, _style, width, MostLines);
    }

    internal override bool Stretches(bool inColumn) => inColumn;

    internal override void Resize(Vector2 size, bool fixedWidth)
    {
        if (_fixed != fixedWidth || Size.X != size.X)
            _stale = true;
        _fixed = fixedWidth;
        Size = fixedWidth ? size : TextSize;
    }

    public string? LinkAt(Vector2 at)
    {
        var local = Object.ToLocal(at);
        return Block.LinkAt(local with { Y = -local.Y });
    }

    protected internal override void Draw(Canvas canvas)
    {
        if (_text.Length == 0)
            return;
        var block = Block;
        var at = Vector2.Zero;
        float tooLong = _fixed && block.Lines == 1 ? block.Size.X - Size.X : 0;
        if (tooLong > 0.5f)
        {
            canvas.Clip(Area.Grow(new(0, _style.Size)));
            at.X =
                (WrittenWidth is { } written ? -Math.Clamp(written - Size.X, 0, tooLong) : Sideways(tooLong))
                + _align switch
                {
                    Align.Left => 0,
                    Align.Right => tooLong,
                    _ => tooLong / 2,
                };
        }
        canvas.Text(
            block,
            at,
            _greyed ? Grey with { A = Tint.A } : Tint,
            _glyphScale.At(canvas.RestingScale, World.Interface.Scale)
        );
    }

    /// <summary>Returns how far a line that is too long is moved at present.</summary>
    private float Sideways(float way)
    {
        const float Rest = 1.5f,
            Speed = 30;
        float run = way / Speed,
            time = Clock.RealNow % (2 * (run + Rest));
        return -way
            * (
                time < run + Rest
                    ? Math.Clamp((time - Rest) / run, 0, 1)
                    : Math.Clamp(1 - (time - run - 2 * Rest) / run, 0, 1)
            );
    }
}
