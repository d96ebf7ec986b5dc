namespace ContentBuild.Data;

/// <summary>Prints every table with its number of records, "Item 1567", one a line.</summary>
public static class Sizes
{
    public static void Print(Build build)
    {
        foreach (var table in DataStep.ReadTables(build))
            Console.WriteLine($"{table.Schema.Name} {table.Records.Count}");
    }
}
