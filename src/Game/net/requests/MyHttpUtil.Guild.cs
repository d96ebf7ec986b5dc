/*
 * Sends the requests about guilds: lists, members, rankings, the daily sign-in and the logs. Most
 * methods go through AskGuild or AskGuildOr to baseGuildRequest, which shows a spinner, waits for
 * the answer and sends each failure down one path: a message for the player, the caller's
 * callback, then the open guild windows. The two Quietly methods and the three logs use Ask
 * instead, so they bypass that path and the caller handles a failure, if it's handled at all. The
 * guild requests in the other parts of the class rely on the same helpers.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// Stands in when a failure has no code from the server, and is also what errorCallback gets
    /// when there is one.
    /// </summary>
    private const string NoCode = "-9999";

    /// <summary>
    /// Sends a request about a guild. <paramref name="errorCallback"/> always gets the same code, also when no answer
    /// comes.
    /// </summary>
    public static void baseGuildRequest(
        string method,
        Action<JsonElement>? resultCallback,
        Dictionary<string, string>? fields,
        Action<string>? errorCallback
    )
    {
        // The single end of a failed request. If the server refuses with code "12", the message
        // and the guild windows get "12", but errorCallback gets "-9999". The windows hear it
        // last, after the caller's callback has run.
        void Fail(string code)
        {
            // A refusal or a missing answer comes here directly, so the spinner has to be hidden
            // here as well as in the success branch.
            HideSpinner();
            GuildConst.showErrorCodeMessage(code);
            errorCallback?.Invoke(NoCode);
            Announce.To(() => Registry.GuildWindows?.HearRefusal(code));
        }
        // Shown before the request starts, so that whichever branch ends it has a spinner to hide.
        ShowSpinner();
        ServerService
            .request(method, fields)
            .Then(
                data =>
                {
                    // Hidden before the callback runs, so a window that the callback opens isn't
                    // covered by this request's spinner.
                    HideSpinner();
                    // An answer that the callback can't handle counts as a failed request: when
                    // Guard returns false, Fail runs with NoCode. The caller may therefore get
                    // errorCallback after resultCallback has already done part of its work.
                    if (!Guard(FailurePrefix(method), () => resultCallback?.Invoke(data)))
                        Fail(NoCode);
                },
                error => Fail(CodeOf(error) is { Length: > 0 } code ? code : NoCode)
            )
            .Unreached(() => Fail(NoCode));
    }

    /// <summary>
    /// For callers that need no word of a failure; the player still sees the message and the guild
    /// windows still hear the code. Without fields it passes null, not an empty dictionary.
    /// </summary>
    private static void AskGuild(
        string method,
        Action<JsonElement>? resultCallback,
        params ReadOnlySpan<(string, string)> fields
    ) =>
        baseGuildRequest(
            method,
            resultCallback,
            fields.Length == 0 ? null : Fields(fields),
            errorCallback: null
        );

    /// <summary>
    /// Like AskGuild, but runs failCallback on a failure. It drops the string, which is the same
    /// for all failures anyway.
    /// </summary>
    private static void AskGuildOr(
        string method,
        Action<JsonElement>? resultCallback,
        Action? failCallback,
        params ReadOnlySpan<(string, string)> fields
    ) =>
        baseGuildRequest(
            method,
            resultCallback,
            fields.Length == 0 ? null : Fields(fields),
            _ => failCallback?.Invoke()
        );

    /// <param name="page">The number of the page, counted from 1.</param>
    /// <param name="isFull">1 asks for the guilds that are full, 0 for those with room.</param>
    public static void getGuildList(
        int page,
        int isFull,
        int guildsOnPage,
        Action<JsonElement>? resultCallback,
        Action? failCallback = null
    ) =>
        AskGuildOr(
            "guild.getGuildList",
            resultCallback,
            failCallback,
            ("page", Text(page)),
            ("size", Text(guildsOnPage)),
            ("crowd", Text(isFull))
        );

    /// <summary>Asks for the first page of the guilds that have room.</summary>
    public static void getGuildData(Action<JsonElement>? resultCallback) =>
        AskGuild("guild.getGuildList", resultCallback);

    /// <summary>
    /// What errorCallback gets tells only that the request failed, not why; the server's code
    /// reaches the guild windows alone.
    /// </summary>
    public static void getUserGuildInfo(
        Action<JsonElement>? resultCallback,
        Action<string>? errorCallback = null
    ) => baseGuildRequest("guild.getUserGuildInfo", resultCallback, fields: null, errorCallback);

    /// <summary>Asks for the player's guild, without a spinner or an error message.</summary>
    public static void getUserGuildInfoQuietly(Action<JsonElement> resultCallback) =>
        Ask("guild.getUserGuildInfo", fields: null, resultCallback);

    /// <summary>
    /// Shows the spinner and reports failures; getGuildMembersQuietly sends the same request
    /// without baseGuildRequest.
    /// </summary>
    public static void getGuildMembers(
        string guildid,
        Action<JsonElement>? resultCallback,
        Action? failCallback = null
    ) => AskGuildOr("guild.getGuildMembers", resultCallback, failCallback, ("guildid", guildid));

    public static void updateGuildAnnouncement(string announcement, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.updateGuildAnnouncement", resultCallback, ("announcement", announcement));

    public static void getGuildZoneRank(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        AskGuildOr("guild.getGuildZoneRank", resultCallback, failCallback);

    public static void getGuildBigZoneRank(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        AskGuildOr("guild.getGuildBigZoneRank", resultCallback, failCallback);

    /// <param name="type"><see cref="GuildSignInData.WithCoins"/> or <see cref="GuildSignInData.WithGold"/>.</param>
    public static void guildSignIn(
        string type,
        string exp,
        string contribution,
        Action<JsonElement> resultCallback,
        Action failCallback
    ) =>
        AskGuildOr(
            "guild.sign",
            resultCallback,
            failCallback,
            ("type", type),
            ("exp", exp),
            ("contribution", contribution)
        );

    /// <summary>
    /// Takes no failure callback, so a caller must be able to go on without ever getting the
    /// members.
    /// </summary>
    public static void getGuildMembersQuietly(string guildid, Action<JsonElement> resultCallback) =>
        Ask("guild.getGuildMembers", Fields(("guildid", guildid)), resultCallback);

    /// <summary>
    /// Like the two logs below, this leaves a failure to failCallback: no guild error message is
    /// shown and HearRefusal isn't called.
    /// </summary>
    public static void getGuildSignLog(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        Ask("guild.getGuildSignLog", fields: null, resultCallback).WhenFailed(failCallback);

    /// <summary>
    /// The battle log is what the server calls the chapter log, the entries reported by
    /// guildChapterOnce.
    /// </summary>
    public static void getGuildBattleLog(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        Ask("guild.getGuildChapterLog", fields: null, resultCallback).WhenFailed(failCallback);

    public static void getGuildDonateLog(Action<JsonElement>? resultCallback, Action? failed = null) =>
        Ask("guild.getGuildDonateLog", fields: null, resultCallback).WhenFailed(failed);
}
