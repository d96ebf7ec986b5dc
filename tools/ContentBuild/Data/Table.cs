using System.Globalization;

namespace ContentBuild.Data;

/// <summary>All records of one schema in their order, each with the place where it was written.</summary>
public sealed class Table(Schema schema)
{
    private readonly Dictionary<string, Record> _byKey = [];

    public Schema Schema { get; } = schema;
    public List<Record> Records { get; } = [];

    public Record? Find(string key) => _byKey.GetValueOrDefault(key);

    public IEnumerable<string> Keys => _byKey.Keys;

    /// <summary>False when the key is already taken.</summary>
    public bool Add(Record record)
    {
        if (!_byKey.TryAdd(record.Key, record))
            return false;
        Records.Add(record);
        return true;
    }
}

/// <summary>One record while it is being put together; a null cell takes the field's default.</summary>
public sealed class Record(Schema schema, string key, string file, int line)
{
    public Schema Schema { get; } = schema;
    public string Key { get; } = key;

    /// <summary>The content file that says it.</summary>
    public string File { get; } = file;
    public int Line { get; } = line;

    /// <summary>In the order of the schema's fields, without the key.</summary>
    public string?[] Cells { get; } = new string?[schema.Fields.Count];

    public string this[int field] => Cells[field] ?? Schema.Fields[field].Default;

    public string this[string field] => this[Schema.IndexOf(field)];

    /// <summary>A field as the game would read it: what is no number counts as 0.</summary>
    public double Number(string field) =>
        double.TryParse(this[field], NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number
            : 0;
}
