namespace EmberWilds;

/// <summary>The way to the platform that sells and runs the game: its login, payments and adverts.</summary>
/// <remarks>Answers come later, through <see cref="VornSdkCallBack"/>.</remarks>
public abstract class VornSdk
{
    public static VornSdk Instance => NotBuilt.Yet<VornSdk>();

    public abstract void ExecuteSDK(string func, string param);
    public abstract string GetSDKData(string param);
    public abstract void EventReport(string eventKey, string eventValue);
}
