/*
 * Ends the life of shared objects by counting their users. Release lowers the count and then calls
 * OnRelease, where a subclass cleans up once IsGone is true, as LoadedAssetBundle does by
 * disposing its bundle.
 */
namespace EmberWilds;

/// <summary>Counts how many users an object has.</summary>
[NoScripts]
public abstract class Ref
{
    /// <summary>
    /// Starts at 1 for whoever makes the object: Retain, Release, Release gives 2, 1, 0, and only
    /// then is IsGone true.
    /// </summary>
    private int m_ReferencedCount = 1;

    public int GetReferencedCount() => m_ReferencedCount;

    public bool IsGone() => m_ReferencedCount < 1;

    public void Retain()
    {
        m_ReferencedCount++;
        OnRetain();
    }

    public void Release()
    {
        // Lowered before OnRelease, because the overrides ask IsGone.
        m_ReferencedCount--;
        OnRelease();
    }

    protected virtual void OnRetain() { }

    protected virtual void OnRelease() { }
}

public interface IUserAssetBundleContainer
{
    AssetBundle assetBundle { get; }
}

[NoScripts]
public sealed class LoadedAssetBundle(AssetBundle bundle) : Ref, IUserAssetBundleContainer
{
    private readonly AssetBundle m_AssetBundle = bundle;
    public AssetBundle assetBundle => m_AssetBundle;

    protected override void OnRelease()
    {
        if (IsGone())
            m_AssetBundle.Dispose();
    }
}

public sealed class AssetBundleException(AssetBundleException.ErrorCode code, string assetBundleName)
    : Exception($"{assetBundleName}: {code}")
{
    public enum ErrorCode
    {
        Download = 1,
        Cancel = 2,
        NotInManifest = 3,
    }

    public ErrorCode code { get; } = code;
    public string assetBundleName { get; } = assetBundleName;
}
