using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// What the game remembers between two starts, as text by key. Each write is on its way to the disk when the call returns:
/// a process killed at any moment loses at most the write under way.
/// </summary>
/// <remarks>While a disk is full the game goes on, and what couldn't be written follows with the next write that can.</remarks>
public sealed class Preferences : IDisposable
{
    /// <summary>For a game that is just closing. The driver waits twice as long.</summary>
    private const int SecondsToWait = 1;

    private readonly Dictionary<string, string> _values = new(StringComparer.Ordinal);
    private readonly SqliteConnection? _file;
    private readonly SqliteCommand? _set,
        _delete;
    private readonly HashSet<string> _unwritten = new(StringComparer.Ordinal);

    /// <summary>What the changes of <see cref="Together"/> replace, should they fail; null = there was nothing.</summary>
    private Dictionary<string, string?>? _before;
    private SqliteTransaction? _together;

    /// <summary>Opens the store, or makes it. A null path keeps everything in memory.</summary>
    /// <exception cref="StoreInUseException"/>
    public Preferences(string? path)
    {
        if (path == null)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var rescued = new Dictionary<string, string>();
        try
        {
            _file = Open(path);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is 11 or 26) // damaged; not a database
        {
            string aside = SetAside(path);
            Log.Error(
                $"{path} is damaged ({error.Message}); it is kept as {aside}, and what can be read of it goes on"
            );
            rescued = DamagedStore.Rescue(aside);
            _file = Open(path);
        }
        catch (SqliteException error) when (error.SqliteErrorCode == 5)
        {
            throw new StoreInUseException(path, error);
        }
        _set = Prepare(
            "INSERT INTO entries(key, value) VALUES($key, $value) ON CONFLICT(key) DO UPDATE SET value = excluded.value",
            "$key",
            "$value"
        );
        _delete = Prepare("DELETE FROM entries WHERE key = $key", "$key");
        Together(() =>
        {
            foreach (var (key, value) in rescued)
                Set(key, value);
        });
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
    private SqliteConnection Open(string path)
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
                _values[rows.GetString(0)] = rows.GetString(1);
            return file;
        }
        catch
        {
            file.Dispose();
            _values.Clear();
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
        var command = _file!.CreateCommand();
        command.CommandText = text;
        foreach (string name in names)
            command.Parameters.Add(name, SqliteType.Text);
        command.Prepare();
        return command;
    }

    public IReadOnlyCollection<string> Keys => _values.Keys;

    public bool Has(string key) => _values.ContainsKey(key);

    public string Get(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) =>
        _values.TryGetValue(key, out string? text)
        && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int v)
            ? v
            : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        _values.TryGetValue(key, out string? text)
        && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float v)
            ? v
            : otherwise;

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out string? old) && old == value)
            return;
        _before?.TryAdd(key, old);
        _values[key] = value;
        Write(key);
    }

    public void Delete(string key)
    {
        if (!_values.Remove(key, out string? old))
            return;
        _before?.TryAdd(key, old);
        Write(key);
    }

    private void Write(string changed)
    {
        if (_file == null)
            return;
        _unwritten.Add(changed);
        SqliteException? refusal = null;
        foreach (string key in _unwritten)
        {
            try
            {
                WriteNow(key);
                _unwritten.Remove(key);
            }
            catch (SqliteException error) when (_together == null)
            {
                refusal = error;
            }
        }
        if (refusal != null)
            Log.Error($"{_unwritten.Count} entries of {_file.DataSource} wait for a disk that takes them", refusal);
    }

    private void WriteNow(string key)
    {
        var command = _values.TryGetValue(key, out string? value) ? _set! : _delete!;
        command.Parameters[0].Value = key;
        if (value != null)
            command.Parameters[1].Value = value;
        command.ExecuteNonQuery();
    }

    /// <summary>All changes inside <paramref name="change"/> reach the disk together, or none of them does.</summary>
    public void Together(Action change)
    {
        if (_file == null || _together != null)
        {
            change();
            return;
        }
        _before = new(StringComparer.Ordinal);
        string[] unwritten = [.. _unwritten];
        using var together = _file.BeginTransaction();
        SetTransaction(together);
        try
        {
            change();
            together.Commit();
        }
        catch
        {
            together.Rollback();
            foreach (var (key, value) in _before)
                if (value == null)
                    _values.Remove(key);
                else
                    _values[key] = value;
            _unwritten.Clear();
            _unwritten.UnionWith(unwritten);
            throw;
        }
        finally
        {
            SetTransaction(null);
            _before = null;
        }
    }

    private void SetTransaction(SqliteTransaction? transaction) =>
        _together = _set!.Transaction = _delete!.Transaction = transaction;

    public void Dispose()
    {
        _set?.Dispose();
        _delete?.Dispose();
        _file?.Dispose();
    }
}
