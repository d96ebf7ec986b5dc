namespace EmberWilds.Server.Store;

/// <summary>What the server remembers. Times are whole seconds since 1970, ids that players see are numbers.</summary>
internal static class Tables
{
    private static readonly FormattableString[] All =
    [
        $"CREATE TABLE IF NOT EXISTS series(name TEXT PRIMARY KEY, last BIGINT NOT NULL)",
        $"CREATE TABLE IF NOT EXISTS zones(id TEXT PRIMARY KEY, opened BIGINT NOT NULL)",
        // Who plays: an account has one player in each zone. Only hashes of secrets are kept.
        $"CREATE TABLE IF NOT EXISTS accounts(id BIGINT PRIMARY KEY, name TEXT NOT NULL UNIQUE, secret TEXT NOT NULL, registered BIGINT NOT NULL)",
        $"CREATE TABLE IF NOT EXISTS logins(token TEXT PRIMARY KEY, account BIGINT NOT NULL, player BIGINT NOT NULL, made BIGINT NOT NULL)",
        $"""
            CREATE TABLE IF NOT EXISTS players(id BIGINT PRIMARY KEY, account BIGINT NOT NULL, zone TEXT NOT NULL, name TEXT NOT NULL, level BIGINT NOT NULL,
                registered BIGINT NOT NULL, seen BIGINT NOT NULL, downloads BIGINT NOT NULL, downloads_week BIGINT NOT NULL, heard BIGINT NOT NULL,
                UNIQUE(account, zone))
            """,
        $"CREATE INDEX IF NOT EXISTS players_by_name ON players(zone, name)",
        $"CREATE INDEX IF NOT EXISTS players_by_level ON players(zone, level)",
        $"CREATE TABLE IF NOT EXISTS profile(player BIGINT NOT NULL, name TEXT NOT NULL, value TEXT NOT NULL, PRIMARY KEY(player, name))",
        $"""
            CREATE TABLE IF NOT EXISTS saves(player BIGINT NOT NULL, by_hand BIGINT NOT NULL, level TEXT NOT NULL, name TEXT NOT NULL, made BIGINT NOT NULL,
                pack TEXT NOT NULL, PRIMARY KEY(player, by_hand))
            """,
            // What players do to each other
            $"""
            CREATE TABLE IF NOT EXISTS scores(board TEXT NOT NULL, player BIGINT NOT NULL, zone TEXT NOT NULL, value BIGINT NOT NULL, value2 BIGINT NOT NULL,
                made BIGINT NOT NULL, PRIMARY KEY(board, player))
            """,
        $"CREATE INDEX IF NOT EXISTS scores_by_value ON scores(board, value)",
        $"CREATE TABLE IF NOT EXISTS likes(target BIGINT NOT NULL, board TEXT NOT NULL, player BIGINT NOT NULL, day BIGINT NOT NULL, PRIMARY KEY(target, board, player, day))",
        $"CREATE TABLE IF NOT EXISTS friends(player BIGINT NOT NULL, friend BIGINT NOT NULL, PRIMARY KEY(player, friend))",
        $"CREATE TABLE IF NOT EXISTS friend_requests(player BIGINT NOT NULL, asked_by BIGINT NOT NULL, PRIMARY KEY(player, asked_by))",
        $"CREATE TABLE IF NOT EXISTS friend_gifts(player BIGINT NOT NULL, giver BIGINT NOT NULL, day BIGINT NOT NULL, told BIGINT NOT NULL, PRIMARY KEY(player, giver, day))",
        $"CREATE TABLE IF NOT EXISTS visits(id BIGINT PRIMARY KEY, target BIGINT NOT NULL, kind TEXT NOT NULL, player BIGINT NOT NULL, name TEXT NOT NULL)",
        $"CREATE INDEX IF NOT EXISTS visits_by_target ON visits(target)",
        $"CREATE TABLE IF NOT EXISTS notices(id BIGINT PRIMARY KEY, zone TEXT NOT NULL, player BIGINT NOT NULL, kind BIGINT NOT NULL, message TEXT NOT NULL, made BIGINT NOT NULL)",
        // What players get: a mail, a code and an order hand out their goods once
        $"CREATE TABLE IF NOT EXISTS claimed_mails(player BIGINT NOT NULL, mail BIGINT NOT NULL, PRIMARY KEY(player, mail))",
        $"CREATE TABLE IF NOT EXISTS used_codes(player BIGINT NOT NULL, code TEXT NOT NULL, kind TEXT NOT NULL, PRIMARY KEY(player, kind))",
        $"""
            CREATE TABLE IF NOT EXISTS orders(id TEXT PRIMARY KEY, player BIGINT NOT NULL, product TEXT NOT NULL, amount BIGINT NOT NULL, func TEXT NOT NULL,
                sub_func TEXT NOT NULL, state BIGINT NOT NULL, made BIGINT NOT NULL)
            """,
        $"CREATE TABLE IF NOT EXISTS log_lines(id BIGINT PRIMARY KEY, player BIGINT NOT NULL, kind TEXT NOT NULL, text TEXT NOT NULL, made BIGINT NOT NULL)",
    ];

    public static void Make(Session session)
    {
        foreach (var table in All)
            session.Run(table);
    }
}
