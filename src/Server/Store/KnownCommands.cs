using System.Data.Common;

namespace EmberWilds.Server.Store;

/// <summary>The commands that a connection has run, by their SQL. Most of them are asked again and again, and to read one takes longer than to run it.</summary>
public sealed class KnownCommands
{
    /// <summary>Lists of numbers make ever new ones.</summary>
    private const int MostKept = 500;

    private readonly Dictionary<string, DbCommand> _idle = [];

    /// <summary>Null when it is new, or runs already.</summary>
    public DbCommand? Take(string sql) => _idle.Remove(sql, out var command) ? command : null;

    /// <summary>Takes back a command that has run.</summary>
    public void Keep(DbCommand command)
    {
        if (_idle.Count >= MostKept || !_idle.TryAdd(command.CommandText, command))
            command.Dispose();
    }
}
