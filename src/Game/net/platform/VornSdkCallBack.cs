/*
 * Receives the platform's answers as text on a component in the scene and forwards them to the
 * static SDK_CallBack, which does the work. Init finds or makes the scene object and its
 * component, so a sender can call it each time and needn't keep a reference. The component holds
 * no state of its own between calls.
 */
namespace EmberWilds;

public partial class VornSdkCallBack : Component
{
    public const string GAMEOBJECT = "VornSdk";
    private static readonly Lock _lock = new();

    public static VornSdkCallBack Init()
    {
        // Looking up and making have to be one step; otherwise two callers could both find nothing
        // and add two receivers.
        lock (_lock)
        {
            var scenes = World.Current.Scenes;
            var receiver = scenes.Find(GAMEOBJECT) ?? scenes.Make(GAMEOBJECT);
            return receiver.Find<VornSdkCallBack>() ?? receiver.Add(new VornSdkCallBack());
        }
    }

    public void InitCallBack(string data) => SDK_CallBack.InitCallBack(data);

    public void LoginCallBack(string data) => SDK_CallBack.LoginCallBack(data);

    public void PayCallBack(string data) => SDK_CallBack.PayCallBack(data);

    public void LogoutCallBack(string data) => SDK_CallBack.LogoutCallBack(data);

    public void ShareCallBack(string data) => SDK_CallBack.ShareCallBack(data);

    public void QuitCallBack(string data) => SDK_CallBack.QuitCallBack(data);

    public void AdultCallBack(string data) => SDK_CallBack.AdultCallBack(data);

    public void SDKAdPlayCallBack(string adStatus) => SDK_CallBack.SDKAdPlayCallBack(adStatus);

    /// <summary>
    /// Despite its name this returns nothing: it passes on the answer to a repeated check of an
    /// order.
    /// </summary>
    public void GetPayOrderStatus(string data) => SDK_CallBack.ReCheckChargeOrderCallBack(data);

    // The platform also calls these; the game has no use for them
    public void SessionCallBack(string data) { }

    public void BindAccountCallBack(string data) { }

    public void PlugInCallBack(string data) { }

    public void GetChannelExtInfo(string data) { }

    public void GetProductsCallBack(string data) { }

    public void ObbDownloadCallBack(string data) { }
}
