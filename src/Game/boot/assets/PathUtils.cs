namespace EmberWilds;

/// <summary>Where the game's files are: what was installed with it, and what the hot update has brought since.</summary>
[NoScripts]
public static class PathUtils
{
    /// <summary>For a game that keeps nothing: never made, so nothing is ever found in it.</summary>
    private static readonly string Nowhere = Path.Combine(
        Path.GetTempPath(),
        $"EmberWilds-{Guid.NewGuid():N}"
    );

    /// <summary>The hot update's own folder: emptying it never touches the player's saves.</summary>
    public static string PersistentDataPath =>
        Path.Combine(World.Current.Setup.SaveFolder ?? Nowhere, "update");

    public static string RawStreamingAssetPath => World.Current.Setup.ContentFolder;
    public const string WWWStreamingAssetPathPrefix = "";

    public static string Combine(string path1, string path2) => Path.Combine(path1, path2).Replace('\\', '/');

    /// <summary>Where a file of the hot update lies.</summary>
    public static string GetRawPersistentDataPath(string path) => Combine(PersistentDataPath, path);

    /// <summary>Where a file that came with the game lies.</summary>
    public static string GetRawStreamingPath(string path) => Combine(RawStreamingAssetPath, path);

    /// <summary>The "file://" address of a file of the hot update.</summary>
    public static string GetWWWPersistentDataPath(string path) =>
        Combine("file://" + PersistentDataPath, path);

    /// <inheritdoc cref="GetRawStreamingPath"/>
    public static string GetWWWStreamingPath(string path) =>
        Combine(WWWStreamingAssetPathPrefix + RawStreamingAssetPath, path);
}
