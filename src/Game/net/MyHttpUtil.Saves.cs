using System.Text.Json;

namespace EmberWilds;

// The whole save, copied to the server and back
public static partial class MyHttpUtil
{
    public static void updateAllPlayerData(Action? resultCallback, bool isByHand) => NotBuilt.Yet();
    public static void getPlayerAllDataList(bool isLoginPage, Action<JsonElement> resultCallback) => NotBuilt.Yet();

    /// <summary>Empties the save before <paramref name="resultCallback"/> writes the copy back.</summary>
    public static void getAllPlayerData(bool isByHand, int playerLv, Action<JsonElement> resultCallback, Action? resultCallbackErr) => NotBuilt.Yet();
}
