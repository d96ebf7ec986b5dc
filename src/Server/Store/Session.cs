using System.Data.Common;
using System.Globalization;

namespace EmberWilds.Server.Store;

/// <summary>Runs SQL within one transaction.</summary>
/// <remarks>SQL is written as an interpolated text. Its values travel as parameters, so nothing that a player sends can become SQL.</remarks>
/// <param name="known">The commands of a connection that stays open; null when the database is shared.</param>
public sealed class Session(DbTransaction transaction, KnownCommands? known)
{
    /// <summary>Holds a thing by its name until the transaction ends. Others who lock the same name, on any server, wait until then. Read the thing only afterwards.</summary>
    /// <remarks>A SQLite file has one transaction at a time anyway. Lock the player first, then a guild or anything else, or two transactions may wait for each other.</remarks>
    public void Lock(string thing)
    {
        if (known == null)
            Run($"SELECT pg_advisory_xact_lock(hashtextextended({thing}, 0))");
    }

    /// <summary>Runs a command, and returns how many rows it has changed.</summary>
    public int Run(FormattableString sql) => Ask(sql, static command => command.ExecuteNonQuery());

    /// <summary>The first value of the first row as a text; null when there is none.</summary>
    public string? Text(FormattableString sql) =>
        Ask(sql, static command => command.ExecuteScalar()) is { } value and not DBNull
            ? Convert.ToString(value, CultureInfo.InvariantCulture)
            : null;

    /// <summary>The first value of the first row as a number; 0 when there is none.</summary>
    public long Number(FormattableString sql) =>
        Ask(sql, static command => command.ExecuteScalar()) is { } value and not DBNull
            ? Convert.ToInt64(value, CultureInfo.InvariantCulture)
            : 0;

    /// <summary>Whether the query finds anything.</summary>
    public bool Any(FormattableString sql) =>
        Ask(
            sql,
            static command =>
            {
                using var rows = command.ExecuteReader();
                return rows.Read();
            }
        );

    /// <summary>What <paramref name="read"/> makes of each row that the query finds.</summary>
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

    /// <summary>The next number of a series, never given twice.</summary>
    public long NextNumber(string series, long first = 1) =>
        Number(
            $"""
            INSERT INTO series(name, last) VALUES({series}, {first})
            ON CONFLICT(name) DO UPDATE SET last = series.last + 1 RETURNING last
            """
        );

    /// <summary>Sets a series to a number, such as today's. False when it had that number already.</summary>
    public bool PutSeriesAt(string series, long number) =>
        Run(
            $"""
            INSERT INTO series(name, last) VALUES({series}, {number})
            ON CONFLICT(name) DO UPDATE SET last = excluded.last WHERE series.last <> excluded.last
            """
        ) == 1;

    /// <summary>Calls <paramref name="ask"/> only the first time in this transaction, and returns the same number afterwards.</summary>
    public long OncePerTransaction(string what, Func<long> ask) =>
        _told.TryGetValue(what, out long told) ? told : _told[what] = ask();

    private readonly Dictionary<string, long> _told = [];

    /// <summary>Runs the work within the transaction. When it ends with a <typeparamref name="TFailure"/>, only the work's own changes are undone, and the transaction goes on.</summary>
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
            _told.Clear(); // the work that is done once for a transaction may have been undone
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
                // PostgreSQL refuses the sign 0 in a text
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

    /// <summary>The SQL with names for its values, which are added to <paramref name="values"/>. A text within a text is a shared piece of SQL, several are a list of rows, and numbers are a list for "IN". Anything else is a value.</summary>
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
