/*
 * Roughens cave outlines and fills the space off the floor with boxes. Hewn closes the outline,
 * walks along it and shifts each point by up to 0.11 units on both axes; Rock lays a grid of
 * half-unit cells over the map and merges free cells into rectangles that don't overlap.
 */
using System.Numerics;

namespace ContentBuild.Maps;

internal static class Caves
{
    /// <summary>In world units.</summary>
    private const float FacetLength = 0.5f,
        Roughness = 0.11f;

    /// <summary>In world units.</summary>
    private const float Cell = 0.5f;

    public static Vector2[] Hewn(Vector2[] outline)
    {
        var dice = MapSite.Dice($"hewn {outline[0]}");
        float Astray() => (dice.NextSingle() * 2 - 1) * Roughness;
        return
        [
            .. Shapes
                .Walk([.. outline, outline[0]], FacetLength, first: 0)
                .Select(p => p.At + new Vector2(Astray(), Astray())),
        ];
    }

    public static IEnumerable<Footprint> Rock(FloorRaster floor, Vector2 size)
    {
        int columns = (int)(size.X / Cell),
            rows = (int)(size.Y / Cell);
        bool[,] taken = new bool[columns, rows];
        bool IsLeft(int x, int y) =>
            x < columns
            && y < rows
            && !taken[x, y]
            && !floor.AnyNear(new Vector2(x + 0.5f, y + 0.5f) * Cell, Cell / 2);

        for (int y = 0; y < rows; y++)
        for (int x = 0; x < columns; x++)
        {
            // The range runs past the right edge on purpose; IsLeft ends the run there.
            int[] across = [.. Enumerable.Range(x, columns).TakeWhile(column => IsLeft(column, y))];
            if (across.Length == 0)
                continue;
            int top = y;
            // The run grows by whole rows. Three free cells from x = 2 in rows 1 and 2 become the
            // box from (1, 0.5) to (2.5, 1.5).
            for (; across.All(column => IsLeft(column, top)); top++)
                foreach (int column in across)
                    taken[column, top] = true;
            yield return new(x * Cell, y * Cell, (x + across.Length) * Cell, top * Cell);
        }
    }
}
