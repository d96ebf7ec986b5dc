namespace EmberWilds.Server.Store;

/// <summary>The file has the tables of another program, and is left as it is.</summary>
public sealed class StrangeDatabaseException(string path)
    : InvalidOperationException($"{path} belongs to another program");
