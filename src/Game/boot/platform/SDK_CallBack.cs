namespace EmberWilds;

/// <summary>Acts on what the platform answers, in whichever part of the game is running.</summary>
public static class SDK_CallBack
{
    public static void initLangCallBack(string lang) => NotBuilt.Yet();
    public static void InitCallBack(string initData) => NotBuilt.Yet();
    public static void LoginCallBack(string data) => NotBuilt.Yet();
    public static void AdultCallBack(string data) => NotBuilt.Yet();
    public static void LogoutCallBack(string data) => NotBuilt.Yet();
    public static void BindIdCardCallBack(string data) => NotBuilt.Yet();
    public static void PayCallBack(string data) => NotBuilt.Yet();
    public static void ShareCallBack(string data) => NotBuilt.Yet();
    public static void QuitCallBack(string data) => NotBuilt.Yet();
    public static void PlugInCallBack(string data) => NotBuilt.Yet();
    public static void DisMisGMContractCallBack(string data) => NotBuilt.Yet();
    public static void SDKAdPlayCallBack(string status) => NotBuilt.Yet();
    public static void GetChargePriceCallBack(int device_Type, string data) => NotBuilt.Yet();
    public static void ReCheckChargeOrderCallBack(string data) => NotBuilt.Yet();
    public static void GetDeviceInfoCallBack(string deviceInfo) => NotBuilt.Yet();
}
