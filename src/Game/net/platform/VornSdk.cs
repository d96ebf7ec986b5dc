namespace EmberWilds;

/// <summary>The interface to the platform that sells and runs the game: its login, payments and adverts.</summary>
/// <remarks>Answers come later, through <see cref="VornSdkCallBack"/>.</remarks>
public abstract class VornSdk
{
    private static VornSdk? _instance;

    public static VornSdk Instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            VornSdkCallBack.Init();
            return _instance = new VornSdkDesktop();
        }
    }

    /// <summary>A note that the player should read before he buys; it begins with a line break.</summary>
    public virtual string PriceNote => "";

    public virtual bool HasHelp => true;

    /// <summary>What the sharing buttons do on this platform; "" when they really share.</summary>
    public virtual string ShareNote => "";

    /// <summary>Asks the platform to do something, such as "Login".</summary>
    public abstract void ExecuteSDK(string func, string param = "");

    /// <summary>Returns a value that the platform knows at once, such as "ChannelNo".</summary>
    public abstract string GetSDKData(string param);

    public abstract void EventReport(string eventKey, string eventValue);
}

public sealed class VornSdkDefault : VornSdk
{
    public override void ExecuteSDK(string func, string param) { }

    public override string GetSDKData(string param) => param == "GetLanguage" ? "cn" : "";

    public override void EventReport(string eventKey, string eventValue) { }
}
