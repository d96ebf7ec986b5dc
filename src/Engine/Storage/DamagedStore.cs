using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Reads what can still be read of a damaged store: a broken page costs the entries on it, not its neighbours.</summary>
internal static class DamagedStore
{
    public static Dictionary<string, string> Rescue(string path)
    {
        var entries = new Dictionary<string, string>(StringComparer.Ordinal);
        var lost = new List<string>();
        using var file = StoreFile.Connect(path);
        foreach (string key in Keys(file))
        {
            try
            {
                entries[key] = Value(file, key);
            }
            catch (SqliteException)
            {
                lost.Add(key);
            }
        }
        Log.Warn(
            $"{entries.Count} entries of {path} are saved; not readable: {(lost.Count == 0 ? "none that still has a key" : string.Join(", ", lost))}"
        );
        return entries;
    }

    /// <summary>A walk ends at the first broken page, so a second one comes from the other end.</summary>
    private static HashSet<string> Keys(SqliteConnection file)
    {
        var keys = new HashSet<string>(StringComparer.Ordinal);
        foreach (string direction in new[] { "ASC", "DESC" })
        {
            try
            {
                using var command = file.CreateCommand();
                command.CommandText = "SELECT key FROM entries ORDER BY key " + direction;
                using var rows = command.ExecuteReader();
                while (rows.Read())
                    keys.Add(rows.GetString(0));
            }
            catch (SqliteException damage)
            {
                Log.Warn($"{file.DataSource}: {damage.Message}");
            }
        }
        return keys;
    }

    private static string Value(SqliteConnection file, string key)
    {
        using var command = file.CreateCommand();
        command.CommandText = "SELECT value FROM entries WHERE key = $key";
        command.Parameters.AddWithValue("$key", key);
        return (string)command.ExecuteScalar()!;
    }
}
