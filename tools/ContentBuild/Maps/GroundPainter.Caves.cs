using System.Numerics;
using SkiaSharp;
using Box = ContentBuild.Art.Box;

namespace ContentBuild.Maps;

// Floors that are hollowed out of rock
internal sealed partial class GroundPainter
{
    private const float SkinUnits = 400,
        InkPixels = 4,
        RimPixels = 15;
    private static readonly SKColor Ink = new(0x1a, 0x14, 0x22);

    /// <summary>The rock from above, and its face behind each hollow. The hollows' floors are to be laid over it.</summary>
    public void Rock(
        Material top,
        List<Vector2[]> hollows,
        float high,
        string skin,
        IReadOnlyDictionary<string, string> colours
    )
    {
        var (tile, tileKey, _) = Tile(top);
        var (face, faceKey, _) = Image(
            $"face {skin} {string.Join(' ', colours)}",
            () =>
                build.Drawings.Compose($"<use href=\"{skin}\"/>", new Box(0, -SkinUnits, 312, SkinUnits), colours, 0.5f)
        );
        float rise = high * PixelsInUnit;
        var floors = hollows.ConvertAll(Outline);
        var facets = Facets(hollows, floors).ToList();
        var opening = floors.Concat(facets.Select(facet => Upright(facet.Left, facet.Right, rise))).ToList();
        string shape = string.Concat(floors.Select(floor => floor.ToSvgPathData()));
        var whole = SKRect.Create(_width, _height);
        Note(
            _floors,
            whole,
            $"rock {tileKey} {faceKey} {high} {shape}",
            canvas =>
            {
                canvas.DrawPaint(Tiled(tile));
                DrawRound(canvas, opening, RimPixels + InkPixels, Ink);
                DrawRound(canvas, opening, RimPixels, Hex(colours["w1"]));
                DrawRound(canvas, opening, RimPixels / 2, Hex(colours["w3"]));
                DrawRound(canvas, opening, InkPixels * 0.7f, Ink);
                foreach (var (left, right) in facets)
                    DrawFacet(canvas, face, left, right, rise);
                DrawRound(canvas, floors, InkPixels * 0.7f, Ink);
            }
        );
        Note(_marks, whole, $"rock shade {shape}", canvas => DrawInnerShade(canvas, floors));
    }

    /// <summary>A mountain side, seen from ahead, with floors that stand out of it: each has a thick edge and throws a shadow on the rock below.</summary>
    public void Ledges(Material side, List<Vector2[]> floors)
    {
        const float Thick = 20;
        var (tile, tileKey, _) = Tile(side);
        var ledges = floors.ConvertAll(Outline);
        string shape = string.Concat(ledges.Select(ledge => ledge.ToSvgPathData()));
        var whole = SKRect.Create(_width, _height);
        Note(
            _floors,
            whole,
            $"ledges {tileKey} {shape}",
            canvas =>
            {
                canvas.DrawPaint(Tiled(tile));
                foreach (var ledge in ledges)
                {
                    canvas.DrawPath(Moved(ledge, 10, 62), Fill(Dusk.WithAlpha(130), 20));
                    canvas.DrawPath(Moved(ledge, 0, Thick + 4), Line(Ink, 2 * InkPixels));
                    canvas.DrawPath(Moved(ledge, 0, Thick + 4), Fill(new(0x8f, 0xa0, 0xcc)));
                    canvas.DrawPath(Moved(ledge, 0, Thick / 2), Fill(new(0xee, 0xf3, 0xfc)));
                }
            }
        );
        Note(_marks, whole, $"rock shade {shape}", canvas => DrawInnerShade(canvas, ledges));
    }

    /// <summary>The edges that have rock to their north, the farthest first.</summary>
    private IEnumerable<(SKPoint Left, SKPoint Right)> Facets(List<Vector2[]> hollows, List<SKPath> floors) =>
        from hollow in hollows
        from edge in hollow.Zip([.. hollow.Skip(1), hollow[0]])
        let runsEast = edge.First.X < edge.Second.X
        where runsEast == Shapes.IsClockwise(hollow)
        from facet in runsEast ? Split(edge.First, edge.Second) : Split(edge.Second, edge.First)
        where facet.Right.X - facet.Left.X > 1
        where !floors.Exists(floor => LiesBehind(floor, facet.Left) && LiesBehind(floor, facet.Right))
        orderby facet.Left.Y + facet.Right.Y
        select facet;

    private static bool LiesBehind(SKPath floor, SKPoint foot) => floor.Contains(foot.X, foot.Y - InkPixels);

    /// <summary>Of a long edge only a part may open into another hollow.</summary>
    private IEnumerable<(SKPoint Left, SKPoint Right)> Split(Vector2 left, Vector2 right)
    {
        int parts = (int)MathF.Ceiling(Vector2.Distance(left, right));
        SKPoint At(int part) => Pixel(Vector2.Lerp(left, right, (float)part / parts));
        return Enumerable.Range(0, parts).Select(part => (At(part), At(part + 1)));
    }

    private static SKPath Upright(SKPoint left, SKPoint right, float rise)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([left, right, new(right.X, right.Y - rise), new(left.X, left.Y - rise)], true);
        return path.Detach();
    }

    private static void DrawRound(SKCanvas canvas, List<SKPath> shapes, float reach, SKColor colour)
    {
        using var paint = Fill(colour);
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (
            SKPaintStyle.StrokeAndFill,
            2 * reach,
            SKStrokeJoin.Round
        );
        shapes.ForEach(shape => canvas.DrawPath(shape, paint));
    }

    /// <summary>The skin follows the foot of the rock, and is the darker the more it turns away from the light on the left.</summary>
    private static void DrawFacet(SKCanvas canvas, SKImage skin, SKPoint left, SKPoint right, float rise)
    {
        float slope = (right.Y - left.Y) / (right.X - left.X);
        var sheared = new SKMatrix(1, 0, 0, slope, 1, left.Y - slope * left.X - skin.Height, 0, 0, 1);
        float turned = MathF.Atan(slope);
        byte light = (byte)(255 * Math.Min(1, 0.96f - 0.16f * Math.Abs(turned) + 0.1f * turned));
        using var paint = new SKPaint
        {
            Shader = skin.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Clamp, Smooth, sheared),
            ColorFilter = SKColorFilter.CreateLighting(new(light, light, light), SKColors.Black),
        };
        using var facet = Upright(left, right, rise);
        canvas.DrawPath(facet, paint);
        using var line = Fill(Ink);
        (line.StrokeWidth, line.StrokeCap) = (InkPixels * 0.7f, SKStrokeCap.Round);
        canvas.DrawLine(left.X, left.Y - rise, right.X, right.Y - rise, line);
    }

    private static void DrawInnerShade(SKCanvas canvas, List<SKPath> floors)
    {
        using var shade = Fill(Dusk.WithAlpha(150));
        using var light = Fill(SKColors.White, 18);
        light.BlendMode = SKBlendMode.DstOut;
        canvas.SaveLayer(shade);
        floors.ForEach(floor => canvas.DrawPath(floor, Fill(Dusk)));
        floors.ForEach(floor => canvas.DrawPath(Moved(floor, 8, 16), light));
        canvas.Restore();
    }
}
