/*
 * Keeps two tables for each hunt: every player's score in guild_hunters, and every guild's total
 * in guild_hunts. SetScore writes the player's row and then works out the total from all rows of
 * that guild, while it holds the guild's lock. Ranking and PlaceOf read the totals, and
 * MembersRanking reads the players' rows.
 */
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Guilds;

/// <summary>The ranking of all zones' guilds in a hunt, which is a contest of two days.</summary>
internal static class GuildHunts
{
    /// <summary>
    /// Counts a player's score for the guild in which the player first reported a score during the hunt.
    /// </summary>
    public static void SetScore(Actor hunter, long hunt, long score)
    {
        // A player without a guild hunts for nobody, so the score is dropped without a refusal.
        if (Guild.TryLockOwn(hunter) is not { } guild)
            return;
        // A new score replaces the old one. If the player has changed guilds since the first
        // report, the condition on the update fails, no row changes and counted is 0. The old
        // guild keeps the score it had, and the new one gets nothing.
        int counted = hunter.Store.Run(
            $"""
            INSERT INTO guild_hunters(hunt, player, guild, score) VALUES({hunt}, {hunter.Player}, {guild.Id}, {Rows.ClampedToInt(
                score
            )})
            ON CONFLICT(hunt, player) DO UPDATE SET score = excluded.score WHERE guild_hunters.guild = excluded.guild
            """
        );
        // The total is summed afresh rather than raised by a difference, so reporting the same
        // score twice does no harm. Without the lock, two members reporting at once could each
        // miss the other's score.
        if (counted == 1)
            hunter.Store.Run(
                $"""
                INSERT INTO guild_hunts(guild, hunt, score)
                SELECT {guild.Id}, {hunt}, sum(score) FROM guild_hunters WHERE guild = {guild.Id} AND hunt = {hunt}
                ON CONFLICT(guild, hunt) DO UPDATE SET score = excluded.score
                """
            );
    }

    public static Reply Ranking(Call call)
    {
        // The hunt's number is the last part of the name: "guild_hunting_rank_12" asks for hunt
        // 12.
        if (
            call["rank_name"].Split('_') is not ["guild", "hunting", "rank", var number]
            || !int.TryParse(number, out int hunt)
        )
            throw Refusal.OutOfRange("rank_name");
        // Goes up by one with each row read, so it is right only as long as the query sorts the
        // rows.
        int place = 0;
        return new()
        {
            ["rank"] = call.Store.Rows(
                $"""
                SELECT {Guild.Columns}, h.score FROM guild_hunts h JOIN guilds g ON g.id = h.guild
                WHERE h.hunt = {hunt} ORDER BY h.score DESC, h.guild LIMIT {GuildLists.RowsShown}
                """,
                row => new Reply(Guild.Read(row).Row())
                {
                    ["rankNum"] = ++place,
                    ["rankValue"] = Rows.ClampedToInt(row.GetInt64(Guild.ColumnCount)),
                }
            ),
            ["myRankNo"] = Boards.PlaceOrFalse(PlaceOf(call, Guild.IdOf(call), hunt)),
        };
    }

    /// <summary>0 when no member of the guild has hunted.</summary>
    public static long PlaceOf(Actor actor, long guild, long hunt)
    {
        // Ends in an open WHERE, to which both uses below add their conditions.
        FormattableString rivals = $"SELECT count(*) FROM guild_hunts WHERE hunt = {hunt}";
        // Has to follow the same order as Ranking, where the lower guild id wins a tie. If guild 3
        // has 90 points and guilds 5 and 8 have 70 each, guild 8 has one guild above it and two at
        // its score up to its own id, which makes place 3.
        return actor.Store.Number(
            $"""
            SELECT ({rivals} AND score > own.score) + ({rivals} AND score = own.score AND guild <= own.guild)
            FROM guild_hunts own WHERE own.guild = {guild} AND own.hunt = {hunt}
            """
        );
    }

    /// <summary>Returns the ranking of one guild's hunters; null when <paramref name="board"/> names another ranking.</summary>
    public static Reply? MembersRanking(Call call, string board, long length)
    {
        if (board.Split('_') is not ["guild", "user", "hunting", "rank", var huntNumber, var guildNumber])
            return null;
        if (!int.TryParse(huntNumber, out int hunt) || !long.TryParse(guildNumber, out long guild))
            throw Refusal.OutOfRange("rankName");
        // Shared by both queries, so that the places agree with the list. It ends with the order,
        // so a LIMIT can follow.
        FormattableString hunters =
            $"FROM guild_hunters h JOIN players p ON p.id = h.player WHERE h.guild = {guild} AND h.hunt = {hunt} AND {Barring.IsFree} ORDER BY h.score DESC, h.player";
        // Read without a limit, so that players below the end of the shown list still learn their
        // place. A player who isn't in it gets index -1 and so place 0.
        var order = call.Store.Rows($"SELECT p.id {hunters}", row => row.GetInt64(0));
        return new()
        {
            // value, second value (which this list doesn't show), likes
            ["rank"] = Rows.OfRanking(call, $"h.score, h.score, '0'", $"{hunters} LIMIT {length}"),
            ["myRankNo"] = Boards.PlaceOrFalse(order.IndexOf(call.Player) + 1),
        };
    }
}
