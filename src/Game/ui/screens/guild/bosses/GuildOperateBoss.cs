using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>A boss that the guild has found, as the server lists it.</summary>
public sealed class GuildOperateBoss
{
    /// <summary>The kinds of <see cref="status"/>, in the order of the list; those that have fled aren't in it.</summary>
    public const int Open = 0,
        TriedByPlayer = 1,
        Beaten = 2,
        Fled = 3;
    private const int HoursShownBeaten = 24;

    /// <summary>Its kind: a key of <see cref="GuildConst.dictOperateBossData"/>.</summary>
    public string bossId = "";

    /// <summary>What the server calls this one.</summary>
    public string bossCacheId = "";

    /// <inheritdoc cref="bossCacheId"/>
    public ref string IdOnServer => ref bossCacheId;

    /// <summary>In units of about one blow, as the server counts them.</summary>
    public float bossHP,
        bossMaxHP;

    /// <summary>Seconds since 1970.</summary>
    public long escapeTime,
        killTime;
    public string finderName = "";

    /// <summary>Who struck the last blow; empty while the boss lives.</summary>
    public string killerId = "";

    /// <inheritdoc cref="killerId"/>
    public string killerName = "";

    /// <summary>Null for a kind that this version of the game doesn't know.</summary>
    public OperateBossData? data;

    /// <summary>One of the kinds that <see cref="Open"/> begins.</summary>
    public int status;

    /// <summary>Tries that the player has left today.</summary>
    public int totalChallengeTimes;

    /// <inheritdoc cref="totalChallengeTimes"/>
    public ref int TriesLeftToday => ref totalChallengeTimes;

    /// <summary>Tries that he has left on this boss.</summary>
    public int bossChallengeTimes;

    /// <inheritdoc cref="bossChallengeTimes"/>
    public ref int TriesLeftHere => ref bossChallengeTimes;

    public DateTime FleesAt => ClacUtil.intToTime(escapeTime);

    /// <summary>What is left of it, from 0 to 1.</summary>
    public float HealthShare => bossMaxHP > 0 ? Math.Clamp(bossHP / bossMaxHP, 0, 1) : 0;

    /// <summary>What is left of it, to be shown before a percent sign.</summary>
    public string HealthPercent => (HealthShare * 100).ToString("f1", CultureInfo.InvariantCulture);
    private bool IsAlive => killerName == "" && killTime < 1;

    public static GuildOperateBoss Read(JsonElement row)
    {
        var boss = new GuildOperateBoss();
        GuildRows.ReadUntilBadField(() =>
        {
            boss.bossId = row.RequiredText("boss_id");
            boss.IdOnServer = row.RequiredText("cache_id");
            boss.bossHP = (float)row.NumberOrZero("remaining_hp");
            boss.bossMaxHP = (float)row.NumberOrZero("boss_hp");
            boss.escapeTime = (long)row.NumberOrZero("expire_time");
            boss.finderName = row.RequiredText("find_username");
            boss.killerId = row.TextOrEmpty("kill_userid");
            boss.killerName = row.RequiredText("kill_username");
            boss.killTime = (long)row.NumberOrZero("kill_time");
            boss.data = GuildConst.dictOperateBossData[boss.bossId];
            boss.TriesLeftHere = row.IntegerOrZero("boss_times");
        });
        return boss;
    }

    /// <summary>Judges all, and gives those that are listed: first whom the player can fight, the next to flee before the others.</summary>
    public static List<GuildOperateBoss> Listed(List<GuildOperateBoss> bosses, DateTime now)
    {
        bosses.ForEach(boss => boss.status = boss.StatusAt(now));
        return
        [
            .. bosses
                .Where(boss => boss.data != null && boss.IsListedAt(now))
                .OrderBy(boss => boss.status)
                .ThenBy(boss => boss.status == Open ? boss.escapeTime : 0),
        ];
    }

    private int StatusAt(DateTime now) =>
        !IsAlive ? Beaten
        : now > FleesAt ? Fled
        : TriesLeftHere >= 1 ? Open
        : TriedByPlayer;

    private bool IsListedAt(DateTime now) =>
        status switch
        {
            Fled => false,
            Beaten => (now - ClacUtil.intToTime(killTime)).TotalHours < HoursShownBeaten,
            _ => true,
        };
}
