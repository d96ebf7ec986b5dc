using System.Data.Common;
using System.Globalization;

namespace EmberWilds.Server.Store;

/// <summary>Runs SQL within one transaction.</summary>
/// <remarks>SQL is written as an interpolated text. Its values are sent as parameters, so that no text of a player can become SQL.</remarks>
/// <param name="known">The commands that the connection to a SQLite file has already run; null for PostgreSQL.</param>
public sealed class Session(DbTransaction transaction, KnownCommands? known)
{
    /// <summary>
    /// Locks something by its name until the transaction ends. Whoever else locks the same name, on any server, waits until
    /// then. Read the data only after you have locked it.
    /// </summary>
    /// <remarks>
    /// With a SQLite file this does nothing, since only one transaction runs at a time. Lock the player first, and then
    /// a guild or anything else. In another order, two transactions could wait for each other for ever.
    /// </remarks>
    public void Lock(string thing)
    {
        if (known == null)
            Run($"SELECT pg_advisory_xact_lock(hashtextextended({thing}, 0))");
    }

    public int Run(FormattableString sql) => Ask(sql, static command => command.ExecuteNonQuery());

    /// <summary>The first value of the first row; null when there is no row.</summary>
    public string? Text(FormattableString sql) =>
        Ask(sql, static command => command.ExecuteScalar()) is { } value and not DBNull
            ? Convert.ToString(value, CultureInfo.InvariantCulture)
            : null;

    /// <summary>The first value of the first row; 0 when there is no row.</summary>
    public long Number(FormattableString sql) =>
        Ask(sql, static command => command.ExecuteScalar()) is { } value and not DBNull
            ? Convert.ToInt64(value, CultureInfo.InvariantCulture)
            : 0;

    public bool Any(FormattableString sql) =>
        Ask(
            sql,
            static command =>
            {
                using var rows = command.ExecuteReader();
                return rows.Read();
            }
        );

    public List<T> Rows<T>(FormattableString sql, Func<DbDataReader, T> read) =>
        Ask(
            sql,
            command =>
            {
                using var rows = command.ExecuteReader();
                var all = new List<T>();
                while (rows.Read())
                    all.Add(read(rows));
                return all;
            }
        );

    /// <summary>No number is given twice.</summary>
    public long NextNumber(string series, long first = 1) =>
        Number(
            $"""
            INSERT INTO series(name, last) VALUES({series}, {first})
            ON CONFLICT(name) DO UPDATE SET last = series.last + 1 RETURNING last
            """
        );

    /// <summary>False when the series already had that number.</summary>
    public bool PutSeriesAt(string series, long number) =>
        Run(
            $"""
            INSERT INTO series(name, last) VALUES({series}, {number})
            ON CONFLICT(name) DO UPDATE SET last = excluded.last WHERE series.last <> excluded.last
            """
        ) == 1;

    /// <summary>Calls <paramref name="ask"/> only the first time in this transaction.</summary>
    public long OncePerTransaction(string what, Func<long> ask) =>
        _told.TryGetValue(what, out long told) ? told : _told[what] = ask();

    private readonly Dictionary<string, long> _told = [];

    /// <summary>
    /// When the work throws a <typeparamref name="TFailure"/>, only its own changes are undone, and the transaction goes
    /// on.
    /// </summary>
    public void Attempt<TFailure>(Action work)
        where TFailure : Exception
    {
        Run($"SAVEPOINT attempt");
        try
        {
            work();
        }
        catch (TFailure)
        {
            Run($"ROLLBACK TO attempt");
            _told.Clear(); // what was done only once in this transaction may have been undone, too
        }
        Run($"RELEASE attempt");
    }

    private T Ask<T>(FormattableString sql, Func<DbCommand, T> ask)
    {
        var values = new List<object?>();
        string text = Written(sql, values);
        var command = known?.Take(text) ?? New(text, values.Count);
        try
        {
            command.Transaction = transaction;
            for (int i = 0; i < values.Count; i++)
                // PostgreSQL refuses texts with the character 0
                command.Parameters[i].Value = values[i] is string said
                    ? said.Replace("\0", "")
                    : values[i] ?? DBNull.Value;
            return ask(command);
        }
        finally
        {
            if (known != null)
                known.Keep(command);
            else
                command.Dispose();
        }
    }

    private DbCommand New(string text, int values)
    {
        var command = transaction.Connection!.CreateCommand();
        command.CommandText = text;
        for (int i = 0; i < values; i++)
        {
            var parameter = command.CreateParameter();
            parameter.ParameterName = $"@p{i}";
            command.Parameters.Add(parameter);
        }
        return command;
    }

    /// <summary>
    /// An interpolated text inside another one is a shared piece of SQL. Several such texts are a list of rows, and
    /// several numbers are a list for "IN". Everything else is a value.
    /// </summary>
    private static string Written(FormattableString sql, List<object?> values)
    {
        object[] parts = new object[sql.ArgumentCount];
        for (int i = 0; i < parts.Length; i++)
            parts[i] = sql.GetArgument(i) switch
            {
                FormattableString piece => Written(piece, values),
                IEnumerable<FormattableString> rows => string.Join(
                    ", ",
                    rows.Select(row => Written(row, values))
                ),
                IReadOnlyCollection<long> { Count: 0 } => "NULL",
                IReadOnlyCollection<long> numbers => string.Join(", ", numbers.Select(n => Named(n, values))),
                var value => Named(value, values),
            };
        return string.Format(CultureInfo.InvariantCulture, sql.Format, parts);
    }

    private static string Named(object? value, List<object?> values)
    {
        values.Add(value);
        return $"@p{values.Count - 1}";
    }
}
