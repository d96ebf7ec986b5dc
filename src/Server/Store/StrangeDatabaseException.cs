namespace EmberWilds.Server.Store;

/// <summary>Thrown when a file has the tables of another program.</summary>
public sealed class StrangeDatabaseException(string path)
    : InvalidOperationException($"{path} belongs to another program");
