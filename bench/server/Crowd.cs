/*
 * Writes a populated zone straight into the server's database, without going through requests.
 * Fill first makes a temporary table with one row for each player, and the other methods derive
 * their rows from its n, luck and guild in bulk. All of that happens in one Work call, because a
 * temporary table exists only on its own connection. The boards' place marks are counted
 * afterwards, from the finished scores.
 */
using EmberWilds.Server;
using EmberWilds.Server.Social;
using EmberWilds.Server.Store;

namespace Bench;

/// <summary>Fills a zone with players who have done everything.</summary>
internal static class Crowd
{
    private const int GuildSize = 30,
        Friends = 3;

    private const int GuildExp = 520_000;

    /// <summary>
    /// Bulk for each profile: 1000 players add about 800 KB.
    /// </summary>
    private static readonly string Gear = new('7', 800);

    /// <summary>
    /// Needs at least guilds * 30 players, or the guilds would have fewer members than their rows
    /// say.
    /// </summary>
    public static async Task Fill(BenchServer server, int players, int guilds)
    {
        using var database = new Database(server.File);
        // Taken from the bench's clock and not the system's, so that the rows have the right age
        // for the server.
        long now = server.GetUtcNow().ToUnixTimeSeconds();
        await database.Work(store =>
        {
            // Luck spreads values without randomness: 7919 and the prime 100003 share no factor,
            // so it differs for the first 100,002 players. Player 1 gets 7920, player 13 gets 1 +
            // 102947 % 100003 = 2945. Guilds are dealt in turn, so with 10 guilds players 1 and 11
            // share guild 1. One row comes out even if players is 0.
            store.Run(
                $"""
                CREATE TEMP TABLE crowd AS WITH RECURSIVE c(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM c WHERE n < {players})
                SELECT n, 1 + n * 7919 % 100003 AS luck, 1 + (n - 1) % {guilds} AS guild FROM c
                """
            );
            AddPlayers(store, players, now);
            AddScores(store, server, now);
            AddGuilds(store, guilds, now);
        });
        // Goes through the same list as AddScores, so a new board needs adding only in Boards.
        foreach (string board in Boards(server))
            await PlaceMarks.Count(database, board, now);
    }

    /// <summary>
    /// Gives each player n the account 1000000 + n, which accounts, logins and players must agree
    /// on.
    /// </summary>
    private static void AddPlayers(Session store, int players, long now)
    {
        // Less luck, which is at most 100003 s, players were last seen between 6 and about 7.2
        // days ago.
        long lastWeek = now - 6 * Calendar.OneDay;
        store.Run(
            $"INSERT INTO accounts(id, name, secret, registered) SELECT 1000000 + n, 'crowd' || n, '', 0 FROM crowd"
        );
        store.Run(
            $"INSERT INTO logins(token, account, player, made) SELECT 'token' || n, 1000000 + n, n, {now} - luck FROM crowd"
        );
        store.Run(
            $"""
            INSERT INTO players(id, account, zone, name, level, registered, seen, downloads, downloads_week, heard)
            SELECT n, 1000000 + n, '1', 'P' || n, 1 + luck % 80, 0, {lastWeek} - luck, 0, 0, 0 FROM crowd
            """
        );
        foreach (
            var (column, value) in new[]
            {
                ("item_about_list_2", Gear),
                ("nameFlag", "0,1"),
                ("playerStep", "7"),
            }
        )
            store.Run($"INSERT INTO profile(player, name, value) SELECT n, {column}, {value} FROM crowd");
        // Friends are the players 2, 3 and 4 places further on, wrapping round at the end: of 100,
        // player 99 has 1, 2 and 3. With more than four players nobody befriends himself.
        for (int step = 1; step <= Friends; step++)
            store.Run(
                $"INSERT INTO friends(player, friend) SELECT n, 1 + (n + {step}) % {players} FROM crowd"
            );
        // The asker is ten places further on, so with more than ten players he is neither the
        // player himself nor one of his friends.
        store.Run(
            $"INSERT INTO friend_requests(player, asked_by) SELECT n, 1 + (n + 9) % {players} FROM crowd"
        );
        store.Run(
            $"INSERT INTO saves(player, by_hand, level, name, made, pack) SELECT n, 0, '30', '', {now}, 'pack' FROM crowd"
        );
        // State 2: paid for and delivered
        store.Run(
            $"""
            INSERT INTO orders(id, player, product, amount, func, sub_func, state, made)
            SELECT 'A', n, '', 6, '', '', 2, {now} FROM crowd
            """
        );
        // The text: the gold before, the change, the gold afterwards, and the reason
        store.Run(
            $"INSERT INTO log_lines(id, player, kind, text, made) SELECT -n, n, 'gold', '500_-20_480_S', {now} FROM crowd"
        );
        // The message: kind, player, name, no item, no record, and the difficulty
        store.Run(
            $"""
            INSERT INTO notices(id, zone, player, kind, message, made)
            SELECT n, '1', n, 3, '3|' || n || '|P|0|0|2', {now} FROM crowd
            """
        );
        // The negative id gives each row its own without using up a positive one. Player 1 is
        // everybody's visitor.
        store.Run(
            $"INSERT INTO visits(id, target, kind, player, name) SELECT -n, n, 'visit', 1, 'P1' FROM crowd"
        );
        store.Run(
            $"INSERT INTO supply_signups(player, zone, made) SELECT n, '1', {now} - luck % 3600 FROM crowd"
        );
        // The notices above took the ids from 1 to players by hand, so the counter has to be moved
        // past them.
        store.NextNumber("notice", first: players);
    }

    /// <summary>
    /// Needs a started server, since the last name contains the event's id.
    /// </summary>
    private static string[] Boards(BenchServer server) =>
        [
            "power_rank_1",
            "power_rank",
            $"hunting_rank_{BenchServer.HuntNumber - 1}",
            $"hunting_rank_{BenchServer.HuntNumber}",
            server.EventBoard,
        ];

    /// <summary>
    /// Puts each player on each board. The sort column is the negated value, so ascending order
    /// puts the best first; change both together. Whole-number division forms the hunting parties:
    /// players 1 to 9 get -1, 10 to 19 get -2.
    /// </summary>
    private static void AddScores(Session store, BenchServer server, long now)
    {
        foreach (string board in Boards(server))
            store.Run(
                $"""
                INSERT INTO scores(board, player, zone, value, value2, made, sort, sort2)
                SELECT {board}, n, '1', 100 + luck, 0, {now}, -100 - luck, 0 FROM crowd
                """
            );
        store.Run($"INSERT INTO like_counts(target, board, likes) SELECT n, 'power_rank_1', 3 FROM crowd");
        // The parties' numbers are below 0, so that no other party has the same
        store.Run(
            $"INSERT INTO hunt_seats(hunt, player, party) SELECT {BenchServer.HuntNumber}, n, -1 - n / 10 FROM crowd"
        );
    }

    private static void AddGuilds(Session store, int guilds, long now)
    {
        // Player n leads guild n, as the first players are dealt one to each guild. These are
        // FormattableStrings because they belong in the statement as SQL, whereas plain strings
        // such as a board's name stand there without quotes, as values.
        FormattableString leaders = $"crowd WHERE n <= {guilds}",
            members = $"crowd WHERE n <= {guilds * GuildSize}";
        long today = Calendar.Day(now);
        store.Run(
            $"INSERT INTO guilds(id, zone, name, leader, exp, members) SELECT n, '1', 'Guild' || n, n, {GuildExp} + luck, {GuildSize} FROM {leaders}"
        );
        store.Run(
            $"""
            INSERT INTO guild_members(player, guild, joined, contribution, bosses_told)
            SELECT n, guild, 0, luck, 0 FROM {members}
            """
        );
        store.Run(
            $"""
            INSERT INTO guild_deeds(guild, kind, line, player, detail, exp, contribution)
            SELECT guild, 'signing', n, n, '1', 100, 50 FROM {members}
            """
        );
        store.Run(
            $"""
            INSERT INTO guild_hunters(hunt, player, guild, score)
            SELECT {BenchServer.HuntNumber}, n, guild, luck FROM {members}
            """
        );
        store.Run(
            $"""
            INSERT INTO vein_deeds(guild, day, line, kind, player, guild_name, buff, amount, made)
            SELECT guild, {today}, n, 0, n, '', 0, 102, {now} FROM {members}
            """
        );
        // The boss flees at the present second, so its time is up as soon as the clock moves on.
        store.Run(
            $"INSERT INTO bosses(id, guild, kind, health, finder, flees) SELECT -n, n, 1, 1, n, {now} FROM {leaders}"
        );
        store.Run(
            $"INSERT INTO vein_ore(guild, zone, day, ore) SELECT n, '1', {today}, 3000 + luck FROM {leaders}"
        );
        store.Run(
            $"INSERT INTO guild_hunts(guild, hunt, score) SELECT n, {BenchServer.HuntNumber}, 3000 + luck FROM {leaders}"
        );
    }
}
