/*
 * Loads assets and scenes by path and remembers them for the next request. SyncLoadAsset counts
 * the users of an asset in m_Assets until UnloadAsset has been called as often. The bundle of a
 * scene is kept in m_Scenes, either by LoadScene itself or by OnSceneBundleLoaded when the scene
 * loads in the background. While AssetBundleManager is inactive, everything comes from the game
 * itself.
 */
namespace EmberWilds;

/// <summary>
/// Loads assets from a bundle if one is listed, otherwise from the game itself. Paths include the file's ending.
/// </summary>
[NoScripts]
public static class AssetManager
{
    private static readonly Dictionary<string, LoadedAsset> m_Assets = [];
    private static readonly Dictionary<string, AssetBundle> m_Scenes = [];

    /// <summary>Whether scripts come from bundles, and not from loose files.</summary>
    public static bool luaFormBundle
    {
        get => m_luaFormBundle;
        set => m_luaFormBundle = value;
    }
    private static bool m_luaFormBundle;

    public static bool ScriptsComeInBundles => luaFormBundle;

    /// <summary>Whether the game downloads updates.</summary>
    public static bool luaUpdateModel
    {
        get => m_luaUpdateModel;
        set => m_luaUpdateModel = value;
    }
    private static bool m_luaUpdateModel;

    public static bool UpdatesFromNet => luaUpdateModel;

    /// <summary>
    /// Each call that finds something counts as a use, which UnloadAsset must give back.
    /// </summary>
    public static object? LoadAsset(string uri) => SyncLoadAsset(uri)?.mainAsset;

    /// <summary>Loads everything that lies at the path; with <paramref name="t"/>, only objects of exactly this type.</summary>
    public static object[]? LoadAllAssets(string uri, Type? t) =>
        SyncLoadAsset(uri)?.GetAllAssets(excludeMainAsset: false, t);

    public static LoadedAsset? SyncLoadAsset(string uri)
    {
        if (!m_Assets.TryGetValue(uri, out var known))
            return SyncLoadAssetInternal(uri);
        known.Retain();
        return known;
    }

    /// <summary>
    /// Turns to the built-in assets when bundles are inactive, the name isn't listed or the bundle
    /// can't be read. A null result is not remembered, so the next request tries again. Called
    /// directly for a known path, this replaces the entry and its count, which is why SyncLoadAsset
    /// looks in m_Assets first.
    /// </summary>
    public static LoadedAsset? SyncLoadAssetInternal(string uri)
    {
        var bundle = AssetBundleManager.IsActive
            ? AssetBundleManager.Load(AssetUtils.GetAssetBundleName(uri))
            : null;
        object[]? all = bundle == null ? AssetUtils.LoadAllAssets(uri) : BundledAssets.Read(bundle, uri);
        return all == null ? null : m_Assets[uri] = new(uri, all);
    }

    public static void UnloadAsset(string uri)
    {
        if (!m_Assets.TryGetValue(uri, out var asset))
            return;
        asset.Release();
        if (asset.IsGone())
            m_Assets.Remove(uri);
    }

    // For scripts: nothing is loaded in the background, so these return null
    public static object? LoadAssetAsync(string uri) => null;

    public static object? LoadAllAssetsAsync(string uri, Type? t) => null;

    public static void LoadScene(string uri, bool isAdditive)
    {
        // World/Main.scene gives the scene name Main and the bundle name scenes/world/main_scene.
        string name = AssetUtils.GetAssetName(uri),
            bundleName = AssetUtils.GetSceneBundleName(uri);
        var bundle = !AssetBundleManager.IsActive
            ? null
            : m_Scenes.GetValueOrDefault(bundleName) ?? AssetBundleManager.Load(bundleName);
        // Declare makes a bundled scene known to the engine, so it must come before BeginLoading;
        // a built-in scene is only looked up.
        if (!BundledScenes.Declare(name, bundle))
        {
            if (bundle != null)
                AssetBundleManager.Unload(bundleName);
            Log.Error($"加载场景资源 {uri} 失败！");
            return;
        }
        if (bundle != null)
            m_Scenes[bundleName] = bundle;
        World.Current.Scenes.BeginLoading(name, endsOthers: !isAdditive);
    }

    /// <summary>
    /// A bundle kept from an earlier load spares the fetch; otherwise the operation starts one
    /// itself when it is created. The scene begins to load only when the operation is polled, so it
    /// must be handed to SystemPollManager.
    /// </summary>
    public static IUserEngineAsyncOperation LoadSceneAsync(string uri, bool isAdditive)
    {
        var bundle = AssetBundleManager.IsActive
            ? m_Scenes.GetValueOrDefault(AssetUtils.GetSceneBundleName(uri))
            : null;
        var operation = new AssetLoadSceneAsyncOperation(uri, isAdditive, bundle, OnSceneBundleLoaded);
        SystemPollManager.Instance.Add(operation);
        return operation;
    }

    public static void OnSceneBundleLoaded(BaseAsyncOperation operation)
    {
        // A scene that is built into the game has no bundle, so nothing is kept for it.
        if (operation is AssetLoadSceneAsyncOperation { sceneBundle: { } bundle } scene)
            m_Scenes[scene.assetBundleName] = bundle;
    }
}
