using System.Text;
using Microsoft.Data.Sqlite;
using SQLitePCL;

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
    private readonly sqlite3_stmt _begin,
        _set,
        _delete,
        _commit,
        _undo;
    private byte[] _text = new byte[1 << 16];

    /// <summary>The entries come from a damaged file, and this one doesn't hold them yet.</summary>
    public bool IsRescued { get; }

    /// <summary>Opens the file, or makes it, and adds what it holds to <paramref name="entries"/>.</summary>
    /// <exception cref="StoreInUseException"/>
    public StoreFile(string path, Dictionary<string, StoredText> entries)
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
                Add(key, value, entries);
            IsRescued = true;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Busy)
        {
            throw new StoreInUseException(path, error);
        }
        _begin = Prepare("BEGIN IMMEDIATE");
        _set = Prepare(
            "INSERT INTO entries(key, value) VALUES(?1, ?2) ON CONFLICT(key) DO UPDATE SET value = excluded.value"
        );
        _delete = Prepare("DELETE FROM entries WHERE key = ?1");
        _commit = Prepare("COMMIT");
        _undo = Prepare("ROLLBACK");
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
    private static SqliteConnection Open(string path, Dictionary<string, StoredText> entries)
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
                Add(rows.GetString(0), rows.GetString(1), entries);
            return file;
        }
        catch
        {
            file.Dispose();
            entries.Clear();
            throw;
        }
    }

    private static void Add(string key, string value, Dictionary<string, StoredText> entries)
    {
        var text = entries[key] = new StoredText();
        text.Set(value);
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

    /// <summary>The driver's own commands leave half a kilobyte of garbage for each value, and a fight writes in many frames.</summary>
    private sqlite3_stmt Prepare(string text)
    {
        Check(raw.sqlite3_prepare_v2(_file.Handle, text, out var statement));
        return statement;
    }

    /// <summary>Writes all of these keys or none; a key that <paramref name="entries"/> lacks is deleted.</summary>
    /// <exception cref="IOException">The disk doesn't take them.</exception>
    public void Commit(HashSet<string> keys, Dictionary<string, StoredText> entries)
    {
        try
        {
            Run(_begin);
            foreach (string key in keys)
                Write(key, entries.GetValueOrDefault(key));
            Run(_commit);
        }
        catch (SqliteException refusal)
        {
            if (raw.sqlite3_get_autocommit(_file.Handle) == 0)
                Run(_undo);
            throw new IOException($"{_file.DataSource}: {refusal.Message}", refusal);
        }
    }

    private void Write(string key, StoredText? value)
    {
        var statement = value != null ? _set : _delete;
        Bind(statement, 1, key);
        if (value != null)
            Bind(statement, 2, value.Characters);
        Run(statement);
    }

    private void Bind(sqlite3_stmt statement, int place, ReadOnlySpan<char> text)
    {
        int length = Encoding.UTF8.GetByteCount(text);
        if (_text.Length < length)
            _text = new byte[length * 2];
        Encoding.UTF8.GetBytes(text, _text);
        Check(raw.sqlite3_bind_text(statement, place, _text.AsSpan(0, length)));
    }

    private void Run(sqlite3_stmt statement)
    {
        int result = raw.sqlite3_step(statement);
        if (result != raw.SQLITE_DONE)
            Check(raw.sqlite3_reset(statement)); // tells what was wrong
        else
            raw.sqlite3_reset(statement);
    }

    private void Check(int result) => SqliteException.ThrowExceptionForRC(result, _file.Handle);

    public void Dispose()
    {
        foreach (var statement in (ReadOnlySpan<sqlite3_stmt>)[_begin, _set, _delete, _commit, _undo])
            statement.Dispose();
        _file.Dispose();
    }
}
