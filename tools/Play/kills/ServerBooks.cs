/*
 * Reads the claimed mails and the orders with a state above zero from the server's SQLite file
 * into plain collections. Read copies everything before it closes the connection, so the result
 * doesn't depend on the file any more.
 */
using Microsoft.Data.Sqlite;

namespace Play;

/// <summary>What the game's own server has given out, read while no game runs.</summary>
/// <param name="Orders">With their prices in yuan.</param>
internal sealed record ServerBooks(IReadOnlyList<string> Mails, IReadOnlyDictionary<string, long> Orders)
{
    public static ServerBooks Read(string file)
    {
        // Without pooling, disposing really closes the file, which a game process uses next.
        using var store = new SqliteConnection($"Data Source={file};Pooling=False");
        store.Open();
        return new(
            [.. Rows(store, "SELECT mail FROM claimed_mails", row => $"{row.GetInt64(0)}")],
            Rows(
                    store,
                    "SELECT id, amount FROM orders WHERE state > 0",
                    row => (row.GetString(0), row.GetInt64(1))
                )
                .ToDictionary()
        );
    }

    /// <summary>
    /// Runs the query only when enumerated, so callers must finish reading while the store is open.
    /// </summary>
    private static IEnumerable<T> Rows<T>(
        SqliteConnection store,
        string question,
        Func<SqliteDataReader, T> read
    )
    {
        using var command = store.CreateCommand();
        command.CommandText = question;
        using var rows = command.ExecuteReader();
        while (rows.Read())
            yield return read(rows);
    }
}
