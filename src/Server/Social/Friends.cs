using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Friends, those who want to become one, and the gifts between them.</summary>
internal static class Friends
{
    private const int Most = 40,
        Shown = 20;

    public static Reply List(Call call) =>
        Found(
            call,
            $"""
            FROM friends f JOIN players p ON p.id = f.friend WHERE f.player = {call.Player} ORDER BY p.seen DESC LIMIT {call.Length(
                "rankCount"
            )}
            """
        );

    public static Reply Asking(Call call) =>
        Found(
            call,
            $"""
            FROM friend_requests r JOIN players p ON p.id = r.asked_by WHERE r.player = {call.Player} ORDER BY p.id LIMIT {call.Length(
                "rankCount"
            )}
            """
        );

    public static Reply Search(Call call) => Found(call, $"FROM players p WHERE p.id = {call.Number("userid")}");

    private static Reply Found(Call call, FormattableString source) =>
        new() { ["list"] = Rows.OfFriends(call, source) };

    public static Reply Ask(Call call)
    {
        long other = call.Number("userid");
        if (other == call.Player || IsFull(call, other))
            return Reply.Ok(false);
        call.Store.Run(
            $"""
            INSERT INTO friend_requests(player, asked_by) SELECT id, {call.Player} FROM players WHERE id = {other}
            AND NOT EXISTS (SELECT 1 FROM friends WHERE player = {other} AND friend = {call.Player}) ON CONFLICT(player, asked_by) DO NOTHING
            """
        );
        return Reply.Ok();
    }

    public static Reply Accept(Call call)
    {
        long other = call.Number("userid");
        if (IsFull(call, call.Player) || IsFull(call, other))
            return Reply.Ok(false);
        if (!Answered(call, other))
            return Reply.Ok(false);
        Befriend(call, call.Player, other);
        Befriend(call, other, call.Player);
        return Reply.Ok();
    }

    public static Reply Refuse(Call call) => Reply.Ok(Answered(call, call.Number("userid")));

    public static Reply Part(Call call)
    {
        long other = call.Number("userid");
        call.Store.Run(
            $"DELETE FROM friends WHERE player = {call.Player} AND friend = {other} OR player = {other} AND friend = {call.Player}"
        );
        return Reply.Ok();
    }

    private static bool IsFull(Call call, long player) =>
        call.Store.Number($"SELECT count(*) FROM friends WHERE player = {player}") >= Most;

    private static bool Answered(Call call, long other) =>
        call.Store.Run($"DELETE FROM friend_requests WHERE player = {call.Player} AND asked_by = {other}") > 0;

    private static void Befriend(Call call, long player, long friend) =>
        call.Store.Run(
            $"INSERT INTO friends(player, friend) VALUES({player}, {friend}) ON CONFLICT(player, friend) DO NOTHING"
        );

    // ---- gifts: one a day to each friend

    public static Reply Give(Call call) => Give(call, call.Number("userid"));

    public static Reply GiveAll(Call call) => Give(call, null);

    private static Reply Give(Call call, long? only)
    {
        call.Store.Run($"DELETE FROM friend_gifts WHERE told = 1 AND day < {call.Today}");
        call.Store.Run(
            $"""
            INSERT INTO friend_gifts(player, giver, day, told) SELECT friend, player, {call.Today}, 0 FROM friends
            WHERE player = {call.Player} AND (friend = {only ?? 0} OR {(
                only == null ? 1 : 0
            )} = 1) ON CONFLICT(player, giver, day) DO NOTHING
            """
        );
        return Reply.Ok();
    }

    /// <summary>Those whose gifts the player hasn't heard of yet.</summary>
    public static List<object> Givers(Call call)
    {
        var givers = Rows.OfFriends(
            call,
            $"FROM friend_gifts g JOIN players p ON p.id = g.giver WHERE g.player = {call.Player} AND g.told = 0"
        );
        if (givers.Count > 0)
            call.Store.Run($"UPDATE friend_gifts SET told = 1 WHERE player = {call.Player}");
        return givers;
    }

    // ---- players to meet

    public static Reply Near(Call call) => Around(call, $"1 = 1");

    public static Reply Recommended(Call call) =>
        Around(call, $"NOT EXISTS (SELECT 1 FROM friends f WHERE f.player = me.id AND f.friend = p.id)");

    /// <summary>Players of the zone whose level is closest.</summary>
    private static Reply Around(Call call, FormattableString condition) =>
        new()
        {
            ["rank"] = Rows.OfRanking(
                call,
                $"p.level, p.level, '0'",
                $"""
                FROM players p JOIN players me ON me.id = {call.Player} WHERE p.zone = me.zone AND p.id <> me.id AND {condition}
                ORDER BY abs(p.level - me.level), p.seen DESC LIMIT {Shown}
                """
            ),
        };
}
