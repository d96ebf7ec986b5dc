using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Turns pictures and quads into the corners that the next draw call sends.</summary>
public sealed partial class QuadBatch
{
    /// <summary>
    /// Draws a picture around its pivot. <paramref name="place"/> leads from drawing units (y down, pivot at 0,0) to the
    /// space of <see cref="View"/>.
    /// </summary>
    public void Draw(
        Picture picture,
        in Matrix3x2 place,
        Colour colour,
        float flash = 0,
        bool additive = false
    )
    {
        var m = place * View;
        var origin = Vector2.Transform(-picture.Pivot, m);
        Vector2 along = new Vector2(m.M11, m.M12) * picture.Width,
            down = new Vector2(m.M21, m.M22) * picture.Height;
        if (IsOutside(origin, along, down))
            return;
        Pictures.Use(picture);
        Quad(
            origin,
            origin + along,
            origin + along + down,
            origin + down,
            new(picture.U0, picture.V0),
            new(picture.U1, picture.V1),
            colour,
            flash,
            additive
        );
    }

    /// <summary>Whether a picture lies outside the target.</summary>
    private bool IsOutside(Vector2 origin, Vector2 along, Vector2 down)
    {
        Vector2 middle = origin + (along + down) / 2,
            reach = (Vector2.Abs(along) + Vector2.Abs(down)) / 2,
            low = middle - reach,
            high = middle + reach;
        return high.X < 0 || high.Y < 0 || low.X > _targetSize.X || low.Y > _targetSize.Y;
    }

    /// <summary>
    /// Draws a rectangle of the present page (<see cref="Pictures.Page"/>) as a quad, whose corners are given in target
    /// pixels, clockwise from the upper left one.
    /// </summary>
    public void Quad(
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Colour colour,
        float flash = 0,
        bool additive = false
    )
    {
        if (Clip != null)
        {
            Quad(Pictures.Page, a, b, c, d, from, to, colour, colour, colour, colour, flash, additive);
            return;
        }
        var paint = Paint(colour, additive);
        Put(Pictures.Page, a, b, c, d, from, to, paint, paint, paint, paint, flash);
    }

    /// <summary>Draws a rectangle of any texture as a quad. Its corners are given in target pixels, clockwise from the upper left one, and each has a colour.</summary>
    public void Quad(
        Texture2D? texture,
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Colour ca,
        Colour cb,
        Colour cc,
        Colour cd,
        float flash = 0,
        bool additive = false
    )
    {
        if (Clip is { } clip)
        {
            bool upright =
                Math.Abs(a.Y - b.Y) < 0.01f && Math.Abs(a.X - d.X) < 0.01f && b.X != a.X && d.Y != a.Y;
            if (!upright)
            {
                Turned(
                    texture,
                    clip,
                    [new(a, from), new(b, new(to.X, from.Y)), new(c, to), new(d, new(from.X, to.Y))],
                    ca,
                    flash,
                    additive
                );
                return;
            }
            if (!QuadCut.Upright(clip, ref a, ref b, ref c, ref d, ref from, ref to))
                return;
        }
        Put(
            texture,
            a,
            b,
            c,
            d,
            from,
            to,
            Paint(ca, additive),
            Paint(cb, additive),
            Paint(cc, additive),
            Paint(cd, additive),
            flash
        );
    }

    private void Put(
        Texture2D? texture,
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Xna.Color ca,
        Xna.Color cb,
        Xna.Color cc,
        Xna.Color cd,
        float flash
    )
    {
        var corners = NextCorners(texture);
        // The white flash is drawn as fog: the greater a corner's depth, the whiter the corner
        corners[0] = new(new(a.X, a.Y, -flash), ca, new(from.X, from.Y));
        corners[1] = new(new(b.X, b.Y, -flash), cb, new(to.X, from.Y));
        corners[2] = new(new(c.X, c.Y, -flash), cc, new(to.X, to.Y));
        corners[3] = new(new(d.X, d.Y, -flash), cd, new(from.X, to.Y));
    }

    /// <summary>Converts a colour for the vertices.</summary>
    private Xna.Color Paint(Colour colour, bool additive)
    {
        float alpha = colour.A * Alpha;
        var bytes =
            Vector4.Clamp(
                new Vector4(colour.R, colour.G, colour.B, _gain) * (alpha / _gain),
                Vector4.Zero,
                Vector4.One
            ) * 255
            + new Vector4(0.5f);
        uint packed = (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16;
        return new Xna.Color(additive ? packed : packed | (uint)bytes.W << 24);
    }

    /// <summary>Draws what is left of a turned quad after it was cut at a rectangle.</summary>
    private void Turned(
        Texture2D? texture,
        Vector4 clip,
        ReadOnlySpan<QuadCorner> corners,
        Colour colour,
        float flash,
        bool additive
    )
    {
        Span<QuadCorner> left = stackalloc QuadCorner[QuadCut.MostCorners];
        int count = QuadCut.Turned(clip, corners, left);
        for (int i = 1; i + 1 < count; i += 2)
        {
            var drawn = NextCorners(texture);
            ReadOnlySpan<QuadCorner> four = [left[0], left[i], left[i + 1], left[Math.Min(i + 2, count - 1)]];
            var paint = Paint(colour, additive);
            for (int k = 0; k < 4; k++)
                drawn[k] = new(
                    new(four[k].At.X, four[k].At.Y, -flash),
                    paint,
                    new(four[k].Shows.X, four[k].Shows.Y)
                );
        }
    }

    /// <summary>Returns the four corners of the next quad. First draws the waiting quads when the texture changes or the batch is full.</summary>
    private Span<VertexPositionColorTexture> NextCorners(Texture2D? texture)
    {
        if (texture != _texture || _count == Most)
        {
            Flush();
            _texture = texture;
        }
        Quads++;
        return _corners.AsSpan(_count++ * 4, 4);
    }
}
