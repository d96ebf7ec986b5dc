using System.Globalization;

namespace EmberWilds;

/// <summary>A boss that the guild has found, as the server lists it.</summary>
public sealed partial class GuildOperateBoss
{
    /// <summary>The values of <see cref="status"/>.</summary>
    public const int Open = 0,
        TriedByPlayer = 1,
        Beaten = 2,
        Fled = 3;

    /// <summary>The kind of the boss: a key of <see cref="GuildConst.dictOperateBossData"/>.</summary>
    public string bossId = "";

    /// <summary>The boss's id on the server.</summary>
    public string bossCacheId = "";

    /// <inheritdoc cref="bossCacheId"/>
    public ref string IdOnServer => ref bossCacheId;

    /// <summary>The boss's health, in the server's points.</summary>
    public float bossHP,
        bossMaxHP;

    /// <summary>When the boss flees, and when it was beaten, in seconds since 1970.</summary>
    public long escapeTime,
        killTime;
    public string finderName = "";

    /// <summary>The player who struck the last blow; empty while the boss lives.</summary>
    public string killerId = "";

    public string killerName = "";

    /// <summary>What is known of this kind of boss; null for a kind that this version doesn't know.</summary>
    public OperateBossData? data;

    public int status;
    public int totalChallengeTimes;

    public ref int TriesLeftToday => ref totalChallengeTimes;

    public int bossChallengeTimes;

    public ref int TriesLeftHere => ref bossChallengeTimes;

    public DateTime FleesAt => ClacUtil.intToTime(escapeTime);

    /// <summary>From 0 to 1.</summary>
    public float HealthShare => bossMaxHP > 0 ? Math.Clamp(bossHP / bossMaxHP, 0, 1) : 0;

    public string HealthPercent => (HealthShare * 100).ToString("f1", CultureInfo.InvariantCulture);
}
