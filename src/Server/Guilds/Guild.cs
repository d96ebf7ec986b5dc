using System.Data.Common;
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

/// <summary>
/// A guild as it was when it was read. Before you change a guild, lock it with one of the methods that begin with "Lock",
/// which also read it again.
/// </summary>
internal sealed record Guild(
    long Id,
    string Zone,
    string Name,
    long Leader,
    string LeaderName,
    bool ReviewsApplicants,
    long Exp,
    long ChapterFights,
    long Members
)
{
    /// <summary>The query has to name the table of guilds "g", and may have other columns after these.</summary>
    public static readonly FormattableString Columns =
        $"g.id, g.zone, g.name, g.leader, (SELECT name FROM players WHERE id = g.leader), g.reviews, g.exp, g.chapter_fights, g.members";

    /// <summary>A query's other columns begin at this index.</summary>
    public const int ColumnCount = 9;

    public int Level => GuildGrowth.LevelOf(Exp).Level;
    public int Seats => GuildGrowth.Seats(Level);
    public bool IsFull => Members >= Seats;

    public static Guild Read(DbDataReader row) =>
        new(
            Id: row.GetInt64(0),
            Zone: row.GetString(1),
            Name: row.GetString(2),
            Leader: row.GetInt64(3),
            LeaderName: row.GetString(4),
            ReviewsApplicants: row.GetInt64(5) == 1,
            Exp: row.GetInt64(6),
            ChapterFights: row.GetInt64(7),
            Members: row.GetInt64(8)
        );

    /// <summary>0 when the player has no guild.</summary>
    public static long IdOf(Actor actor) =>
        actor.Store.Number($"SELECT guild FROM guild_members WHERE player = {actor.Player}");

    /// <summary>For reading only; null when the player has no guild.</summary>
    public static Guild? FindOwn(Actor actor) =>
        actor
            .Store.Rows(
                $"SELECT {Columns} FROM guild_members m JOIN guilds g ON g.id = m.guild WHERE m.player = {actor.Player}",
                Read
            )
            .FirstOrDefault();

    /// <summary>For reading only. Refuses a player without a guild.</summary>
    public static Guild Own(Actor actor) => FindOwn(actor) ?? throw new Refusal(GuildRefusal.NotInGuild);

    /// <summary>
    /// Nobody else can change the guild until the transaction ends; null when the player's zone has no such guild.
    /// </summary>
    public static Guild? LockById(Actor actor, long id)
    {
        actor.Store.Lock($"guild {id}");
        return actor
            .Store.Rows($"SELECT {Columns} FROM guilds g WHERE g.id = {id} AND g.zone = {actor.Zone}", Read)
            .FirstOrDefault();
    }

    /// <summary>Nobody else can change the guild until the transaction ends; null when the player has none.</summary>
    public static Guild? TryLockOwn(Actor actor)
    {
        long id = IdOf(actor);
        if (id == 0)
            return null;
        actor.Store.Lock($"guild {id}");
        return FindOwn(actor) is { } guild && guild.Id == id ? guild : null;
    }

    /// <summary>Refuses a player without a guild.</summary>
    public static Guild LockOwn(Actor actor) =>
        TryLockOwn(actor) ?? throw new Refusal(GuildRefusal.NotInGuild);

    /// <summary>Refuses a player who doesn't lead the guild.</summary>
    public static Guild LockAsLeader(Actor actor)
    {
        var guild = LockOwn(actor);
        Refusal.Unless(guild.Leader == actor.Player, GuildRefusal.NoRight);
        return guild;
    }

    /// <summary>The guild has to be locked.</summary>
    public void Save(Actor actor) =>
        actor.Store.Run(
            $"""
            UPDATE guilds SET leader = {Leader}, reviews = {Flag(
                ReviewsApplicants
            )}, exp = {Exp}, chapter_fights = {ChapterFights},
                members = {Members}, is_full = {Flag(IsFull)}
            WHERE id = {Id}
            """
        );

    public static int Flag(bool isSo) => isSo ? 1 : 0;

    public Reply Row() =>
        new()
        {
            ["guildid"] = Id,
            ["guildname"] = Name,
            ["commandername"] = LeaderName,
            ["level"] = Level,
            ["total"] = Seats,
            ["membercount"] = Members,
            ["chapter"] = GuildGrowth.ChapterOf(ChapterFights).Chapter,
        };
}
