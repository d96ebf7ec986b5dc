/*
 * Turns the sources into one CSV file per table, the C# classes of the records, and files worked
 * out from curves. Run lets ReadTables make, override and check the tables, and stops before
 * writing if there are faults. ReadTables can also be called alone and returns its tables even
 * when faults were found, so its callers must look at build.Faults.
 */
using System.Text;
using ContentBuild.Data.Checks;

namespace ContentBuild.Data;

/// <summary>Makes the master data: the tables that the game loads, and the record classes with which the game is compiled.</summary>
public sealed class DataStep : IBuildStep
{
    public string Name => "data";

    public IEnumerable<string> Inputs(Build build) => ["data", "text", FormCheck.IconFile];

    public IEnumerable<string> Outputs(Build build) =>
        [Path.Combine(build.Code, "Records.cs"), Path.Combine(build.Code, "GDEItemKeys.cs")];

    public void Run(Build build)
    {
        var tables = ReadTables(build);
        if (build.Faults.Any)
            return;
        foreach (var table in tables)
            WriteTable(build.BuiltPath($"data/{table.Schema.Name}.csv"), table);
        RecordSource.Write(build.Code, tables);
        var curves = Curves.Read(build);
        WriteUsualPlayer(build.BuiltPath("data/usual_player.csv"), curves);
        // Curves.At throws for an unknown name, so without this curve the file isn't written.
        if (curves.Names.Contains("map_level"))
            WriteChapterLevels(build.BuiltPath("data/chapter_levels.csv"), curves);
    }

    private static void WriteChapterLevels(string path, Curves curves)
    {
        // Math.Round takes halves to the even number here, so 12.5 becomes 12, while round in a
        // formula gives 13.
        var rows =
            from difficulty in Enumerable.Range(1, EmberWilds.Consts.LastDifficulty)
            from chapter in Enumerable.Range(1, EmberWilds.Consts.LastChapter)
            select $"{difficulty}_{chapter},{Math.Round(curves.At("map_level", [difficulty, chapter]).AsNumber)}";
        File.WriteAllLines(path, ["key,level", .. rows]);
    }

    /// <summary>Tests and tools make their accounts from this file.</summary>
    private static void WriteUsualPlayer(string path, Curves curves)
    {
        // This array sets the order of both the header and the cells, and each curve in it must
        // take a single number, the level.
        string[] owned = [.. curves.Names.Where(name => name.StartsWith("own_", StringComparison.Ordinal))];
        var rows = Enumerable
            .Range(1, EmberWilds.Consts.TopLevel)
            .Select(level =>
                $"{level},{string.Join(',', owned.Select(curve => curves.At(curve, [level]).AsNumber))}"
            );
        File.WriteAllLines(path, [$"level,{string.Join(',', owned)}", .. rows]);
    }

    public static List<Table> ReadTables(Build build)
    {
        var builder = new TableBuilder(build, Curves.Read(build));
        var tables = SchemaFile.Read(build).ConvertAll(builder.Make);
        builder.Override(tables);
        // The checks come after Override, so they judge the values that will be written.
        if (!build.Faults.Any)
            DataChecks.Run(new DataSet(build, tables));
        return tables;
    }

    private static void WriteTable(string path, Table table)
    {
        var text = new StringBuilder("key");
        foreach (var field in table.Schema.Fields)
            text.Append(',').Append(field.Name);
        foreach (var record in table.Records)
        {
            text.Append('\n').Append(record.Key);
            for (int i = 0; i < record.Cells.Length; i++)
                Append(text.Append(','), record[i]);
        }
        File.WriteAllText(path, text.Append('\n').ToString());
    }

    private static void Append(StringBuilder text, string cell)
    {
        // Only cells that need quotes get them; a quote inside is doubled, so a"b becomes "a""b".
        if (cell.AsSpan().IndexOfAny(",\"\r\n") < 0)
            text.Append(cell);
        else
            text.Append('"').Append(cell.Replace("\"", "\"\"")).Append('"');
    }
}
