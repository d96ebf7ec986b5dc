/*
 * Gives the game one shared store object, created on the first use of Instance and kept for the
 * rest of the run. The base class fixes the start-up order in Init and leaves the store's own work
 * to the abstract methods. The delegate fields are null until somebody assigns them, so code that
 * invokes them has to allow for null.
 */
namespace EmberWilds;

/// <summary>The interface to a second platform, which gathers many stores.</summary>
public abstract class UGSDKInterface
{
    private static UGSDKInterface? instance;
    public static UGSDKInterface Instance => instance ??= new SDKInterfaceDefault();

    public Action<UGLoginResult>? OnLoginSuc;
    public Action? OnLogout;
    public Action<string>? OnPayResult;

    /// <summary>
    /// Callbacks are set up before SDKInit, so that an answer given during the start finds its
    /// receiver. With SDKInterfaceDefault the first step still runs, and then NotSupportedException
    /// reaches the caller.
    /// </summary>
    public virtual void Init(UGInitParams androidParams)
    {
        UGSDKCallback.InitCallback();
        SDKInit(androidParams);
    }

    public abstract void SDKInit(UGInitParams initParams);
    public abstract void Login();
    public abstract bool Logout();
    public abstract void ShowUserCenter();
    public abstract void SubmitGameData(UGRoleData data);
    public abstract void Pay(UGPayParams data);
    public abstract void CustomReport(string eventName, Dictionary<string, object> eventParams);
}

/// <summary>Stands in while no store is connected: every call fails until a script replaces it.</summary>
public sealed class SDKInterfaceDefault : UGSDKInterface
{
    private static NotSupportedException NoStore() => new("no store is connected");

    public override void SDKInit(UGInitParams initParams) => throw NoStore();

    public override void Login() => throw NoStore();

    public override bool Logout() => throw NoStore();

    public override void ShowUserCenter() => throw NoStore();

    public override void SubmitGameData(UGRoleData data) => throw NoStore();

    public override void Pay(UGPayParams data) => throw NoStore();

    public override void CustomReport(string eventName, Dictionary<string, object> eventParams) =>
        throw NoStore();
}
