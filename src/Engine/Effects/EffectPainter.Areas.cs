/*
 * Draws a warning in three coats: a pale ground over the full shape, a stronger fill that grows
 * with time, and the edge on top. DrawArea derives sizes and colours from the percent of life and
 * picks the shape; Wedge, Side and Slab cut it into four-cornered pieces in the layer's own
 * pixels. FromAt adds the layer's At to their corners and passes them to Place, and Fill draws
 * each piece in one plain colour.
 */
namespace Engine;

/// <summary>Draws warnings on the ground: a pale area that is filled up to its rim when the blow lands.</summary>
internal sealed partial class EffectPainter
{
    private const float Shown = 8, // in percent of the time; the area then has its full strength
        Full = 92; // in percent of the time; the area is then filled and flashes
    private static readonly Colour Pale = new(1, 0.18f, 0.24f),
        Hot = new(1, 0.4f, 0.34f),
        Edge = new(1, 0.33f, 0.33f),
        HotEdge = new(1, 0.95f, 0.86f);

    private void DrawArea(float percent)
    {
        // At 46 percent the area is half filled (46 / 92) and has long had its full strength; at 4
        // percent its ground and edge have half their strength.
        float grown = Math.Min(1, percent / Full),
            shown = Math.Min(1, percent / Shown);
        bool hot = percent > Full;
        var pale = Pale.Fade(0.26f * shown);
        var fill = hot ? Hot.Fade(0.72f) : Pale.Fade(0.3f);
        var edge = (hot ? HotEdge : Edge).Fade(0.95f * shown);
        float rim = hot ? 4 : 2.6f;
        var (length, width) = (_recipe.AreaSize.X, _recipe.AreaSize.Y);
        switch (_recipe.Area)
        {
            case AreaShape.Circle:
                DrawFan(length, sweep: 360, grown, rim, pale, fill, edge);
                break;
            case AreaShape.Fan:
                DrawFan(length, width, grown, rim, pale, fill, edge);
                Side(length, -width / 2, edge);
                Side(length, width / 2, edge);
                break;
            case AreaShape.Line:
                float half = width / 2;
                Slab(0, -half, length, half, pale);
                Slab(0, -half, length * grown, half, fill);
                // The four edges lie inside the outline, so a thicker rim doesn't make the area
                // look larger.
                Slab(0, -half, length, -half + rim, edge);
                Slab(0, half - rim, length, half, edge);
                Slab(length - rim, -half, length, half, edge);
                Slab(0, -half, rim, half, edge);
                break;
        }
    }

    private void DrawFan(
        float radius,
        float sweep,
        float grown,
        float rim,
        Colour pale,
        Colour fill,
        Colour edge
    )
    {
        Wedge(inner: 0, radius, sweep, pale);
        Wedge(inner: 0, radius * grown, sweep, fill);
        Wedge(radius - rim, radius, sweep, edge);
    }

    private void Wedge(float inner, float outer, float sweep, Colour colour)
    {
        const int LeastPieces = 6,
            DegreesAPiece = 9;
        // A full circle gets 40 pieces of 9 degrees; a fan of 45 degrees would get 5 and is raised
        // to 6.
        int count = Math.Max(LeastPieces, (int)(sweep / DegreesAPiece));
        Vector2 lastOut = default,
            lastIn = default;
        for (int i = 0; i <= count; i++)
        {
            // Runs from minus half the sweep to plus half, so the fan opens evenly to both sides
            // of direction 0. Each step joins its two points to the last two; with an inner radius
            // of 0 the pieces are triangles.
            var (sin, cos) = MathF.SinCos((-sweep / 2 + sweep * i / count) * Degrees);
            Vector2 far = FromAt(cos * outer, sin * outer),
                near = FromAt(cos * inner, sin * inner);
            if (i > 0)
                Fill(lastOut, far, near, lastIn, colour);
            (lastOut, lastIn) = (far, near);
        }
    }

    private void Side(float radius, float degrees, Colour colour)
    {
        const float Half = 1.3f;
        var (sin, cos) = MathF.SinCos(degrees * Degrees);
        // (-sin, cos) is at a right angle to the line, so the strip reaches 1.3 pixels to either
        // side of it.
        Fill(
            FromAt(-sin * Half, cos * Half),
            FromAt(cos * radius - sin * Half, sin * radius + cos * Half),
            FromAt(cos * radius + sin * Half, sin * radius - cos * Half),
            FromAt(sin * Half, -cos * Half),
            colour
        );
    }

    private void Slab(float x0, float y0, float x1, float y1, Colour colour) =>
        Fill(FromAt(x0, y0), FromAt(x1, y0), FromAt(x1, y1), FromAt(x0, y1), colour);

    private Vector2 FromAt(float x, float y) => Place(_recipe.At.X + x, _recipe.At.Y + y);

    private void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour colour)
    {
        if (BandPicture == null)
            return;
        _batch.Pictures.Use(BandPicture);
        AddToCoveredPixels(a, b, d);
        // Both texture corners are the middle of the picture, so the whole quad samples one spot
        // and gets an even colour.
        var white = new Vector2(BandPicture.U0 + BandPicture.U1, BandPicture.V0 + BandPicture.V1) / 2;
        _batch.Quad(
            _centre + a * _unit,
            _centre + b * _unit,
            _centre + c * _unit,
            _centre + d * _unit,
            white,
            white,
            colour
        );
    }
}
