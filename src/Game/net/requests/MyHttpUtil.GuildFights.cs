using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    public static void getGuildMineInfo(Action<JsonElement>? resultCallback) =>
        AskGuild("mine.getGuildMineInfo", resultCallback);

    public static void getGuildMineInfoQuietly(Action<JsonElement> resultCallback) =>
        Ask("mine.getGuildMineInfo", fields: null, resultCallback);

    public static void getGuildMineRank(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        AskGuildOr("mine.getGuildMineRank", resultCallback, failCallback);

    public static void getGuildMineLog(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        Ask("mine.getGuildMineLog", fields: null, resultCallback).WhenFailed(failCallback);

    /// <summary>
    /// Reports ore that the player has dug for his guild. The request also tells the whole ore of the day, and the
    /// server adds only what it hasn't counted yet.
    /// </summary>
    public static void commitMineral(int mineral, Action? brought = null)
    {
        var day = Registry.ServerNow.Date;
        int dug = SaveUtil.LoadOreOfDay(day).Dug + mineral;
        SaveUtil.SaveOreDug(day, dug);
        ReportToGuild(
            "mine.commitMineral",
            Fields(("mineral", Text(mineral)), ("dug", Text(dug))),
            _ =>
            {
                SaveUtil.SaveOreHeard(day, dug);
                brought?.Invoke();
            },
            refused: _ => SaveUtil.SaveOreHeard(day, dug)
        );
    }

    private static void TellOfOreAgain()
    {
        var ore = SaveUtil.LoadOreOfDay(Registry.ServerNow.Date);
        if (ore.Dug > ore.Heard)
            commitMineral(mineral: 0);
    }

    public static void commitBuff(
        int runBuffKind,
        float strength,
        Action? noted = null,
        Action<string>? refused = null
    ) =>
        ReportToGuild(
            "mine.commitBuff",
            Fields(("buff", Text(runBuffKind)), ("level", Text(strength))),
            _ => noted?.Invoke(),
            refused
        );

    public static void commitDebuff(string guildid, int runBuffKind, float strength) =>
        ReportToGuild(
            "mine.commitDebuff",
            ("guildid", guildid),
            ("buff", Text(runBuffKind)),
            ("level", Text(-strength))
        );

    /// <summary>Tells the server that the player has gone into the guild's ore vein, or has taken its ore without a fight.</summary>
    public static void commitActivity() => ReportToGuild("mine.commitActivity");

    public static void searchGuildBoss(Action<JsonElement>? resultCallback) =>
        AskGuild("guild.searchGuildBoss", resultCallback);

    public static void getGuildBossList(
        bool looksForBoss,
        Action<JsonElement>? resultCallback,
        Action? failCallback = null
    ) =>
        baseGuildRequest(
            "guild.getGuildBossList",
            resultCallback,
            Fields(("status", looksForBoss ? Noted.Yes : Noted.No)),
            _ => failCallback?.Invoke()
        );

    public static void getGuildBossLog(
        string idOnServer,
        Action<JsonElement>? resultCallback,
        Action? failCallback = null
    ) => AskGuildOr("guild.getGuildBossLog", resultCallback, failCallback, ("cache_id", idOnServer));

    public static void checkGuildBossChallengeStatus(string idOnServer, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.checkGuildBossChallengeStatus", resultCallback, ("cache_id", idOnServer));

    public static void getGuildBossInfo(string idOnServer, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.getGuildBossInfo", resultCallback, ("cache_id", idOnServer));

    /// <param name="resultCallback">Gets the boss's state after the blow.</param>
    /// <param name="refused">Gets the server's code, or "" when the request failed for another reason.</param>
    /// <param name="damage">The damage, in the unit of the bosses' health: the weakest boss has 2.</param>
    public static void commitGuildBossDamage(
        string idOnServer,
        float damage,
        Action<GuildOperateBoss>? resultCallback,
        Action<string>? refused = null
    ) =>
        Ask(
            "guild.commitGuildBossDamage",
            Fields(("cache_id", idOnServer), ("damage", Text(damage))),
            reply => resultCallback?.Invoke(GuildOperateBoss.Read(reply.GetProperty("boss"))),
            error => refused?.Invoke(CodeOf(error))
        );
}
