using Engine;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Server.Store;

/// <summary>
/// Cares for the database of a game that is played alone. It keeps a copy, and replaces a damaged file by a new one
/// with everything that can still be read.
/// </summary>
internal static class DatabaseCare
{
    private static string CopyOf(string path) => path + ".copy";

    /// <summary>Repairs a damaged database first; Fault is null when the file was sound.</summary>
    public static (Database Database, string? Fault) Open(string path)
    {
        StoreLog.PutStrangeAside(path);
        try
        {
            RefuseStrangeParts(path);
            var database = new Database(path);
            if (!File.Exists(CopyOf(path)))
                KeepCopy(path);
            return (database, null);
        }
        catch (InvalidDataException damage)
        {
            string aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
            var spoilt = Replace(path, aside);
            string tables = spoilt.Count == 0 ? "none" : string.Join(", ", spoilt);
            return (new Database(path), $"{damage.Message}; it is kept as {aside}. Spoilt tables: {tables}");
        }
    }

    private static void RefuseStrangeParts(string path)
    {
        if (!File.Exists(path))
            return;
        try
        {
            using var file = new SqliteConnection($"Data Source={path};Pooling=False");
            file.Open();
            using var transaction = file.BeginTransaction(deferred: true);
            if (Tables.FindStrange(new Session(transaction, known: null)) is { } name)
                throw new InvalidDataException($"{path} is damaged: {name} isn't as the server makes it");
        }
        catch (SqliteException) { } // the code that opens the file next reports the error
    }

    /// <summary>When the disk is full, the last copy stays.</summary>
    public static void KeepCopy(string path)
    {
        string draft = CopyOf(path) + ".new";
        try
        {
            File.Delete(draft);
            using (var file = new DatabaseFile(path))
                file.Run("VACUUM INTO @p0", draft);
            File.Move(draft, CopyOf(path), overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            File.Delete(draft);
        }
    }

    /// <summary>Returns the tables that couldn't be read completely, whose missing rows come from the copy.</summary>
    private static List<string> Replace(string path, string aside)
    {
        string draft = path + ".repaired";
        File.Delete(draft);
        File.Delete(draft + "-wal");
        new Database(draft).Dispose();
        var spoilt = new List<string>();
        using (var made = new DatabaseFile(draft))
        {
            made.Run("BEGIN");
            foreach (string table in made.Tables)
                if (!made.TakeRows(table, path))
                {
                    spoilt.Add(table);
                    made.TakeRows(table, CopyOf(path));
                }
            AddWhatFollows(made);
            made.Run("COMMIT");
        }
        // If the power fails between these steps, the next start finds the damaged file again
        File.Copy(path, aside, overwrite: true);
        if (File.Exists(path + "-wal"))
            File.Move(path + "-wal", aside + "-wal", overwrite: true);
        File.Delete(path + "-shm");
        File.Move(draft, path, overwrite: true);
        return spoilt;
    }

    /// <summary>
    /// Adds missing rows that can be worked out from other rows. Counters are set so that no number is given twice.
    /// </summary>
    private static void AddWhatFollows(DatabaseFile made)
    {
        made.Run(
            """
            INSERT OR IGNORE INTO players(id, account, zone, name, level, registered, seen, downloads, downloads_week, heard)
            SELECT s.player, a.id, z.id, s.name, s.level, a.registered, s.made, 0, 0, 0 FROM saves s, accounts a, zones z
            ORDER BY s.made DESC, a.id, z.id
            """
        );
        made.Run(
            """
            INSERT OR IGNORE INTO accounts(id, name, secret, registered)
            SELECT account, 'lost ' || account, '', min(registered) FROM players WHERE account > 0 GROUP BY account
            """
        );
        made.Run(
            $"""
            INSERT OR IGNORE INTO zones(id, opened)
            SELECT zone, (min(registered) - @p0) / {Calendar.OneDay} * {Calendar.OneDay} + @p0 FROM players WHERE account > 0 GROUP BY zone
            """,
            Calendar.Midnight(0)
        );
        foreach (
            var (series, rows) in new[]
            {
                ("account", "accounts"),
                ("player", "players WHERE account > 0"),
                ("resident", "players WHERE account < 0"),
                ("guild", "guilds"),
                ("boss", "bosses"),
                ("notice", "notices"),
                ("visit", "visits"),
                ("log line", "log_lines"),
            }
        )
            made.Run(
                $"""
                INSERT INTO series(name, last) SELECT @p0, max(id) FROM {rows} HAVING max(id) > 0
                ON CONFLICT(name) DO UPDATE SET last = max(last, excluded.last)
                """,
                series
            );
    }
}
