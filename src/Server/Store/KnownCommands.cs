using System.Data.Common;

namespace EmberWilds.Server.Store;

/// <summary>The commands that a connection has run, by their SQL. Most of them run again and again, and reading the SQL takes longer than running it.</summary>
public sealed class KnownCommands
{
    /// <summary>Most commands to keep. Commands with lists of numbers have a new text for each length.</summary>
    private const int MostKept = 500;

    private readonly Dictionary<string, DbCommand> _idle = [];

    /// <summary>A command with this SQL that can run again; null when there is none, or it is running.</summary>
    public DbCommand? Take(string sql) => _idle.Remove(sql, out var command) ? command : null;

    /// <summary>Takes back a command that has run.</summary>
    public void Keep(DbCommand command)
    {
        if (_idle.Count >= MostKept || !_idle.TryAdd(command.CommandText, command))
            command.Dispose();
    }
}
