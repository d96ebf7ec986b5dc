/*
 * Declares the guild's requests: membership and applications, contributions and their logs, the
 * mine, and the bosses. baseGuildRequest takes a method name, fields and both callbacks from its
 * caller, while the others have a signature fixed to one matter. All return void, so data arrives
 * only through a callback, and each callback is nullable for callers that want no answer.
 */
using System.Text.Json;

namespace EmberWilds;

// The guild, its mine and its bosses
public static partial class MyHttpUtil
{
    /// <summary>A refusal shows its reason.</summary>
    public static void baseGuildRequest(string method, Action<JsonElement>? resultCallback, Dictionary<string, string>? fields, Action<string>? errorCallback) => NotBuilt.Yet();

    /// <summary>
    /// Three ints stand side by side, so arguments in the wrong order still compile; the order is
    /// page, crowd, pageCount.
    /// </summary>
    public static void getGuildList(int page, int crowd, int pageCount, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildData(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void createGuild(string guildName, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void quickJoinGuild(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void applyJoinGuild(string guildid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void cancelJoinGuild(string guildid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildApply(string guildid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void setGuildAutoReview(string review, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    /// <summary>
    /// Takes the applicant's userid, whereas getGuildApply above takes a guildid. Both are strings,
    /// so the compiler doesn't notice a mix-up.
    /// </summary>
    public static void approveGuildApply(string userid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void rejectGuildApply(string userid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void quitGuild(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void kickGuildMember(string userid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void transferGuild(string userid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void impeachGuildCommander(string userid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    /// <summary>
    /// Apart from baseGuildRequest, only this request lets its caller hear of an error, as text.
    /// </summary>
    public static void getUserGuildInfo(Action<JsonElement>? resultCallback, Action<string>? errorCallback) => NotBuilt.Yet();
    public static void getGuildMembers(string guildid, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void updateGuildAnnouncement(string announcement, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildZoneRank(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildBigZoneRank(Action<JsonElement>? resultCallback) => NotBuilt.Yet();

    /// <summary>
    /// Here and in guildDonate exp and contribution are text, but guildChapterOnce takes them as
    /// ints, so a caller with numbers has to convert them for these two.
    /// </summary>
    public static void guildSignIn(string type, string exp, string contribution) => NotBuilt.Yet();
    public static void guildDonate(string goodkey, string exp, string contribution) => NotBuilt.Yet();
    public static void guildChapterOnce(int exp, int contribution, Action? callBack) => NotBuilt.Yet();
    public static void getGuildSignLog(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildBattleLog(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildDonateLog(Action<JsonElement>? resultCallback) => NotBuilt.Yet();

    public static void getGuildMineInfo(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildMineRank(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildMineLog(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void commitMineral(int mineral) => NotBuilt.Yet();
    public static void commitBuff(int bufftype, float bufflevel) => NotBuilt.Yet();
    /// <summary>
    /// Names a guild by its id, which commitBuff doesn't; the type and the level have the same form
    /// in both.
    /// </summary>
    public static void commitDebuff(string guildid, int bufftype, float bufflevel) => NotBuilt.Yet();
    public static void commitActivity() => NotBuilt.Yet();

    public static void searchGuildBoss(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildBossList(bool isFindBoss, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    /// <summary>
    /// The string cache_id tells which boss is meant, here and in the three requests below, so a
    /// caller has to keep it from one step to the next.
    /// </summary>
    public static void getGuildBossLog(string cache_id, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void checkGuildBossChallengeStatus(string cache_id, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getGuildBossInfo(string cache_id, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    /// <summary>
    /// The damage is a float, which holds whole numbers exactly only up to 16,777,216: 16,777,217
    /// would arrive as 16,777,216. The callback gets no data, only the moment.
    /// </summary>
    public static void commitGuildBossDamage(string cache_id, float damage, Action? resultCallback) => NotBuilt.Yet();
}
