namespace EmberWilds;

/// <summary>The paths of the game's files: of those installed with it, and of those that updates have downloaded.</summary>
[NoScripts]
public static class PathUtils
{
    /// <summary>The path of a folder that never exists, for tests without a save folder.</summary>
    private static readonly string Nowhere = Path.Combine(
        Path.GetTempPath(),
        $"EmberWilds-{Guid.NewGuid():N}"
    );

    public static string PersistentDataPath =>
        Path.Combine(World.Current.Setup.SaveFolder ?? Nowhere, "update");

    public static string RawStreamingAssetPath => World.Current.Setup.ContentFolder;
    public const string WWWStreamingAssetPathPrefix = "";

    public static string Combine(string path1, string path2) => Path.Combine(path1, path2).Replace('\\', '/');

    public static string GetRawPersistentDataPath(string path) => Combine(PersistentDataPath, path);

    public static string GetRawStreamingPath(string path) => Combine(RawStreamingAssetPath, path);

    public static string GetWWWPersistentDataPath(string path) =>
        Combine("file://" + PersistentDataPath, path);

    public static string GetWWWStreamingPath(string path) =>
        Combine(WWWStreamingAssetPathPrefix + RawStreamingAssetPath, path);
}
