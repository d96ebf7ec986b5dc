using System.Globalization;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Server.Store;

/// <summary>A SQLite file, damaged or not, for the repair of a database.</summary>
internal sealed class DatabaseFile : IDisposable
{
    private const int BrokenRule = 19;
    private readonly SqliteConnection _file;

    public DatabaseFile(string path)
    {
        _file = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString()
        );
        _file.Open();
    }

    /// <summary>
    /// In the order in which the tables were made, so that rows to which others refer are copied first. Virtual tables
    /// are left out, since one in a manipulated file could keep the repair busy for ever.
    /// </summary>
    public List<string> Tables =>
        Texts("SELECT name FROM sqlite_schema WHERE sql LIKE 'CREATE TABLE%' ORDER BY rowid");

    public int Run(string sql, params object[] values)
    {
        using var command = Command(sql, values);
        return command.ExecuteNonQuery();
    }

    public List<string> Texts(string sql, params object[] values)
    {
        using var command = Command(sql, values);
        using var rows = command.ExecuteReader();
        var all = new List<string>();
        while (rows.Read())
            all.Add(rows.GetString(0));
        return all;
    }

    private SqliteCommand Command(string sql, params object[] values)
    {
        var command = _file.CreateCommand();
        command.CommandText = sql;
        for (int i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue(string.Create(CultureInfo.InvariantCulture, $"@p{i}"), values[i]);
        return command;
    }

    /// <summary>Copies a table's rows from another file. Returns false when that file may have had more rows.</summary>
    public bool TakeRows(string table, string from)
    {
        if (!File.Exists(from))
            return false;
        try
        {
            using var other = new DatabaseFile(from);
            if (!other.Tables.Contains(table))
                return false;
            string[] columns = [.. ColumnsOf(table).Intersect(other.ColumnsOf(table))];
            if (TakeRows(table, columns, other, "ASC"))
                return true;
            TakeRows(table, columns, other, "DESC"); // reads from the end backwards, to get the rows behind the broken page
        }
        catch (SqliteException) { }
        return false;
    }

    private List<string> ColumnsOf(string table) => Texts("SELECT name FROM pragma_table_info(@p0)", table);

    private bool TakeRows(string table, string[] columns, DatabaseFile from, string order)
    {
        string names = string.Join(", ", columns);
        using var add = Command(
            $"INSERT OR IGNORE INTO {table}({names}) VALUES({string.Join(", ", columns.Select((_, i) => $"@p{i}"))})",
            columns
        );
        using var read = from.Command($"SELECT {names} FROM {table} ORDER BY rowid {order}");
        try
        {
            using var rows = read.ExecuteReader();
            while (rows.Read())
            {
                for (int i = 0; i < columns.Length; i++)
                    add.Parameters[i].Value = rows.GetValue(i);
                Add(add);
            }
            return true;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    private static void Add(SqliteCommand row)
    {
        try
        {
            row.ExecuteNonQuery();
        }
        catch (SqliteException error) when (error.SqliteErrorCode == BrokenRule) { }
    }

    public void Dispose() => _file.Dispose();
}
