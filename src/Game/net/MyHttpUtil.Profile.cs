using System.Text.Json;

namespace EmberWilds;

// What other players see of this one, and what it sees of them
public static partial class MyHttpUtil
{
    /// <summary>False: nothing was sent, because the player isn't at home in peace.</summary>
    public static bool updateMyData() => NotBuilt.Yet<bool>();
    public static void updateDisplayName(string name, bool isOpenBaseCity, bool isOpenCommunity) => NotBuilt.Yet();
    public static void updatePlayerTitle() => NotBuilt.Yet();
    public static void updatePlayerStep() => NotBuilt.Yet();
    public static void getPlayerData(string playerId, Action<JsonElement> resultCallback, Action<GetResultError>? errorCallback) => NotBuilt.Yet();
    public static void getPlayerSkinData(string playerId, Action<JsonElement> resultCallback) => NotBuilt.Yet();
}
