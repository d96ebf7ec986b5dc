/*
 * Loads bundles in the background, step by step in Update, and counts how many users wait for
 * each. LoadAssetBundle starts a fetch for a bundle and those it needs, or adds a user if the
 * bundle is already loaded or on its way. A finished fetch hands its users over to
 * m_LoadedAssetBundles; a failed one leaves its error in m_LastExceptions. Callers of LoadAsync
 * can poll GetLoadedAssetBundle until it gives a bundle or an error.
 */
namespace EmberWilds;

public partial class AssetBundleManager
{
    public const int MaxNumberOfDownloads = 30;

    private static readonly Dictionary<string, DownloadThread> m_DownloadThreads = [];
    private readonly List<string> keyToRemove = [];
    private int m_Downloads;

    private sealed class DownloadThread(string name) : Ref
    {
        public readonly string m_AssetBundleName = name;
        public readonly IEnumerator<Download> m_DownloadMethod = AssetBundleUtils.GetDownloadRoutine(name);
        public Download? m_CurrentWWW;

        public ref Download? m_CurrentDownload => ref m_CurrentWWW;
        public AssetBundle? m_AssetBundle;

        /// <summary>
        /// Returns true while the fetch must go on; after false, m_AssetBundle is null if it
        /// failed. A source that fails is dropped and the next is tried in a later step. With
        /// verified patches that means the downloaded copy first, then the one that came with the
        /// game, and the error is noted only when no source is left.
        /// </summary>
        public bool Step()
        {
            if (m_CurrentDownload == null)
            {
                if (m_DownloadMethod.MoveNext())
                    m_CurrentDownload = m_DownloadMethod.Current;
                else
                {
                    OnDownloadError(new(AssetBundleException.ErrorCode.Download, m_AssetBundleName));
                    return false;
                }
            }
            if (!m_CurrentDownload.IsDone)
                return true;
            if (m_CurrentDownload.Error.Length == 0)
                m_AssetBundle = AssetBundle.From(m_AssetBundleName, m_CurrentDownload.Bytes);
            m_CurrentDownload.Dispose();
            m_CurrentDownload = null;
            return m_AssetBundle == null;
        }

        /// <summary>Breaks the fetch off; returns false if somebody still needs the bundle.</summary>
        public bool Cancel(bool force)
        {
            if (!IsGone() && !force)
                return false;
            if (m_CurrentDownload != null || m_AssetBundle != null)
                OnDownloadError(new(AssetBundleException.ErrorCode.Cancel, m_AssetBundleName));
            m_CurrentDownload?.Dispose();
            m_AssetBundle?.Dispose();
            return true;
        }
    }

    /// <summary>Begins to load a bundle.</summary>
    public static IUserAssetBundleLoadAsyncOperation? LoadAsync(string name)
    {
        if (!ContainsInManifest(name))
        {
            OnDownloadError(new(AssetBundleException.ErrorCode.NotInManifest, name));
            return null;
        }
        LoadAssetBundle(name);
        return new AssetBundleLoadAsyncOperation(name);
    }

    public static void LoadAssetBundle(string name, bool isLoadingAssetBundleManifest = false)
    {
        // Only the request that starts the fetch also takes a use of each needed bundle; later
        // ones just raise this bundle's own count. UnloadAssetBundle relies on this when it gives
        // the needed bundles back.
        if (!Fetch(name, isLoadingAssetBundleManifest) || isLoadingAssetBundleManifest)
            return;
        string[] needs = m_AssetBundleManifest!.GetAllDependencies(name);
        if (needs.Length == 0)
            return;
        m_Dependencies[name] = needs;
        foreach (string need in needs)
            Fetch(need, isManifest: false);
    }

    /// <summary>
    /// Returns true only if a new fetch was started. A new name that the manifest doesn't list
    /// throws, unless it is the manifest's own bundle.
    /// </summary>
    private static bool Fetch(string name, bool isManifest)
    {
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
            loaded.Retain();
        else if (m_DownloadThreads.TryGetValue(name, out var fetch))
            fetch.Retain();
        else
        {
            if (!isManifest)
                CheckBundleNameInManifestL(name);
            m_DownloadThreads[name] = new(name);
            // GetLoadedAssetBundle looks at errors first, so one left from an earlier attempt
            // would make this fetch seem failed.
            ClearLastException(name);
            return true;
        }
        return false;
    }

    /// <summary>Returns the bundle once it and all bundles that it needs are loaded.</summary>
    public static IUserAssetBundleContainer? GetLoadedAssetBundle(string name, out AssetBundleException? error)
    {
        // Null without an error means that something is still loading; null with an error means
        // that this bundle or one it needs has failed. No use is counted here.
        if (
            m_LastExceptions.TryGetValue(name, out error)
            || !m_LoadedAssetBundles.TryGetValue(name, out var loaded)
        )
            return null;
        foreach (string need in m_Dependencies.GetValueOrDefault(name, []))
            if (m_LastExceptions.TryGetValue(need, out error) || !m_LoadedAssetBundles.ContainsKey(need))
                return null;
        return loaded;
    }

    protected override void Awake() => World.Scenes.Keep(Object);

    protected override void Update()
    {
        m_Downloads = 0;
        foreach (var (name, fetch) in m_DownloadThreads)
        {
            // With 35 fetches, 30 take a step in this frame and 5 are left out until there is
            // room.
            if (m_Downloads == MaxNumberOfDownloads)
                break;
            m_Downloads++;
            if (fetch.Step())
                continue;
            if (fetch.m_AssetBundle is { } bundle)
                OnDownloadFinished(fetch, bundle);
            keyToRemove.Add(name);
        }
        // The names are gathered first so that the dictionary isn't changed while the loop runs
        // over it.
        foreach (string name in keyToRemove)
            m_DownloadThreads.Remove(name);
        keyToRemove.Clear();
    }

    private static void OnDownloadFinished(DownloadThread fetch, AssetBundle bundle)
    {
        // Moves the count over one by one: three waiting users become three uses of the loaded
        // bundle.
        for (; !fetch.IsGone(); fetch.Release())
            RetainAssetBundle(fetch.m_AssetBundleName, bundle);
    }
}
