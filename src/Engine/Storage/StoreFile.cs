using System.Text;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Engine;

/// <summary>The SQLite file behind <see cref="Preferences"/>. The whole file is read at the start.</summary>
internal sealed class StoreFile : IDisposable
{
    /// <summary>How long to wait for a game that ran before and is just closing the file.</summary>
    private const int SecondsToWait = 1;
    private const int Busy = 5;

    private const string TableWithoutSums =
            "CREATE TABLE entries(key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID",
        Table = "CREATE TABLE entries(key TEXT PRIMARY KEY, value TEXT NOT NULL, sum INTEGER) WITHOUT ROWID";

    private readonly SqliteConnection _file;
    private readonly StoreLog _log;
    private readonly sqlite3_stmt _begin,
        _set,
        _delete,
        _commit,
        _undo;
    private byte[] _text = new byte[1 << 16];

    /// <summary>Repairs a damaged file first.</summary>
    /// <exception cref="StoreInUseException"/>
    public StoreFile(string path, Dictionary<string, StoredText> readInto)
    {
        StoreRepair.Finish(path);
        StoreLog.PutStrangeAside(path);
        _file = OpenOrRepair(path, readInto);
        _log = new StoreLog(_file);
        _begin = Prepare("BEGIN IMMEDIATE");
        _set = Prepare(
            "INSERT INTO entries(key, value, sum) VALUES(?1, ?2, ?3) ON CONFLICT(key) DO UPDATE SET value = excluded.value, sum = excluded.sum"
        );
        _delete = Prepare("DELETE FROM entries WHERE key = ?1");
        _commit = Prepare("COMMIT");
        _undo = Prepare("ROLLBACK");
    }

    private static SqliteConnection OpenOrRepair(string path, Dictionary<string, StoredText> entries)
    {
        try
        {
            var file = Open(path, entries);
            KeepPrivate(StoreLog.PlaceOf(path));
            return file;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Busy)
        {
            throw new StoreInUseException(path, error);
        }
        catch (Exception error) when (StoreRepair.IsDamage(error, path))
        {
            StoreRepair.Replace(path, error.Message);
            return Open(path, entries);
        }
    }

    /// <summary>Lets only the player's own user read the file, as it may hold the secret of a login. On a disk without such rights the file is used as it is.</summary>
    private static void KeepPrivate(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        try
        {
            foreach (string file in new[] { path, path + "-wal" })
                File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"others may read {path}: {error.Message}");
        }
    }

    /// <summary>Opens the file and reads all entries.</summary>
    private static SqliteConnection Open(string path, Dictionary<string, StoredText> entries)
    {
        var found = new FileInfo(path);
        bool isEmptied = found is { Exists: true, Length: 0 };
        var file = Connect(path);
        try
        {
            Run(
                file,
                "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL"
            );
            if (isEmptied)
                throw new InvalidDataException("it is empty"); // a power cut can leave an empty file, which the driver would take for a new one
            // The database may hold only the game's own table. A view, a trigger or a rule for the values could keep
            // the game busy for ever. In a damaged file a name may be a number or missing. "quote" turns such a name
            // into a text, so that it isn't overlooked
            if (
                Ask(
                    file,
                    $"SELECT quote(name) FROM sqlite_schema WHERE sql NOT IN ('{Table}', '{TableWithoutSums}')"
                )
                is string name
            )
                throw new InvalidDataException($"{name} isn't the game's");
            object? table = Ask(file, "SELECT sql FROM sqlite_schema");
            if (table == null && Ask(file, "PRAGMA page_count") is > 1L)
                throw new InvalidDataException("it has lost its table");
            if (table == null)
                Run(file, Table);
            bool isOld = table is TableWithoutSums;
            if (isOld)
                Run(file, "ALTER TABLE entries ADD COLUMN sum INTEGER");
            if (Ask(file, "PRAGMA quick_check(1)") is not "ok" and var fault)
                throw new InvalidDataException($"{fault}");
            if (raw.sqlite3_db_readonly(file.Handle, "main") != 0 && StoreRepair.MayWrite(path))
                throw new InvalidDataException("it says that it can't be written"); // otherwise the game would lose all later changes
            Read(file, entries);
            if (isOld)
                AddSums(file);
            return file;
        }
        catch
        {
            file.Dispose();
            entries.Clear();
            if (!found.Exists && new FileInfo(path) is { Exists: true, Length: 0 })
                File.Delete(path); // a full disk has refused the new file; left empty, it would look damaged at the next start
            throw;
        }
    }

    private static void Read(SqliteConnection file, Dictionary<string, StoredText> entries)
    {
        using var command = file.CreateCommand();
        command.CommandText = "SELECT key, CAST(key AS BLOB), CAST(value AS BLOB), sum FROM entries";
        using var rows = command.ExecuteReader();
        while (rows.Read())
        {
            var text = new StoredText();
            bool isWhole =
                rows.GetValue(1) is byte[] key
                && rows.GetValue(2) is byte[] value
                && text.Read(key, value, rows.GetValue(3) as long?);
            if (!isWhole || !entries.TryAdd(rows.GetString(0), text))
                throw new InvalidDataException($"{rows.GetValue(0)} isn't what was written");
        }
    }

    private static void AddSums(SqliteConnection file)
    {
        file.CreateFunction(
            "sum_of",
            (byte[] key, byte[] value) => (long)EntrySum.Add(EntrySum.Add(sum: 0, key), value)
        );
        Run(file, "UPDATE entries SET sum = sum_of(CAST(key AS BLOB), CAST(value AS BLOB))");
    }

    private static void Run(SqliteConnection file, string text) => Ask(file, text);

    private static object? Ask(SqliteConnection file, string text)
    {
        using var command = file.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }

    private static SqliteConnection Connect(string path)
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

    /// <summary>Prepares a command that runs again and again.</summary>
    private sqlite3_stmt Prepare(string text)
    {
        Check(raw.sqlite3_prepare_v2(_file.Handle, text, out var statement));
        return statement;
    }

    /// <summary>Writes all of these keys, or none of them. A key without an entry in <paramref name="entries"/> is deleted.</summary>
    /// <exception cref="IOException">The disk doesn't take the changes.</exception>
    public void Commit(HashSet<string> keys, Dictionary<string, StoredText> entries)
    {
        try
        {
            Run(_begin);
            _log.Repeat();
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
        uint sum = Bind(statement, place: 1, key, sum: 0);
        if (value != null)
            Check(
                raw.sqlite3_bind_int64(statement, index: 3, Bind(statement, place: 2, value.Characters, sum))
            );
        Run(statement);
    }

    private uint Bind(sqlite3_stmt statement, int place, ReadOnlySpan<char> text, uint sum)
    {
        int length = Encoding.UTF8.GetByteCount(text);
        if (_text.Length < length)
            _text = new byte[length * 2];
        Encoding.UTF8.GetBytes(text, _text);
        Check(raw.sqlite3_bind_text(statement, place, _text.AsSpan(0, length)));
        return EntrySum.Add(sum, _text.AsSpan(0, length));
    }

    private void Run(sqlite3_stmt statement)
    {
        int result = raw.sqlite3_step(statement);
        if (result != raw.SQLITE_DONE)
            Check(raw.sqlite3_reset(statement));
        else
            raw.sqlite3_reset(statement);
    }

    private void Check(int result) => SqliteException.ThrowExceptionForRC(result, _file.Handle);

    public void Dispose()
    {
        foreach (var statement in (ReadOnlySpan<sqlite3_stmt>)[_begin, _set, _delete, _commit, _undo])
            statement.Dispose();
        _log.Dispose();
        _file.Dispose();
    }
}
