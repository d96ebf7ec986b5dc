/*
 * Reads guilds without locking them, always ordered by experience and then by the lower id. Best
 * applies that order to every list, and PlaceInZone counts by the same rule, so a guild's place
 * agrees with its position in OfZone.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Guilds;

/// <summary>Lists guilds, for players who want to join one or to compare them.</summary>
internal static class GuildLists
{
    /// <summary>
    /// Best cuts every list to this length, so LargestPage must not exceed it, or pages would lose
    /// rows.
    /// </summary>
    public const int RowsShown = 30;
    private const int LargestPage = 20,
        LastPage = 100_000;

    /// <summary>A request without fields gets the first page of the guilds that have room.</summary>
    public static Reply Page(Call call)
    {
        long size = call.RowLimit("size", LargestPage),
            page = call.Has("page") ? call.Number("page", least: 1, LastPage) : 1;
        // Relies on the stored is_full, which Guild.Save keeps up to date.
        FormattableString tab = $"zone = {call.Zone} AND is_full = {Guild.Flag(call.IsYes("crowd"))}";
        var applied = call.Store.Rows(
            $"SELECT guild FROM guild_applications WHERE player = {call.Player}",
            row => row.GetInt64(0)
        );
        // The inner query picks the page's ids, and Best sorts them again because IN keeps no
        // order. Page 3 with 20 rows skips 40.
        var guilds = Best(
            call,
            $"id IN (SELECT id FROM guilds WHERE {tab} ORDER BY exp DESC, id LIMIT {size} OFFSET {(page - 1) * size})"
        );
        return new()
        {
            ["ranks"] = guilds.Select(guild => new Reply(guild.Row())
            {
                ["applystatus"] = Guild.Flag(applied.Contains(guild.Id)),
                ["full"] = Guild.Flag(guild.IsFull),
            }),
            ["total"] = call.Store.Number($"SELECT count(*) FROM guilds WHERE {tab}"),
        };
    }

    public static Reply OfZone(Call call) =>
        new() { ["guilds"] = Best(call, $"zone = {call.Zone}").Select(guild => guild.Row()) };

    public static Reply OfAllZones(Call call) =>
        new()
        {
            ["guilds"] = Best(call, $"1 = 1")
                .Select(guild => new Reply(guild.Row()) { ["zoneid"] = guild.Zone }),
        };

    /// <summary>
    /// Counts the guilds with more experience, then those with equal experience up to its own id.
    /// The guild counts itself, so places begin at 1.
    /// </summary>
    public static long PlaceInZone(Actor actor, Guild guild)
    {
        FormattableString inZone = $"SELECT count(*) FROM guilds WHERE zone = {guild.Zone}";
        return actor.Store.Number(
            $"SELECT ({inZone} AND exp > {guild.Exp}) + ({inZone} AND exp = {guild.Exp} AND id <= {guild.Id})"
        );
    }

    private static List<Guild> Best(Actor actor, FormattableString which) =>
        actor.Store.Rows(
            $"SELECT {Guild.Columns} FROM guilds g WHERE {which} ORDER BY exp DESC, id LIMIT {RowsShown}",
            Guild.Read
        );
}
