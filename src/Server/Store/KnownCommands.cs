using System.Data.Common;

namespace EmberWilds.Server.Store;

/// <summary>Reading SQL again takes longer than running most commands.</summary>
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
