using System.Globalization;

namespace EmberWilds;

/// <summary>A boss that the guild has found, as the server lists it.</summary>
public sealed partial class GuildOperateBoss
{
    /// <summary>The kinds of <see cref="status"/>, in the order of the list; those that have fled aren't in it.</summary>
    public const int Open = 0,
        TriedByPlayer = 1,
        Beaten = 2,
        Fled = 3;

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

    /// <summary>Null for a kind that this version doesn't know.</summary>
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
}
