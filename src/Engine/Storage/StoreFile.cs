using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>The SQLite file behind <see cref="Preferences"/>: read whole at the start, changed by whole commits.</summary>
internal sealed class StoreFile : IDisposable
{
    /// <summary>For a game that is just closing. The driver waits twice as long.</summary>
    private const int SecondsToWait = 1;
    private const int Busy = 5,
        Damaged = 11,
        NoDatabase = 26;

    private readonly SqliteConnection _file;
    private readonly SqliteCommand _set,
        _delete;

    /// <summary>The entries come from a damaged file, and this one doesn't hold them yet.</summary>
    public bool IsRescued { get; }

    /// <summary>Opens the file, or makes it, and adds what it holds to <paramref name="entries"/>.</summary>
    /// <exception cref="StoreInUseException"/>
    public StoreFile(string path, Dictionary<string, string> entries)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        try
        {
            _file = Open(path, entries);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Damaged or NoDatabase)
        {
            string aside = SetAside(path);
            Log.Error(
                $"{path} is damaged ({error.Message}); it is kept as {aside}, and what can be read of it goes on"
            );
            _file = Open(path, entries);
            foreach (var (key, value) in DamagedStore.Rescue(aside))
                entries[key] = value;
            IsRescued = true;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Busy)
        {
            throw new StoreInUseException(path, error);
        }
        _set = Prepare(
            "INSERT INTO entries(key, value) VALUES($key, $value) ON CONFLICT(key) DO UPDATE SET value = excluded.value",
            "$key",
            "$value"
        );
        _delete = Prepare("DELETE FROM entries WHERE key = $key", "$key");
    }

    /// <summary>Nothing is ever overwritten. The latest changes stand in a file of their own.</summary>
    private static string SetAside(string path)
    {
        string aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        File.Move(path, aside, overwrite: true);
        if (File.Exists(path + "-wal"))
            File.Move(path + "-wal", aside + "-wal", overwrite: true);
        File.Delete(path + "-shm");
        return aside;
    }

    /// <summary>Reads all entries: damage shows here or never.</summary>
    private static SqliteConnection Open(string path, Dictionary<string, string> entries)
    {
        var file = Connect(path);
        try
        {
            using var command = file.CreateCommand();
            command.CommandText = """
                PRAGMA locking_mode = EXCLUSIVE;
                PRAGMA journal_mode = WAL;
                PRAGMA synchronous = NORMAL;
                CREATE TABLE IF NOT EXISTS entries(key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;
                """;
            command.ExecuteNonQuery();
            command.CommandText = "SELECT key, value FROM entries";
            using var rows = command.ExecuteReader();
            while (rows.Read())
                entries[rows.GetString(0)] = rows.GetString(1);
            return file;
        }
        catch
        {
            file.Dispose();
            entries.Clear();
            throw;
        }
    }

    internal static SqliteConnection Connect(string path)
    {
        var file = new SqliteConnection(
            new SqliteConnectionStringBuilder
            {
                DataSource = path,
                Pooling = false,
                DefaultTimeout = SecondsToWait,
            }.ToString()
        );
        file.Open();
        return file;
    }

    private SqliteCommand Prepare(string text, params string[] names)
    {
        var command = _file.CreateCommand();
        command.CommandText = text;
        foreach (string name in names)
            command.Parameters.Add(name, SqliteType.Text);
        command.Prepare();
        return command;
    }

    /// <summary>Writes all of these keys or none; a key that <paramref name="entries"/> lacks is deleted.</summary>
    /// <exception cref="IOException">The disk doesn't take them.</exception>
    public void Commit(HashSet<string> keys, Dictionary<string, string> entries)
    {
        try
        {
            using var commit = _file.BeginTransaction();
            _set.Transaction = _delete.Transaction = commit;
            foreach (string key in keys)
                Write(key, entries.GetValueOrDefault(key));
            commit.Commit();
        }
        catch (SqliteException refusal)
        {
            throw new IOException($"{_file.DataSource}: {refusal.Message}", refusal);
        }
    }

    private void Write(string key, string? value)
    {
        var command = value != null ? _set : _delete;
        command.Parameters[0].Value = key;
        if (value != null)
            command.Parameters[1].Value = value;
        command.ExecuteNonQuery();
    }

    public void Dispose()
    {
        _set.Dispose();
        _delete.Dispose();
        _file.Dispose();
    }
}
