/*
 * Adds the raised-floor front to the ground as one stroke in the shared list of floors. Front
 * builds the outline and the stroke's key at once, while its drawing runs later, once for each
 * piece that has to be painted anew. LowerEdge finds the points where the side can be seen, and
 * both the piles and the wood grain start from them.
 */
using System.Numerics;
using SkiaSharp;

namespace ContentBuild.Maps;

internal sealed partial class GroundPainter
{
    /// <summary>Paints the front of a raised floor. The floor itself has to be painted over it later.</summary>
    /// <param name="high">In world units.</param>
    public void Front(Material material, Vector2[] outline, float high, bool onPiles)
    {
        int deep = Math.Max(2, (int)(high * PixelsInUnit));
        var path = Outline(outline);
        var lip = Hex(material.Lip ?? "464258");
        var bounds = path.Bounds;
        // The front grows downwards by its depth, so the bounds grow with it; otherwise a piece
        // that holds only the foot or its shadow would leave the stroke out.
        bounds.Inflate(40, deep + 60);
        AddStroke(
            _floors,
            bounds,
            $"front {lip} {deep} {onPiles} {path.ToSvgPathData()}",
            canvas =>
            {
                canvas.DrawPath(Moved(path, 12, deep + 16), Fill(Dusk.WithAlpha(120), blur: 9));
                if (onPiles)
                    foreach (var foot in LowerEdge(path, outline, apart: 0.8f))
                        Pile(canvas, foot, deep + 17, lip);
                // Slices run from the lowest and darkest up to the lightest, each covering most of
                // the one before. With a depth of 10, the first is darkened by 0.35 and the last
                // by 0.035.
                for (int down = deep; down > 0; down--)
                    canvas.DrawPath(Moved(path, 0, down), Fill(Darker(lip, 0.35f * down / deep)));
                // The remainders vary the grain without chance, so repainting gives the same
                // picture: lines start 1 to 5 pixels below the edge and, without piles, end at
                // 0.45 to 0.95 of the depth.
                foreach (var (i, at) in LowerEdge(path, outline, apart: 0.16f).Index())
                    canvas.DrawLine(
                        at.X,
                        at.Y + 1 + i * 7 % 5,
                        at.X,
                        at.Y + deep * (onPiles ? 1 : 0.45f + i * 13 % 9 / 16f),
                        Line(Darker(lip, by: 0.5f), wide: 1.5f)
                    );
                canvas.DrawPath(path, Line(Darker(lip, by: 0.45f), wide: 6));
            }
        );
    }

    /// <summary>
    /// A point belongs to the lower edge if the shape lies 4 pixels above it but not 4 pixels
    /// below. The first corner is repeated at the end so that the closing side is walked too.
    /// </summary>
    private IEnumerable<SKPoint> LowerEdge(SKPath path, Vector2[] outline, float apart) =>
        from place in Shapes.Walk([.. outline, outline[0]], apart, apart / 2)
        let at = Pixel(place.At)
        where path.Contains(at.X, at.Y - 4) && !path.Contains(at.X, at.Y + 4)
        select at;

    private static void Pile(SKCanvas canvas, SKPoint at, float deep, SKColor wood)
    {
        const float Half = 5;
        canvas.DrawOval(at.X, at.Y + deep, 2.4f * Half, 0.8f * Half, Fill(Foam.WithAlpha(120)));
        canvas.DrawRect(at.X - Half - 2, at.Y, 2 * Half + 4, deep, Fill(new(0x1a, 0x14, 0x22)));
        canvas.DrawRect(at.X - Half, at.Y, 2 * Half, deep - 1, Fill(Darker(wood, by: 0.2f)));
        canvas.DrawRect(at.X - Half, at.Y, 3, deep - 1, Fill(Darker(wood, by: -0.35f)));
    }

    /// <summary><paramref name="by"/> is a share; below 0 the colour becomes lighter.</summary>
    private static SKColor Darker(SKColor colour, float by)
    {
        // A share of -0.35 multiplies by 1.35, so 200 would become 270 and is held at 255, where a
        // bare cast could wrap round.
        byte Part(byte part) => (byte)Math.Clamp(part * (1 - by), 0, 255);
        return new(Part(colour.Red), Part(colour.Green), Part(colour.Blue));
    }
}
