/*
 * Looks for shortcuts by flooding the walkable ground. Walk closes the cells under some boxes,
 * spreads from a starting point, and returns a test that tells whether a place was reached; if a
 * place beyond a closed box still passes, that box can be avoided. SkippedAreas, SkippedBosses and
 * OpenGates differ in what they close and where they begin, while Landings just measures distances
 * around the areas' landing points. Maps that aren't chapters yield no flaws.
 */
using System.Collections;
using System.Numerics;
using System.Xml.Linq;
using Engine;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

/// <summary>Finds ways through a chapter on which a player could avoid an area, a boss or a closed gate.</summary>
internal sealed class WayCheck(BuiltMap map, WalkableGround ground)
{
    /// <summary>In world units: from this distance, the hero's feet touch a box.</summary>
    private const float Feet = 0.13f;

    /// <summary>In world units.</summary>
    private const float ClearOfMonsters = 3;

    /// <summary>
    /// Exits with this code don't count as a way onward.
    /// </summary>
    private const string MazeExit = "3100";

    /// <summary>
    /// Areas without a "relivePoint" are left out, so LandOf may rely on finding one. SkippedAreas
    /// takes the order of this list as the order of play.
    /// </summary>
    private readonly List<XElement> _areas = map.Areas.FindAll(area => Child(area, "relivePoint") != null);

    private IEnumerable<XElement> Exits =>
        map.Fields("V_Go_Next_Map", "go_map_id")
            .Where(code => code.Value != MazeExit)
            .Select(code => code.Parent!.Parent!);

    public IEnumerable<Flaw> Flaws() =>
        map.IsChapter ? [.. Landings(), .. SkippedAreas(), .. SkippedBosses(), .. OpenGates()] : [];

    private static Vector2 LandOf(XElement area) => PlaceOf(Child(area, "relivePoint")!);

    private IEnumerable<Flaw> Landings()
    {
        foreach (var area in _areas)
        {
            if (!BoxOf(area).Grown(Feet).Holds(LandOf(area)))
                yield return new(area, $"{NameOf(area)} would never open: its land lies outside its box");
            // An area's land is measured against the spawn points inside that same area, not
            // against its neighbours'.
            foreach (
                var point in map.ObjectsWith("SpawnPoint").Where(point => point.Ancestors().Contains(area))
            )
                if (Vector2.Distance(PlaceOf(point), LandOf(area)) < ClearOfMonsters)
                    yield return new(
                        point,
                        $"monsters at {Shapes.Text(PlaceOf(point))} are within {ClearOfMonsters} of land"
                    );
        }
    }

    private IEnumerable<Flaw> SkippedAreas()
    {
        for (int i = 1; i < _areas.Count; i++)
        {
            // Starts on the land of the area before and closes this area's box. With three areas
            // and i = 1, the walk leaves land 0, and neither the land of area 2 nor an exit may be
            // reached.
            var reaches = Walk(LandOf(_areas[i - 1]), [BoxOf(_areas[i])]);
            if (Exits.Select(PlaceOf).Concat(_areas.Skip(i + 1).Select(LandOf)).Any(reaches))
                yield return new(_areas[i], $"a way leads on without touching {NameOf(_areas[i])}");
        }
    }

    /// <summary>
    /// A boss whose box has no width is passed over, and so is one whose box has its middle in no
    /// area. Where areas overlap, the last one holding the middle gives the start.
    /// </summary>
    private IEnumerable<Flaw> SkippedBosses() =>
        from boss in map.ObjectsWith("Map_Area_Boss_Service")
        let zone = BoxOf(boss)
        where zone.Width > 0
        let area = _areas.FindLast(area => BoxOf(area).Holds(zone.Middle))
        where area != null && Exits.Select(PlaceOf).Any(Walk(LandOf(area), [zone]))
        select new Flaw(boss, "a way leads to the exit without touching the boss's box");

    private IEnumerable<Flaw> OpenGates()
    {
        const float Step = 0.35f; // how far beyond the gate's own box the walk begins and ends
        // The gate's own box is among the barriers, so a walk that arrives on the far side must
        // have gone round it.
        Footprint[] barriers = [.. map.ObjectsWith("PathObstacle").Select(BoxOf)];
        foreach (var gate in map.ObjectsWith("PathObstacle").Where(obj => Child(obj, "wall") != null))
        {
            var box = BoxOf(gate);
            // Crosses the gate along its shorter side: one 2 wide and 0.4 deep is walked from 0.55
            // below its middle to 0.55 above. Step must stay larger than Feet, or the walk would
            // begin on a closed cell and reach nothing.
            var across =
                box.Width > box.Depth ? new Vector2(0, box.Depth / 2 + Step) : new(box.Width / 2 + Step, 0);
            if (Walk(box.Middle - across, barriers)(box.Middle + across))
                yield return new(gate, $"a way leads round the gate \"{NameOf(gate)}\"");
        }
    }

    private Func<Vector2, bool> Walk(Vector2 start, Footprint[] avoided)
    {
        // Works on a copy, so that closing cells leaves the ground as it is for the next walk.
        var left = new BitArray(ground.Cells);
        foreach (var box in avoided.Select(box => box.Grown(Feet)))
        {
            var (low, high) = (CellOf(new(box.Left, box.Low)), CellOf(new(box.Right, box.High)));
            for (int y = low.Y; y <= high.Y; y++)
            for (int x = low.X; x <= high.X; x++)
                left[y * ground.Width + x] = false;
        }
        var reached = new BitArray(left.Length);
        var todo = new Stack<(int X, int Y)>([CellOf(start)]);
        while (todo.TryPop(out var cell))
        {
            var (x, y) = cell;
            int index = y * ground.Width + x;
            // As uint, -1 becomes a huge number, so one comparison catches both ends. It has to
            // come before left[index], because x = -1 would otherwise read the last cell of the
            // row above or fall outside the array.
            if ((uint)x >= ground.Width || (uint)y >= ground.Height || !left[index])
                continue;
            (left[index], reached[index]) = (false, true);
            // Leaves out diagonals, so the walk can't slip between two closed cells that touch at
            // a corner.
            foreach (var next in (ReadOnlySpan<(int, int)>)[(x + 1, y), (x - 1, y), (x, y + 1), (x, y - 1)])
                todo.Push(next);
        }
        // Wrapped as a ground of its own, the reached cells can be asked about in world units.
        return new WalkableGround(ground.Origin, ground.Width, ground.Height, reached).IsWalkable;
    }

    private (int X, int Y) CellOf(Vector2 at) =>
        (
            Math.Clamp((int)(at.X * WalkableGround.CellsInUnit), 0, ground.Width - 1),
            Math.Clamp((int)(at.Y * WalkableGround.CellsInUnit), 0, ground.Height - 1)
        );
}
