namespace ContentBuild.Data;

/// <summary>Prints each table with its number of records on a line, such as "Item 1567".</summary>
public static class Sizes
{
    public static void Print(Build build)
    {
        foreach (var table in DataStep.ReadTables(build))
            Console.WriteLine($"{table.Schema.Name} {table.Records.Count}");
    }
}
