/*
 * Reads the rows of needed.csv, each a table, a pattern of keys and a reason, and reports the keys
 * that the table lacks. Check first makes sure that the table exists, then lets its private
 * overload look up the keys. Of hands the same keys to SourceRules, which counts them as given to
 * the player.
 */
namespace ContentBuild.Data.Checks;

/// <summary>Checks that every key in needed.csv exists.</summary>
public static class NeededKeys
{
    private const int MostNamed = 8;

    private sealed record Need(SourceRow Row, string Table, string Keys, string Why)
    {
        /// <summary>
        /// The pattern is expanded anew each time this is enumerated.
        /// </summary>
        public IEnumerable<string> All => KeyPattern.Expand(Keys).Select(k => k.Key);
    }

    public static void Check(DataSet data)
    {
        foreach (var need in Needs(data))
        {
            if (data.Tables.All(t => t.Schema.Name != need.Table))
                data.Build.Faults.AddWithHint(
                    need.Row.File,
                    need.Row.Line,
                    $"no table \"{need.Table}\"",
                    need.Table,
                    data.Tables.Select(t => t.Schema.Name)
                );
            else if (data.Has(need.Table))
                Check(data, need);
        }
    }

    public static IEnumerable<string> Of(DataSet data, string table) =>
        Needs(data).Where(need => need.Table == table).SelectMany(need => need.All);

    /// <summary>
    /// The order of the columns here decides what row[0], row[1] and row[2] are.
    /// </summary>
    private static IEnumerable<Need> Needs(DataSet data) =>
        SourceFiles
            .Of(data.Build, "data", "needed")
            .SelectMany(path => SourceFiles.Read(data.Build, path, columns: ["table", "keys", "why"]))
            .Select(row => new Need(row, Table: row[0], Keys: row[1], Why: row[2]));

    private static void Check(DataSet data, Need need)
    {
        var missing = need.All.Where(key => data[need.Table].Find(key) == null).ToList();
        // With 10 keys missing, the message names 8 and ends in "and 2 more".
        string more = missing.Count > MostNamed ? $" and {missing.Count - MostNamed} more" : "";
        if (missing.Count > 0)
            data.Build.Faults.Add(
                need.Row.File,
                need.Row.Line,
                $"{need.Table} lacks {string.Join(", ", missing.Take(MostNamed))}{more}: {need.Why}"
            );
    }
}
