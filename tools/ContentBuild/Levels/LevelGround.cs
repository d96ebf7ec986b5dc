/*
 * Turns ground, slopes and planks into collider components in level coordinates, one unit per
 * cell. LevelBuilder wraps each collider in an object, while LevelPainter uses Slopes for its
 * pictures, so picture and collider agree on length and direction.
 */
using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>The colliders that the hero can stand on.</summary>
internal static class LevelGround
{
    /// <summary>
    /// In cells, measured down from the cell's upper edge: a plank in row 4 fills 4.7 to 5.
    /// </summary>
    private const float PlankThickness = 0.3f;

    public static IEnumerable<XElement> Colliders(LevelGrid grid, Legend legend) =>
        [
            .. grid.Boxes(LevelGrid.Ground).Select(box => Box(legend.LayerOf("ground"), box.Low, box.High)),
            .. Slopes(grid).Select(slope => Slope(legend.LayerOf("ground"), slope)),
            .. grid.Runs(LevelGrid.Plank)
                .Select(run => Plank(legend.LayerOf("plank"), run.X, run.Y + 1, run.Length)),
        ];

    /// <summary>
    /// The offset is the centre: (2, 0) to (5, 1) gives size 3 by 1 around (3.5, 0.5).
    /// </summary>
    private static XElement Box(string layer, Vector2 low, Vector2 high) =>
        SceneTree.Com("Collider", ("Layer", layer), ("Size", high - low), ("Offset", (low + high) / 2));

    private static XElement Plank(string layer, int x, int top, int length) =>
        Box(layer, new(x, top - PlankThickness), new(x + length, top));

    private static XElement Slope(string layer, (int X, int Y, int Length, bool Rises) slope)
    {
        // The tip stands above the higher end. A rising slope of length 2 at (3, 2) has the points
        // (3, 2), (5, 2) and (5, 3); a falling one has its tip at (3, 3).
        Vector2 low = new(slope.X, slope.Y),
            right = new(slope.X + slope.Length, slope.Y),
            top = (slope.Rises ? right : low) + Vector2.UnitY;
        return SceneTree.Com(
            "Collider",
            ("Layer", layer),
            ("Shape", "Polygon"),
            ("Points", Shapes.Text([low, right, top]))
        );
    }

    /// <summary>A slope rises by one cell, whether it is one cell long or two.</summary>
    public static IEnumerable<(int X, int Y, int Length, bool Rises)> Slopes(LevelGrid grid)
    {
        foreach (char sign in new[] { LevelGrid.RisingSlope, LevelGrid.FallingSlope })
        foreach (var (x, y, length) in grid.Runs(sign))
            yield return length <= 2
                ? (x, y, length, sign == LevelGrid.RisingSlope)
                : throw new FormatException($"{length} slopes side by side at {x} {y}: two are the most");
    }
}
