/*
 * Lists a guild's members and carries out changes of membership and leadership. Whatever changes a
 * guild first gets its record through one of Guild's locking calls, checks the request against it,
 * and then saves a changed copy. Leave, LeaveAtAnyRate and Dismiss all end in Remove, which counts
 * the guild down by that record, so the lock has to come first.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Social;
using EmberWilds.Wire;

namespace EmberWilds.Server.Guilds;

internal static class Members
{
    /// <summary>
    /// MayImpeach compares strictly, so an absence of exactly this length is not yet enough.
    /// </summary>
    private const long LongestAbsenceOfLeader = 5 * Calendar.OneDay;

    public static Reply List(Call call)
    {
        var guild = Guild.Own(call);
        Refusal.Unless(guild.Id == call.Id("guildid"), GuildRefusal.NoRight);
        // The answer depends on the caller and the leader, not on the row, so it is fetched once
        // and then shown on the leader's row alone.
        bool mayImpeach = MayImpeach(call, guild);
        return new()
        {
            ["members"] = call.Store.Rows<object>(
                $"""
                SELECT p.id, p.name, {Rows.ShownTitles}, p.level, p.seen, m.contribution, {Rows.Look} FROM guild_members m JOIN players p ON p.id = m.player
                WHERE m.guild = {guild.Id} ORDER BY p.id <> {guild.Leader}, m.contribution DESC, p.id
                """,
                row => new
                {
                    userid = $"{row.GetInt64(0)}",
                    name = row.GetString(1),
                    flag = row.GetString(2),
                    level = row.GetInt64(3),
                    updatedat = $"{row.GetInt64(4)}",
                    contribution = row.GetInt64(5),
                    impeach = Guild.Flag(row.GetInt64(0) == guild.Leader && mayImpeach),
                    player_skin = row.GetString(6),
                    equip_list = row.GetString(7), // which piece of gear is in which slot
                    item_about_list_2 = row.GetString(8), // the gear that the member wears, with its accessories
                }
            ),
        };
    }

    /// <summary>A leader has to choose a new leader first, unless he is the last member.</summary>
    public static Reply Leave(Call call)
    {
        var guild = Guild.LockOwn(call);
        // A leader of three is refused; a leader who is alone passes, and Remove then deletes the
        // guild.
        Refusal.Unless(guild.Leader != call.Player || guild.Members == 1, GuildRefusal.LeaderMustHandOver);
        Remove(call, guild, call.Player);
        return Reply.Ok();
    }

    /// <summary>When the leader leaves, the member who has contributed most becomes the leader.</summary>
    public static void LeaveAtAnyRate(Actor member)
    {
        if (Guild.TryLockOwn(member) is not { } guild)
            return;
        // False sorts before true, so the present leader comes first and stays leader when
        // somebody else leaves. When the leader himself leaves, the WHERE drops him and the
        // contribution decides, then the lower id. For a last member the heir doesn't matter,
        // since Remove deletes the guild.
        long heir = member.Store.Number(
            $"""
            SELECT player FROM guild_members WHERE guild = {guild.Id} AND player <> {member.Player}
            ORDER BY player <> {guild.Leader}, contribution DESC, player LIMIT 1
            """
        );
        Remove(member, guild with { Leader = heir }, member.Player);
    }

    public static Reply Dismiss(Call call)
    {
        var guild = Guild.LockAsLeader(call);
        Remove(call, guild, OtherMember(call, guild));
        return Reply.Ok();
    }

    public static Reply HandOver(Call call)
    {
        // Only the leader changes: the old one stays a member, and the count stays the same.
        var guild = Guild.LockAsLeader(call);
        (guild with { Leader = OtherMember(call, guild) }).Save(call);
        return Reply.Ok();
    }

    public static Reply Impeach(Call call)
    {
        var guild = Guild.LockOwn(call);
        // The caller has to name the present leader. If another member has taken over in the
        // meantime, a request that still names the old leader is refused.
        Refusal.Unless(
            call.Id("userid") == guild.Leader && MayImpeach(call, guild),
            GuildRefusal.CannotImpeach
        );
        (guild with { Leader = call.Player }).Save(call);
        return Reply.Ok();
    }

    /// <summary>
    /// The leader must have been away for five days, and the member must have been in the guild for as long.
    /// </summary>
    private static bool MayImpeach(Actor member, Guild guild) =>
        member.Store.Any(
            $"""
            SELECT 1 FROM players p JOIN guild_members m ON m.player = {member.Player}
            WHERE p.id = {guild.Leader} AND p.seen < {member.Now
                - LongestAbsenceOfLeader} AND m.joined < {member.Now - LongestAbsenceOfLeader}
            """
        );

    /// <summary>
    /// Takes the member from the request and refuses the caller himself, so a leader can't dismiss
    /// himself and leave the guild without a leader.
    /// </summary>
    private static long OtherMember(Call call, Guild guild)
    {
        long other = call.Id("userid");
        Refusal.Unless(other != call.Player, GuildRefusal.NoRight);
        Refusal.Unless(
            call.Store.Any($"SELECT 1 FROM guild_members WHERE player = {other} AND guild = {guild.Id}"),
            GuildRefusal.OutdatedGuildData
        );
        return other;
    }

    /// <summary>
    /// The guild's record must still count the member and already name the leader who is to remain,
    /// since Save writes both. With 3 members it saves 2; with 1 it deletes the guild.
    /// </summary>
    private static void Remove(Actor actor, Guild guild, long member)
    {
        actor.Store.Run($"DELETE FROM guild_members WHERE player = {member}");
        if (guild.Members == 1)
            actor.Store.Run($"DELETE FROM guilds WHERE id = {guild.Id}");
        else
            (guild with { Members = guild.Members - 1 }).Save(actor);
    }
}
