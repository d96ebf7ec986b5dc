namespace EmberWilds;

/// <summary>
/// The list of all bundles, one on each line. Behind each name stand the other bundles that it needs.
/// </summary>
[NoScripts]
public sealed class AssetBundleManifest(string text)
{
    private readonly string[][] _lines =
    [
        .. text.Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)),
    ];

    public IEnumerable<string> AllNames => _lines.Select(l => l[0]);

    public string[] GetAllDependencies(string name) => Array.Find(_lines, l => l[0] == name)?[1..] ?? [];
}

[NoScripts]
public sealed class AssetBundleManifestCache(AssetBundleManifest manifest)
{
    private readonly AssetBundleManifest m_Manifest = manifest;
    private readonly HashSet<string> m_AllAssetBundleNameSet = [.. manifest.AllNames];

    public IEnumerable<string> AllNames => m_Manifest.AllNames;

    public bool Contains(string name) => m_AllAssetBundleNameSet.Contains(name);

    public string[] GetAllDependencies(string name) => m_Manifest.GetAllDependencies(name);
}
