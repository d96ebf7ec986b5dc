using System.Data.Common;

namespace EmberWilds.Server.Store;

/// <summary>
/// The commands that a connection has run, by their SQL. Most commands run again and again, and reading their SQL takes
/// longer than running them.
/// </summary>
public sealed class KnownCommands
{
    /// <summary>The most commands to keep. A command with a list of numbers has different SQL for each length of the list.</summary>
    private const int MostKept = 500;

    private readonly Dictionary<string, DbCommand> _idle = [];

    /// <summary>Returns a command with this SQL that can run again; null when there is none, or when it is still running.</summary>
    public DbCommand? Take(string sql) => _idle.Remove(sql, out var command) ? command : null;

    /// <summary>Takes back a command that has run.</summary>
    public void Keep(DbCommand command)
    {
        if (_idle.Count >= MostKept || !_idle.TryAdd(command.CommandText, command))
            command.Dispose();
    }
}
