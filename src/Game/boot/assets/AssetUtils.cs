namespace EmberWilds;

/// <summary>Turns an asset's path into the name of its bundle and its own name there.</summary>
[NoScripts]
public static class AssetUtils
{
    public const string GAME_RESOURCE_DIR = "Resources/",
        GAME_SCENE_DIR = "Scenes/",
        GAME_LUA_DIR = "Lua/";
    public const string FULL_GAME_RESOURCE_DIR = "Assets/Resources/",
        FULL_OBSOLETE_RESOURCE_DIR = "Assets/Resources/";

    public static string GetURIWithoutExtension(string uri) => Path.ChangeExtension(uri, null);

    public static string GetAssetExtension(string uri) => Path.GetExtension(uri).TrimStart('.');

    public static string GetAssetName(string uri) => Path.GetFileNameWithoutExtension(uri);

    public static string GetAssetBundleName(string uri) => BundleName(GAME_RESOURCE_DIR, uri);

    public static string GetSceneBundleName(string uri) => BundleName(GAME_SCENE_DIR, uri);

    private static string BundleName(string folder, string uri) =>
        $"{folder}{GetURIWithoutExtension(uri)}_{GetAssetExtension(uri)}".ToLowerInvariant();

    public static string GetEditorAssetName(string uri) => FULL_GAME_RESOURCE_DIR + uri;

    public static string GetObsoleteEditorResourceName(string uri) => FULL_OBSOLETE_RESOURCE_DIR + uri;

    public static string GetObsoleteResourceName(string uri) => GetURIWithoutExtension(uri);

    /// <summary>Returns the built-in assets at a path: all pictures in an image file, otherwise a window or a template.</summary>
    public static object[]? RuntimeLoadAllAssetsInResources(string uri)
    {
        var world = World.Current;
        string path = GetObsoleteResourceName(uri);
        if (GetAssetExtension(uri) == "png")
            return GetAssetsOrNull([.. world.Pictures.Of(path)]);
        if (world.Interface.Layouts.Find(GetAssetName(uri)) is { } window)
            return [window];
        return world.Templates.Exists(path) ? [world.Templates.Find(path)!] : null;
    }

    public static object[]? LoadAllAssets(string uri) => RuntimeLoadAllAssets(uri);

    public static object[]? RuntimeLoadAllAssets(string uri) => RuntimeLoadAllAssetsInResources(uri);

    /// <summary>Always null: the game keeps nothing outside its built-in resources.</summary>
    public static object[]? RuntimeLoadAllAssetsInGameResources(string uri) => null;

    public static object[]? GetAssetsOrNull(object[] assets) => assets.Length > 0 ? assets : null;
}
