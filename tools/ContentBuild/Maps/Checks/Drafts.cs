namespace ContentBuild.Maps;

/// <summary>The maps of content/maps/drafts.txt are unfinished: what would fail the build only shows in the report.</summary>
internal sealed class Drafts(Build build)
{
    private const string List = "maps/drafts.txt";

    private readonly string[] _names = File.Exists(build.SourcePath(List))
        ? File.ReadAllLines(build.SourcePath(List))
        : [];

    public bool Has(string map) => _names.Contains(map);

    /// <summary>The flaws aren't looked for in a draft.</summary>
    public void FailUnlessDraft(BuiltMap map, Func<IEnumerable<Flaw>> flaws)
    {
        foreach (var (where, what) in Has(map.Name) ? [] : flaws())
            build.Faults.Add(
                map.File,
                SceneTree.LineOf(where),
                $"{what} (may wait while {List} lists the map)"
            );
    }
}
