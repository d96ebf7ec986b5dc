namespace EmberWilds.Server.Store;

/// <summary>Nothing is wrong with the database: a newer version of the server has changed its tables.</summary>
public sealed class NewerDatabaseException()
    : InvalidOperationException("The database belongs to a newer version of the server");
