using Npgsql;

namespace EmberWilds.Server.Tests;

public static class TestDatabase
{
    public const string Sqlite = "SQLite",
        Postgres = "PostgreSQL";
    private static readonly string? PostgresPlace = Environment.GetEnvironmentVariable(
        "EMBERWILDS_TEST_POSTGRES"
    );

    /// <summary>PostgreSQL is among the engines only where <c>./check</c> has found and started it.</summary>
    public static TheoryData<string> Engines => PostgresPlace == null ? [Sqlite] : [Sqlite, Postgres];

    /// <summary>Makes a database, and returns its address. For SQLite this is the path of a file in the folder.</summary>
    public static string Make(string engine, string folder)
    {
        if (engine == Sqlite)
            return Path.Combine(folder, "server.db");
        string name = "test_" + Guid.NewGuid().ToString("N");
        using var source = NpgsqlDataSource.Create(PostgresPlace!);
        using var create = source.CreateCommand("CREATE DATABASE " + name);
        create.ExecuteNonQuery();
        return $"{PostgresPlace};Database={name}";
    }
}
