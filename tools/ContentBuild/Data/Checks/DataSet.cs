/*
 * Gives the checks their view of the tables: lookup by name, records by the beginning of their
 * keys, and a way to report a fault at a record's own file and line. All and Family treat a
 * missing table as empty, while the indexer throws, so ask Has before using it.
 */
namespace ContentBuild.Data.Checks;

public sealed class DataSet(Build build, IReadOnlyList<Table> tables)
{
    private readonly Dictionary<string, Table> _byName = tables.ToDictionary(t => t.Schema.Name);

    public Build Build { get; } = build;
    public IReadOnlyList<Table> Tables { get; } = tables;

    public Table this[string name] => _byName[name];

    /// <summary>Small contents, such as those of tests, lack some tables.</summary>
    public bool Has(string table) => _byName.ContainsKey(table);

    public IEnumerable<Record> All(string table) => Has(table) ? this[table].Records : [];

    /// <summary>
    /// Case counts here, and the records keep the order of their table, which LadderRules relies
    /// on.
    /// </summary>
    public IEnumerable<Record> Family(string table, string beginning) =>
        All(table).Where(r => r.Key.StartsWith(beginning, StringComparison.Ordinal));

    public void Fault(Record record, string what) =>
        Build.Faults.Add(record.File, record.Line, $"{record.Key}: {what}");

    public void Unknown(Record record, string what, string wrong, IEnumerable<string> valid) =>
        Build.Faults.AddWithHint(record.File, record.Line, $"{record.Key}: {what} \"{wrong}\"", wrong, valid);
}
