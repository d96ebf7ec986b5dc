/*
 * Paints the ground around caves, halls and ledges: rock with hollows cut into it, the walls that
 * stand at their edges, and the shade on their floors. Rock and Ledges turn outlines into pixel
 * paths and hand painting steps to AddStroke, for the floor layer and for the marks. Facets picks
 * the edges that show a wall and cuts them into short pieces, which DrawFacet covers with the
 * sheared wall picture. Y grows downwards here, so a wall rises towards smaller Y.
 */
using System.Numerics;
using SkiaSharp;
using Box = ContentBuild.Art.Box;

namespace ContentBuild.Maps;

internal sealed partial class GroundPainter
{
    /// <summary>In drawing units.</summary>
    private const float SkinUnits = 400;

    /// <summary>In pixels.</summary>
    private const float InkPixels = 4,
        RimPixels = 15,
        WallPixels = 30;
    private static readonly SKColor Ink = new(0x1a, 0x14, 0x22);

    /// <summary>Paints rock with hollows in it. The caller has to paint the floors of the hollows over the rock afterwards.</summary>
    /// <param name="showsOutside">Whether the walls are also drawn from outside, as for halls under the open sky.</param>
    public void Rock(
        Material top,
        List<Vector2[]> hollows,
        float high,
        string skin,
        IReadOnlyDictionary<string, string> colours,
        bool showsOutside
    )
    {
        // The colours must contain the wall and light wall entries of the palette, and the dark
        // wall too if the outside is shown.
        var (tile, tileKey, _) = Tile(top);
        var (face, faceKey, _) = Image(
            $"face {skin} {string.Join(' ', colours)}",
            () =>
                build.Drawings.Compose(
                    $"<use href=\"{skin}\"/>",
                    new Box(0, -SkinUnits, WallPainter.SkinWidth, SkinUnits),
                    colours,
                    scale: 0.5f
                )
        );
        float rise = high * PixelsInUnit;
        var floors = hollows.ConvertAll(Outline);
        var facets = Facets(hollows, floors, isFront: false).ToList();
        // The opening is all that isn't rock: the floors together with the wall faces that rise
        // behind them. The rim runs round this whole shape.
        var opening = floors.Concat(facets.Select(facet => Upright(facet.Left, facet.Right, rise))).ToList();
        string shape = string.Concat(floors.Select(floor => floor.ToSvgPathData()));
        var whole = SKRect.Create(_width, _height);
        AddStroke(
            _floors,
            whole,
            $"rock {tileKey} {faceKey} {high} {shape}",
            canvas =>
            {
                canvas.DrawPaint(Tiled(tile));
                // Each line covers the middle of the one before
                DrawRound(canvas, opening, RimPixels + InkPixels, Ink);
                DrawRound(canvas, opening, RimPixels, Hex(colours[Palette.Wall]));
                DrawRound(canvas, opening, RimPixels / 2, Hex(colours[Palette.LightWall]));
                DrawRound(canvas, opening, InkPixels * 0.7f, Ink);
                foreach (var (left, right) in facets)
                    DrawFacet(canvas, face, left, right, rise);
                // Comes after the facets so that an ink line shows along the foot of the walls. It
                // fills the floors with ink as well.
                DrawRound(canvas, floors, InkPixels * 0.7f, Ink);
            }
        );
        AddStroke(_marks, whole, $"rock shade {shape}", canvas => DrawInnerShade(canvas, floors));
        if (!showsOutside)
            return;
        var fronts = Facets(hollows, floors, isFront: true).ToList();
        AddStroke(
            _marks,
            whole,
            $"hall {faceKey} {high} {shape}",
            canvas => DrawOutside(canvas, opening, fronts, face, colours)
        );
    }

    public void Ledges(Material side, List<Vector2[]> floors)
    {
        const float Thick = 20;
        var (tile, tileKey, _) = Tile(side);
        var ledges = floors.ConvertAll(Outline);
        string shape = string.Concat(ledges.Select(ledge => ledge.ToSvgPathData()));
        var whole = SKRect.Create(_width, _height);
        AddStroke(
            _floors,
            whole,
            $"ledges {tileKey} {shape}",
            canvas =>
            {
                canvas.DrawPaint(Tiled(tile));
                // For each ledge a soft shadow comes first, then the ink edge, a darker band down
                // to 24 pixels below the floor and a lighter one down to 10. Each covers part of
                // the one before, and the shadow of a later ledge falls on earlier ones.
                foreach (var ledge in ledges)
                {
                    canvas.DrawPath(Moved(ledge, 10, 62), Fill(Dusk.WithAlpha(130), blur: 20));
                    canvas.DrawPath(Moved(ledge, 0, Thick + 4), Line(Ink, 2 * InkPixels));
                    canvas.DrawPath(Moved(ledge, 0, Thick + 4), Fill(new(0x8f, 0xa0, 0xcc)));
                    canvas.DrawPath(Moved(ledge, 0, Thick / 2), Fill(new(0xee, 0xf3, 0xfc)));
                }
            }
        );
        AddStroke(_marks, whole, $"rock shade {shape}", canvas => DrawInnerShade(canvas, ledges));
    }

    private static void DrawOutside(
        SKCanvas canvas,
        List<SKPath> opening,
        List<(SKPoint Left, SKPoint Right)> fronts,
        SKImage skin,
        IReadOnlyDictionary<string, string> colours
    )
    {
        const float High = 66,
            Aside = 20;
        // A layer of its own, so that cutting out the opening at the end erases only what is drawn
        // here and not the marks below.
        canvas.SaveLayer();
        foreach (var shape in opening)
            canvas.DrawPath(Moved(shape, 44, High + 14), Line(Dusk.WithAlpha(150), 2 * WallPixels, blur: 14));
        Extrude(InkPixels, Ink);
        // The body of the wall gets a separate layer because SrcATop paints only where that layer
        // has something. Without it the facets would also cover the ink and the shadow drawn
        // before.
        canvas.SaveLayer();
        Extrude(more: 0, Darker(Hex(colours[Palette.DarkWall]), by: 0.4f));
        using var within = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        canvas.SaveLayer(within);
        foreach (var (left, right) in fronts)
        {
            // The outer side of the wall lies WallPixels away at a right angle, which is further
            // when measured straight down: 30 pixels for a level edge, about 42 for slope 1. High
            // is added to get from the top of the wall to its foot.
            float slope = (right.Y - left.Y) / (right.X - left.X),
                down = High + WallPixels * MathF.Sqrt(1 + slope * slope);
            // Each piece is drawn WallPixels too long at both ends to reach round the corners of
            // the wall. The layer trims what sticks out.
            DrawFacet(
                canvas,
                skin,
                new(left.X - WallPixels, left.Y - slope * WallPixels + down),
                new(right.X + WallPixels, right.Y + slope * WallPixels + down),
                High
            );
        }
        canvas.Restore();
        canvas.Restore();
        DrawRound(canvas, opening, WallPixels + InkPixels, Ink);
        DrawRound(canvas, opening, WallPixels, Hex(colours[Palette.LightWall]));
        DrawRound(canvas, opening, WallPixels - 6, Hex(colours[Palette.Wall]));
        DrawRound(canvas, opening, InkPixels * 0.7f, Ink);
        // With DstOut only the opacity counts, so the black isn't seen: it cuts the opening out
        // and the hollow shows through.
        using var inside = Fill(SKColors.Black);
        inside.BlendMode = SKBlendMode.DstOut;
        opening.ForEach(shape => canvas.DrawPath(shape, inside));
        canvas.Restore();

        void Extrude(float more, SKColor colour)
        {
            // Stacks copies from the lowest up to just under the top, 3 pixels apart, so they
            // merge into a solid body. The lowest is 66 down and 20 aside, the one at 33 is 10
            // aside.
            for (float down = High; down > 0; down -= 3)
                DrawRound(
                    canvas,
                    opening.ConvertAll(shape => Moved(shape, Aside * down / High, down)),
                    WallPixels + more,
                    colour
                );
        }
    }

    /// <summary>
    /// Finds the upper edges of the hollows, or the lower ones for isFront, whichever way round an
    /// outline runs. Pieces at most 1 pixel wide are dropped, which also spares DrawFacet a
    /// division by zero on upright edges. A piece with floor beyond both its ends is dropped too,
    /// as two hollows join there. The order is from far to near, so nearer walls cover those
    /// behind.
    /// </summary>
    private IEnumerable<(SKPoint Left, SKPoint Right)> Facets(
        List<Vector2[]> hollows,
        List<SKPath> floors,
        bool isFront
    ) =>
        from hollow in hollows
        from edge in hollow.Zip([.. hollow.Skip(1), hollow[0]])
        let runsEast = edge.First.X < edge.Second.X
        where runsEast == (Shapes.IsClockwise(hollow) != isFront)
        from facet in runsEast ? Split(edge.First, edge.Second) : Split(edge.Second, edge.First)
        where facet.Right.X - facet.Left.X > 1
        let beyond = isFront ? InkPixels : -InkPixels
        where !floors.Exists(floor => Holds(floor, facet.Left, beyond) && Holds(floor, facet.Right, beyond))
        orderby facet.Left.Y + facet.Right.Y
        select facet;

    private static bool Holds(SKPath floor, SKPoint foot, float below) =>
        floor.Contains(foot.X, foot.Y + below);

    /// <summary>Cuts an edge into short parts.</summary>
    private IEnumerable<(SKPoint Left, SKPoint Right)> Split(Vector2 left, Vector2 right)
    {
        // An edge of 2.5 units becomes 3 equal parts. Short parts let Facets drop just the stretch
        // where another floor joins. An edge without length gives no parts, so At never divides by
        // zero.
        int parts = (int)MathF.Ceiling(Vector2.Distance(left, right));
        SKPoint At(int part) => Pixel(Vector2.Lerp(left, right, (float)part / parts));
        return Enumerable.Range(0, parts).Select(part => (At(part), At(part + 1)));
    }

    private static SKPath Upright(SKPoint left, SKPoint right, float rise)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([left, right, new(right.X, right.Y - rise), new(left.X, left.Y - rise)], close: true);
        return path.Detach();
    }

    private static void DrawRound(SKCanvas canvas, List<SKPath> shapes, float reach, SKColor colour)
    {
        // A stroke lies half inside the outline, so twice the reach makes the shape grow by the
        // reach on each side.
        using var paint = Fill(colour);
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (
            SKPaintStyle.StrokeAndFill,
            2 * reach,
            SKStrokeJoin.Round
        );
        shapes.ForEach(shape => canvas.DrawPath(shape, paint));
    }

    /// <summary>The picture is darker the more the rock turns away from the light on the left.</summary>
    private static void DrawFacet(SKCanvas canvas, SKImage skin, SKPoint left, SKPoint right, float rise)
    {
        // Needs left to be west of right, as Facets delivers them.
        float slope = (right.Y - left.Y) / (right.X - left.X);
        // Shears the picture along the slope and puts its bottom on the line from left to right. X
        // stays as it is, so the picture runs on from one facet to the next.
        var sheared = new SKMatrix(1, 0, 0, slope, 1, left.Y - slope * left.X - skin.Height, 0, 0, 1);
        float turned = MathF.Atan(slope);
        // A level facet gets 244, one that falls to the right at 45 degrees 232, and one that
        // climbs at 45 degrees 192.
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
        // DrawLine strokes whatever the style of the paint, so a fill paint with a width will do.
        canvas.DrawLine(left.X, left.Y - rise, right.X, right.Y - rise, line);
    }

    private static void DrawInnerShade(SKCanvas canvas, List<SKPath> floors)
    {
        // As the paint of a layer only its opacity matters: the finished shade is laid down at 150
        // of 255.
        using var shade = Fill(Dusk.WithAlpha(150));
        using var light = Fill(SKColors.White, blur: 18);
        light.BlendMode = SKBlendMode.DstOut;
        // Only the upper and left edges of the floor are shaded.
        canvas.SaveLayer(shade);
        // All floors are darkened before any is wiped, so a moved floor also wipes the shade off a
        // neighbour it joins. In a single loop a dark seam would stay between them.
        floors.ForEach(floor => canvas.DrawPath(floor, Fill(Dusk)));
        floors.ForEach(floor => canvas.DrawPath(Moved(floor, 8, 16), light));
        canvas.Restore();
    }
}
