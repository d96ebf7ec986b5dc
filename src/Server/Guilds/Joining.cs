/*
 * Brings players into guilds by founding one, applying, joining quickly or being approved by the
 * leader. All four ways end in Seat, which adds the member, uses up one of the player's joinings
 * for the day, clears the player's applications and saves the new number of members. Before that,
 * the guild is locked and, unless it was just founded, checked for room and for its own daily
 * limit. Applications wait in guild_applications until they are withdrawn, rejected or cleared by
 * Seat.
 */
using System.Text;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Server.Social;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

/// <summary>The ways into a guild.</summary>
internal static class Joining
{
    /// <summary>
    /// No guild may have the id 0, because Guild.IdOf returns 0 for a player without one.
    /// </summary>
    private const long FirstGuild = 10_001;
    /// <summary>
    /// The length of a name counts in bytes of UTF-8: 16 bytes hold 16 plain letters, but only five
    /// characters of three bytes each.
    /// </summary>
    private const int FounderLevel = 18,
        FewestNameBytes = 4,
        MostNameBytes = 16,
        MostApplications = 5,
        ApplicantsShown = 50,
        JoiningsOfGuildADay = 20,
        QuickChoices = 5;

    /// <summary>
    /// Tells the game how an application ended.
    /// </summary>
    private const int Waits = 1,
        JoinedAtOnce = 2;

    private static readonly Allowance Joinings = new("joining", MostADay: 3);

    public static Reply Found(Call call)
    {
        Found(call, call["guild_name"]);
        return Reply.Ok();
    }

    /// <summary>Anybody may join the new guild until its leader changes that.</summary>
    public static long Found(Actor founder, string name)
    {
        var store = founder.Store;
        Refusal.Unless(
            store.Number($"SELECT level FROM players WHERE id = {founder.Player}") >= FounderLevel,
            GuildRefusal.LevelTooLow
        );
        Refusal.Unless(
            Encoding.UTF8.GetByteCount(name) is >= FewestNameBytes and <= MostNameBytes,
            GuildRefusal.NameLength
        );
        Refusal.Unless(Markup.IsName(name), GuildRefusal.NameSigns);
        RefuseMember(founder);
        // The lock is on the name's looks and comes before the search. Otherwise two founders
        // could both find the name free and both insert it. A name is taken only within its zone.
        string looks = NameLooks.Of(name);
        store.Lock($"guild's name {looks}");
        Refusal.Unless(
            !store.Any($"SELECT 1 FROM guilds WHERE looks = {looks} AND zone = {founder.Zone}"),
            GuildRefusal.NameTaken
        );
        long id = store.NextNumber("guild", FirstGuild);
        store.Run(
            $"INSERT INTO guilds(id, zone, name, looks, leader) VALUES({id}, {founder.Zone}, {name}, {looks}, {founder.Player})"
        );
        // The row was just inserted in the founder's own zone, so it is found. Founding counts as
        // a joining, so it fails for a player who has used up the day's three.
        Seat(founder, Guild.LockById(founder, id)!, founder.Player);
        return id;
    }

    public static Reply Apply(Call call) =>
        new() { ["ok"] = true, ["type"] = Apply(call, call.Id("guildid")) ? JoinedAtOnce : Waits };

    /// <summary>False when the guild's leader has to decide.</summary>
    public static bool Apply(Actor actor, long guildId)
    {
        RefuseMember(actor);
        // Also refuses a guild of another zone, which LockById doesn't return.
        var guild = Guild.LockById(actor, guildId) ?? throw new Refusal(GuildRefusal.OutdatedGuildData);
        Refusal.Unless(!guild.IsFull, GuildRefusal.Full);
        if (!guild.ReviewsApplicants)
        {
            Refusal.Unless(TakesMoreToday(actor, guild), GuildRefusal.ThatGuildTookEnough);
            Seat(actor, guild, actor.Player);
            return true;
        }
        // This guild is left out of the count, so a player with five applications can repeat one
        // of them without being refused. The insert then does nothing, and the first application
        // keeps its time and its place in the leader's list.
        long elsewhere = actor.Store.Number(
            $"SELECT count(*) FROM guild_applications WHERE player = {actor.Player} AND guild <> {guildId}"
        );
        Refusal.Unless(elsewhere < MostApplications, GuildRefusal.TooManyApplications);
        actor.Store.Run(
            $"INSERT INTO guild_applications(player, guild, made) VALUES({actor.Player}, {guildId}, {actor.Now}) ON CONFLICT(player, guild) DO NOTHING"
        );
        return false;
    }

    /// <summary>Fails once the guild has accepted the player.</summary>
    public static Reply Withdraw(Call call)
    {
        RefuseMember(call);
        Close(call, call.Id("guildid"), call.Player);
        return Reply.Ok();
    }

    public static Reply Quickly(Call call)
    {
        RefuseMember(call);
        // These guilds are read without a lock and are only candidates. Each is locked and checked
        // again below before the player is seated.
        var open = call.Store.Rows(
            $"""
            SELECT id FROM guilds WHERE zone = {call.Zone} AND is_full = 0 AND reviews = 0 AND {HasJoiningsLeft(
                call
            )}
            ORDER BY exp DESC, id LIMIT {QuickChoices}
            """,
            row => row.GetInt64(0)
        );
        // Another player may take the last seat at the same time
        foreach (long id in open)
            if (
                Guild.LockById(call, id) is { IsFull: false, ReviewsApplicants: false } guild
                && TakesMoreToday(call, guild)
            )
            {
                Seat(call, guild, call.Player);
                return Reply.Ok();
            }
        // Also reached when every candidate was filled or changed in the meantime.
        throw new Refusal(GuildRefusal.NoneToJoin);
    }

    public static Reply Applicants(Call call)
    {
        var guild = Guild.Own(call);
        // The id that the game sends must be that of the leader's own guild, so an outdated screen
        // is refused.
        Refusal.Unless(guild.Leader == call.Player && guild.Id == call.Id("guildid"), GuildRefusal.NoRight);
        // The oldest applications come first. Those beyond the first 50 move up as the leader
        // decides on others.
        return new()
        {
            ["users"] = call.Store.Rows<object>(
                $"SELECT p.id, p.name, p.level, {Rows.ShownTitles}, {Rows.Look} {WaitingFor(guild)} ORDER BY a.made, a.player LIMIT {ApplicantsShown}",
                row => new
                {
                    userid = $"{row.GetInt64(0)}",
                    displayname = row.GetString(1),
                    level = row.GetInt64(2),
                    flag = row.GetString(3),
                    player_skin = row.GetString(4),
                    equip_list = row.GetString(5), // which piece of gear is in which slot
                    item_about_list_2 = row.GetString(6), // the gear that the player wears, with its accessories
                }
            ),
        };
    }

    /// <summary>
    /// Uses the same condition as the list, so the hall's mark goes out when no applicant is left
    /// to decide on.
    /// </summary>
    public static bool HasApplicants(Actor actor, Guild guild) =>
        actor.Store.Any($"SELECT 1 {WaitingFor(guild)} LIMIT 1");

    /// <summary>Leaves out applicants whom another guild has accepted meanwhile.</summary>
    private static FormattableString WaitingFor(Guild guild) =>
        $"""
            FROM guild_applications a JOIN players p ON p.id = a.player
            WHERE a.guild = {guild.Id} AND NOT EXISTS (SELECT 1 FROM guild_members WHERE player = a.player)
            """;

    public static Reply Approve(Call call)
    {
        Approve(call, call.Id("userid"));
        return Reply.Ok();
    }

    public static void Approve(Actor leader, long applicant)
    {
        var guild = Guild.LockAsLeader(leader);
        // Without this, a leader could seat players who never applied. It also fails if the player
        // has withdrawn or has joined another guild.
        Refusal.Unless(
            leader.Store.Any($"SELECT 1 {WaitingFor(guild)} AND a.player = {applicant}"),
            GuildRefusal.OutdatedGuildData
        );
        Refusal.Unless(!guild.IsFull, GuildRefusal.Full);
        Refusal.Unless(TakesMoreToday(leader, guild), GuildRefusal.OwnGuildTookEnough);
        // The leader acts, but the seat and the joining it uses up are the applicant's.
        Seat(leader, guild, applicant);
    }

    public static Reply Reject(Call call)
    {
        // Nothing records the rejection, so the player may apply again.
        Close(call, Guild.LockAsLeader(call).Id, call.Id("userid"));
        return Reply.Ok();
    }

    /// <summary>
    /// An early answer, taken without a lock. The key that Seat relies on has the last word.
    /// </summary>
    private static void RefuseMember(Actor actor) =>
        Refusal.Unless(Guild.IdOf(actor) == 0, GuildRefusal.NoRight);

    /// <summary>
    /// Deletes nothing, and doesn't complain, when there is no such application.
    /// </summary>
    private static void Close(Actor actor, long guild, long applicant) =>
        actor.Store.Run($"DELETE FROM guild_applications WHERE player = {applicant} AND guild = {guild}");

    /// <summary>Members who have left again don't count.</summary>
    private static FormattableString HasJoiningsLeft(Actor actor) =>
        $"(SELECT count(*) FROM guild_members WHERE guild = guilds.id AND joined >= {Calendar.Midnight(actor.Now)}) < {JoiningsOfGuildADay}";

    /// <summary>
    /// Asks the same condition as Quickly's search, for one guild. It names the table as guilds, so
    /// a query that uses it mustn't give that table another name. With 20 members who joined since
    /// midnight, 20 &lt; 20 fails.
    /// </summary>
    private static bool TakesMoreToday(Actor actor, Guild guild) =>
        actor.Store.Any($"SELECT 1 FROM guilds WHERE id = {guild.Id} AND {HasJoiningsLeft(actor)}");

    /// <summary>
    /// The guild has to be locked and to have room. The table's key makes sure that no player gets into two guilds.
    /// </summary>
    private static void Seat(Actor actor, Guild guild, long player)
    {
        // The new member isn't told of earlier victories
        int seated = actor.Store.Run(
            $"""
            INSERT INTO guild_members(player, guild, joined, contribution, bosses_told)
            SELECT {player}, id, {actor.Now}, 0, bosses_beaten FROM guilds WHERE id = {guild.Id} ON CONFLICT(player) DO NOTHING
            """
        );
        // No row is inserted when the player already has a guild, for example because another
        // leader approved the same applicant first.
        Refusal.Unless(seated == 1, GuildRefusal.OutdatedGuildData);
        // Charges the seated player, who isn't the actor when a leader approves.
        Refusal.Unless(Joinings.TakeFrom(player, actor), GuildRefusal.UsedUp);
        // Clears the applications to all guilds. Saving then works out is_full from the new count:
        // at level 1, with ten seats, the tenth member sets it, and Quickly passes the guild over.
        actor.Store.Run($"DELETE FROM guild_applications WHERE player = {player}");
        (guild with { Members = guild.Members + 1 }).Save(actor);
    }
}
