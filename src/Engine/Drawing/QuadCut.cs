namespace Engine;

/// <summary>A corner of a turned quad, before or after the cut, and the place on the texture that it shows.</summary>
internal readonly record struct QuadCorner(Vector2 At, Vector2 Shows);

/// <summary>Cuts off quads at a rectangle (left, top, right, bottom), together with the picture on them.</summary>
internal static class QuadCut
{
    /// <summary>Most corners that a cut quad can have: each side of the rectangle adds one at most.</summary>
    public const int MostCorners = 8;

    /// <summary>Cuts off a turned quad at each edge of the rectangle.</summary>
    /// <param name="left">Gets the corners of the polygon that is left.</param>
    /// <returns>The number of these corners.</returns>
    public static int Turned(Vector4 clip, ReadOnlySpan<QuadCorner> corners, Span<QuadCorner> left)
    {
        Span<QuadCorner> next = stackalloc QuadCorner[MostCorners];
        corners.CopyTo(left);
        int count = corners.Length;
        for (int side = 0; side < 4 && count > 0; side++)
        {
            float Inside(Vector2 p) =>
                side switch
                {
                    0 => p.X - clip.X,
                    1 => p.Y - clip.Y,
                    2 => clip.Z - p.X,
                    _ => clip.W - p.Y,
                };
            int kept = 0;
            for (int i = 0; i < count; i++)
            {
                QuadCorner p = left[i],
                    q = left[(i + 1) % count];
                float from = Inside(p.At),
                    to = Inside(q.At);
                if (from >= 0)
                    next[kept++] = p;
                if (from >= 0 != to >= 0)
                    next[kept++] = new(
                        Vector2.Lerp(p.At, q.At, from / (from - to)),
                        Vector2.Lerp(p.Shows, q.Shows, from / (from - to))
                    );
            }
            next[..kept].CopyTo(left);
            count = kept;
        }
        return count;
    }

    /// <summary>Cuts an upright quad; false when nothing is left of it.</summary>
    public static bool Upright(
        Vector4 clip,
        ref Vector2 a,
        ref Vector2 b,
        ref Vector2 c,
        ref Vector2 d,
        ref Vector2 from,
        ref Vector2 to
    )
    {
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (high.X <= clip.X || high.Y <= clip.Y || low.X >= clip.Z || low.Y >= clip.W)
            return false;
        if (low.X >= clip.X && low.Y >= clip.Y && high.X <= clip.Z && high.Y <= clip.W)
            return true;
        float WithinX(float x) => (Math.Clamp(x, clip.X, clip.Z));
        float WithinY(float y) => (Math.Clamp(y, clip.Y, clip.W));
        float x0 = WithinX(a.X),
            x1 = WithinX(b.X),
            y0 = WithinY(a.Y),
            y1 = WithinY(d.Y);
        Vector2 size = new(b.X - a.X, d.Y - a.Y),
            span = to - from,
            start = from;
        from = start + span * new Vector2((x0 - a.X) / size.X, (y0 - a.Y) / size.Y);
        to = start + span * new Vector2((x1 - a.X) / size.X, (y1 - a.Y) / size.Y);
        (a, b, c, d) = (new(x0, y0), new(x1, y0), new(x1, y1), new(x0, y1));
        return true;
    }
}
