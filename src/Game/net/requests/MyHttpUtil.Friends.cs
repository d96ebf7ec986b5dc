using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>Asks for the players whose levels are closest to this player's level.</summary>
    public static void getNearPlayer(Action<JsonElement> resultCallback, Action? failed = null) =>
        AskWithSpinner("user.getClosePlayers", fields: null, resultCallback, ShowNetworkError)
            .WhenFailed(failed);

    /// <summary>Asks for players who aren't the player's friends yet and whose levels are closest to his.</summary>
    public static void getSomeNoFirendPlayer(Action<JsonElement> resultCallback, Action? failed = null) =>
        AskWithSpinner("user.getRecommendFriends", fields: null, resultCallback, ShowNetworkError)
            .WhenFailed(failed);

    public static void getFriendList(
        Action<JsonElement>? resultCallback,
        bool random,
        int most,
        Action? failed = null
    ) =>
        AskWithSpinner(
                "user.getFriendList",
                Fields(("random", random.ToString()), ("rankCount", Text(most))),
                resultCallback,
                ShowNetworkError
            )
            .WhenFailed(failed);

    public static void getRequestFriendList(
        Action<JsonElement>? resultCallback,
        int most,
        Action? failed = null
    ) =>
        AskWithSpinner(
                "user.getFriendRequestList",
                Fields(("rankCount", Text(most))),
                resultCallback,
                ShowNetworkError
            )
            .WhenFailed(failed);

    public static void searchPlayerById(
        Action<JsonElement>? resultCallback,
        string userId,
        Action? failed = null
    ) =>
        AskWithSpinner("user.search", Fields(("userid", userId)), resultCallback, ShowNetworkError)
            .WhenFailed(failed);

    /// <param name="asked">Called when the server has taken the request; the other player will read it.</param>
    public static void addFriend(string playerId, Action? asked = null, Action? failed = null) =>
        Ask(
                "user.sendFriendRequest",
                Fields(("userid", playerId)),
                data =>
                {
                    if (data.Text("ok") == "False")
                        Registry.Hud?.showAlertTxt("对方好友已满，无法申请");
                    else
                        asked?.Invoke();
                }
            )
            .WhenFailed(() => ShowNetworkErrorThen(failed));

    /// <param name="answered">Gets true when the two are friends now, and false when one of them has no room for another friend.</param>
    public static void agreeFriend(string playerId, Action<bool> answered, Action failed) =>
        Ask(
                "user.acceptFriendRequest",
                Fields(("userid", playerId)),
                data => answered(data.Text("ok") != "False")
            )
            .WhenFailed(() => ShowNetworkErrorThen(failed));

    public static void cancelFriend(string playerId) =>
        Ask("user.refuseFriendRequest", Fields(("userid", playerId)));

    public static void delFriend(string playerId, Action? removed = null, Action? failed = null) =>
        Ask("user.deleteFriend", Fields(("userid", playerId)), _ => removed?.Invoke())
            .WhenFailed(() => ShowNetworkErrorThen(failed));

    private static void ShowNetworkErrorThen(Action? failed)
    {
        Registry.Hud?.showErrTxt(NetworkError);
        failed?.Invoke();
    }

    /// <summary>Gives a friend the day's gift, which the server's request calls a like.</summary>
    public static void giftToFriend(string playerId, Action given, Action failed) =>
        Ask("user.likeFriend", Fields(("userid", playerId)), _ => given())
            .WhenFailed(() => ShowNetworkErrorThen(failed));

    /// <summary>Gives all friends the day's gift at once.</summary>
    public static void friendOneKeySend(Action<JsonElement>? resultCallback, Action? failed = null) =>
        Ask("user.batchLikeFriend", fields: null, resultCallback)
            .WhenFailed(() => ShowNetworkErrorThen(failed));

    /// <param name="visitMark">What the visit leaves behind: a <see cref="VisitMark"/>.</param>
    /// <param name="rankName">The title of the ranking in which the player gave a like.</param>
    public static void visitPlayer(string playerId, int visitMark, string rankName) =>
        LeaveMark(
            "user.visitPlayer",
            playerId,
            visitMark switch
            {
                VisitMark.Like => "###like",
                VisitMark.LikeInRanking => "@@like" + rankName,
                _ => "",
            }
        );

    /// <summary>Tells another player that a copy of his hero was taken along to a fight.</summary>
    public static void invitePlayer(string playerId) => LeaveMark("user.invitePlayer", playerId, suffix: "");

    private static void LeaveMark(string method, string playerId, string suffix) =>
        Ask(
            method,
            Fields(
                ("keys", "userid|displayName"),
                ("userid", playerId),
                ("displayName", Registry.Player.playerName + suffix)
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
                // The server reads the ranking's name from itemName, whatever "keys" says
                Fields(("keys", "userid|rankName"), ("userid", playerId), ("itemName", rankName)),
                likeSuccCallBack
            )
            .WhenFailed(() => ShowNetworkErrorThen(failed));
}
