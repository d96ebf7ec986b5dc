using Microsoft.Data.Sqlite;

namespace EmberWilds.Server.Store;

/// <summary>The server's tables. Times are whole seconds since 1970, and ids that players see are numbers.</summary>
/// <remarks>
/// The tables are made and changed in steps, and each database runs every step once. So a changed step would never
/// reach the existing databases: add a new one instead.
/// </remarks>
internal static partial class Tables
{
    private static FormattableString[][] Steps =>
        [
            Players,
            Crowds,
            Guilds,
            Events,
            ChangedBoards,
            ToldGifts,
            LoginsOfAccounts,
            OreOfEachContest,
            LooksOfNames,
            KeptSaves,
            BarredPlayers,
            RefusedFriends,
        ];

    /// <summary>The rankings whose milestones (every 200th place) have to be counted anew.</summary>
    private static FormattableString[] ChangedBoards =>
        [
            $"CREATE TABLE changed_boards(board TEXT PRIMARY KEY, since BIGINT NOT NULL)",
            $"INSERT INTO changed_boards SELECT DISTINCT board, 0 FROM scores",
        ];

    /// <summary>
    /// The server's last message to each player about gifts. "telling" is the message's number, which the game sends back
    /// once it has read the message.
    /// </summary>
    private static FormattableString[] ToldGifts =>
        [$"CREATE TABLE told_gifts(player BIGINT PRIMARY KEY, telling BIGINT NOT NULL, gifts TEXT NOT NULL)"];

    private static FormattableString[] LoginsOfAccounts =>
        [$"CREATE INDEX logins_by_account ON logins(account)"];

    /// <summary>The ore of each contest.</summary>
    private static FormattableString[] OreOfEachContest =>
        [
            $"""
                CREATE TABLE contest_ore(guild BIGINT NOT NULL REFERENCES guilds ON DELETE CASCADE, zone TEXT NOT NULL, day BIGINT NOT NULL,
                    ore BIGINT NOT NULL, PRIMARY KEY(guild, day))
                """,
            $"INSERT INTO contest_ore SELECT guild, zone, day, ore FROM vein_ore",
            $"DROP TABLE vein_ore",
            $"ALTER TABLE contest_ore RENAME TO vein_ore",
            $"CREATE INDEX vein_ore_in_zone ON vein_ore(zone, day, ore DESC, guild)",
        ];

    /// <summary>
    /// Adds the looks of names (see <see cref="Players.NameLooks"/>), and removes columns that counted the day's new
    /// members.
    /// </summary>
    private static FormattableString[] LooksOfNames =>
        [
            $"ALTER TABLE players ADD COLUMN looks TEXT",
            $"CREATE INDEX players_by_looks ON players(looks, zone)",
            $"DROP INDEX players_by_name",
            $"ALTER TABLE guilds ADD COLUMN looks TEXT",
            $"CREATE INDEX guilds_by_looks ON guilds(looks, zone)",
            $"ALTER TABLE guilds DROP COLUMN joining_day",
            $"ALTER TABLE guilds DROP COLUMN joinings",
        ];

    /// <summary>
    /// Copies of saves that a machine has overwritten without having loaded them first. "sitting" is the mark that the
    /// latest session of play has left in the copy. When "sitting" is empty, the mark has to be read from the copy itself.
    /// </summary>
    private static FormattableString[] KeptSaves =>
        [
            $"ALTER TABLE saves ADD COLUMN sitting TEXT NOT NULL DEFAULT ''",
            $"""
                CREATE TABLE kept_saves(player BIGINT NOT NULL, by_hand BIGINT NOT NULL, made BIGINT NOT NULL, level BIGINT NOT NULL, name TEXT NOT NULL,
                    pack TEXT NOT NULL, PRIMARY KEY(player, made, by_hand))
                """,
        ];

    private static FormattableString[] BarredPlayers =>
        [$"CREATE TABLE barred_players(player BIGINT PRIMARY KEY)"];

    /// <summary>"refused" is when the player has refused the request; 0 while he hasn't.</summary>
    private static FormattableString[] RefusedFriends =>
        [
            $"ALTER TABLE friend_requests ADD COLUMN made BIGINT NOT NULL DEFAULT 0",
            $"ALTER TABLE friend_requests ADD COLUMN refused BIGINT NOT NULL DEFAULT 0",
        ];

    public static void Make(Session session)
    {
        session.Lock("tables");
        session.Run(Series);
        int taken = StepsTaken(session);
        if (taken > Steps.Length)
            throw new NewerDatabaseException();
        Take(session, Steps[taken..]);
    }

    private static FormattableString Series =>
        $"CREATE TABLE IF NOT EXISTS series(name TEXT PRIMARY KEY, last BIGINT NOT NULL)";

    private static int StepsTaken(Session session) =>
        (int)session.Number($"SELECT last FROM series WHERE name = 'step of the tables'");

    private static void Take(Session session, FormattableString[][] steps)
    {
        foreach (var step in steps)
        {
            foreach (var change in step)
                session.Run(change);
            session.NextNumber("step of the tables");
        }
    }

    /// <summary>
    /// Returns the name of a table, view, index or trigger that isn't as the server makes it; null when all are. In a
    /// manipulated file, a view, a trigger or a constraint could keep the server busy for ever.
    /// </summary>
    /// <param name="file">A SQLite file of which nothing has been read yet.</param>
    /// <exception cref="NewerDatabaseException"/>
    public static string? FindStrange(Session file)
    {
        var found = Parts(file);
        if (found.Find(part => part.Name == "series") is not { Name: not null } series)
            return file.Any($"SELECT 1 FROM sqlite_schema WHERE type = 'table'") ? null : "series";
        using var fresh = new SqliteConnection("Data Source=:memory:");
        fresh.Open();
        using var transaction = fresh.BeginTransaction();
        var made = new Session(transaction, known: null);
        made.Run(Series);
        if (!Parts(made).Contains(series))
            return series.Name;
        int taken = StepsTaken(file);
        if (taken > Steps.Length)
            throw new NewerDatabaseException();
        Take(made, Steps[..Math.Max(1, taken)]); // the first databases didn't count their steps
        var wanted = Parts(made);
        return found.Except(wanted).Concat(wanted.Except(found)).FirstOrDefault().Name;
    }

    /// <summary>
    /// Returns the names and the SQL of all parts of the file. The SQL is returned without spaces, since older versions
    /// of the server have spaced it differently.
    /// </summary>
    private static List<(string Name, string Text)> Parts(Session file) =>
        file.Rows(
            $"SELECT name, sql FROM sqlite_schema WHERE sql IS NOT NULL",
            row => (row.GetString(0), string.Concat(row.GetString(1).Where(sign => !char.IsWhiteSpace(sign))))
        );

    /// <summary>
    /// Databases of the first version have these tables already, but count no steps. So this step makes only what isn't
    /// there.
    /// </summary>
    private static FormattableString[] Players =>
        [
            $"CREATE TABLE IF NOT EXISTS zones(id TEXT PRIMARY KEY, opened BIGINT NOT NULL)",
            // Accounts and players: an account has one player in each zone. Only hashes of secrets are kept.
            $"CREATE TABLE IF NOT EXISTS accounts(id BIGINT PRIMARY KEY, name TEXT NOT NULL UNIQUE, secret TEXT NOT NULL, registered BIGINT NOT NULL)",
            $"CREATE TABLE IF NOT EXISTS logins(token TEXT PRIMARY KEY, account BIGINT NOT NULL, player BIGINT NOT NULL, made BIGINT NOT NULL)",
                // "downloads": how often the player may still fetch his save in "downloads_week"; "heard": the id of the last notice that he was sent
                $"""
                CREATE TABLE IF NOT EXISTS players(id BIGINT PRIMARY KEY, account BIGINT NOT NULL, zone TEXT NOT NULL, name TEXT NOT NULL, level BIGINT NOT NULL,
                    registered BIGINT NOT NULL, seen BIGINT NOT NULL, downloads BIGINT NOT NULL, downloads_week BIGINT NOT NULL, heard BIGINT NOT NULL,
                    UNIQUE(account, zone))
                """,
            $"CREATE INDEX IF NOT EXISTS players_by_name ON players(zone, name)",
            $"CREATE INDEX IF NOT EXISTS players_by_level ON players(zone, level)",
            $"CREATE TABLE IF NOT EXISTS profile(player BIGINT NOT NULL, name TEXT NOT NULL, value TEXT NOT NULL, PRIMARY KEY(player, name))",
                // "by_hand" is 1 for the copy that the player made himself, 0 for the automatic one; "pack" is the save itself
                $"""
                CREATE TABLE IF NOT EXISTS saves(player BIGINT NOT NULL, by_hand BIGINT NOT NULL, level TEXT NOT NULL, name TEXT NOT NULL, made BIGINT NOT NULL,
                    pack TEXT NOT NULL, PRIMARY KEY(player, by_hand))
                """,
                // "board" is the name of a ranking, and "value2" decides between equal values
                $"""
                CREATE TABLE IF NOT EXISTS scores(board TEXT NOT NULL, player BIGINT NOT NULL, zone TEXT NOT NULL, value BIGINT NOT NULL, value2 BIGINT NOT NULL,
                    made BIGINT NOT NULL, PRIMARY KEY(board, player))
                """,
            $"CREATE INDEX IF NOT EXISTS scores_by_value ON scores(board, value)",
            $"CREATE TABLE IF NOT EXISTS likes(target BIGINT NOT NULL, board TEXT NOT NULL, player BIGINT NOT NULL, day BIGINT NOT NULL, PRIMARY KEY(target, board, player, day))",
            $"CREATE TABLE IF NOT EXISTS friends(player BIGINT NOT NULL, friend BIGINT NOT NULL, PRIMARY KEY(player, friend))",
            $"CREATE TABLE IF NOT EXISTS friend_requests(player BIGINT NOT NULL, asked_by BIGINT NOT NULL, PRIMARY KEY(player, asked_by))",
            // "told" is 1 once the player has heard of the gift
            $"CREATE TABLE IF NOT EXISTS friend_gifts(player BIGINT NOT NULL, giver BIGINT NOT NULL, day BIGINT NOT NULL, told BIGINT NOT NULL, PRIMARY KEY(player, giver, day))",
            $"CREATE TABLE IF NOT EXISTS visits(id BIGINT PRIMARY KEY, target BIGINT NOT NULL, kind TEXT NOT NULL, player BIGINT NOT NULL, name TEXT NOT NULL)",
            $"CREATE INDEX IF NOT EXISTS visits_by_target ON visits(target)",
            // Lines in the ticker of a zone; "kind" is one of those that Notices names
            $"CREATE TABLE IF NOT EXISTS notices(id BIGINT PRIMARY KEY, zone TEXT NOT NULL, player BIGINT NOT NULL, kind BIGINT NOT NULL, message TEXT NOT NULL, made BIGINT NOT NULL)",
            // Each mail, code and order hands out its goods only once
            $"CREATE TABLE IF NOT EXISTS claimed_mails(player BIGINT NOT NULL, mail BIGINT NOT NULL, PRIMARY KEY(player, mail))",
            // Each player can use one code of each "kind"
            $"CREATE TABLE IF NOT EXISTS used_codes(player BIGINT NOT NULL, code TEXT NOT NULL, kind TEXT NOT NULL, PRIMARY KEY(player, kind))",
                // "func" is the kind of thing that is bought, and "sub_func" tells which one; "state" is one of those
                // that Orders names
                $"""
                CREATE TABLE IF NOT EXISTS orders(id TEXT PRIMARY KEY, player BIGINT NOT NULL, product TEXT NOT NULL, amount BIGINT NOT NULL, func TEXT NOT NULL,
                    sub_func TEXT NOT NULL, state BIGINT NOT NULL, made BIGINT NOT NULL)
                """,
            $"CREATE TABLE IF NOT EXISTS log_lines(id BIGINT PRIMARY KEY, player BIGINT NOT NULL, kind TEXT NOT NULL, text TEXT NOT NULL, made BIGINT NOT NULL)",
        ];

    /// <summary>Indexes and counters that keep all requests quick in a zone with many players.</summary>
    private static FormattableString[] Crowds =>
        [
            $"CREATE INDEX logins_by_age ON logins(made)",
            $"CREATE INDEX log_lines_by_age ON log_lines(made)",
            $"UPDATE players SET level = 1 WHERE level NOT BETWEEN 1 AND 999",
            $"DROP INDEX players_by_level",
            $"CREATE INDEX players_upwards ON players(zone, level, seen DESC)",
            $"CREATE INDEX players_downwards ON players(zone, level DESC, seen DESC)",
            $"CREATE TABLE allowances(player BIGINT NOT NULL, name TEXT NOT NULL, day BIGINT NOT NULL, used BIGINT NOT NULL, PRIMARY KEY(player, name))",
            // Every ranking is sorted upwards by (sort, sort2, made, player), whether a higher or a lower value is better in it
            $"ALTER TABLE scores ADD COLUMN sort BIGINT NOT NULL DEFAULT 0",
            $"ALTER TABLE scores ADD COLUMN sort2 BIGINT NOT NULL DEFAULT 0",
            $"UPDATE scores SET sort = -value, sort2 = -value2",
            $"UPDATE scores SET sort = value, sort2 = value2 WHERE replace(board, '_time', '') <> board",
            $"DROP INDEX scores_by_value",
            $"CREATE INDEX scores_in_zone ON scores(board, zone, sort, sort2, made, player)",
            $"CREATE INDEX scores_everywhere ON scores(board, sort, sort2, made, player)",
                // Every 200th place of a ranking, from which the places between are counted. "counted" is when the row was made
                $"""
                CREATE TABLE milestones(board TEXT NOT NULL, zone TEXT NOT NULL, sort BIGINT NOT NULL, sort2 BIGINT NOT NULL, made BIGINT NOT NULL,
                    player BIGINT NOT NULL, place BIGINT NOT NULL, counted BIGINT NOT NULL, PRIMARY KEY(board, zone, sort, sort2, made, player))
                """,
            $"CREATE TABLE like_counts(target BIGINT NOT NULL, board TEXT NOT NULL, likes BIGINT NOT NULL, PRIMARY KEY(target, board))",
            $"INSERT INTO like_counts SELECT target, board, count(*) FROM likes GROUP BY target, board",
            $"CREATE INDEX notices_by_zone ON notices(zone, id)",
            $"CREATE INDEX notices_by_sender ON notices(player, id)",
                // An order is found by its player and its number, so two players can have orders with the same number
                $"""
                CREATE TABLE own_orders(id TEXT NOT NULL, player BIGINT NOT NULL, product TEXT NOT NULL, amount BIGINT NOT NULL, func TEXT NOT NULL,
                    sub_func TEXT NOT NULL, state BIGINT NOT NULL, made BIGINT NOT NULL, PRIMARY KEY(player, id))
                """,
            $"INSERT INTO own_orders SELECT id, player, product, amount, func, sub_func, state, made FROM orders",
            $"DROP TABLE orders",
            $"ALTER TABLE own_orders RENAME TO orders",
        ];
}
