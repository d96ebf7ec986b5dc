/*
 * Keeps friendships, friend requests and daily gifts in the store, and answers the game's calls
 * about them. A friendship is two rows, one in each direction, which Accept writes and
 * EndFriendship deletes together. A request is one row for the asked player and the asker; its
 * refused is 0 while it is open and holds the time of the refusal afterwards. Where a method has
 * two forms, the one with a Call reads the other player's id from it and hands the work to the
 * form with an Actor.
 */
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

internal static class Friends
{
    private const int Most = 40,
        Shown = 20,
        MostGiftsTold = 100;

    public static Reply List(Call call)
    {
        long length = call.RowLimit("rankCount");
        // The game asks for a random order when the player looks for a partner
        FormattableString order = call.IsYes("random") ? (FormattableString)$"random()" : $"p.seen DESC";
        return Found(
            call,
            $"FROM friends f JOIN players p ON p.id = f.friend WHERE f.player = {call.Player} AND {Barring.IsFree} ORDER BY {order} LIMIT {length}"
        );
    }

    public static Reply Asking(Call call)
    {
        long length = call.RowLimit("rankCount");
        // The asker's id settles ties in time, so the order stays the same from call to call.
        return Found(
            call,
            $"""
            FROM friend_requests r JOIN players p ON p.id = r.asked_by
            WHERE r.player = {call.Player} AND r.refused = 0 AND {Barring.IsFree} ORDER BY r.made DESC, r.asked_by LIMIT {length}
            """
        );
    }

    /// <summary>
    /// Uses the same conditions as Asking, so that the number agrees with that list until the list
    /// reaches its length limit.
    /// </summary>
    public static void Tell(Call call, Reply notice) =>
        notice["friends_asking"] = call.Store.Number(
            $"SELECT count(*) FROM friend_requests r JOIN players p ON p.id = r.asked_by WHERE r.player = {call.Player} AND r.refused = 0 AND {Barring.IsFree}"
        );

    /// <summary>
    /// The list is empty when the id is unknown or the player isn't free.
    /// </summary>
    public static Reply Search(Call call) =>
        Found(call, $"FROM players p WHERE p.id = {call.Id("userid")} AND {Barring.IsFree}");

    private static Reply Found(Call call, FormattableString source) =>
        new() { ["list"] = Rows.OfFriends(call, source) };

    public static Reply Ask(Call call) => Reply.Ok(Ask(call, call.Id("userid")));

    /// <summary>
    /// False when the other player has no room for another friend, or is the actor himself. Whom the other one has refused
    /// can ask again only after a day, and isn't told so.
    /// </summary>
    public static bool Ask(Actor actor, long other)
    {
        // Only the other player's room matters here; the actor's own is counted when the request
        // is accepted.
        if (other == actor.Player || IsFull(actor, other))
            return false;
        // Selecting from players means that an unknown id inserts nothing. An open request keeps
        // its time when it is repeated. One refused at time t is opened again from t + OneDay on,
        // and until then the row stays as it is.
        actor.Store.Run(
            $"""
            INSERT INTO friend_requests(player, asked_by, made) SELECT id, {actor.Player}, {actor.Now} FROM players WHERE id = {other}
            AND NOT EXISTS (SELECT 1 FROM friends WHERE player = {other} AND friend = {actor.Player})
            ON CONFLICT(player, asked_by) DO UPDATE SET made = excluded.made, refused = 0
            WHERE friend_requests.refused > 0 AND friend_requests.refused <= {actor.Now
                - Calendar.OneDay}
            """
        );
        // Also true when no row was written, be it for an unknown id, an existing friendship or a
        // recent refusal.
        return true;
    }

    public static Reply Accept(Call call) => Reply.Ok(Accept(call, call.Id("userid")));

    /// <summary>
    /// Also true when the two are friends already. False when the other player hasn't asked, or when one of the two has
    /// no room.
    /// </summary>
    public static bool Accept(Actor actor, long other)
    {
        // The smaller id is locked first whoever calls: players 3 and 7 who accept each other at
        // once both begin with 3, so neither holds a lock that the other waits for. The locks come
        // before the counts, or two acceptances at once could both see 39 friends and end with 41.
        actor.Store.Lock($"friends of {Math.Min(actor.Player, other)}");
        actor.Store.Lock($"friends of {Math.Max(actor.Player, other)}");
        if (actor.Store.Any($"SELECT 1 FROM friends WHERE player = {actor.Player} AND friend = {other}"))
            return true;
        // Answered has to come last because it deletes the request. When either player is full,
        // the request stays open for a later try.
        if (IsFull(actor, actor.Player) || IsFull(actor, other) || !Answered(actor, other))
            return false;
        Befriend(actor, actor.Player, other);
        Befriend(actor, other, actor.Player);
        return true;
    }

    /// <summary>
    /// The row is kept, since Ask needs the time of the refusal. False when there was no open
    /// request.
    /// </summary>
    public static Reply Refuse(Call call) =>
        Reply.Ok(
            call.Store.Run(
                $"UPDATE friend_requests SET refused = {call.Now} WHERE player = {call.Player} AND asked_by = {call.Id(
                    "userid"
                )} AND refused = 0"
            ) > 0
        );

    public static Reply EndFriendship(Call call)
    {
        long other = call.Id("userid");
        // AND binds more tightly than OR, so this deletes both directions of this one friendship.
        call.Store.Run(
            $"DELETE FROM friends WHERE player = {call.Player} AND friend = {other} OR player = {other} AND friend = {call.Player}"
        );
        return Reply.Ok();
    }

    /// <summary>
    /// Friends who aren't free count as well, although List hides them.
    /// </summary>
    private static bool IsFull(Actor actor, long player) =>
        actor.Store.Number($"SELECT count(*) FROM friends WHERE player = {player}") >= Most;

    /// <summary>
    /// Tests and removes in one statement; a refused request doesn't match, so it can't be accepted
    /// later.
    /// </summary>
    private static bool Answered(Actor actor, long other) =>
        actor.Store.Run(
            $"DELETE FROM friend_requests WHERE player = {actor.Player} AND asked_by = {other} AND refused = 0"
        ) > 0;

    private static void Befriend(Actor actor, long player, long friend)
    {
        // Accept calls this for both directions, so if the two have asked each other, neither
        // request is left over.
        actor.Store.Run($"DELETE FROM friend_requests WHERE player = {player} AND asked_by = {friend}");
        actor.Store.Run(
            $"INSERT INTO friends(player, friend) VALUES({player}, {friend}) ON CONFLICT(player, friend) DO NOTHING"
        );
    }

    public static Reply Give(Call call) => Give(call, $"friend = {call.Id("userid")}");

    public static Reply GiveToAll(Actor giver) => Give(giver, $"1 = 1");

    private static Reply Give(Actor giver, FormattableString whom)
    {
        // The friend's row is read from the giver's side: its friend becomes the receiver and its
        // player the giver. Someone who is no friend yields no row, and a second gift on the same
        // day changes nothing, yet the reply is the same.
        giver.Store.Run(
            $"""
            INSERT INTO friend_gifts(player, giver, day, told) SELECT friend, player, {giver.Today}, 0 FROM friends
            WHERE player = {giver.Player} AND {whom} ON CONFLICT(player, giver, day) DO NOTHING
            """
        );
        return Reply.Ok();
    }

    public static List<object> Givers(Call call)
    {
        // Marking and reading in one statement keeps a gift from being told twice.
        var givers = call.Store.Rows(
            $"UPDATE friend_gifts SET told = 1 WHERE player = {call.Player} AND told = 0 RETURNING giver",
            row => row.GetInt64(0)
        );
        // Told gifts of today stay, because their rows are what stops Give from adding another one
        // today.
        if (givers.Count > 0)
            call.Store.Run(
                $"DELETE FROM friend_gifts WHERE player = {call.Player} AND told = 1 AND day < {call.Today}"
            );
        // One query for each gift keeps a giver twice in the list when gifts of two days were
        // waiting.
        return
        [
            .. givers
                .Take(MostGiftsTold)
                .SelectMany(giver => Rows.OfFriends(call, $"FROM players p WHERE p.id = {giver}")),
        ];
    }

    public static Reply Near(Call call) => Around(call, $"1 = 1");

    public static Reply Recommended(Call call) =>
        Around(call, $"id NOT IN (SELECT friend FROM friends WHERE player = {call.Player})");

    /// <summary>
    /// Suggests players of the same zone whose levels are closest to the caller's.
    /// </summary>
    private static Reply Around(Call call, FormattableString condition)
    {
        long level = call.Store.Number($"SELECT level FROM players WHERE id = {call.Player}");
        FormattableString others =
            $"SELECT id FROM players p WHERE zone = {call.Zone} AND id <> {call.Player} AND {condition} AND {Barring.IsFree}";
        // The side must end with its ORDER BY, since the text after it adds a second sort key.
        List<long> Nearest(FormattableString side) =>
            call.Store.Rows($"{others} AND {side}, seen DESC LIMIT {Shown}", row => row.GetInt64(0));

        // Takes up to 20 from each side, as the closest 20 may all be on one side. The last query
        // then picks 20 of these 40 by distance: for level 50, a player of 51 comes before one of
        // 47.
        long[] near =
        [
            .. Nearest($"level >= {level} ORDER BY level"),
            .. Nearest($"level < {level} ORDER BY level DESC"),
        ];
        return new()
        {
            ["rank"] = Rows.OfRanking(
                call,
                // both values of the row are the level, and there are no likes
                $"p.level, p.level, '0'",
                $"FROM players p WHERE p.id IN ({near}) ORDER BY abs(p.level - {level}), p.seen DESC LIMIT {Shown}"
            ),
        };
    }
}
