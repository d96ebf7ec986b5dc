/*
 * Declares the requests about other players: lists and a search that hand JSON to a callback, and
 * commands that name one player by his id. Each method returns void, so a list can reach its
 * caller only through the callback, after which the caller reads the JSON itself.
 */
using System.Text.Json;

namespace EmberWilds;

// Other players: lists, friends, visits and likes
public static partial class MyHttpUtil
{
    public static void getNearPlayer(Action<JsonElement> resultCallback) => NotBuilt.Yet();
    public static void getSomeNoFirendPlayer(Action<JsonElement> resultCallback) => NotBuilt.Yet();
    public static void getFriendList(Action<JsonElement>? resultCallback, bool random, int rankCount) => NotBuilt.Yet();
    public static void getRequestFriendList(Action<JsonElement>? resultCallback, int rankCount) => NotBuilt.Yet();
    public static void searchPlayerById(Action<JsonElement>? resultCallback, string idStr) => NotBuilt.Yet();

    /// <summary>
    /// From here to giftToFriend there is only an id and no callback: the call itself gives its
    /// caller no sign of the outcome.
    /// </summary>
    public static void addFriend(string player_id) => NotBuilt.Yet();
    public static void agreeFriend(string player_id) => NotBuilt.Yet();
    public static void cancelFriend(string player_id) => NotBuilt.Yet();
    public static void delFriend(string player_id) => NotBuilt.Yet();
    public static void giftToFriend(string player_id) => NotBuilt.Yet();
    public static void friendOneKeySend(Action<JsonElement>? resultCallback) => NotBuilt.Yet();

    /// <summary><paramref name="type"/>: 1 a visit, 2 a like, 3 a like from the ranking whose title is <paramref name="rankName"/>.</summary>
    public static void visitPlayer(string playerId, int type, string rankName) => NotBuilt.Yet();
    public static void invitePlayer(string playerId) => NotBuilt.Yet();
    /// <summary>
    /// The callback is not nullable here, so a like that needs no reaction still has to pass one;
    /// visitPlayer takes none.
    /// </summary>
    public static void likePlayer(string playerId, string rankName, Action<JsonElement> likeSuccCallBack) => NotBuilt.Yet();
}
