namespace EmberWilds.Server.Store;

/// <summary>Thrown when a newer version of the server has changed the database's tables.</summary>
public sealed class NewerDatabaseException()
    : InvalidOperationException("The database belongs to a newer version of the server");
