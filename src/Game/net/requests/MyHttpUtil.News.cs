/*
 * Fetches news, tips, gifts and rolling notices from the server and claims mail rewards. Each
 * request method only starts a request; an answer reaches the caller later, through the callback
 * passed in. The two news requests hand over just the "news" property of the reply, while tips,
 * gifts and rolling notices are handed over whole. submitVornNotice also acts locally: it puts the
 * line into the player's own ticker and then sends the same text to the others.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// hasPlayed is "1" as soon as the preferences hold a player in some save slot, so it doesn't
    /// need a loaded player. GetProperty throws when the reply has no "news", and then succCallBack
    /// isn't called.
    /// </summary>
    public static void getLoginNews(Action<JsonElement> succCallBack, Action? failed = null) =>
        Ask(
                "game.getNewsPublic",
                Fields(
                    ("lang", "cn"),
                    ("hasPlayed", SaveSlots.PlayersIn(World.Current.Preferences).Any() ? "1" : "0")
                ),
                data => succCallBack(data.GetProperty("news")),
                error => LogFailure("getNewsPublic  error =  ", error)
            )
            .WhenFailed(failed);

    /// <summary>
    /// The whole reply goes to succCallBack. A failure is only logged, so the caller must do
    /// without tips until a callback comes.
    /// </summary>
    public static void get16Tips(Action<JsonElement> succCallBack) =>
        Ask(
            "game.getTip",
            Fields(("lang", "cn")),
            succCallBack,
            error => LogFailure("getTip  error =  ", error)
        );

    /// <summary>Asks for the server's mails.</summary>
    public static void getTitleNews(Action<JsonElement> resultCallback, Action? failed = null) =>
        AskWithSpinner(
                "user.getNews",
                Fields(("lang", "cn")),
                data => resultCallback(data.GetProperty("news"))
            )
            .WhenFailed(failed);

    /// <summary>
    /// "keys" names the field that carries the argument, here mailId. The content of the reply is
    /// ignored: that it came is enough to run resultCallback.
    /// </summary>
    public static void getMailReward(int mailId, Action resultCallback, Action? failed = null) =>
        AskWithSpinner(
                "user.claimMail",
                Fields(("keys", "mailId"), ("mailId", Text(mailId))),
                _ => resultCallback(),
                ShowNetworkError
            )
            .WhenFailed(failed);

    /// <summary>
    /// Makes the same claim as getMailReward, but with no spinner and no callbacks, for callers
    /// that don't wait for the result.
    /// </summary>
    public static void NoteClaimed(int mail) =>
        Ask("user.claimMail", Fields(("keys", "mailId"), ("mailId", Text(mail))));

    /// <summary>
    /// Asks for news, such as gifts. The server sends a gift again until it is told that the gift has arrived.
    /// </summary>
    public static void getNotice(
        Action<JsonElement> resultCallback,
        Action<GetResultError>? errorCallback = null
    )
    {
        // An error and a missing answer both end here, so the caller handles a single type,
        // GetResultError.
        void Fail(Exception error) => errorCallback?.Invoke(new GetResultError(error));
        Ask("user.getNotice", Fields(("heard", Text(SaveUtil.HeardGiftsOnDisk))), resultCallback, Fail)
            .Unreached(() => Fail(NobodyAnswered));
    }

    /// <summary>
    /// Without a list nothing counts as claimed. Entire entries are compared: with "12" and "15" in
    /// the list, "12" gives true and "1" gives false.
    /// </summary>
    public static bool checkMailHasGet(string key, string[]? letters) => letters?.Contains(key) ?? false;

    /// <summary>Shows a line to all players.</summary>
    /// <param name="noticeKind">A <see cref="NoticeKind"/>.</param>
    /// <param name="whatHappened">What has happened; for <see cref="NoticeKind.DifficultyCleared"/> the number of the difficulty.</param>
    public static void submitVornNotice(CollectObj? thing, int noticeKind, string whatHappened)
    {
        string name = Registry.Player.playerName;
        // A player called "null", in upper or lower case, counts as nameless, just like one with
        // an empty name.
        bool isNameless = name.Length == 0 || name.Equals("null", StringComparison.OrdinalIgnoreCase);
        string record = thing == null ? Noted.None : SaveUtil.RecordOf(thing);
        // Six parts in a fixed order, split by '|'. Without a thing, Noted.None fills both the key
        // and the record, so that whatHappened stays in sixth place.
        string message =
            $"{noticeKind}|{Registry.UserId}|{(isNameless ? "我" : name)}|{thing?.Key ?? Noted.None}|{record}|{whatHappened}";
        // The player sees his own line at once, without waiting for the server, and also when he
        // is nameless.
        Registry.Ticker?.AddLocalOneNotice(
            new VornNotice
            {
                data = new VornNoticeData { type = noticeKind, message = message },
            }
        );
        // A nameless player appears as "我" ("me"), which makes sense only on his own screen, so
        // that line isn't sent to others.
        if (!isNameless)
            Ask("user.pushRollingNotification", Fields(("message", message), ("type", Text(noticeKind))));
    }

    public static void TellEveryone(CollectObj? thing, int noticeKind, string whatHappened) =>
        submitVornNotice(thing, noticeKind, whatHappened);

    public static void getVornNotice(Action<JsonElement>? resultCallback) =>
        Ask("user.pullRollingNotification", fields: null, resultCallback);
}
