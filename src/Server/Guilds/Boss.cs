using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Guilds;

/// <summary>A boss that a member of a guild has found, as one player sees it.</summary>
/// <param name="Health">The boss's remaining health, as the database stores it.</param>
/// <param name="FleesAt">In seconds since 1970.</param>
/// <param name="KilledAt">In seconds since 1970; 0 when the boss wasn't beaten.</param>
internal sealed record Boss(
    long Id,
    long Kind,
    long Health,
    long FleesAt,
    long FinderId,
    string FinderName,
    long KillerId,
    string KillerName,
    long KilledAt,
    bool IsFoughtByAsker
)
{
    /// <summary>Kind 1 is the weakest.</summary>
    public const int KindCount = 5;

    public const string IdField = "cache_id";

    /// <summary>The database stores each unit of health as this number.</summary>
    public const double StoredPerUnit = 1e6;

    public bool IsBeaten => Health == 0;
    public long FullHealth => HealthOf(Kind);
    public int TriesLeft => IsFoughtByAsker ? 0 : 1;

    public static long HealthOf(long kind) => (kind + 1) * (long)StoredPerUnit;

    public static List<Boss> Where(Actor actor, long guild, FormattableString condition) =>
        actor.Store.Rows(
            $"""
            SELECT b.id, kind, health, flees, finder, coalesce((SELECT name FROM players WHERE id = b.finder), ''),
                killer, coalesce((SELECT name FROM players WHERE id = b.killer), ''), killed,
                (SELECT count(*) FROM boss_blows WHERE boss = b.id AND player = {actor.Player})
            FROM bosses b WHERE guild = {guild} AND {condition} ORDER BY flees DESC, b.id DESC
            """,
            row => new Boss(
                Id: row.GetInt64(0),
                Kind: row.GetInt64(1),
                Health: row.GetInt64(2),
                FleesAt: row.GetInt64(3),
                FinderId: row.GetInt64(4),
                FinderName: row.GetString(5),
                KillerId: row.GetInt64(6),
                KillerName: row.GetString(7),
                KilledAt: row.GetInt64(8),
                IsFoughtByAsker: row.GetInt64(9) > 0
            )
        );

    public Reply Row() =>
        new()
        {
            [IdField] = $"{Id}",
            ["boss_id"] = $"{Kind}",
            ["remaining_hp"] = Health / StoredPerUnit,
            ["boss_hp"] = FullHealth / StoredPerUnit,
            ["expire_time"] = FleesAt,
            ["find_userid"] = $"{FinderId}",
            ["find_username"] = FinderName,
            ["kill_userid"] = IsBeaten ? $"{KillerId}" : "",
            ["kill_username"] = KillerName,
            ["kill_time"] = KilledAt,
            ["boss_times"] = TriesLeft,
        };
}
