namespace Engine;

/// <summary>Shows a picture in its own size, in a given size, or stretched between its borders when it has some.</summary>
public class Image : Widget
{
    private const float RoomBesideCaption = 28;

    [PictureName]
    public string Art
    {
        get => _art;
        set
        {
            if (_art == value)
                return;
            _art = value;
            _picture = null;
            if (Size == default && Place != null && value.Length > 0)
                Arrange();
        }
    }

    /// <summary>Lies behind the picture; null for none.</summary>
    public Colour? PlainColour { get; set; }

    /// <summary>The scale of the picture. If the picture is stretched, only its borders are scaled.</summary>
    public float ArtScale { get; set; } = 1;

    /// <summary>Whether the picture keeps its shape inside the widget's size instead of filling it.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>Whether the widget has the picture's pivot.</summary>
    public bool StandsOnPivot { get; set; }

    /// <summary>From 0 to 1, beginning at the side <see cref="FillsFrom"/>.</summary>
    public float Filled { get; set; } = 1;
    public Side FillsFrom { get; set; }

    /// <summary>0 = the picture's own colours, 1 = all white.</summary>
    public float Flash { get; set; }

    [CopiedToClones]
    private string _art = "";
    private Picture? _picture;

    public Picture? Picture => _picture ??= _art.Length == 0 ? null : World.Pictures[_art];

    internal override string ShownPicture => _art;

    private bool IsSliced => Picture is { Border: var border } && border != default;

    /// <summary>In layout units.</summary>
    public Vector2 ArtSize =>
        Picture is { } p ? new Vector2(p.Width, p.Height) * (ArtScale / Canvas.DrawingUnitsPerUnit) : default;

    internal override Vector2 Natural(float width)
    {
        var caption = Object.Find<Button>()?.Caption;
        if (!IsSliced && caption == null)
            return Size != default && Place?.Width == null ? Size : ArtSize;
        return caption == null ? default : new Vector2(caption.TextSize.X + RoomBesideCaption, 0);
    }

    internal override bool Stretches(bool inColumn) => inColumn && IsSliced;

    protected internal override void Draw(Canvas canvas)
    {
        var area = Area;
        if (PlainColour is { } paint)
            canvas.Fill(Picture == null ? PicturePart.Of(area, Filled, FillsFrom) : area, paint * Tint);
        if (Picture is not { } picture || Filled <= 0)
            return;
        if (IsSliced)
            canvas.Slice(picture, area, ArtScale, Tint, Filled, FillsFrom, Flash);
        else
            canvas.Picture(picture, BoxOf(picture), Tint, Filled, FillsFrom, Flash);
    }

    public Box BoxOf(Picture picture)
    {
        var box = KeepsShape ? Fit(Area, picture) : Area;
        return StandsOnPivot ? box : Balance(box, picture);
    }

    private static Box Balance(Box area, Picture picture)
    {
        var off = picture.Pivot / new Vector2(picture.Width, picture.Height) - new Vector2(0.5f);
        const float Near = 0.25f;
        if (MathF.Abs(off.X) >= Near || MathF.Abs(off.Y) >= Near)
            return area;
        var shift = new Vector2(-off.X, off.Y) * area.Size;
        return new(area.Low + shift, area.High + shift);
    }

    private static Box Fit(Box area, Picture picture)
    {
        var size = new Vector2(picture.Width, picture.Height);
        size *= Math.Min(area.Size.X / size.X, area.Size.Y / size.Y);
        return new(area.Middle - size / 2, area.Middle + size / 2);
    }
}

public enum Side
{
    Left,
    Right,
    Bottom,
    Top,
}
