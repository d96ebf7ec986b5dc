namespace EmberWilds;

/// <summary>
/// Loads bundles from their folder: the downloaded copy if there is one, otherwise the copy that came with the game.
/// </summary>
[NoScripts]
public static class AssetBundleUtils
{
    /// <summary>The folder of all bundles. It is the one for phones, because patches and the server that hands them out know only phones.</summary>
    public const string AssetBundleRoot = "AssetBundles/Android";
    private const string ManifestAsset = "AssetBundleManifest";

    public static string RawPersistentDataPathRoot =>
        PathUtils.GetRawPersistentDataPath(AssetBundleRoot + "/");
    public static string RawStreamingAssetPathRoot => PathUtils.GetRawStreamingPath(AssetBundleRoot + "/");
    public static string WWWPersistentDataPathRoot =>
        PathUtils.GetWWWPersistentDataPath(AssetBundleRoot + "/");
    public static string WWWStreamingAssetPathRoot =>
        "file://" + PathUtils.GetWWWStreamingPath(AssetBundleRoot + "/");

    public static string GetPlatformName() => "Android";

    public static AssetBundle? LoadAssetBundleFromPersistentDataPath(string name) =>
        SignedPatches.AreVerified ? AssetBundle.Load(RawPersistentDataPathRoot + name) : null;

    public static AssetBundle? LoadAssetBundleFromStreamingAssetPath(string name) =>
        AssetBundle.Load(RawStreamingAssetPathRoot + name);

    public static AssetBundle? LoadAssetBundle(string name) =>
        LoadAssetBundleFromPersistentDataPath(name) ?? LoadAssetBundleFromStreamingAssetPath(name);

    public static AssetBundleManifest? LoadAssetBundleManifest() => LoadAssetBundleManifest(GetPlatformName());

    public static AssetBundleManifest? LoadAssetBundleManifest(string name)
    {
        using var bundle = LoadAssetBundle(name);
        return bundle?.Find(ManifestAsset) is { } text ? new AssetBundleManifest(text.Text) : null;
    }

    public static Download DownloadFromPersistentDataPath(string name) =>
        new(WWWPersistentDataPathRoot + name);

    public static Download DownloadFromStreamingAssetPath(string name) =>
        new(WWWStreamingAssetPathRoot + name);

    public static IEnumerator<Download> GetDownloadRoutine(string name)
    {
        if (SignedPatches.AreVerified)
            yield return DownloadFromPersistentDataPath(name);
        yield return DownloadFromStreamingAssetPath(name);
    }
}
