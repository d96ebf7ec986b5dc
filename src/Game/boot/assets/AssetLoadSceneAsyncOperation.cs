namespace EmberWilds;

/// <summary>Loads a scene.</summary>
[NoScripts]
public sealed class AssetLoadSceneAsyncOperation : EngineAsyncOperation
{
    private readonly string m_AssetBundleName,
        m_SceneName;
    private readonly bool m_IsAdditive;
    private AssetBundle? m_SceneBundle;
    private AssetBundleException? m_BundleException;
    private string m_SceneError = "";

    public string assetBundleName => m_AssetBundleName;
    public string sceneName => m_SceneName;
    public bool isAdditive => m_IsAdditive;

    /// <summary>The bundle that holds the scene; null for a scene that is built into the game.</summary>
    public AssetBundle? sceneBundle => m_SceneBundle;

    /// <param name="callback">Called when the scene's bundle is loaded, before the scene itself begins to load.</param>
    public AssetLoadSceneAsyncOperation(string uri, bool isAdditive, AssetBundle? bundle, OnFinished? callback)
        : base(callback)
    {
        (m_AssetBundleName, m_SceneName, m_IsAdditive, m_SceneBundle) = (
            AssetUtils.GetSceneBundleName(uri),
            AssetUtils.GetAssetName(uri),
            isAdditive,
            bundle
        );
        if (bundle != null && !BundledScenes.IsSceneBundle(bundle))
            throw new ArgumentException($"{bundle.Name} 不是一个Scene的Bundle！");
        CheckCallbackValidL();
        if (bundle == null && AssetBundleManager.IsActive)
            AssetBundleManager.LoadAsync(m_AssetBundleName);
    }

    public override bool isDone => m_SceneError.Length > 0 || base.isDone;
    public override string error => m_SceneError;

    public override bool Poll()
    {
        if (isDone)
            return false;
        if (AssetBundleManager.IsActive && m_BundleException == null && m_SceneBundle == null)
        {
            m_SceneBundle = AssetBundleManager
                .GetLoadedAssetBundle(m_AssetBundleName, out m_BundleException)
                ?.assetBundle;
            if (m_SceneBundle == null && m_BundleException == null)
                return true;
        }
        if (HasRequest)
            return !isDone;
        if (!BundledScenes.Declare(m_SceneName, m_SceneBundle))
        {
            m_SceneError = $"场景 {m_SceneName} 不能被加载！";
            return true;
        }
        DispatchCallback();
        SetRequest(World.Current.Scenes.BeginLoading(m_SceneName, endsOthers: !m_IsAdditive));
        return !isDone;
    }
}

/// <summary>Finds scenes in bundles. They are texts whose names end with ".scene".</summary>
[NoScripts]
internal static class BundledScenes
{
    private const string Ending = ".scene";

    public static bool IsSceneBundle(AssetBundle bundle) => bundle.All.Any(a => a.Name.EndsWith(Ending));

    /// <summary>Tells the engine of the scene if it lies in the bundle, and returns whether the scene can be loaded.</summary>
    public static bool Declare(string name, AssetBundle? bundle)
    {
        if (bundle?.Find(name + Ending) is { } scene)
            World.Current.Scenes.Declare(name, System.Xml.Linq.XElement.Parse(scene.Text));
        return World.Current.Scenes.Exists(name);
    }
}
