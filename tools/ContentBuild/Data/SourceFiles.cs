using Engine;

namespace ContentBuild.Data;

/// <summary>One row of a source file.</summary>
public sealed record SourceRow(string File, int Line, string[] Cells)
{
    public string this[int index] => Cells[index];

    /// <summary>If a formula fails, adds a fault that names this row.</summary>
    public void Try(Build build, Action action)
    {
        try
        {
            action();
        }
        catch (FormulaException e)
        {
            build.Faults.Add(File, Line, e.Message);
        }
    }
}

/// <summary>Finds and reads the CSV files that people write. Rows that begin with # are comments.</summary>
public static class SourceFiles
{
    /// <summary>NAME.csv first, then every NAME.TOPIC.csv in alphabetical order.</summary>
    public static IEnumerable<string> Of(Build build, string folder, string name)
    {
        string path = build.SourcePath(folder);
        if (!Directory.Exists(path))
            return [];
        return Directory
            .EnumerateFiles(path, $"{name}*.csv")
            .Where(f => Path.GetFileName(f).StartsWith(name + ".", StringComparison.Ordinal))
            .OrderBy(
                f => f.Length == path.Length + 1 + name.Length + ".csv".Length ? "" : f,
                StringComparer.Ordinal
            );
    }

    /// <summary>
    /// A named column that the file lacks counts as empty. A column of the file that isn't among the names is a fault.
    /// </summary>
    public static IEnumerable<SourceRow> Read(Build build, string path, IReadOnlyList<string> columns)
    {
        using var file = Open(build, path);
        if (file == null)
            yield break;
        var places = Places(build, file, columns);
        while (file.Read())
        {
            if (file[0].Length == 0 || file[0][0] == '#')
                continue;
            if (!CheckColumns(build, file))
                continue;
            var cells = new string[columns.Count];
            for (int i = 0; i < cells.Length; i++)
                cells[i] = places[i] >= 0 && places[i] < file.CellsInRow ? file.Text(places[i]) : "";
            yield return new SourceRow(path, file.Line, cells);
        }
    }

    public static bool CheckColumns(Build build, CsvFile file)
    {
        if (file.CellsInRow <= file.Columns.Count)
            return true;
        build.Faults.Add(
            file.Path,
            file.Line,
            $"{file.CellsInRow} cells for {file.Columns.Count} columns; a text with a comma needs quotes"
        );
        return false;
    }

    private static CsvFile? Open(Build build, string path)
    {
        try
        {
            return new CsvFile(path);
        }
        catch (ArgumentException e)
        {
            build.Faults.Add(path, line: 1, e.Message);
            return null;
        }
    }

    private static int[] Places(Build build, CsvFile file, IReadOnlyList<string> columns)
    {
        var header = file.Columns.ToList();
        foreach (string unknown in header.Except(columns))
            build.Faults.AddWithHint(file.Path, line: 1, $"no column \"{unknown}\" here", unknown, columns);
        return [.. columns.Select(c => header.IndexOf(c))];
    }
}
