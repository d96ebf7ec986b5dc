using System.Text.Json;

namespace EmberWilds;

// Other players: lists, friends, visits and likes
public static partial class MyHttpUtil
{
    public static void getNearPlayer(Action<JsonElement> resultCallback, Action? failed = null) =>
        AskWithSpinner("user.getClosePlayers", null, resultCallback, ShowNetworkError).WhenFailed(failed);

    public static void getSomeNoFirendPlayer(Action<JsonElement> resultCallback) =>
        AskWithSpinner("user.getRecommendFriends", null, resultCallback, ShowNetworkError);

    public static void getFriendList(Action<JsonElement>? resultCallback, bool random, int rankCount) =>
        AskWithSpinner(
            "user.getFriendList",
            Fields(("random", random.ToString()), ("rankCount", Text(rankCount))),
            resultCallback,
            ShowNetworkError
        );

    public static void getRequestFriendList(Action<JsonElement>? resultCallback, int rankCount) =>
        AskWithSpinner(
            "user.getFriendRequestList",
            Fields(("rankCount", Text(rankCount))),
            resultCallback,
            ShowNetworkError
        );

    public static void searchPlayerById(Action<JsonElement>? resultCallback, string idStr) =>
        AskWithSpinner("user.search", Fields(("userid", idStr)), resultCallback, ShowNetworkError);

    /// <param name="asked">The other one will read it.</param>
    public static void addFriend(string player_id, Action? asked = null, Action? failed = null) =>
        Ask(
                "user.sendFriendRequest",
                Fields(("userid", player_id)),
                data =>
                {
                    if (data.Text("ok") == "False")
                        Hud?.showAlertTxt("对方好友已满，无法申请", ErrorSeconds, false);
                    else
                        asked?.Invoke();
                }
            )
            .WhenFailed(failed);

    public static void agreeFriend(string player_id) => Ask("user.acceptFriendRequest", Fields(("userid", player_id)));

    public static void cancelFriend(string player_id) => Ask("user.refuseFriendRequest", Fields(("userid", player_id)));

    public static void delFriend(string player_id) => Ask("user.deleteFriend", Fields(("userid", player_id)));

    public static void giftToFriend(string player_id) => Ask("user.likeFriend", Fields(("userid", player_id)));

    public static void friendOneKeySend(Action<JsonElement>? resultCallback) =>
        Ask("user.batchLikeFriend", null, resultCallback);

    /// <summary><paramref name="type"/>: 1 a visit, 2 a like, 3 a like from the ranking whose title is <paramref name="rankName"/>.</summary>
    public static void visitPlayer(string playerId, int type, string rankName) =>
        LeaveMark(
            "user.visitPlayer",
            playerId,
            type switch
            {
                2 => "###like",
                3 => "@@like" + rankName,
                _ => "",
            }
        );

    public static void invitePlayer(string playerId) => LeaveMark("user.invitePlayer", playerId, "");

    private static void LeaveMark(string method, string playerId, string suffix) =>
        Ask(
            method,
            Fields(
                ("keys", "userid|displayName"),
                ("userid", playerId),
                ("displayName", MyGameGolbal.playerObj!.playerName + suffix)
            )
        );

    public static void likePlayer(
        string playerId,
        string rankName,
        Action<JsonElement> likeSuccCallBack,
        Action? failed = null
    ) =>
        Ask(
                "user.like",
                Fields(("keys", "userid|rankName"), ("userid", playerId), ("itemName", rankName)),
                likeSuccCallBack,
                ShowNetworkError
            )
            .WhenFailed(failed);
}
