/*
 * Sends the requests that change who belongs to a guild and who leads it: founding, joining,
 * applying, deciding on applicants, leaving, removing and handing over. All go through AskGuild,
 * except getGuildApply, which uses AskGuildOr. A refusal therefore shows a message and reaches the
 * open guild windows, but the caller's resultCallback doesn't run, so changes to the screen belong
 * in that callback.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    public static void createGuild(string guildName, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.createGuild", resultCallback, ("guild_name", guildName));

    /// <summary>
    /// Sends no guild id, so the choice of guild is left to the server.
    /// </summary>
    public static void quickJoinGuild(Action<JsonElement>? resultCallback) =>
        AskGuild("guild.joinGuildQuick", resultCallback);

    public static void applyJoinGuild(string guildid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.applyGuild", resultCallback, ("guildid", guildid));

    /// <summary>
    /// Takes back what applyJoinGuild sent, and needs the same guildid.
    /// </summary>
    public static void cancelJoinGuild(string guildid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.cancelApplyGuild", resultCallback, ("guildid", guildid));

    /// <summary>
    /// The one request here whose caller can react to a failure, through failCallback.
    /// </summary>
    public static void getGuildApply(
        string guildid,
        Action<JsonElement>? resultCallback,
        Action? failCallback = null
    ) => AskGuildOr("guild.getGuildApply", resultCallback, failCallback, ("guildid", guildid));

    /// <param name="leaderDecides"><see cref="Noted.Yes"/>: the leader decides on each applicant. <see cref="Noted.No"/>: every applicant is taken at once.</param>
    public static void setGuildAutoReview(string leaderDecides, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.setAutoReview", resultCallback, ("review", leaderDecides));

    /// <summary>
    /// Only the applicant is named, as in rejectGuildApply; the guild isn't sent.
    /// </summary>
    public static void approveGuildApply(string userid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.approveGuildApply", resultCallback, ("userid", userid));

    public static void rejectGuildApply(string userid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.rejectGuildApply", resultCallback, ("userid", userid));

    public static void quitGuild(Action<JsonElement>? resultCallback) =>
        AskGuild("guild.quitGuild", resultCallback);

    public static void kickGuildMember(string userid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.kickGuildMember", resultCallback, ("userid", userid));

    /// <summary>
    /// Here userid is the member who is to become leader.
    /// </summary>
    public static void transferGuild(string userid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.transferGuild", resultCallback, ("userid", userid));

    /// <summary>Makes the player the guild's leader, if the present leader hasn't played for a long time.</summary>
    public static void impeachGuildCommander(string userid, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.impeachGuildCommander", resultCallback, ("userid", userid));
}
