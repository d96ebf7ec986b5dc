/*
 * Reads the names of draft maps once, one per line, and turns flaws into build faults only for
 * maps not among them; without the file no map is a draft.
 */
namespace ContentBuild.Maps;

/// <summary>Reads content/maps/drafts.txt, the list of maps whose faults don't fail the build.</summary>
internal sealed class Drafts(Build build)
{
    private const string List = "maps/drafts.txt";

    private readonly string[] _names = File.Exists(build.SourcePath(List))
        ? File.ReadAllLines(build.SourcePath(List))
        : [];

    public bool Has(string map) => _names.Contains(map);

    public void FailUnlessDraft(BuiltMap map, Func<IEnumerable<Flaw>> flaws)
    {
        // For a draft the check isn't even run, because flaws is called only here.
        foreach (var (where, what) in Has(map.Name) ? [] : flaws())
            build.Faults.Add(
                map.File,
                SceneTree.LineOf(where),
                $"{what} (no fault while {List} lists the map)"
            );
    }
}
