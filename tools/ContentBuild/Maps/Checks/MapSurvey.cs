/*
 * Measures a built map: what can be seen from its walkable places, and how much its shape
 * resembles another map's. The constructor does the loading and counting: it reads scene, ground
 * and decals, samples the walkable places, counts what lies on the screen around those that are
 * judged, and keeps a coarse plan made from the bounds of them all. LikenessTo later needs just
 * the finished plans of two surveys.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

internal readonly record struct Screen(Vector2 At, int Props, int Decals, int Lights);

internal sealed class MapSurvey
{
    private const int PlanWidth = 32,
        PlanHeight = 16;

    // In world units. Places may be bare near a boss (within BossFloor), and in chapters also far from anything to
    // do (beyond NearPlay)
    private const float Step = 0.5f,
        BossFloor = 3.5f,
        NearPlay = 8;
    /// <summary>
    /// Half the view's width and height, so a screen spans 8.2 by 4.6 units around the place where
    /// it is taken.
    /// </summary>
    private static readonly Vector2 HalfScreen = new(4.1f, 2.3f);

    private static readonly string[] Played =
    [
        "SpawnPoint",
        "SavePoint",
        "V_Go_Next_Map",
        "M_Paper_Msg",
        "V_Search",
    ];

    private readonly bool[] _plan;

    public BuiltMap Map { get; }
    public WalkableGround Ground { get; }
    public HashSet<string> Drawings { get; }

    public List<Screen> Screens { get; }

    public MapSurvey(Build build, string name)
    {
        Map = new BuiltMap(name, XElement.Load(build.BuiltPath($"scenes/{name}.xml")));
        Ground = WalkableGround.Load(build.BuiltPath($"scenes/{name}.walk"));
        // A line holds the picture, a tab and its places, of which the first one counts.
        var decals = File.ReadLines(DecalFile(build, name))
            .Select(line => line.Split('\t'))
            .Select(parts => (Picture: parts[0], At: Shapes.Places(parts[1])[0]))
            .ToList();
        var arts = Map.Fields("Sprite", "Art")
            .Select(art => art.Value)
            .Concat(decals.Select(decal => decal.Picture));
        // An art may go on after a "|"; the part before it names the drawing, and the set keeps
        // each drawing once.
        Drawings = [.. arts.Select(art => art.Split('|')[0])];

        Vector2[] props = [.. Standing().Select(PlaceOf)],
            lying = [.. decals.Select(decal => decal.At)],
            lights = [.. Map.ObjectsWith("Lamp").Select(PlaceOf)];
        var places = WalkablePlaces();
        Screens =
        [
            .. Judged(places).Select(at => new Screen(at, Seen(props, at), Seen(lying, at), Seen(lights, at))),
        ];
        _plan = PlanOf(Shapes.Bounds([.. places]));
    }

    public static string DecalFile(Build build, string map) => build.BuiltPath($".stamps/maps/{map}.decals");

    /// <summary>Mirrored plans are compared as well.</summary>
    public float LikenessTo(MapSurvey other) =>
        new (bool Across, bool Upright)[] { (false, false), (true, false), (false, true), (true, true) }.Max(
            flip =>
            {
                // Counts the cells that are walkable in both plans and in either. Their ratio is
                // the likeness: 60 shared cells out of 120 give 0.5, and the best of the four
                // flips wins.
                int both = 0,
                    either = 0;
                for (int y = 0; y < PlanHeight; y++)
                for (int x = 0; x < PlanWidth; x++)
                {
                    // Mirroring swaps column 0 with 31 and row 0 with 15; only the other plan is
                    // turned.
                    var (otherX, otherY) = (
                        flip.Across ? PlanWidth - 1 - x : x,
                        flip.Upright ? PlanHeight - 1 - y : y
                    );
                    bool mine = _plan[y * PlanWidth + x],
                        theirs = other._plan[otherY * PlanWidth + otherX];
                    both += mine && theirs ? 1 : 0;
                    either += mine || theirs ? 1 : 0;
                }
                // Two plans without a walkable cell give 0 / 1 = 0 instead of 0 / 0.
                return (float)both / Math.Max(1, either);
            }
        );

    public IEnumerable<(string Name, XElement Object)> Things =>
        from like in Map.Scene.Descendants("obj").Attributes("like")
        where like.Value.StartsWith("things/", StringComparison.Ordinal)
        select (like.Value["things/".Length..], like.Parent!);

    /// <summary>
    /// The layer is an attribute of a component, so the object is two parents up.
    /// </summary>
    private IEnumerable<XElement> Standing() =>
        Map.Fields("Sprite", "Layer")
            .Where(layer => layer.Value == "live_idx")
            .Select(layer => layer.Parent!.Parent!)
            .Concat(Things.Select(thing => thing.Object));

    private static int Seen(Vector2[] things, Vector2 from) =>
        things.Count(at => Math.Abs(at.X - from.X) < HalfScreen.X && Math.Abs(at.Y - from.Y) < HalfScreen.Y);

    private List<Vector2> WalkablePlaces()
    {
        List<Vector2> places = [];
        // Samples the middles of half-unit squares: 0.25, 0.75, 1.25 and so on. The ground's size
        // is in cells, hence the factor CellsInUnit in both bounds.
        for (float y = Step / 2; y * WalkableGround.CellsInUnit < Ground.Height; y += Step)
        for (float x = Step / 2; x * WalkableGround.CellsInUnit < Ground.Width; x += Step)
            if (Ground.IsWalkable(new(x, y)))
                places.Add(new(x, y));
        return places;
    }

    /// <summary>Leaves out places that may be bare.</summary>
    private IEnumerable<Vector2> Judged(List<Vector2> places)
    {
        Vector2[] bosses = [.. Map.ObjectsWith("Map_Area_Boss_Service").Elements("obj").Select(PlaceOf)],
            play = [.. Played.SelectMany(Map.ObjectsWith).Select(PlaceOf)];
        // In a chapter that has nothing from Played, no place is judged and Screens stays empty.
        return places.Where(at =>
            !bosses.Any(boss => Vector2.Distance(boss, at) < BossFloor)
            && (!Map.IsChapter || play.Any(spot => Vector2.Distance(spot, at) < NearPlay))
        );
    }

    /// <summary>
    /// Stretches the box over 32 by 16 cells and tests one point in the middle of each, so that
    /// maps of different size and position can be compared. The order is row by row, as the index y
    /// * PlanWidth + x in LikenessTo expects.
    /// </summary>
    private bool[] PlanOf(Footprint box) =>
        [
            .. from y in Enumerable.Range(0, PlanHeight)
            from x in Enumerable.Range(0, PlanWidth)
            select Ground.IsWalkable(
                new(
                    box.Left + box.Width * (x + 0.5f) / PlanWidth,
                    box.Low + box.Depth * (y + 0.5f) / PlanHeight
                )
            ),
        ];
}
