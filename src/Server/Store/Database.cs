using System.Data.Common;
using Engine;
using Microsoft.Data.Sqlite;
using Npgsql;
using SQLitePCL;

namespace EmberWilds.Server.Store;

/// <summary>Stores everything that the server remembers, in a SQLite file or in a PostgreSQL database that several servers share.</summary>
/// <remarks>Nothing is kept in memory, since another server may have changed anything between two requests.</remarks>
public sealed class Database : IDisposable
{
    private const int MostAttempts = 4,
        PostgresConnections = 16,
        MillisecondsToRest = 20;

    private const int Busy = 5,
        Locked = 6,
        ReadOnly = 8,
        Damaged = 11,
        Full = 13,
        CannotOpen = 14,
        NoDatabase = 26;

    private readonly DbDataSource _source;
    private readonly SemaphoreSlim _free;

    /// <summary>Null for PostgreSQL, whose driver keeps its connections open.</summary>
    private readonly SqliteConnection? _file;
    private readonly StoreLog? _log;
    private readonly KnownCommands _known = new();

    /// <summary>A file, or a connection string such as "Host=…;Database=…;Username=…".</summary>
    public Database(string place)
    {
        bool isShared = IsShared(place);
        _source = isShared ? Postgres(place) : SqliteFile(place);
        if (!isShared)
        {
            StoreLog.PutStrangeAside(place);
            _file = OpenFile(place);
        }
        // A SQLite file allows only one writer at a time.
        _free = new SemaphoreSlim(isShared ? PostgresConnections : 1);
        try
        {
            Work(Tables.Make).GetAwaiter().GetResult();
            if (_file != null)
                _log = new StoreLog(_file); // comes after Tables.Make, which refuses the file of a newer server
        }
        catch
        {
            Dispose(); // Windows can't move or delete a file that is still open
            throw;
        }
    }

    /// <summary>
    /// Whether the place is a PostgreSQL database and not a file. Refuses a mistyped address: it would be taken for the name
    /// of a new file, and the server would start without its players.
    /// </summary>
    private static bool IsShared(string place)
    {
        if (place.Contains("Host=", StringComparison.OrdinalIgnoreCase))
            return true;
        if (place.Contains("://") || (place.Contains('=') && !Path.IsPathRooted(place)))
            throw new ArgumentException(
                "the database is neither a file nor an address such as \"Host=localhost;Database=ember;Username=ember\""
            );
        return false;
    }

    // A method of its own, so that the driver is loaded only for PostgreSQL.
    private static DbDataSource Postgres(string place) =>
        NpgsqlDataSource.Create($"Max Auto Prepare=200;{place}");

    private static DbDataSource SqliteFile(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return SqliteFactory.Instance.CreateDataSource(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString()
        );
    }

    private SqliteConnection OpenFile(string path)
    {
        var file = (SqliteConnection)_source.OpenConnection();
        using var command = file.CreateCommand();
        command.CommandText =
            "SELECT count(*) > 0 AND sum(name = 'series') = 0 FROM sqlite_schema WHERE type = 'table'";
        if (LastWord(command) == "1")
        {
            file.Dispose();
            throw new StrangeDatabaseException(path);
        }
        // The cache may take 64 MB
        command.CommandText = """
            PRAGMA busy_timeout = 5000; PRAGMA foreign_keys = ON; PRAGMA cache_size = -65536;
            PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA quick_check(1);
            """;
        string found = LastWord(command);
        if (found == "ok")
            return file;
        file.Dispose();
        throw new InvalidDataException($"{path} is damaged: {found}");
    }

    private static string LastWord(DbCommand command)
    {
        try
        {
            using var answers = command.ExecuteReader();
            string word = "";
            do
            {
                if (answers.Read())
                    word = answers.GetValue(0).ToString()!;
            } while (answers.NextResult());
            return word;
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Damaged or NoDatabase)
        {
            return error.Message;
        }
    }

    /// <summary>The work may run again when another server got in its way.</summary>
    public async Task<T> Work<T>(Func<Session, T> work)
    {
        for (int attempt = 1; ; attempt++)
        {
            await _free.WaitAsync();
            try
            {
                return Try(work);
            }
            catch (DbException error) when (attempt < MostAttempts && (error.IsTransient || IsMeeting(error)))
            { }
            finally
            {
                _free.Release();
            }
            await Task.Delay(MillisecondsToRest * attempt);
        }
    }

    /// <summary>How many rows have been changed since the file was opened; 0 in a shared database.</summary>
    private int Changes => _file == null ? 0 : raw.sqlite3_total_changes(_file.Handle);

    private T Try<T>(Func<Session, T> work)
    {
        using var own = _file == null ? _source.OpenConnection() : null;
        using var transaction = (own ?? _file!).BeginTransaction();
        int before = Changes;
        var result = work(new Session(transaction, _file == null ? null : _known));
        if (Changes != before)
            _log?.Repeat();
        transaction.Commit();
        return result;
    }

    public Task Work(Action<Session> work) =>
        Work(session =>
        {
            work(session);
            return true;
        });

    /// <summary>Whether two servers got in each other's way.</summary>
    private static bool IsMeeting(DbException error) =>
        error switch
        {
            PostgresException postgres => postgres.SqlState
                is PostgresErrorCodes.UniqueViolation
                    or PostgresErrorCodes.DeadlockDetected
                    or PostgresErrorCodes.SerializationFailure,
            SqliteException sqlite => sqlite.SqliteErrorCode is Busy or Locked,
            _ => false,
        };

    /// <summary>Whether the server's user isn't allowed to write the file.</summary>
    public static bool IsForbidden(Exception error) =>
        error is SqliteException { SqliteErrorCode: ReadOnly or CannotOpen };

    public static bool IsFull(Exception error) =>
        error
            is SqliteException { SqliteErrorCode: Full }
                or PostgresException { SqlState: PostgresErrorCodes.DiskFull };

    public void Dispose()
    {
        _log?.Dispose();
        _file?.Dispose();
        _source.Dispose();
        _free.Dispose();
    }
}
