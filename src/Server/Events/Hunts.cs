using EmberWilds.Server.Calls;
using EmberWilds.Server.Guilds;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Events;

/// <summary>Tells a hunter's place among all players, his place in a group of ten, and his guild's place.</summary>
internal static class Hunts
{
    /// <summary>How the rankings' names begin.</summary>
    public const string Board = "hunting_rank_";

    private const int GroupSize = 10,
        LevelsAlike = 10,
        MostGroupsOfLikeLevel = 1_000_000;
    private const string RestDay = "2";

    public static string[] DayBoards(long hunt) => [$"{Board}{hunt}_1", $"{Board}{hunt}_2"];

    /// <summary>
    /// The places are those in the last finished hunt (0 for none), and the group is the one in the running hunt.
    /// </summary>
    public static Reply Standing(Call call)
    {
        if (
            call["rank_name"].Split('_') is not ["hunting", "rank", var number]
            || !int.TryParse(number, out int named)
        )
            throw Refusal.OutOfRange("rank_name");
        long last = call["hunting_status"] == RestDay ? named : named - 1L,
            running = Contests.HuntOfToday(call);
        long guild = call.Store.Number(
            $"SELECT guild FROM guild_hunters WHERE hunt = {last} AND player = {call.Player}"
        );
        return new()
        {
            ["hunting"] = new
            {
                lastHuntingRankNo = $"{new Ranking(call, Board + last, isEverywhere: true).OwnPlace()}",
                lastGuildHuntingRankNo = $"{GuildHunts.PlaceOf(call, guild, last)}",
                lastGroupHuntingRankNo = $"{PlaceInGroup(call, last, GroupOf(call, last))}",
                group = $"{(running > 0 ? JoinGroup(call, running) : 0)}",
            },
        };
    }

    /// <summary>A hunter without a group gets the next free seat among hunters of similar levels.</summary>
    public static long JoinGroup(Actor hunter, long hunt)
    {
        if (GroupOf(hunter, hunt) is > 0 and var known)
            return known;
        long levels =
                hunter.Store.Number($"SELECT level FROM players WHERE id = {hunter.Player}") / LevelsAlike,
            seat = hunter.Store.NextNumber($"seat in hunt {hunt} at levels {levels}", first: 0),
            group = levels * MostGroupsOfLikeLevel + seat / GroupSize + 1;
        hunter.Store.Run(
            $"INSERT INTO hunt_seats(hunt, player, party) VALUES({hunt}, {hunter.Player}, {group})"
        );
        return group;
    }

    private static long GroupOf(Actor hunter, long hunt) =>
        hunter.Store.Number($"SELECT party FROM hunt_seats WHERE hunt = {hunt} AND player = {hunter.Player}");

    /// <summary>
    /// Returns the ranking of a hunters' group; null when <paramref name="board"/> names another ranking.
    /// </summary>
    public static Reply? GroupRanking(Call call, string board, long length)
    {
        if (board.Split('_') is not ["group", "hunting", "rank", var huntNumber, var groupNumber, var period])
            return null;
        if (!int.TryParse(huntNumber, out int hunt) || !long.TryParse(groupNumber, out long group))
            throw Refusal.OutOfRange("rankName");
        return new()
        {
            ["rank"] = Rows.OfRanking(
                call,
                $"s.value, {Power(period)}, p.zone",
                $"{Hunters(hunt, group)} LIMIT {length}"
            ),
            ["myRankNo"] = Boards.PlaceOrFalse(PlaceInGroup(call, hunt, group)),
        };
    }

    private static FormattableString Power(string period) =>
        $"coalesce((SELECT w.value FROM scores w WHERE w.board = {"power_rank_" + period} AND w.player = p.id), 0)";

    private static long PlaceInGroup(Actor hunter, long hunt, long group) =>
        hunter.Store.Rows($"SELECT p.id {Hunters(hunt, group)}", row => row.GetInt64(0)).IndexOf(hunter.Player)
        + 1;

    /// <summary>
    /// The hunters of a group, the best first. Without the "+ 0", SQLite would go through the whole ranking.
    /// </summary>
    private static FormattableString Hunters(long hunt, long group) =>
        $"""
            FROM hunt_seats h JOIN scores s ON s.board = {Board
                + hunt} AND s.player = h.player JOIN players p ON p.id = h.player
            WHERE h.hunt = {hunt} AND h.party = {group} ORDER BY s.sort + 0, s.made, s.player
            """;
}
