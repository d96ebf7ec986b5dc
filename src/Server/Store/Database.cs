using System.Data.Common;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace EmberWilds.Server.Store;

/// <summary>Everything that the server remembers: a SQLite file, or a PostgreSQL database that several servers share.</summary>
/// <remarks>Both read the same SQL. Nothing is kept in memory, so another server may have changed anything between two requests.</remarks>
public sealed class Database : IDisposable
{
    private const int MostAttempts = 4, PostgresConnections = 16;

    private readonly DbDataSource _source;
    private readonly SemaphoreSlim _free;
    private readonly Stack<DbConnection> _open = new();

    /// <summary><paramref name="place"/>: a file, or a connection string such as "Host=…;Database=…;Username=…".</summary>
    public Database(string place)
    {
        bool shared = place.Contains("Host=", StringComparison.OrdinalIgnoreCase);
        // One writer at a time is all that a SQLite file takes; waiting here costs less than being turned away there.
        _free = new SemaphoreSlim(shared ? PostgresConnections : 1);
        _source = shared ? Postgres(place) : SqliteFile(place);
        Work(Tables.Make).GetAwaiter().GetResult();
    }

    // On its own, so that a game with a file never loads the driver.
    private static DbDataSource Postgres(string place) => NpgsqlDataSource.Create(place);

    private static DbDataSource SqliteFile(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return SqliteFactory.Instance.CreateDataSource(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
    }

    /// <summary>All that <paramref name="work"/> changes is kept together, or nothing of it. It may run again when another server got in its way.</summary>
    public async Task<T> Work<T>(Func<Session, T> work)
    {
        for (int attempt = 1; ; attempt++)
        {
            await _free.WaitAsync();
            DbConnection? connection = null;
            try
            {
                connection = Take();
                using var transaction = connection.BeginTransaction();
                var result = work(new Session(transaction));
                transaction.Commit();
                return result;
            }
            catch (DbException error) when (attempt < MostAttempts && (error.IsTransient || IsMeeting(error)))
            {
                connection?.Dispose();
                connection = null;
            }
            finally
            {
                if (connection != null) lock (_open) _open.Push(connection);
                _free.Release();
            }
            await Task.Delay(20 * attempt);
        }
    }

    public Task Work(Action<Session> work) => Work(session => { work(session); return true; });

    /// <summary>Two servers that make the same thing at the same moment: tables at the first start, or a row. The second attempt finds it made.</summary>
    private static bool IsMeeting(DbException error) => error switch
    {
        PostgresException postgres => postgres.SqlState is PostgresErrorCodes.UniqueViolation or PostgresErrorCodes.DuplicateTable
            or PostgresErrorCodes.DeadlockDetected or PostgresErrorCodes.SerializationFailure,
        SqliteException sqlite => sqlite.SqliteErrorCode is 5 or 6,     // busy, locked
        _ => false,
    };

    private DbConnection Take()
    {
        lock (_open) if (_open.TryPop(out var known)) return known;
        var connection = _source.OpenConnection();
        if (connection is SqliteConnection)
        {
            using var command = connection.CreateCommand();
            command.CommandText = "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA busy_timeout = 5000;";
            command.ExecuteNonQuery();
        }
        return connection;
    }

    public void Dispose()
    {
        foreach (var connection in _open) connection.Dispose();
        _source.Dispose();
        _free.Dispose();
    }
}
