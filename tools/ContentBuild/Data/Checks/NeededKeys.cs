namespace ContentBuild.Data.Checks;

/// <summary>Checks that every key of needed.csv exists: keys that the game puts together while it runs.</summary>
public static class NeededKeys
{
    public static void Check(DataSet data)
    {
        foreach (var row in Rows(data))
        {
            if (data.Tables.All(t => t.Schema.Name != row[0]))
                data.Build.Faults.Add(
                    row.File,
                    row.Line,
                    $"no table \"{row[0]}\"",
                    row[0],
                    data.Tables.Select(t => t.Schema.Name)
                );
            else if (data.Has(row[0]))
                Check(data, row);
        }
    }

    /// <summary>The needed keys of one table.</summary>
    public static IEnumerable<string> Of(DataSet data, string table) =>
        Rows(data).Where(row => row[0] == table).SelectMany(row => KeyPattern.Expand(row[1])).Select(k => k.Key);

    private static IEnumerable<SourceRow> Rows(DataSet data) =>
        SourceFiles
            .Of(data.Build, "data", "needed")
            .SelectMany(path => SourceFiles.Read(data.Build, path, ["table", "keys", "why"]));

    private static void Check(DataSet data, SourceRow row)
    {
        var missing = KeyPattern.Expand(row[1]).Select(k => k.Key).Where(k => data[row[0]].Find(k) == null).ToList();
        if (missing.Count > 0)
            data.Build.Faults.Add(
                row.File,
                row.Line,
                $"{row[0]} lacks {string.Join(", ", missing.Take(8))}{(missing.Count > 8 ? $" and {missing.Count - 8} more" : "")}: {row[2]}"
            );
    }
}
