using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Finds the ground where people can walk, and reports places that nobody can reach.</summary>
internal sealed class MapWays(Build build, MapSite site, Words words)
{
    /// <summary>In world units.</summary>
    private const float Feet = 0.13f,
        SqueezedFeet = 0.1f;

    /// <summary>How far beside the paths monsters still reach the hero easily, in world units.</summary>
    private const float EasyReach = 0.35f;

    /// <summary>In square units.</summary>
    private const float LeastRoom = 3,
        LeastCrack = 0.01f;

    /// <summary>In world units.</summary>
    private const float RimThickness = 0.25f,
        RimOverlap = 0.02f;

    private const float JustBeyond = 0.08f;

    private readonly List<(string What, Vector2 At, float Reach, int Line)> _goals = [];
    private readonly List<Vector2> _starts = [];

    public void AddEntrance(string what, Vector2 at, int line)
    {
        _starts.Add(at);
        AddGoal(what, at, reach: 0.25f, line);
    }

    /// <summary><paramref name="reach"/> is how near the hero must be able to come, in world units.</summary>
    public void AddGoal(string what, Vector2 at, float reach, int line) => _goals.Add((what, at, reach, line));

    public WalkableGround? Find()
    {
        var free = site.FloorCells.Copy();
        free.Clear(site.PitCells);
        if (site.WalkableCells != null)
            free.Keep(site.WalkableCells);
        foreach (var bridge in site.Bridges)
            free.Fill(bridge.Grown(Feet), isSet: true);
        AddRims(free);
        var forHero = free.Copy();
        foreach (var solid in site.Solid)
        {
            free.Fill(solid.Grown(Feet), isSet: false);
            forHero.Fill(solid.Grown(SqueezedFeet), isSet: false);
        }
        if (_starts.Count == 0)
            return null;
        var reached = free.Flood(_starts);
        foreach (var (what, at, reach, line) in _goals)
            if (!reached.AnyNear(at, reach))
                build.Faults.Add(site.File, line, $"nobody can walk to {what} at {Shapes.Text(at)}");
        CloseCracks(forHero.Flood(_starts), reached);
        return reached.ToGround();
    }

    /// <summary>
    /// Puts invisible walls into cracks where no path leads. The hero squeezes into them, and his enemies could hardly attack him there.
    /// </summary>
    private void CloseCracks(FloorRaster forHero, FloorRaster ground)
    {
        var forAll = FloorRaster.Of(site.Size, new PathGround(ground.ToGround()).IsWalkable);
        var pockets = forAll.Copy();
        forAll.RemoveParts(smallerThan: LeastRoom);
        pockets.Clear(forAll);
        forHero.Clear(forAll.Widened(EasyReach));
        forHero.RemoveParts(smallerThan: LeastCrack);
        foreach (var (_, at, reach, _) in _goals.Where(goal => !forAll.AnyNear(goal.At, goal.Reach)))
        {
            forHero.RemovePartsNear(at, reach);
            pockets.RemovePartsNear(at, reach);
        }
        ground.Clear(pockets); // so that nothing puts the hero or his loot there
        var cracks = SceneTree.Obj("cracks", at: default);
        foreach (var box in forHero.Boxes())
            cracks.Add(Wall(box.Corners));
        if (cracks.HasElements)
            site.Tree.Add(words.NameOf("solid"), cracks);
    }

    /// <summary>Puts invisible walls where the floor ends.</summary>
    private void AddRims(FloorRaster free)
    {
        XElement rims = SceneTree.Obj("rims", at: default),
            pits = SceneTree.Obj("pit_rims", at: default);
        foreach (var outline in free.Outlines())
            for (int i = 0; i < outline.Length; i++)
            {
                Vector2 from = outline[i],
                    to = outline[(i + 1) % outline.Length];
                if (site.Solid.Exists(s => s.Holds(from) && s.Holds(to)))
                    continue;
                var along = Vector2.Normalize(to - from);
                var away = new Vector2(along.Y, -along.X);
                bool isPit = site.PitCells[(from + to) / 2 + away * JustBeyond];
                (isPit ? pits : rims).Add(
                    Rim(from - along * RimOverlap, to + along * RimOverlap, away * RimThickness)
                );
            }
        foreach (var rim in new[] { rims, pits })
            if (rim.HasElements)
                site.Tree.Add(words.NameOf("solid"), rim);
    }

    private XElement Rim(Vector2 from, Vector2 to, Vector2 thick) =>
        Wall([from, to, to + thick, from + thick]);

    private XElement Wall(Vector2[] outline) =>
        SceneTree.Com(
            "Collider",
            ("Solid", "yes"),
            ("Layer", words.NameOf("wall")),
            ("Shape", "Polygon"),
            ("Points", Shapes.Text(outline))
        );
}
