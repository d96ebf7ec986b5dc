using System.Text.Json;

namespace EmberWilds;

// The guild's ore vein and its bosses
public static partial class MyHttpUtil
{
    /// <summary>Asks for the guild's ore vein.</summary>
    public static void getGuildMineInfo(Action<JsonElement>? resultCallback) =>
        AskGuild("mine.getGuildMineInfo", resultCallback);

    /// <summary>Nobody waits for it, and nobody is told when it fails.</summary>
    public static void getGuildMineInfoQuietly(Action<JsonElement> resultCallback) =>
        Ask("mine.getGuildMineInfo", fields: null, resultCallback);

    /// <summary>The ranking of guilds by the ore that they have dug.</summary>
    public static void getGuildMineRank(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        AskGuildOr("mine.getGuildMineRank", resultCallback, failCallback);

    public static void getGuildMineLog(Action<JsonElement>? resultCallback, Action? failCallback = null) =>
        Ask("mine.getGuildMineLog", fields: null, resultCallback).WhenFailed(failCallback);

    /// <summary>The server hears the day's sum, too, and adds what it lacks. So ore whose message or answer was lost comes with the next, and none counts twice.</summary>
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

    /// <summary>Tells the server of today's ore whose message got lost.</summary>
    private static void TellOfOreAgain()
    {
        var ore = SaveUtil.LoadOreOfDay(Registry.ServerNow.Date);
        if (ore.Dug > ore.Heard)
            commitMineral(mineral: 0);
    }

    /// <summary>Strengthens all who fight for the guild in its mine.</summary>
    /// <param name="refused">Hears the server's code.</param>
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

    /// <summary>Weakens all who fight for another guild in its mine.</summary>
    public static void commitDebuff(string guildid, int runBuffKind, float strength) =>
        ReportToGuild(
            "mine.commitDebuff",
            ("guildid", guildid),
            ("buff", Text(runBuffKind)),
            ("level", Text(-strength))
        );

    /// <summary>He has gone into the guild's ore vein, or swept it: the server counts the entry.</summary>
    public static void commitActivity() => ReportToGuild("mine.commitActivity");

    /// <summary>Lets the server look for another boss.</summary>
    public static void searchGuildBoss(Action<JsonElement>? resultCallback) =>
        AskGuild("guild.searchGuildBoss", resultCallback);

    /// <summary><paramref name="failCallback"/> hears that there was a refusal, or no answer.</summary>
    /// <param name="looksForBoss">Lets the server look for another one first.</param>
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

    /// <summary>Asks whether the player may fight the boss now.</summary>
    public static void checkGuildBossChallengeStatus(string idOnServer, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.checkGuildBossChallengeStatus", resultCallback, ("cache_id", idOnServer));

    public static void getGuildBossInfo(string idOnServer, Action<JsonElement>? resultCallback) =>
        AskGuild("guild.getGuildBossInfo", resultCallback, ("cache_id", idOnServer));

    /// <param name="resultCallback">Hears how the boss stands after the blow: the others fight on meanwhile.</param>
    /// <param name="refused">Hears the server's code, or "" when it didn't come to its word.</param>
    /// <param name="damage">In the unit of the guild's bosses, the weakest of whom has a health of 2.</param>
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
