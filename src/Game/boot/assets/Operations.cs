/*
 * Lets callers wait for work that spans several frames, by stepping an operation as an enumerator
 * or by reading isDone. BaseAsyncOperation ties the two together and leaves it to subclasses to
 * say when they are done. EngineAsyncOperation passes on the state of a scene loading, which may
 * be attached after callers have set its options. AssetBundleLoadAsyncOperation makes headway only
 * in Poll, where it asks AssetBundleManager for its bundle until there is a bundle or an
 * exception.
 */
namespace EmberWilds;

/// <summary>An operation that is polled every frame until it is over.</summary>
public interface ISystemPoll
{
    /// <summary>Goes on with the operation, and returns whether it still runs.</summary>
    bool Poll();
}

public interface IUserAsyncOperation
{
    bool isDone { get; }
    string error { get; }
}

public interface IUserEngineAsyncOperation : IUserAsyncOperation
{
    bool allowSceneActivation { get; set; }
    int priority { get; set; }
    float progress { get; }
}

public interface IUserAssetBundleLoadAsyncOperation : IUserAsyncOperation
{
    string assetBundleName { get; }
    AssetBundle? assetBundle { get; }
    AssetBundleException? exception { get; }
}

public interface IUserAssetRequestAsyncOperation : IUserAsyncOperation
{
    object? asset { get; }
    object[] allAssets { get; }
}

/// <summary>An operation that takes several frames.</summary>
[NoScripts]
public abstract class BaseAsyncOperation(BaseAsyncOperation.OnFinished? callback)
    : System.Collections.IEnumerator,
        IUserAsyncOperation,
        ISystemPoll
{
    public delegate void OnFinished(BaseAsyncOperation operation);

    private readonly OnFinished? m_Callback = callback;

    /// <summary>
    /// Stepping doesn't call Poll, so an operation whose isDone depends on polling must also be
    /// polled by someone else, or the wait never ends.
    /// </summary>
    public virtual bool MoveNext() => !isDone;

    public virtual object? Current => null;

    public virtual void Reset() { }

    public abstract bool isDone { get; }
    public virtual string error => "";

    /// <summary>
    /// False tells the poller to drop the operation, so a subclass that needs polling must override
    /// this.
    /// </summary>
    public virtual bool Poll() => false;

    /// <summary>
    /// Runs only when a subclass calls it, since isDone turning true doesn't trigger it. Without a
    /// callback it does nothing.
    /// </summary>
    protected void DispatchCallback() => m_Callback?.Invoke(this);

    protected void CheckCallbackValidL()
    {
        if (m_Callback == null)
            throw new ArgumentException("当前的回调为null");
    }
}

[NoScripts]
public abstract class CustomAsyncOperation(BaseAsyncOperation.OnFinished? callback)
    : BaseAsyncOperation(callback);

[NoScripts]
public class EngineAsyncOperation(BaseAsyncOperation.OnFinished? callback)
    : BaseAsyncOperation(callback),
        IUserEngineAsyncOperation
{
    private SceneLoading? m_Request;
    /// <summary>
    /// This and the priority hold what callers choose before there is a request. SetRequest hands
    /// both over, so an untouched operation gives its request true and 0.
    /// </summary>
    private bool m_FakeAllowSceneActivation = true;
    private int m_FakePriority;

    public EngineAsyncOperation(SceneLoading request, OnFinished? callback)
        : this(callback) => SetRequest(request);

    protected bool HasRequest => m_Request != null;

    protected void SetRequest(SceneLoading request)
    {
        m_Request = request;
        (request.MayEnter, request.Priority) = (m_FakeAllowSceneActivation, m_FakePriority);
    }

    /// <summary>
    /// False without a request too, so waiting callers go on waiting until SetRequest has supplied
    /// one and it is done.
    /// </summary>
    public override bool isDone => m_Request?.IsDone ?? false;
    public float progress => m_Request?.Progress ?? 0;

    public bool allowSceneActivation
    {
        get => m_Request?.MayEnter ?? m_FakeAllowSceneActivation;
        set
        {
            // Remembered even when there is a request, so that a later SetRequest passes on the
            // latest choice.
            m_FakeAllowSceneActivation = value;
            if (m_Request != null)
                m_Request.MayEnter = value;
        }
    }

    public int priority
    {
        get => m_Request?.Priority ?? m_FakePriority;
        set
        {
            m_FakePriority = value;
            if (m_Request != null)
                m_Request.Priority = value;
        }
    }
}

[NoScripts]
public sealed class AssetBundleLoadAsyncOperation(string name)
    : CustomAsyncOperation(callback: null),
        IUserAssetBundleLoadAsyncOperation
{
    private readonly string m_AssetBundleName = name;
    private AssetBundle? m_AssetBundle;
    private AssetBundleException? m_Exception;

    public string assetBundleName => m_AssetBundleName;
    public AssetBundle? assetBundle => m_AssetBundle;
    public AssetBundleException? exception => m_Exception;
    /// <summary>
    /// A failure ends the operation as well, so look at the exception before using the bundle.
    /// </summary>
    public override bool isDone => m_AssetBundle != null || m_Exception != null;
    public override string error => m_Exception?.Message ?? "";

    public override bool Poll()
    {
        if (isDone)
            return false;
        // One call sets both fields. If both stay null, the bundle is still on its way, and the
        // next poll asks again.
        m_AssetBundle = AssetBundleManager
            .GetLoadedAssetBundle(m_AssetBundleName, out m_Exception)
            ?.assetBundle;
        return !isDone;
    }
}
