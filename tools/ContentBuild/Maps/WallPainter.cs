using System.Globalization;
using System.Numerics;
using System.Text;
using ContentBuild.Art;
using Engine;
using Box = ContentBuild.Art.Box;

namespace ContentBuild.Maps;

internal sealed class Wall(string skin, float height, float line)
{
    public string Skin { get; } = skin;
    public float Height { get; } = height;

    public float Line { get; } = line;

    public List<Footprint> Feet { get; } = [];

    public List<(string Art, Vector2 At)> Things { get; } = [];

    /// <summary>Null = the theme's colours.</summary>
    public IReadOnlyDictionary<string, string>? Colours { get; set; }

    /// <summary>Null for walls that don't belong to a closed building.</summary>
    public Footprint? Roof { get; init; }

    /// <summary>
    /// The outside of a building that can be entered; it blocks nothing, and disappears while the hero is inside.
    /// </summary>
    public bool IsShell { get; init; }

    public Footprint Bounds =>
        new(Feet.Min(f => f.Left), Feet.Min(f => f.Low), Feet.Max(f => f.Right), Feet.Max(f => f.High));
}

internal static class WallPainter
{
    /// <summary>
    /// The surface of a wall repeats after so many drawing units. The number is also the scale of walls: they have 312
    /// drawing units in a world unit, and everything else has 313.
    /// </summary>
    public const int SkinWidth = 312;
    private const float Unit = SkinWidth;

    public const float PixelsInOne = Unit / 2;

    /// <summary>In drawing units.</summary>
    private const float Margin = 60;

    private const float Headroom = 4;

    /// <summary>In drawing units.</summary>
    private const float SideWidth = 42,
        CourseWidth = 120;

    /// <summary>In world units; a narrower piece of wall runs away from the viewer.</summary>
    private const float Narrow = 0.4f;
    private const string Shade = "1d1140",
        Ink = "1a1422";

    /// <summary>
    /// Draws the wall with one pixel for two drawing units. The pivot is the upper left corner of the wall's rectangle on the
    /// ground.
    /// </summary>
    /// <param name="colours">The colours by the names in <see cref="Palette"/>: w1 for the wall, w2 for its darker and w3 for its lighter tone, t1 for the trim.</param>
    public static Pixels Draw(Drawings drawings, Wall wall, IReadOnlyDictionary<string, string> colours)
    {
        var bounds = wall.Bounds;
        float high = wall.Height * Unit;
        var body = new StringBuilder("<g filter=\"url(#big)\">");
        float X(float x) => (x - bounds.Left) * Unit;
        float Y(float y) => (bounds.High - y) * Unit;

        foreach (var foot in wall.Feet)
        {
            float left = X(foot.Left),
                low = Y(foot.Low),
                width = foot.Width * Unit;
            // an inner svg cuts off what lies outside it; Svg.Skia ignores clip paths below a filter
            Add($"<svg x=\"{left:0}\" y=\"{low - high:0}\" width=\"{width:0}\" height=\"{high:0}\">");
            for (int k = (int)MathF.Floor(foot.Left); k <= (int)MathF.Ceiling(foot.Right); k++)
                Add($"<use href=\"{wall.Skin}\" x=\"{X(k) - left:0}\" y=\"{high:0}\"/>");
            body.Append("</svg>");
            if (foot.Width < Narrow)
                Add(
                    $"<rect x=\"{left:0}\" y=\"{low - high:0}\" width=\"{width:0}\" height=\"{high:0}\" fill=\"#{Shade}\" fill-opacity=\".22\"/>"
                );
        }
        foreach (var foot in wall.Feet)
            Top(foot, rim: 0, colours[Palette.LightWall]);
        foreach (var foot in wall.Feet)
            Top(foot, rim: 12, colours[Palette.Wall]);
        if (wall.Roof is { } roof)
            Roof(roof);
        else
            foreach (var foot in wall.Feet.Where(f => f.Depth > 2 * f.Width))
                Along(foot);
        body.Append("</g>");
        foreach (var (art, at) in wall.Things)
            Add($"<use href=\"{art}\" x=\"{X(at.X):0}\" y=\"{Y(at.Y):0}\"/>");
        return drawings.Compose(
            body.ToString(),
            new Box(
                -Margin,
                -high - Margin - Headroom,
                bounds.Width * Unit + 2 * Margin,
                bounds.Depth * Unit + high + 2 * Margin
            ),
            colours,
            scale: 0.5f
        );

        void Top(Footprint foot, float rim, string colour) =>
            Add(
                $"<rect x=\"{X(foot.Left) + rim:0}\" y=\"{Y(foot.High) - high + rim:0}\" width=\"{Math.Max(foot.Width * Unit - 2 * rim + (rim == 0 ? 0.5f : 0), 2):0.0}\" height=\"{Math.Max(foot.Depth * Unit - 2 * rim + (rim == 0 ? 0.5f : 0), 2):0.0}\" fill=\"#{colour}\"/>"
            );

        // Draws a wall that runs away from the viewer, with its right side.
        void Along(Footprint foot)
        {
            float left = X(foot.Left),
                right = X(foot.Right),
                far = Y(foot.High) - high,
                near = Y(foot.Low) - high,
                side = Math.Min(SideWidth, high * 0.4f),
                ground = near + high;
            Shape($"M{right:0} {far:0}l{side:0} {2 * side:0}V{ground:0}H{right:0}Z", Palette.DarkWall);
            Shape($"M{right:0} {far:0}l{side:0} {2 * side:0}V{ground:0}H{right:0}Z", Shade, cover: 0.4f);
            for (float y = far + CourseWidth; y < ground - 2 * side; y += CourseWidth)
                Shape($"M{right:0} {y:0}l{side:0} {2 * side:0}v7l{-side:0} {-2 * side:0}Z", Ink, cover: 0.35f);
            Shape(
                $"M{right:0} {far:0}l{side:0} {2 * side:0}V{ground:0}h-7V{far + 2 * side:0}l{7 - side:0} {14 - 2 * side:0}Z",
                Ink,
                cover: 0.3f
            );
            Box(left, far, right - left, near - far, Palette.Wall);
            Box(left, far, width: 9, near - far, Palette.LightWall);
            Box(right - 6, far, width: 6, near - far, Palette.LightWall);
        }

        void Shape(FormattableString path, string colour, float cover = 1) =>
            Add(
                $"<path d=\"{path.ToString(CultureInfo.InvariantCulture)}\" fill=\"#{colours.GetValueOrDefault(colour, colour)}\" fill-opacity=\"{cover:0.00}\"/>"
            );

        void Box(float x, float y, float width, float height, string tone) =>
            Add(
                $"<rect x=\"{x:0}\" y=\"{y:0}\" width=\"{width:0}\" height=\"{height:0}\" fill=\"#{colours[tone]}\"/>"
            );

        void Roof(Footprint over)
        {
            float left = X(over.Left) + 18,
                top = Y(over.High) - high + 18,
                width = over.Width * Unit - 36,
                depth = over.Depth * Unit - 36;
            Add(
                $"<rect x=\"{left:0}\" y=\"{top:0}\" width=\"{width:0}\" height=\"{depth:0}\" fill=\"#{colours[Palette.Trim]}\"/><path fill=\"#{colours[Palette.DarkWall]}\" fill-opacity=\".35\" d=\""
            );
            for (float q = 20; q < width - 24; q += 48)
                Add($"M{left + q:0} {top:0}h16v{depth:0}h-16Z");
            Add(
                $"\"/><rect x=\"{left:0}\" y=\"{top:0}\" width=\"{width:0}\" height=\"18\" fill=\"#{Ink}\" fill-opacity=\".3\"/>"
            );
        }

        void Add(FormattableString text) => body.Append(text.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Cuts the picture of a room's walls into the part at the back and those that come forward at the sides.
    /// </summary>
    public static IEnumerable<Pixels> Cut(Pixels whole, Wall wall)
    {
        const int InkReach = 28;
        const int Overlap = 3,
            Widest = 1024,
            Highest = 220;
        var bounds = wall.Bounds;
        int Across(float x) => (int)((x - bounds.Left) * Unit / 2 + Margin / 2);
        int Down(float y) => (int)((bounds.High - y + wall.Height) * Unit / 2 + Margin / 2 + Headroom / 2);
        var forward = wall.Roof != null ? [] : wall.Feet.Where(f => f.Low < wall.Line - 0.01f).ToList();
        int joint = forward.Count == 0 ? whole.Height : Math.Min(Down(wall.Line) + InkReach, whole.Height);
        for (int x = 0; x < whole.Width; x += Widest)
            yield return whole.Cut(x, y: 0, Math.Min(Widest + Overlap, whole.Width - x), joint);
        foreach (var foot in forward)
        {
            int left = Math.Max(0, Across(foot.Left) - InkReach),
                right = Math.Min(whole.Width, Across(foot.Right) + InkReach),
                low = Math.Min(whole.Height, Down(foot.Low) + InkReach);
            for (int y = joint; y < low; y += Highest)
                yield return whole.Cut(left, y - Overlap, right - left, Math.Min(Highest, low - y) + Overlap);
        }
    }
}
