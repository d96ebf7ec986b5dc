using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Rankings: who is first, and where a player stands.</summary>
internal static class Boards
{
    public static Reply Read(Call call)
    {
        string asked = call["rankName"];
        var (board, isEverywhere) = BoardRules.Find(asked, call.Today);
        int any = isEverywhere ? 1 : 0,
            way = BoardRules.IsLeastBest(board) ? 1 : -1;
        // Where all zones meet, the likes give way to the zone's number.
        var lastWord = isEverywhere
            ? (FormattableString)$"s.zone"
            : $"CAST((SELECT count(*) FROM likes WHERE target = p.id AND board = {asked}) AS TEXT)";
        var reply = new Reply
        {
            ["rank"] = Rows.OfRanking(
                call,
                $"s.value, s.value2, {lastWord}",
                $"""
                FROM scores s JOIN players p ON p.id = s.player JOIN players me ON me.id = {call.Player}
                WHERE s.board = {board} AND ({any} = 1 OR s.zone = me.zone)
                ORDER BY {way} * s.value, {way} * s.value2, s.made LIMIT {call.Length("length")}
                """
            ),
            ["myRankNo"] = MyPlace(call, board, any, way),
        };
        if (BoardRules.LastOf(asked, call.Today) is { } last)
            reply["lastMyRankNo"] = MyPlace(call, last, any, way);
        Visits.Tell(call, reply);
        return reply;
    }

    /// <summary>False for a player who isn't in the ranking.</summary>
    private static object MyPlace(Call call, string board, int any, int way)
    {
        long place = call.Store.Number(
            $"""
            SELECT count(*) FROM scores mine JOIN scores s ON s.board = mine.board AND ({any} = 1 OR s.zone = mine.zone)
            WHERE mine.board = {board} AND mine.player = {call.Player} AND (s.player = mine.player
                OR {way} * s.value < {way} * mine.value
                OR s.value = mine.value AND {way} * s.value2 < {way} * mine.value2
                OR s.value = mine.value AND s.value2 = mine.value2 AND s.made < mine.made)
            """
        );
        return place > 0 ? place : false;
    }

    /// <summary>One a day for each board.</summary>
    public static Reply Like(Call call)
    {
        call.Store.Run(
            $"""
            INSERT INTO likes(target, board, player, day) VALUES({call.Number("userid")}, {call[
                "itemName"
            ]}, {call.Player}, {call.Today})
            ON CONFLICT(target, board, player, day) DO NOTHING
            """
        );
        return Reply.Ok();
    }
}
