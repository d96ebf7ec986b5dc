/*
 * Draws an effect layer's long shapes (rings, beams with forks, and trails) as chains of quads
 * that share their edges. DrawShape calls DrawRing, DrawBeam or DrawTrail with the share of the
 * layer's life in percent, after Draw has set _recipe, _now and _hash. Beams, forks and trails lay
 * out a middle line and leave its width to Strip, while DrawRing works out its corners itself.
 * Both ways end in Piece, which counts the covered pixels and passes the quad to _batch. Points
 * stay in pixels from the effect's place until Piece applies _unit and _centre.
 */
namespace Engine;

internal sealed partial class EffectPainter
{
    /// <summary>Texels left out at both ends of a strip's picture.</summary>
    private const int Joint = 4;
    /// <summary>
    /// Caps the points of a jagged beam, and so the stack space that DrawBeam takes for them.
    /// </summary>
    private const int MostPoints = 64;

    private void DrawRing(float percent)
    {
        float outer = _recipe.Get(EffectWord.Radius, otherwise: 0, percent),
            width = _recipe.Get(EffectWord.Width, otherwise: 1, percent);
        if (outer < 1)
            return;
        // A width above the radius fills the ring to its middle instead of giving a negative
        // radius.
        float inner = Math.Max(outer - width, 0),
            start = _recipe.Arc.X + _recipe.Get(EffectWord.Turn, otherwise: 0, percent),
            sweep = _recipe.Arc.Y;
        // Larger rings get more pieces: a full circle of radius 60 gets 18 + 60 / 6 = 28, and from
        // radius 132 on it gets 40. A short arc still gets 8.
        int count = Math.Max(8, (int)(MathF.Abs(sweep) / 360 * Math.Min(40, 18 + outer / 6)));
        var colour = Tint(percent).Fade(_recipe.Get(EffectWord.Fade, otherwise: 1, percent));
        if (colour.A <= LeastAlpha)
            return;
        Vector2 lastOut = default,
            lastIn = default;
        for (int i = 0; i <= count; i++)
        {
            float t = (float)i / count,
                tip = _recipe.Is(EffectFlags.Pointed) ? MathF.Pow(MathF.Sin(MathF.PI * t), 0.7f) : 1;
            // At t = 1 the sine of the rounded pi falls just below 0, and a fractional power of a
            // negative number is NaN. Taking 0 closes the pointed end there.
            if (float.IsNaN(tip))
                tip = 0;
            var (sin, cos) = MathF.SinCos((start + sweep * t) * Degrees);
            float near = outer - (outer - inner) * tip,
                up = _recipe.Get(EffectWord.Up, otherwise: 0);
            Vector2 far = Place(_recipe.At.X + cos * outer, _recipe.At.Y + sin * outer, up),
                close = Place(_recipe.At.X + cos * near, _recipe.At.Y + sin * near, up);
            if (i > 0)
                Piece(_pictures[0], lastOut, far, close, lastIn, colour, colour);
            (lastOut, lastIn) = (far, close);
        }
    }

    private void Piece(Picture picture, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour start, Colour end)
    {
        var pictures = _batch.Pictures;
        pictures.Use(picture);
        AddToCoveredPixels(a, b, d);
        // Leaves out Joint texels at both ends along U, so that pieces in a row don't show the
        // picture's ends at each seam. In a picture 64 texels wide, this is 1/16 of the U range
        // per end.
        float cut = (picture.U1 - picture.U0) * Joint / picture.Width;
        _batch.Quad(
            pictures.Page,
            _centre + a * _unit,
            _centre + b * _unit,
            _centre + c * _unit,
            _centre + d * _unit,
            new(picture.U0 + cut, picture.V0),
            new(picture.U1 - cut, picture.V1),
            start,
            end,
            end,
            start,
            additive: _recipe.Is(EffectFlags.Additive)
        );
    }

    private void DrawBeam(float percent)
    {
        const float PixelsBetweenKinks = 20,
            SecondsOfShape = 0.05f; // after this time the bolt gets another shape
        var from = Place(_recipe.At.X, _recipe.At.Y, _recipe.Get(EffectWord.Up, otherwise: 0));
        var to =
            _recipe.Is(EffectFlags.AtTarget) && _now.Target is { } target
                ? target
                : Place(
                    _recipe.To.X,
                    _recipe.To.Y,
                    _recipe.Get(EffectWord.UpAtEnd, otherwise: _recipe.Get(EffectWord.Up, otherwise: 0))
                );
        float length = Vector2.Distance(from, to),
            jag = _recipe.Get(EffectWord.Jag, otherwise: 0) * _now.Size,
            grown = _recipe.Get(EffectWord.Grow, otherwise: 1, percent);
        // A straight beam needs one piece. A jagged one gets a piece per 20 pixels, so 130 pixels
        // make 6 pieces and 7 points. The shape number goes into Chance and changes every 0.05
        // seconds, so the bolt keeps its form in between.
        int count = jag > 0 ? Math.Clamp((int)(length / PixelsBetweenKinks), 1, MostPoints - 1) : 1,
            shape = (int)(_time / SecondsOfShape);
        var across = length > 0 ? new Vector2(from.Y - to.Y, to.X - from.X) / length : default;
        Span<Vector2> points = stackalloc Vector2[count + 1];
        for (int i = 0; i <= count; i++)
        {
            // The root of the sine is 0 at both ends, so the kinks leave the ends in place. Max
            // keeps the slightly negative sine at t = 1 from giving NaN.
            float t = (float)i / count,
                off = jag > 0
                    ? (Chance(shape, i) * 2 - 1) * jag * MathF.Sqrt(Math.Max(0, MathF.Sin(MathF.PI * t)))
                    : 0;
            // Growth shortens the beam along its line, while the number of pieces still follows
            // from the full length.
            points[i] = from + (to - from) * t * grown + across * off;
        }
        float width = _recipe.Get(EffectWord.Width, otherwise: 1, percent) * _now.Size;
        var colour = Tint(percent).Fade(_recipe.Get(EffectWord.Fade, otherwise: 1, percent));
        Strip(points, width, _recipe.Is(EffectFlags.Pointed) ? Taper.BothEnds : Taper.None, colour);
        for (int i = (int)_recipe.Get(EffectWord.Forks, otherwise: 0) - 1; i >= 0; i--)
            DrawFork(points, i, shape, MathF.Atan2(to.Y - from.Y, to.X - from.X), width, colour);
    }

    private void DrawFork(
        ReadOnlySpan<Vector2> beam,
        int fork,
        int shape,
        float angle,
        float width,
        Colour colour
    )
    {
        // Keeps this use of Chance apart from the bends, which pass 0 to 2 as their third number.
        const int StartsAt = 77;
        const float PieceLength = 17,
            LeastTurn = 0.5f, // in radians, away from the beam
            FurtherTurn = 0.6f,
            MostBend = 0.8f, // in radians, at each joint and to either side
            WidthOfBeam = 0.6f;
        Span<Vector2> points = stackalloc Vector2[4];
        // With 7 points the index is 1 to 5, or 6 when Chance returns exactly 1, so a fork doesn't
        // leave from the beam's first point. A beam of 2 points forks at its end.
        points[0] = beam[
            Math.Min(1 + (int)(Chance(shape, fork, StartsAt) * (beam.Length - 2)), beam.Length - 1)
        ];
        // Odd forks turn one way and even ones the other, by 0.5 to 1.1 radians.
        angle += (fork % 2 == 1 ? 1 : -1) * (LeastTurn + Chance(fork, shape) * FurtherTurn);
        for (int k = 1; k < points.Length; k++)
        {
            angle += (Chance(shape, fork, k - 1) * 2 - 1) * MostBend;
            points[k] =
                points[k - 1] + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * PieceLength * _now.Size;
        }
        Strip(points, width * WidthOfBeam, Taper.Tail, colour);
    }

    private void DrawTrail(float percent)
    {
        const int Pieces = 12;
        if (_now.Path is not { } path)
            return;
        float live = _recipe.Get(EffectWord.Live, otherwise: 0.2f);
        var start = Place(_recipe.At.X, _recipe.At.Y, _recipe.Get(EffectWord.Up, otherwise: 0));
        Span<Vector2> points = stackalloc Vector2[Pieces + 1];
        int count = 0;
        for (int i = 0; i <= Pieces; i++)
        {
            // Goes back from now in 12 equal steps over the live seconds, 0.02 seconds each when
            // live is 0.24. It ends early where the path has no older place, so a young effect has
            // a short trail.
            float time = _now.Time - live * i / Pieces;
            if (time < path.Oldest)
                break;
            // The path's offset is added after Place, so the layer's turn, mirroring and size
            // don't change it. The minus is there because world y grows upwards and pixel y
            // downwards.
            points[count++] =
                start + path.OffsetAt(time) * new Vector2(Units.PixelsPerWorldUnit, -Units.PixelsPerWorldUnit);
        }
        if (count > 1)
            Strip(
                points[..count],
                _recipe.Get(EffectWord.Width, otherwise: 1, percent) * _now.Size,
                Taper.Away,
                Tint(percent).Fade(_recipe.Get(EffectWord.Fade, otherwise: 1, percent))
            );
    }

    private enum Taper
    {
        None,
        BothEnds,
        Tail,
        Away,
    }

    /// <summary>
    /// Gives the share of the width at t, which is 0 at the first point and 1 at the last. BothEnds
    /// clamps t, so the sine stays positive and the ends keep about 35% of the width. Tail narrows
    /// to 20% and Away to nothing.
    /// </summary>
    private static float Thickness(Taper taper, float t) =>
        taper switch
        {
            Taper.BothEnds => MathF.Sqrt(MathF.Sin(MathF.PI * Math.Clamp(t, 0.04f, 0.96f))),
            Taper.Tail => 1 - t * 0.8f,
            Taper.Away => 1 - t,
            _ => 1,
        };

    private void Strip(ReadOnlySpan<Vector2> points, float width, Taper taper, Colour colour)
    {
        if (colour.A <= LeastAlpha)
            return;
        int last = points.Length - 1;
        Vector2 left = default,
            right = default;
        for (int i = 0; i <= last; i++)
        {
            float t = (float)i / last,
                half = width * Thickness(taper, t) / 2;
            // The direction at a point runs from the point before to the point after, so the two
            // pieces that meet there share their corners. Where those points coincide, the strip
            // gets no width, which avoids a division by 0.
            var way = points[Math.Min(i + 1, last)] - points[Math.Max(i - 1, 0)];
            float length = way.Length();
            var across = length > 0 ? new Vector2(way.Y, -way.X) * (half / length) : default;
            Vector2 nextLeft = points[i] + across,
                nextRight = points[i] - across;
            bool fades = taper == Taper.Away;
            // The start colour equals the end colour of the piece before, so the fade has no
            // steps: with 5 points, the second piece goes from 0.75 to 0.5.
            if (i > 0)
                Piece(
                    _pictures[0],
                    left,
                    nextLeft,
                    nextRight,
                    right,
                    fades ? colour.Fade(1 - (i - 1f) / last) : colour,
                    fades ? colour.Fade(1 - t) : colour
                );
            (left, right) = (nextLeft, nextRight);
        }
    }
}
