namespace ContentBuild.Data.Checks;

/// <summary>The finished tables as the checks see them, and the place where they report.</summary>
public sealed class DataSet(Build build, IReadOnlyList<Table> tables)
{
    private readonly Dictionary<string, Table> _byName = tables.ToDictionary(t => t.Schema.Name);

    public Build Build { get; } = build;
    public IReadOnlyList<Table> Tables { get; } = tables;

    public Table this[string name] => _byName[name];

    /// <summary>Small contents have only some of the tables; nothing is expected of the others.</summary>
    public bool Has(string table) => _byName.ContainsKey(table);

    /// <summary>The records of a table; none when this content has no such table.</summary>
    public IEnumerable<Record> All(string table) => Has(table) ? this[table].Records : [];

    /// <summary>Those whose keys begin so.</summary>
    public IEnumerable<Record> Family(string table, string beginning) =>
        All(table).Where(r => r.Key.StartsWith(beginning, StringComparison.Ordinal));

    public void Fault(Record record, string what) =>
        Build.Faults.Add(record.File, record.Line, $"{record.Key}: {what}");

    /// <summary>A name that doesn't exist, with the nearest one that does.</summary>
    public void Unknown(Record record, string what, string wrong, IEnumerable<string> valid) =>
        Build.Faults.AddWithHint(record.File, record.Line, $"{record.Key}: {what} \"{wrong}\"", wrong, valid);
}
