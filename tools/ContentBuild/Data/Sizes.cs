/*
 * Prints the name and the record count of each table, one table per line.
 */
namespace ContentBuild.Data;

public static class Sizes
{
    public static void Print(Build build)
    {
        foreach (var table in DataStep.ReadTables(build))
            Console.WriteLine($"{table.Schema.Name} {table.Records.Count}");
    }
}
