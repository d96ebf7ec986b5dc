namespace Engine;

/// <summary>Draws the pictures and texts of a widget, in the widget's own units with y upwards.</summary>
public sealed class Canvas
{
    /// <summary>Units of a drawing in one unit of the layout.</summary>
    public const float DrawingUnitsPerUnit = 2.4f;

    private QuadBatch _batch = null!;
    private Fonts _fonts = null!;
    private TextPalette _tones = null!;
    private Matrix3x2 _place; // from the widget's units to pixels
    private float _alpha,
        _zoom,
        _flash;

    internal void Begin(QuadBatch batch, Fonts fonts, TextPalette tones)
    {
        (_batch, _fonts, _tones) = (batch, fonts, tones);
        batch.View = Matrix3x2.Identity;
    }

    /// <summary>The zoom is the part of the widget's scale that comes from a passing motion.</summary>
    internal void BeginWidget(in Matrix3x2 place, float alpha, float zoom, float flash, Vector4? clip) =>
        (_place, _alpha, _zoom, _flash, _batch.Clip) = (place, alpha, zoom, flash, clip);

    public void Picture(
        Picture picture,
        Box box,
        Colour tint,
        float filled = 1,
        Side from = Side.Left,
        float flash = 0
    )
    {
        float share = ShareOf(picture);
        if (share == 0)
            return;
        tint = tint.Fade(share);
        _batch.Pictures.Use(picture);
        Vector2 uv0 = new(picture.U0, picture.V0),
            uv1 = new(picture.U1, picture.V1);
        if (filled < 1)
            PicturePart.Fill(ref box, ref uv0, ref uv1, filled, from);
        Quad(new(box.Low.X, box.High.Y), new(box.High.X, box.Low.Y), uv0, uv1, tint, flash);
    }

    /// <summary>Returns how solid a picture is drawn.</summary>
    private float ShareOf(Picture picture)
    {
        bool isComingUp = _zoom != 1 && _alpha < 1;
        if (isComingUp && !_batch.Pictures.Prepare(picture))
        {
            picture.AlphaWhenReady = _alpha;
            return 0;
        }
        if (!isComingUp)
            picture.AlphaWhenReady = 0;
        return picture.AlphaWhenReady == 0
            ? 1
            : Math.Max(0, (_alpha - picture.AlphaWhenReady) / (1 - picture.AlphaWhenReady) / _alpha);
    }

    /// <summary>
    /// <paramref name="place"/> leads from the picture's own units, with its pivot at 0 0, to those of the widget.
    /// </summary>
    public void PictureAt(Picture picture, in Matrix3x2 place, Colour tint) =>
        _batch.Draw(picture, place * _place, tint.Fade(_alpha), _flash);

    public void Slice(
        Picture picture,
        Box box,
        float scale,
        Colour tint,
        float filled = 1,
        Side from = Side.Left,
        float flash = 0
    )
    {
        _batch.Pictures.Use(picture);
        box = Snap(box);
        float unit = scale / DrawingUnitsPerUnit;
        Vector2 edge = Vector2.Min(picture.Border * unit, box.Size / 2),
            border = edge / unit;
        Vector2 texel = new(
            (picture.U1 - picture.U0) / picture.Width,
            (picture.V1 - picture.V0) / picture.Height
        );
        Span<float> x = [box.Low.X, box.Low.X + edge.X, box.High.X - edge.X, box.High.X],
            y = [box.High.Y, box.High.Y - edge.Y, box.Low.Y + edge.Y, box.Low.Y];
        Span<float> u =
        [
            picture.U0,
            picture.U0 + border.X * texel.X,
            picture.U1 - border.X * texel.X,
            picture.U1,
        ];
        Span<float> v =
        [
            picture.V0,
            picture.V0 + border.Y * texel.Y,
            picture.V1 - border.Y * texel.Y,
            picture.V1,
        ];
        var shown = box;
        if (filled < 1)
        {
            Vector2 a = default,
                b = default;
            PicturePart.Fill(ref shown, ref a, ref b, filled, from);
        }
        for (int row = 0; row < 3; row++)
        for (int column = 0; column < 3; column++)
        {
            Vector2 a = new(x[column], y[row]),
                c = new(x[column + 1], y[row + 1]);
            Vector2 uv0 = new(u[column], v[row]),
                uv1 = new(u[column + 1], v[row + 1]);
            if (
                a.X >= c.X
                || a.Y <= c.Y
                || (filled < 1 && !PicturePart.Cut(shown, ref a, ref c, ref uv0, ref uv1))
            )
                continue;
            Quad(a, c, uv0, uv1, tint, flash);
        }
    }

    public void Fill(Box box, Colour colour) => Fill(box, lean: 0, colour);

    /// <summary>Fills a box whose upper edge is moved to the right by <paramref name="lean"/>.</summary>
    public void Fill(Box box, float lean, Colour colour) =>
        _fonts.Fill(
            _batch,
            colour.Fade(_alpha),
            Vector2.Transform(new Vector2(box.Low.X + lean, box.High.Y), _place),
            Vector2.Transform(new Vector2(box.High.X + lean, box.High.Y), _place),
            Vector2.Transform(new Vector2(box.High.X, box.Low.Y), _place),
            Vector2.Transform(box.Low, _place)
        );

    public void Text(TextBlock block, Vector2 at, Colour colour, float pixelsInUnit) =>
        _fonts.Draw(
            _batch,
            block,
            new Matrix3x2(1, 0, 0, -1, at.X, at.Y) * _place,
            colour.Fade(_alpha),
            pixelsInUnit,
            palette: _tones
        );

    /// <summary>How many pixels are one unit of the widget when no motion changes it.</summary>
    internal float RestingScale => new Vector2(_place.M11, _place.M12).Length() / _zoom;

    /// <summary>Cuts off everything outside a box until the next widget is drawn.</summary>
    internal void Clip(Box box)
    {
        var pixels = box.Through(_place);
        if (_batch.Clip is { } clip)
            pixels = pixels.Cut(new(new(clip.X, clip.Y), new(clip.Z, clip.W)));
        _batch.Clip = new(pixels.Low, pixels.High.X, pixels.High.Y);
    }

    private void Quad(Vector2 a, Vector2 c, Vector2 uv0, Vector2 uv1, Colour tint, float flash)
    {
        _batch.Quad(
            Vector2.Transform(a, _place),
            Vector2.Transform(new Vector2(c.X, a.Y), _place),
            Vector2.Transform(c, _place),
            Vector2.Transform(new Vector2(a.X, c.Y), _place),
            uv0,
            uv1,
            tint.Fade(_alpha),
            Math.Max(flash, _flash)
        );
    }

    /// <summary>Moves the edges of an upright box to whole pixels.</summary>
    private Box Snap(Box box)
    {
        if (_place.M12 != 0 || _place.M21 != 0 || _place.M11 == 0 || _place.M22 == 0)
            return box;
        float X(float x) => (MathF.Round(x * _place.M11 + _place.M31) - _place.M31) / _place.M11;
        float Y(float y) => (MathF.Round(y * _place.M22 + _place.M32) - _place.M32) / _place.M22;
        return new(new(X(box.Low.X), Y(box.Low.Y)), new(X(box.High.X), Y(box.High.Y)));
    }
}
