namespace ContentBuild.Data.Checks;

/// <summary>The finished tables, as the checks see them. Checks also report faults here.</summary>
public sealed class DataSet(Build build, IReadOnlyList<Table> tables)
{
    private readonly Dictionary<string, Table> _byName = tables.ToDictionary(t => t.Schema.Name);

    public Build Build { get; } = build;
    public IReadOnlyList<Table> Tables { get; } = tables;

    public Table this[string name] => _byName[name];

    /// <summary>Whether the content has this table. Small contents, such as those of tests, lack some, and their checks are skipped.</summary>
    public bool Has(string table) => _byName.ContainsKey(table);

    /// <summary>Returns the records of a table; none when this content has no such table.</summary>
    public IEnumerable<Record> All(string table) => Has(table) ? this[table].Records : [];

    /// <summary>Returns the records of a table whose keys begin with this text.</summary>
    public IEnumerable<Record> Family(string table, string beginning) =>
        All(table).Where(r => r.Key.StartsWith(beginning, StringComparison.Ordinal));

    public void Fault(Record record, string what) =>
        Build.Faults.Add(record.File, record.Line, $"{record.Key}: {what}");

    /// <summary>Reports a name that doesn't exist, and suggests the nearest one that does.</summary>
    public void Unknown(Record record, string what, string wrong, IEnumerable<string> valid) =>
        Build.Faults.AddWithHint(record.File, record.Line, $"{record.Key}: {what} \"{wrong}\"", wrong, valid);
}
