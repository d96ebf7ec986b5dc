using System.Globalization;

namespace ContentBuild.Data;

public sealed class Table(Schema schema)
{
    private readonly Dictionary<string, Record> _byKey = [];

    public Schema Schema { get; } = schema;
    public List<Record> Records { get; } = [];

    public Record? Find(string key) => _byKey.GetValueOrDefault(key);

    public IEnumerable<string> Keys => _byKey.Keys;

    /// <summary>False when there is already a record with this key.</summary>
    public bool Add(Record record)
    {
        if (!_byKey.TryAdd(record.Key, record))
            return false;
        Records.Add(record);
        return true;
    }
}

/// <summary>One record while it is being made. A cell that is null has the field's default value.</summary>
public sealed class Record(Schema schema, string key, string file, int line)
{
    public Schema Schema { get; } = schema;
    public string Key { get; } = key;

    public string File { get; } = file;
    public int Line { get; } = line;

    /// <summary>In the order of the schema's fields, without the key.</summary>
    public string?[] Cells { get; } = new string?[schema.Fields.Count];

    public string this[int field] => Cells[field] ?? Schema.Fields[field].Default;

    public string this[string field] => this[Schema.IndexOf(field)];

    /// <summary>A text that is no number counts as 0, as in the game.</summary>
    public double Number(string field) =>
        double.TryParse(this[field], NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number
            : 0;
}
