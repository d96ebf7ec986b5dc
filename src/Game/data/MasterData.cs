namespace EmberWilds;

/// <summary>Reads the tables that the content build made and hands their values to the records, one at a time.</summary>
[KeepStatics]
public static class MasterData
{
    private static string? _key;
    private static FieldValues? _values;

    public const string FolderName = "data";

    public static ContentFiles Files { get; set; } = new("");

    /// <summary>The values of the record that is being loaded; null for any other key.</summary>
    public static FieldValues? ValuesOf(string key) => key == _key ? _values : null;

    /// <summary>Reads a table. A missing file leaves it empty.</summary>
    public static void Load<T>(RecordTable<T> table)
        where T : IGDEData, IRecordClass<T>
    {
        string path = Files.PathOf(FolderName, T.SchemaName["GDE".Length..^"RootData".Length] + ".csv");
        table.Clear();
        if (!File.Exists(path))
        {
            Log.Error($"no master data at {path}");
            return;
        }
        using var file = new CsvFile(path);
        _values = new FieldValues(file, T.FieldNames);
        if (_values.MissingColumns > 0)
            Log.Error($"{path} lacks {_values.MissingColumns} columns");
        while (file.Read())
        {
            _key = file.Text(0);
            table[_key] = T.Create(_key);
        }
        (_key, _values) = (null, null);
    }
}
