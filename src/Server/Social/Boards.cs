using EmberWilds.Server.Calls;
using EmberWilds.Server.Events;
using EmberWilds.Server.Guilds;

namespace EmberWilds.Server.Social;

/// <summary>Answers requests for rankings.</summary>
internal static class Boards
{
    /// <summary>The hall of champions shows the first places of the power ranking, but has likes of its own.</summary>
    private const string LikesOfHall = "peak_power_rank";

    public static Reply Read(Call call) => Read(call, likedAs: call["rankName"]);

    public static Reply ReadHall(Call call) => Read(call, LikesOfHall);

    private static Reply Read(Call call, string likedAs)
    {
        string asked = call["rankName"];
        long length = call.RowLimit("length");
        var reply =
            GuildHunts.MembersRanking(call, asked, length)
            ?? Hunts.GroupRanking(call, asked, length)
            ?? OfPlayers(call, asked, likedAs, length);
        Visits.AddNewVisitors(call, reply); // this also deletes them from the store
        return reply;
    }

    private static Reply OfPlayers(Call call, string asked, string likedAs, long length)
    {
        var (board, isEverywhere) = BoardRules.Find(asked, call.Today);
        var ranking = new Ranking(call, board, isEverywhere);
        // When the ranking has all zones, each row has the number of its zone in place of the likes.
        var lastWord = isEverywhere
            ? (FormattableString)$"p.zone"
            : $"CAST(coalesce((SELECT likes FROM like_counts WHERE target = p.id AND board = {likedAs}), 0) AS TEXT)";
        var reply = new Reply
        {
            ["rank"] = Rows.OfRanking(
                call,
                $"s.value, s.value2, {lastWord}",
                $"FROM ({ranking.Best(length)}) s JOIN players p ON p.id = s.player ORDER BY s.sort, s.sort2, s.made, s.player"
            ),
            ["myRankNo"] = PlaceOrFalse(ranking.OwnPlace()),
        };
        if (BoardRules.LastOf(asked, call.Today) is { } last)
            reply["lastMyRankNo"] = PlaceOrFalse(new Ranking(call, last, isEverywhere).OwnPlace());
        return reply;
    }

    /// <summary>The game expects false for a player without a place.</summary>
    public static object PlaceOrFalse(long place) => place > 0 ? place : false;

    public static Reply Like(Call call)
    {
        Like(call, call.Id("userid"), call["itemName"]);
        return Reply.Ok();
    }

    /// <summary>A like counts once a day on each board.</summary>
    public static void Like(Actor actor, long target, string board)
    {
        actor.Store.Run(
            $"DELETE FROM likes WHERE target = {target} AND board = {board} AND player = {actor.Player} AND day < {actor.Today}"
        );
        int liked = actor.Store.Run(
            $"""
            INSERT INTO likes(target, board, player, day) SELECT id, {board}, {actor.Player}, {actor.Today} FROM players WHERE id = {target}
            ON CONFLICT(target, board, player, day) DO NOTHING
            """
        );
        if (liked == 1)
            actor.Store.Run(
                $"""
                INSERT INTO like_counts(target, board, likes) VALUES({target}, {board}, 1)
                ON CONFLICT(target, board) DO UPDATE SET likes = like_counts.likes + 1
                """
            );
    }
}
