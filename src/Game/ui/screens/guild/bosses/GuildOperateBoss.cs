using System.Globalization;

namespace EmberWilds;

/// <summary>A boss that the guild has found, as the server lists it.</summary>
public sealed partial class GuildOperateBoss
{
    /// <summary>
    /// The values of <see cref="status"/>. The window lists the bosses in this order, without those that have fled.
    /// </summary>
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

    /// <summary>
    /// The boss's present and full health in points of the server. A blow by a player of level 25 takes one
    /// point, see <see cref="BossReport.DamageAt"/>.
    /// </summary>
    public float bossHP,
        bossMaxHP;

    /// <summary>When the boss flees, and when it was beaten, in seconds since 1970.</summary>
    public long escapeTime,
        killTime;
    public string finderName = "";

    /// <summary>The id of the player who struck the last blow; empty while the boss lives.</summary>
    public string killerId = "";

    /// <summary>The name of the player who struck the last blow; empty while the boss lives.</summary>
    public string killerName = "";

    /// <summary>What is known of this kind of boss; null for a kind that this version doesn't know.</summary>
    public OperateBossData? data;

    /// <summary>The state of the boss: <see cref="Open"/>, <see cref="TriedByPlayer"/>, <see cref="Beaten"/> or <see cref="Fled"/>.</summary>
    public int status;

    /// <summary>How many tries at bosses the player has left today.</summary>
    public int totalChallengeTimes;

    /// <inheritdoc cref="totalChallengeTimes"/>
    public ref int TriesLeftToday => ref totalChallengeTimes;

    /// <summary>How many tries the player has left on this boss.</summary>
    public int bossChallengeTimes;

    /// <inheritdoc cref="bossChallengeTimes"/>
    public ref int TriesLeftHere => ref bossChallengeTimes;

    public DateTime FleesAt => ClacUtil.intToTime(escapeTime);

    /// <summary>The share of its health that the boss has left, from 0 to 1.</summary>
    public float HealthShare => bossMaxHP > 0 ? Math.Clamp(bossHP / bossMaxHP, 0, 1) : 0;

    /// <summary>The health that the boss has left, to be shown before a percent sign.</summary>
    public string HealthPercent => (HealthShare * 100).ToString("f1", CultureInfo.InvariantCulture);
}
