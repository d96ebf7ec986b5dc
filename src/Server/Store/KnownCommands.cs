using System.Data.Common;

namespace EmberWilds.Server.Store;

/// <summary>The commands that a connection has run, by their SQL.</summary>
public sealed class KnownCommands
{
    private const int MostKept = 500;

    private readonly Dictionary<string, DbCommand> _idle = [];

    public DbCommand? Take(string sql) => _idle.Remove(sql, out var command) ? command : null;

    public void Keep(DbCommand command)
    {
        if (_idle.Count >= MostKept || !_idle.TryAdd(command.CommandText, command))
            command.Dispose();
    }
}
