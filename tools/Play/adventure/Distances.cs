/*
 * Spreads outwards from the goal with Dijkstra's algorithm and stores the distance of each cell,
 * so that From only has to look it up. WallsOf makes the grid that the constructor needs; both
 * count cells from the level's corner at 0, 0.
 */
using System.Numerics;
using EmberWilds.KorruEngine;
using Engine;
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace Play;

/// <summary>How many cells lie between a goal and each place of a level, round its walls.</summary>
internal sealed class Distances
{
    private const float Diagonal = 1.4f;

    /// <summary>For places outside the level, and places from which no way leads to the goal.</summary>
    private const float Far = 1000;

    private readonly float[,] _cells;

    public Distances(bool[,] walls, Vector2 goal)
    {
        int width = walls.GetLength(0),
            height = walls.GetLength(1);
        _cells = new float[width, height];
        for (int x = 0; x < width; x++)
        for (int y = 0; y < height; y++)
            _cells[x, y] = Far;
        PriorityQueue<(int X, int Y), float> edge = new();
        Reach((int)goal.X, (int)goal.Y, distance: 0);
        // A cell can be queued more than once. If it was queued at 6.4 and later reached at 6.2,
        // the older entry is skipped here.
        while (edge.TryDequeue(out var at, out float distance))
            if (distance <= _cells[at.X, at.Y])
                for (int dx = -1; dx <= 1; dx++)
                for (int dy = -1; dy <= 1; dy++)
                    Reach(at.X + dx, at.Y + dy, distance + (dx == 0 || dy == 0 ? 1 : Diagonal));

        // Only a shorter way is accepted, which lets the search end. The goal itself may lie in a
        // wall, since distance 0 passes; with a goal outside the grid, nothing is queued and all
        // cells stay Far.
        void Reach(int x, int y, float distance)
        {
            if (
                x < 0
                || y < 0
                || x >= width
                || y >= height
                || distance >= _cells[x, y]
                || (walls[x, y] && distance > 0)
            )
                return;
            _cells[x, y] = distance;
            edge.Enqueue((x, y), distance);
        }
    }

    /// <summary>
    /// A place outside the grid gets the distance of the nearest cell at the border.
    /// </summary>
    public float From(Vector2 place) =>
        _cells[
            Math.Clamp((int)place.X, 0, _cells.GetLength(0) - 1),
            Math.Clamp((int)place.Y, 0, _cells.GetLength(1) - 1)
        ];

    /// <summary>Gates and parcels can be opened, so they don't count.</summary>
    public static bool[,] WallsOf(World world)
    {
        var edges = KorruSceneManager.Instance.InLevel<SceneBoundary>().ToArray();
        float right = edges.Max(static edge => edge.Position.X),
            top = edges.Max(static edge => edge.Position.Y);
        var walls = new bool[(int)right, (int)top];
        // Rounding absorbs small offsets of a collider's edges: from 2.9 to 5.1, it fills the
        // cells 3 and 4.
        foreach (var (collider, low, high) in world.Contacts.CollidersOn(Layer_name.Terrain))
            if (collider.Shape == ColliderShape.Box && collider.Object.Name == "ground")
                for (
                    int x = Math.Max(0, (int)MathF.Round(low.X));
                    x < Math.Min(right, MathF.Round(high.X));
                    x++
                )
                for (int y = Math.Max(0, (int)MathF.Round(low.Y)); y < Math.Min(top, MathF.Round(high.Y)); y++)
                    walls[x, y] = true;
        return walls;
    }
}
