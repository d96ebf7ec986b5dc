namespace EmberWilds;

/// <summary>The assets that were loaded for one path: first the asset itself, then what lies in it.</summary>
[NoScripts]
public sealed class LoadedAsset(string name, object[] all) : Ref
{
    private readonly string m_AssetName = name;
    private readonly object[] m_AllAssets = all;

    public object mainAsset => m_AllAssets[0];

    public object[] RawGetAllAssets() => m_AllAssets;

    public object[] GetAllAssets(Type? type) => GetAllAssets(excludeMainAsset: false, type);

    /// <summary>Returns the assets of exactly this type, or all when the type is null.</summary>
    public object[] GetAllAssets(bool excludeMainAsset, Type? type) =>
        [.. m_AllAssets.Skip(excludeMainAsset ? 1 : 0).Where(a => type == null || a.GetType() == type)];

    protected override void OnRelease()
    {
        if (IsGone() && AssetBundleManager.IsActive)
            AssetBundleManager.Unload(AssetUtils.GetAssetBundleName(m_AssetName));
    }
}
