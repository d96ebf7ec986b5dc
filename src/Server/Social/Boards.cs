using EmberWilds.Server.Calls;
using EmberWilds.Server.Guilds;

namespace EmberWilds.Server.Social;

/// <summary>Rankings: who is first, and where a player stands.</summary>
internal static class Boards
{
    public static Reply Read(Call call)
    {
        string asked = call["rankName"];
        long length = call.Length("length");
        var reply = GuildHunts.MembersRanking(call, asked, length) ?? OfPlayers(call, asked, length);
        Visits.Tell(call, reply);
        return reply;
    }

    private static Reply OfPlayers(Call call, string asked, long length)
    {
        var (board, isEverywhere) = BoardRules.Find(asked, call.Today);
        var ranking = new Ranking(call, board, isEverywhere);
        // Where all zones meet, the likes give way to the zone's number.
        var lastWord = isEverywhere
            ? (FormattableString)$"p.zone"
            : $"CAST(coalesce((SELECT likes FROM like_counts WHERE target = p.id AND board = {asked}), 0) AS TEXT)";
        var reply = new Reply
        {
            ["rank"] = Rows.OfRanking(
                call,
                $"s.value, s.value2, {lastWord}",
                $"FROM ({ranking.Best(length)}) s JOIN players p ON p.id = s.player ORDER BY s.sort, s.sort2, s.made, s.player"
            ),
            ["myRankNo"] = Shown(ranking.OwnPlace()),
        };
        if (BoardRules.LastOf(asked, call.Today) is { } last)
            reply["lastMyRankNo"] = Shown(new Ranking(call, last, isEverywhere).OwnPlace());
        return reply;
    }

    /// <summary>The game expects false for one who has no place.</summary>
    public static object Shown(long place) => place > 0 ? place : false;

    public static Reply Like(Call call)
    {
        Like(call, call.Id("userid"), call["itemName"]);
        return Reply.Ok();
    }

    /// <summary>One a day for each board.</summary>
    public static void Like(Actor actor, long target, string board)
    {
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
