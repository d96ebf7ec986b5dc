/*
 * Counts the users of each loaded bundle and drops a bundle from its table when the last one has
 * left. Load and SyncLoadAssetBundle read a bundle at once, together with those it needs, and take
 * over the users of a background fetch of the same name. UnloadAssetBundle goes the other way. The
 * static tables are shared with the background fetches, and the manifest must be set before
 * ordinary bundles can be loaded.
 */
namespace EmberWilds;

/// <summary>Keeps bundles, which are files with several assets, loaded for as long as something uses them.</summary>
[NoScripts]
public partial class AssetBundleManager : Component
{
    private static AssetBundleManifestCache? m_AssetBundleManifest;
    private static readonly Dictionary<string, LoadedAssetBundle> m_LoadedAssetBundles = [];
    private static readonly Dictionary<string, AssetBundleException> m_LastExceptions = [];
    /// <summary>
    /// Bundles of which a use was taken on behalf of the named one. A bundle that needs no others
    /// has no entry.
    /// </summary>
    private static readonly Dictionary<string, string[]> m_Dependencies = [];

    /// <summary>Whether assets can come from bundles.</summary>
    public static bool IsActive => m_AssetBundleManifest != null;

    public static AssetBundleManifest? AssetBundleManifestObject
    {
        set
        {
            // A manifest that could not be read leaves the former one in force.
            if (value != null)
                m_AssetBundleManifest = new(value);
        }
    }

    public static bool ContainsInManifest(string name) => m_AssetBundleManifest?.Contains(name) == true;

    // ---- loading at once

    /// <summary>Loads a bundle.</summary>
    public static AssetBundle? Load(string name) =>
        ContainsInManifest(name) ? SyncLoadAssetBundle(name)?.assetBundle : null;

    /// <summary>
    /// Gives back one use taken by Load, so it belongs once to each Load that succeeded.
    /// </summary>
    public static void Unload(string name)
    {
        if (ContainsInManifest(name))
            UnloadAssetBundle(name);
    }

    public static LoadedAssetBundle? SyncLoadAssetBundle(
        string name,
        bool isLoadingAssetBundleManifest = false
    )
    {
        var loaded = SyncLoadOne(name, isLoadingAssetBundleManifest);
        if (loaded == null || isLoadingAssetBundleManifest)
            return loaded;
        // An existing entry means that uses of the needed bundles were taken before, so only those
        // not yet loaded are read now. Without an entry, each of them gets a new use.
        bool isFirst = !m_Dependencies.TryGetValue(name, out string[]? needs);
        if (isFirst && (needs = m_AssetBundleManifest!.GetAllDependencies(name)).Length > 0)
            m_Dependencies[name] = needs;
        foreach (string need in needs!)
            if (isFirst || !m_LoadedAssetBundles.ContainsKey(need))
                SyncLoadOne(need, isManifest: false, isOnItsWay: !isFirst);
        return loaded;
    }

    /// <param name="isOnItsWay">Whether the bundle may already be loading in the background.</param>
    private static LoadedAssetBundle? SyncLoadOne(string name, bool isManifest, bool isOnItsWay = false)
    {
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
        {
            loaded.Retain();
            return loaded;
        }
        // The fetch must leave the table before the bundle is read here, or Update could finish it
        // as well and count its users twice.
        m_DownloadThreads.Remove(name, out var fetch);
        fetch?.Cancel(force: true);
        if (!isManifest)
            CheckBundleNameInManifestL(name);
        if (AssetBundleUtils.LoadAssetBundle(name) is not { } bundle)
        {
            OnDownloadError(new(AssetBundleException.ErrorCode.Download, name));
            return null;
        }
        // Cancel may just have noted an error for this name, which no longer holds once the bundle
        // is there.
        ClearLastException(name);
        // Users of the broken-off fetch move to the loaded bundle. With two waiting, a direct load
        // makes three uses. A needed bundle that was on its way stays at two, because the bundle
        // that needs it is already among them; a third use would never be given back.
        int waiting = fetch?.GetReferencedCount() ?? 0;
        for (int i = waiting; i > 0; i--)
            RetainAssetBundle(name, bundle);
        return isOnItsWay && waiting > 0 ? m_LoadedAssetBundles[name] : RetainAssetBundle(name, bundle);
    }

    /// <summary>
    /// The given bundle is used only if the name isn't loaded yet; otherwise just the count rises.
    /// </summary>
    public static LoadedAssetBundle RetainAssetBundle(string name, AssetBundle bundle)
    {
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
            loaded.Retain();
        else
            m_LoadedAssetBundles[name] = loaded = new(bundle);
        return loaded;
    }

    /// <summary>Notes that a bundle has one user less.</summary>
    public static LoadedAssetBundle? ReleaseAssetBundle(string name)
    {
        if (!m_LoadedAssetBundles.TryGetValue(name, out var loaded))
            return null;
        loaded.Release();
        if (!loaded.IsGone())
            return loaded;
        m_LoadedAssetBundles.Remove(name);
        return null;
    }

    public static void UnloadAssetBundle(string name)
    {
        // The needed bundles are given back only once this one has no user left, since their uses
        // were taken for the bundle and not for each of its users.
        if (!UnloadOne(name) || !m_Dependencies.Remove(name, out string[]? needs))
            return;
        foreach (string need in needs)
            UnloadOne(need);
    }

    /// <summary>Returns whether the bundle is now neither loaded nor being fetched.</summary>
    private static bool UnloadOne(string name)
    {
        if (m_LoadedAssetBundles.ContainsKey(name))
            return ReleaseAssetBundle(name) == null;
        if (!m_DownloadThreads.TryGetValue(name, out var fetch))
            return true;
        // Cancel refuses while others still wait, and the fetch then goes on for them.
        fetch.Release();
        if (!fetch.Cancel(force: false))
            return false;
        m_DownloadThreads.Remove(name);
        return true;
    }

    // ---- errors

    public static void OnDownloadError(AssetBundleException error) =>
        m_LastExceptions[error.assetBundleName] = error;

    public static void ClearLastException(string name) => m_LastExceptions.Remove(name);

    /// <summary>
    /// Throws also while no manifest is set, because no name counts as listed then.
    /// </summary>
    public static void CheckBundleNameInManifestL(string name)
    {
        if (!ContainsInManifest(name))
            throw new ArgumentException($"名字为 {name} 的Bundle Name不在Manifest中有记录，请重新打包！");
    }
}
