using System.Text.Json;

namespace EmberWilds;

// For scripts: answers from any address
public static partial class MyHttpUtil
{
    /// <summary>Waits for the answer.</summary>
    public static void BaseRequest(string url, Dictionary<string, string>? param_data, Action<JsonElement>? succCallBack, Action? errorCallBack) => NotBuilt.Yet();
    public static void WWWLoad(string url, Action<JsonElement>? succCallBack) => NotBuilt.Yet();
}
