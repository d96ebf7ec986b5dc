using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private static void ReportToGuild(string method, params ReadOnlySpan<(string, string)> fields) =>
        ReportToGuild(method, fields.Length == 0 ? null : Fields(fields), success: null);

    private static Promise<JsonElement> ReportToGuild(
        string method,
        Dictionary<string, string>? fields,
        Action<JsonElement>? success,
        Action<string>? refused = null
    ) =>
        Ask(
            method,
            fields,
            success,
            error =>
            {
                string code = CodeOf(error);
                refused?.Invoke(code);
                Registry.GuildWindows?.HearReportRefused(code);
            }
        );

    /// <summary>
    /// Reports goods that the player has given to his guild. When the server can't be reached, the report is sent again
    /// as soon as the game next gets the time from the server.
    /// </summary>
    public static void guildDonate(string itemKey, string exp, string contribution) =>
        ReportToGuild(
                "guild.donate",
                Fields(("goodkey", itemKey), ("exp", exp), ("contribution", contribution)),
                success: null
            )
            .Unreached(() => SaveUtil.KeepUnheardDonation(itemKey, exp, contribution));

    private static void TellOfDonationsAgain()
    {
        foreach (string[] donation in SaveUtil.TakeUnheardDonations())
            if (donation is [var goods, var exp, var contribution])
                guildDonate(goods, exp, contribution);
    }

    /// <summary>Reports one entry into the guild's chapter.</summary>
    public static void guildChapterOnce(int exp, int contribution, Action? callBack) =>
        ReportToGuild(
            "guild.commitGuildChapter",
            Fields(("exp", Text(exp)), ("contribution", Text(contribution))),
            _ => callBack?.Invoke()
        );
}
