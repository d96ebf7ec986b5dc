/*
 * Collects the layers of a map's ground as strokes and renders them later, piece by piece. Methods
 * such as Region or Pit load their images and append a stroke to the floors or the marks, and the
 * order of the calls is the order of painting within each list. Everywhere belongs before the
 * other floors, because it resets the record of laid pieces and its stroke covers the whole map.
 * Paint comes last: it picks the pieces that can be seen and runs PieceAt for them in parallel, so
 * the lists and images must not change meanwhile. Each piece's cache key is made from the keys of
 * the strokes near it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using Box = ContentBuild.Art.Box;

namespace ContentBuild.Maps;

/// <summary>
/// Paints a map's ground. Each piece of 1024 pixels paints only what touches it, and a piece whose contents haven't
/// changed comes from the cache.
/// </summary>
/// <remarks>
/// Outlines, places and heights are given in world units, with y upwards. Only the width and depth of a thing's foot
/// are given in drawing units.
/// </remarks>
internal sealed partial class GroundPainter(Build build, float width, float height)
{
    private const int Piece = GroundPiece.SidePixels;

    /// <summary>The largest difference in a colour channel (0 to 255) that nobody sees.</summary>
    private const int Unseen = 1;

    /// <summary>
    /// Raise this whenever this class, <see cref="Crust"/> or <see cref="Blotches"/> paints something differently.
    /// Otherwise pieces of ground from the cache keep their old look.
    /// </summary>
    private const string PaintVersion = "g1";

    private const float PixelsInUnit = Engine.Units.PixelsPerWorldUnit;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private static readonly SKColor Dusk = new(0x1d, 0x12, 0x38);
    private static readonly SKColor Foam = new(0xee, 0xfa, 0xf4);

    /// <param name="Key">Changes with everything that is painted, but not with the code that paints it.</param>
    private sealed record Stroke(SKRect Bounds, string Key, Action<SKCanvas> Paint);

    /// <summary>
    /// Null means that there is no void and all pieces count as visible. Otherwise it holds the
    /// column and row of the pieces that NoteLaid found under floors.
    /// </summary>
    private HashSet<(int X, int Y)>? _laid;

    /// <summary>
    /// Painted in the order of adding, so a later floor covers an earlier one. Blotches are laid
    /// over the result before the marks follow.
    /// </summary>
    private readonly List<Stroke> _floors = [];

    /// <summary>Painted after all floors.</summary>
    private readonly List<Stroke> _marks = [];
    /// <summary>
    /// Kept as bare rectangles, not strokes, because Shades joins those near a piece into one path.
    /// Drawn one by one, overlapping shadows would darken each other.
    /// </summary>
    private readonly List<SKRect> _wallShades = [],
        _footShades = [];
    /// <summary>
    /// Found by a name that describes how the image is made. Key is a hash of the finished pixels,
    /// so strokes notice a changed drawing even when its name stays the same.
    /// </summary>
    private readonly Dictionary<string, (SKImage Image, string Key, Vector2 Pivot)> _images = [];

    /// <summary>In pixels.</summary>
    private readonly int _width = (int)(width * PixelsInUnit),
        _height = (int)(height * PixelsInUnit);

    /// <summary>
    /// World y points up and pixel rows count down. With a height of 10, y = 10 lands on row 0 and
    /// y = 0 on the bottom edge.
    /// </summary>
    private SKPoint Pixel(Vector2 p) => new(p.X * PixelsInUnit, (height - p.Y) * PixelsInUnit);

    /// <summary>
    /// Detach hands the finished path over, so it outlives the builder and can be kept by the paint
    /// actions.
    /// </summary>
    private SKPath Outline(Vector2[] outline)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(outline.Select(Pixel).ToArray(), close: true);
        return path.Detach();
    }

    /// <summary>
    /// Works on a copy because Offset changes a path in place, and the original is shared by paint
    /// actions that may run on several threads at once.
    /// </summary>
    private static SKPath Moved(SKPath path, float x, float y)
    {
        var moved = new SKPath(path);
        moved.Offset(x, y);
        return moved;
    }

    /// <summary>
    /// PieceAt sees only the key, not what the action does. A value that changes the action alone
    /// would leave the old piece in use, so new parameters of a stroke belong in its key too.
    /// </summary>
    private void AddStroke(List<Stroke> to, SKRect bounds, string key, Action<SKCanvas> paint) =>
        to.Add(new Stroke(bounds, Cache.Key(key), paint));

    /// <summary>
    /// Marks the pieces that a floor touches, in two passes: those along its border and those whose
    /// centre it covers. It does nothing unless Everywhere has begun a record for a void.
    /// </summary>
    private void NoteLaid(Vector2[] outline, SKPath path)
    {
        if (_laid == null)
            return;
        // Steps of one world unit along the closed outline find pieces that the floor only grazes,
        // whose centres lie outside it.
        foreach (var (at, _) in Shapes.Walk([.. outline, outline[0]], step: 1, first: 0))
            _laid.Add(((int)(Pixel(at).X / Piece), (int)(Pixel(at).Y / Piece)));
        // Adds the pieces in the middle of a large floor, which the border doesn't pass through.
        _laid.UnionWith(Pieces.Where(p => path.Contains((p.X + 0.5f) * Piece, (p.Y + 0.5f) * Piece)));
    }

    private static SKPaint Fill(SKColor colour, float blur = 0) =>
        new()
        {
            IsAntialias = true,
            Color = colour,
            MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
        };

    /// <summary>If the material is a void, only the pieces near floors are kept.</summary>
    public void Everywhere(Material material, bool isVoid)
    {
        // Starts an empty record or drops the old one, so floors noted before this call would be
        // forgotten.
        _laid = isVoid ? [] : null;
        var (tile, key, _) = Tile(material);
        // DrawPaint fills the whole canvas. Added after other floors, this stroke would hide them.
        AddStroke(_floors, SKRect.Create(_width, _height), key, canvas => canvas.DrawPaint(Tiled(tile)));
    }

    /// <summary><paramref name="hasLip"/> adds the lower edge and the shadow of ground that lies on other ground.</summary>
    public void Region(Material material, Vector2[] outline, bool hasLip)
    {
        var path = Outline(outline);
        NoteLaid(outline, path);
        var (tile, key, _) = Tile(material);
        var bounds = path.Bounds;
        // Leaves room for the shadow: it lies 10 pixels lower and its blur of 7 reaches about 21
        // further, 31 in all against the 40 given here.
        bounds.Inflate(30, 40);
        AddStroke(
            _floors,
            bounds,
            $"region {key} {material.Lip} {hasLip} {path.ToSvgPathData()}",
            canvas =>
            {
                if (hasLip && material.Lip != null)
                {
                    // The shadow comes first, then the lip 5 pixels lower, then the tiles in
                    // place. The tiles cover all of the lip but a strip of 5 pixels along the
                    // lower edges.
                    canvas.DrawPath(Moved(path, 3, 10), Fill(Dusk.WithAlpha(97), blur: 7));
                    canvas.DrawPath(Moved(path, 0, 5), Fill(Hex(material.Lip)));
                }
                canvas.DrawPath(path, Tiled(tile));
            }
        );
    }

    public void Surf(Vector2[] outline)
    {
        var path = Outline(outline);
        var bounds = path.Bounds;
        // The widest line reaches 55 pixels to either side of the outline, and its blur goes
        // further still.
        bounds.Inflate(90, 90);
        AddStroke(
            _floors,
            bounds,
            $"surf {path.ToSvgPathData()}",
            canvas =>
            {
                canvas.DrawPath(path, Line(new SKColor(0x9f, 0xe0, 0xd8, 90), wide: 110, blur: 14));
                // Both lines get the same waves and so bend alike. The wider one, 62 against 54,
                // therefore shows as 4 pixels of foam on each side.
                canvas.DrawPath(path, Broken(Line(Foam.WithAlpha(110), wide: 62), Waves(34, 9)));
                canvas.DrawPath(path, Broken(Line(new(0x68, 0xb8, 0xbe), wide: 54), Waves(34, 9)));
                canvas.DrawPath(path, Broken(Line(Foam.WithAlpha(235), wide: 26), Waves(27, 6)));
            }
        );
    }

    /// <summary>In pixels: the distance between bends, and their size.</summary>
    private static SKPathEffect Waves(float length, float high) =>
        SKPathEffect.CreateCompose(
            SKPathEffect.CreateCorner(length),
            SKPathEffect.CreateDiscrete(length, high)
        );

    public void Trodden(Material material, Vector2[] outline)
    {
        const float Blur = 12;
        var path = Outline(outline);
        NoteLaid(outline, path);
        var (tile, key, _) = Tile(material);
        var bounds = path.Bounds;
        // A blur fades out at about three times its size, here 36 pixels. Smaller bounds would cut
        // the soft rim at the border of a piece.
        bounds.Inflate(3 * Blur, 3 * Blur);
        AddStroke(
            _floors,
            bounds,
            $"trodden {key} {path.ToSvgPathData()}",
            canvas =>
            {
                var paint = Tiled(tile);
                // Tiled makes a new paint for each call, so the blur added here doesn't reach
                // other strokes that use the same tile.
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur);
                canvas.DrawPath(path, paint);
            }
        );
    }

    public void Road(Material material, Vector2[] outline)
    {
        // Region's tiles would cover the shade of the upper edge, so that shade is a second
        // stroke, added afterwards. Without a lip colour, only the plain region is left.
        Region(material, outline, hasLip: true);
        if (material.Lip == null)
            return;
        var path = Outline(outline);
        AddStroke(
            _floors,
            path.Bounds,
            $"shade {material.Lip} {path.ToSvgPathData()}",
            canvas => DrawUpperEdge(canvas, path, thick: 3, Fill(Hex(material.Lip)))
        );
    }

    /// <summary>Clips the shape, because subtracting one long path from another may fail.</summary>
    private static void DrawUpperEdge(SKCanvas canvas, SKPath path, float thick, SKPaint paint)
    {
        // What remains of the shape after cutting out its copy moved down is a strip along its
        // upper edges. For a square from row 0 to 100 and a thickness of 3, the copy covers 3 to
        // 103 and rows 0 to 3 are painted. Restore ends the clip for later strokes.
        canvas.Save();
        canvas.ClipPath(Moved(path, 0, thick), SKClipOperation.Difference, antialias: true);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    public void Outside(Material material, Footprint box)
    {
        // The bounds span the whole map because everything but the box is filled. Floors added
        // earlier are hidden outside the box, while those added later lie on top.
        var (tile, key, _) = Tile(material);
        var inner = Outline(box.Corners);
        AddStroke(
            _floors,
            SKRect.Create(_width, _height),
            $"outside {key} {box}",
            canvas =>
            {
                canvas.Save();
                canvas.ClipPath(inner, SKClipOperation.Difference, antialias: true);
                canvas.DrawPaint(Tiled(tile));
                canvas.Restore();
            }
        );
    }

    public void Pit(
        Material material,
        Vector2[] outline,
        float deep,
        string skin,
        IReadOnlyDictionary<string, string> wallColours
    )
    {
        float depth = deep * PixelsInUnit;
        var hole = Outline(outline);
        NoteLaid(outline, hole);
        var (tile, key, _) = Tile(material);
        // The wall's picture is kept under the skin and its colours, so pits that share both
        // compose it once.
        var wall = Image(
            $"pit {skin} {string.Join(' ', wallColours)}",
            () =>
                build.Drawings.Compose(
                    $"<use href=\"{skin}\"/>",
                    new Box(0, -390, WallPainter.SkinWidth, 300),
                    wallColours,
                    scale: 0.5f
                )
        );
        // The name decides between glowing and plain pits but isn't part of the tile's key. That
        // is why the stroke's key begins with "melt" or "pit".
        bool glows = material.Name == "molten";
        var bounds = hole.Bounds;
        bounds.Inflate(8, 8);
        AddStroke(
            _floors,
            bounds,
            $"{(glows ? "melt" : "pit")} {key} {wall.Key} {deep} {hole.ToSvgPathData()}",
            canvas =>
            {
                // The stroke lies half outside the hole, which leaves a dark rim of 4.5 pixels
                // around the wall painted next.
                canvas.DrawPath(
                    hole,
                    new SKPaint
                    {
                        IsAntialias = true,
                        Color = new(0x2a, 0x22, 0x40),
                        Style = SKPaintStyle.StrokeAndFill,
                        StrokeWidth = 9,
                        StrokeJoin = SKStrokeJoin.Round,
                    }
                );
                var brick = Tiled(wall.Image);
                // Multiplies the channels by 158, 133 and 158 out of 255, so the wall is darkened
                // to between a half and two thirds, green the most.
                brick.ColorFilter = SKColorFilter.CreateLighting(new(158, 133, 158), SKColors.Black);
                canvas.DrawPath(hole, brick);
                canvas.Save();
                canvas.ClipPath(hole, antialias: true);
                // The pit's floor is the hole moved down and clipped by the hole, so the wall
                // stays visible below the upper edges. In a square hole 200 pixels high with a
                // depth of 50, the top 50 rows show wall and the other 150 floor.
                var low = Moved(hole, 0, depth);
                // Painted before the floor and raised by 0.55 of the depth, so the glow falls on
                // the lower part of the wall and the floor covers the rest.
                if (glows)
                    canvas.DrawPath(
                        Moved(low, 0, -depth * 0.55f),
                        Fill(new SKColor(0xc2, 0x50, 0x2a, 128), blur: 16)
                    );
                canvas.DrawPath(low, Tiled(tile));
                if (glows)
                {
                    // Narrows the clip further, to the floor inside the hole, so that the crust
                    // doesn't run up the wall. The Restore below lifts both clips.
                    canvas.ClipPath(low, antialias: true);
                    Crust.Lay(canvas, low);
                }
                DrawUpperEdge(
                    canvas,
                    low,
                    thick: 7,
                    Fill(
                        (glows ? new SKColor(0xff, 0xd0, 0x70) : new SKColor(0x8f, 0xb0, 0xc8)).WithAlpha(178)
                    )
                );
                canvas.Restore();
                // Has to follow Restore: the shore's lines are centred on the hole's edge, and the
                // clip would cut off their outer half. An outline of four corners counts as built
                // and gets a straight rim, any other a rough one.
                if (glows)
                    Shore(canvas, hole, wallColours, isBuilt: outline.Length == 4);
            }
        );
    }

    private static void Shore(
        SKCanvas canvas,
        SKPath hole,
        IReadOnlyDictionary<string, string> colours,
        bool isBuilt
    )
    {
        const float Wide = 15;
        canvas.Save();
        // Shadow and glow belong inside the hole only, so the clip holds for these two and is
        // lifted before the rim itself.
        canvas.ClipPath(hole, antialias: true);
        canvas.DrawPath(Moved(hole, 5, 7), Line(Dusk.WithAlpha(150), 2 * Wide + 12, blur: 5));
        if (isBuilt)
            canvas.DrawPath(hole, Line(new(0xff, 0x9a, 0x4a), 2 * Wide - 5));
        canvas.Restore();
        var ink = new SKColor(0x2a, 0x22, 0x40);
        if (isBuilt)
        {
            // Each line is narrower than the one below: 21 pixels of ink, 15 of dark wall, then 8
            // of light wall moved up and left. The ink shows 3 pixels on each side, and the short
            // dashes, 2.5 in every 62.5 pixels, look like joints.
            canvas.DrawPath(hole, Line(ink, Wide + 6));
            canvas.DrawPath(hole, Line(Hex(colours[Palette.DarkWall]), Wide));
            canvas.DrawPath(Moved(hole, -1, -2), Line(Hex(colours[Palette.LightWall]), Wide - 7));
            canvas.DrawPath(
                hole,
                Broken(Line(ink.WithAlpha(150), Wide), SKPathEffect.CreateDash([2.5f, 60], 20))
            );
            return;
        }
        // The rough rim uses one size of jitter throughout, so its lines bend together. Ink of 37
        // pixels under stone of 30 leaves an outline of 3.5 on each side.
        canvas.DrawPath(hole, Broken(Line(ink, 2 * Wide + 7), SKPathEffect.CreateDiscrete(27, 8)));
        canvas.DrawPath(
            hole,
            Broken(Line(new(0x5c, 0x4a, 0x60), 2 * Wide), SKPathEffect.CreateDiscrete(27, 8))
        );
        canvas.DrawPath(
            Moved(hole, -2, -4),
            Broken(Line(new(0x7c, 0x68, 0x7c), Wide), SKPathEffect.CreateDiscrete(27, 8))
        );
    }

    /// <summary>
    /// Changes the paint it is given and returns the same one, so callers pass a fresh paint.
    /// </summary>
    private static SKPaint Broken(SKPaint line, SKPathEffect effect)
    {
        line.PathEffect = effect;
        return line;
    }

    private static SKPaint Line(SKColor colour, float wide, float blur = 0)
    {
        var paint = Fill(colour, blur);
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.Stroke, wide, SKStrokeJoin.Miter);
        return paint;
    }

    /// <param name="turn">In degrees, clockwise.</param>
    public void Decal(string picture, Vector2 at, float turn = 0, bool amongFloors = false) =>
        Decal(picture, () => build.Drawings.Bake(picture).Half(), at, turn, amongFloors);

    /// <summary>Nobody can walk behind this house, so it is painted into the ground.</summary>
    public void House(Roof roof, IReadOnlyDictionary<string, string> colours)
    {
        // The shade is kept apart from the marks and painted before them, so the roof covers the
        // part that lies under it.
        WallShade(roof.Covered, wallHeight: 0.5f);
        Decal(
            $"roof {roof} {string.Join(' ', colours)}",
            () => new RoofPainter(colours, roof).Draw(build.Drawings),
            new(roof.Covered.Left, roof.Covered.High)
        );
    }

    private void Decal(string name, Func<Pixels> make, Vector2 at, float turn = 0, bool amongFloors = false)
    {
        var (image, key, pivot) = Image(name, make);
        var pixel = Pixel(at);
        // Covers the image at any turn while its pivot lies within it: no corner is further away
        // than the diagonal, at most 1.42 times the longer side. An image of 100 by 100 has a
        // diagonal of 141 and gets 150.
        float reach = Math.Max(image.Width, image.Height) * 1.5f;
        AddStroke(
            amongFloors ? _floors : _marks,
            new(pixel.X - reach, pixel.Y - reach, pixel.X + reach, pixel.Y + reach),
            $"decal {key} {pixel} {turn}",
            canvas =>
            {
                canvas.Save();
                // Moving, then turning, then drawing from minus the pivot puts the pivot exactly
                // on the place and makes it the centre of the turn.
                canvas.Translate(pixel);
                canvas.RotateDegrees(turn);
                canvas.DrawImage(image, -pivot.X, -pivot.Y, Smooth);
                canvas.Restore();
            }
        );
    }

    public void WallShade(Footprint wall, float wallHeight)
    {
        // Walls higher than half a unit cast no longer shade than that. A wall more than twice as
        // deep as wide throws 0.8 of the reach sideways, others 0.5.
        float reach = Math.Min(wallHeight, 0.5f) * PixelsInUnit,
            aside = reach * (wall.Depth > 2 * wall.Width ? 0.8f : 0.5f);
        SKPoint a = Pixel(new(wall.Left, wall.High)),
            b = Pixel(new(wall.Right, wall.Low));
        // Begins inside the wall's upper left corner and ends beyond its lower right one, so the
        // shade falls to the right and downwards.
        _wallShades.Add(new(a.X + 8, a.Y + 4, b.X + aside, b.Y + reach * 0.42f));
    }

    /// <param name="footWidth">The thing's contact box, in drawing units.</param>
    public void FootShade(Vector2 at, float footWidth, float footDepth)
    {
        // In pixels; one pixel is two drawing units.
        float wide = footWidth / 2,
            flat = Math.Max(Math.Min(footDepth / 4, 30), Math.Min(wide * 0.16f, 24));
        // For a foot of 200 by 80, wide is 100 and flat is the larger of 20 and 16. The oval then
        // reaches 46 pixels left, 70 right, 23 up and 19 down, so it leans to the right.
        var p = Pixel(at);
        _footShades.Add(new(p.X - wide * 0.46f, p.Y - flat * 1.15f, p.X + wide * 0.7f, p.Y + flat * 0.95f));
    }

    private (SKImage Image, string Key, Vector2 Pivot) Tile(Material material) =>
        Image(
            $"tile {material.Art} {material.Squash} {string.Join(' ', material.Colours)}",
            () =>
            {
                string drawing = $"<use href=\"{material.Art}\"/>";
                // Null means that the drawing has no wide form, and the plain square is composed
                // instead.
                string? wide = WideTile.Of(build.Drawings.Document(drawing, material.Colours));
                var square = build.Drawings.Compose(
                    wide ?? drawing,
                    wide == null ? new Box(0, 0, WideTile.Side, WideTile.Side) : WideTile.Box,
                    material.Colours,
                    scale: 0.5f
                );
                // Squash shortens the tile's height only: 512 rows at 0.6 become 307. If the
                // number of rows stays the same, the resampling is skipped and the pixels are left
                // as they were.
                int rows = (int)(square.Height * material.Squash);
                if (rows == square.Height)
                    return square;
                using var whole = Bitmap(square);
                using var flat = whole.Resize(
                    new SKSizeI(square.Width, rows),
                    new SKSamplingOptions(SKCubicResampler.Mitchell)
                );
                return Pixels.FromBytes(square.Width, rows, pivot: default, flat.GetPixelSpan());
            }
        );

    private (SKImage Image, string Key, Vector2 Pivot) Image(string name, Func<Pixels> make)
    {
        // A known name returns without calling make. Whatever changes the picture must therefore
        // be in the name, or the first image is used for both.
        if (_images.TryGetValue(name, out var known))
            return known;
        var pixels = make();
        using var bitmap = Bitmap(pixels);
        string key = Convert.ToHexString(System.Security.Cryptography.SHA1.HashData(pixels.Rgba));
        return _images[name] = (SKImage.FromBitmap(bitmap), key, pixels.Pivot);
    }

    private static SKBitmap Bitmap(Pixels pixels)
    {
        var bitmap = new SKBitmap(Format(pixels.Width, pixels.Height));
        // The copy needs the pixels to be laid out as Format says, four bytes each and without
        // gaps between rows.
        pixels.Rgba.CopyTo(bitmap.GetPixelSpan());
        return bitmap;
    }

    private static SKImageInfo Format(int width, int height) =>
        new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>
    /// The pattern is anchored at the canvas origin, which PieceAt moves to the corner of the map.
    /// This lets tiles run on from one piece to the next without a seam.
    /// </summary>
    private static SKPaint Tiled(SKImage tile) =>
        new() { IsAntialias = true, Shader = tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat) };

    private static SKColor Hex(string colour) => SKColor.Parse(colour);

    /// <summary>
    /// Rounds up so that a rest at the right or lower edge gets its own piece: 2500 pixels give
    /// (2500 + 1023) / 1024 = 3 columns.
    /// </summary>
    private IEnumerable<(int X, int Y)> Pieces =>
        from y in Enumerable.Range(0, (_height + Piece - 1) / Piece)
        from x in Enumerable.Range(0, (_width + Piece - 1) / Piece)
        select (x, y);

    /// <summary>Only pieces with a floor and their neighbours can be on the screen.</summary>
    private bool CanBeSeen((int X, int Y) piece) =>
        _laid == null || _laid.Any(laid => Math.Abs(laid.X - piece.X) <= 1 && Math.Abs(laid.Y - piece.Y) <= 1);

    /// <summary>Paints all pieces that can be seen. <c>At</c> is the upper left corner of a piece, in world units.</summary>
    public List<(string Name, Vector2 At, PackedPixels Pixels)> Paint()
    {
        var places = Pieces.Where(CanBeSeen).Select(p => (X: p.X * Piece, Y: p.Y * Piece));
        // Pieces finish in any order, but AsOrdered keeps the list row by row, so the result
        // doesn't depend on timing. PackSmall runs on cached pieces too, because the cache holds
        // them as they were before it.
        return places
            .AsParallel()
            .AsOrdered()
            .Select(p =>
                (
                    $"ground {p.X / Piece} {p.Y / Piece}",
                    new Vector2(p.X / PixelsInUnit, height - p.Y / PixelsInUnit),
                    PieceAt(p.X, p.Y).Unpack().PackSmall(Unseen)
                )
            )
            .ToList();
    }

    /// <summary>Joins soft shadows to one shape.</summary>
    private static Stroke Shades(
        List<SKRect> all,
        SKRect near,
        Action<SKPathBuilder, SKRect> add,
        SKPaint paint
    )
    {
        // With the winding rule, places where shapes overlap are filled once. An even-odd fill
        // would leave holes there.
        using var shades = new SKPathBuilder { FillType = SKPathFillType.Winding };
        foreach (var shade in all)
            if (shade.IntersectsWith(near))
                add(shades, shade);
        var path = shades.Detach();
        // The key holds the shapes but not the paint, so a new shadow colour or blur in the code
        // needs a new PaintVersion.
        return new Stroke(near, path.ToSvgPathData(), canvas => canvas.DrawPath(path, paint));
    }

    private PackedPixels PieceAt(int x, int y)
    {
        // Pieces at the right and lower edges are cut to what is left of the map: at 2500 pixels,
        // the third column is 452 wide.
        var area = SKRectI.Create(x, y, Math.Min(Piece, _width - x), Math.Min(Piece, _height - y));
        const int SoftEdge = 32; // shadows reach this far beyond their shapes
        SKRect near = area;
        near.Inflate(SoftEdge, SoftEdge);
        // Strokes are chosen by the widened area, so one just outside the piece still takes part.
        // FindAll keeps their order.
        var floors = _floors.FindAll(s => s.Bounds.IntersectsWith(near));
        // Wall shades lie below the decals and foot shades above them, so a thing also darkens the
        // decal it stands on.
        List<Stroke> marks =
        [
            Shades(_wallShades, near, (path, r) => path.AddRect(r), Fill(Dusk.WithAlpha(93), blur: 9)),
            .. _marks.FindAll(s => s.Bounds.IntersectsWith(near)),
            Shades(_footShades, near, (path, r) => path.AddOval(r), Fill(Dusk.WithAlpha(128), blur: 5)),
        ];
        // The area is in the key because strokes are in map pixels, and the same strokes look
        // different in another piece. The version stands between floors and marks and keeps the
        // two lists apart.
        byte[] zlib = build.Cache.Get(
            Cache.Key([
                area.ToString(),
                .. floors.Select(s => s.Key),
                PaintVersion,
                .. marks.Select(s => s.Key),
            ]),
            () =>
            {
                using var bitmap = new SKBitmap(Format(area.Width, area.Height));
                using var canvas = new SKCanvas(bitmap);
                // Shifts map pixels so that the piece's upper left corner becomes the bitmap's
                // origin; strokes need not know which piece they are in.
                canvas.Translate(-x, -y);
                foreach (var stroke in floors)
                    stroke.Paint(canvas);
                // Blotches work on the bitmap's bytes directly, so the floors must have arrived
                // there first. The marks follow afterwards and stay free of blotches.
                canvas.Flush();
                Blotches.Lay(bitmap.GetPixelSpan(), area);
                foreach (var stroke in marks)
                    stroke.Paint(canvas);
                canvas.Flush();
                return Pixels
                    .FromBytes(area.Width, area.Height, pivot: default, bitmap.GetPixelSpan())
                    .Pack()
                    .Bytes;
            }
        );
        return new PackedPixels(area.Width, area.Height, Pivot: default, zlib);
    }
}
