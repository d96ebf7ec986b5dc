/*
 * Loads csv texts on first use and keeps each table in a static cache by name. The constructor
 * groups rows under their first cell, and callers go from table to key to row to column. Missing
 * keys, columns and cells come back as empty results rather than errors.
 */
namespace EmberWilds;

/// <summary>A file of texts that people say or write, by key.</summary>
/// <remarks><c>TextTable.Of("paper_notes")["map1_note_1"][0]["text"]</c></remarks>
public sealed class TextTable
{
    private static readonly Dictionary<string, TextTable> Read = [];

    private readonly string[] _columns = [];
    private readonly Dictionary<string, List<TextRow>> _rows = [];

    public static TextTable Of(string name) =>
        Read.TryGetValue(name, out var known) ? known : Read[name] = new TextTable(name);

    /// <summary>
    /// Tables are read again at their next Of; a table that a caller still holds keeps its old
    /// rows.
    /// </summary>
    public static void ReadAnew() => Read.Clear();

    private TextTable(string name)
    {
        string path = World.Current.Content.PathOf("text", name + ".csv");
        if (!File.Exists(path))
        {
            // The empty table is cached like any other, so this is logged once per name until
            // ReadAnew.
            Log.Error($"no texts at {path}");
            return;
        }
        using var file = new CsvFile(path);
        _columns = [.. file.Columns];
        while (file.Read())
        {
            string key = file.Text(0);
            if (key.StartsWith('#'))
                continue; // a comment
            // A key may have several rows; they stay in file order.
            if (!_rows.TryGetValue(key, out var rows))
                _rows[key] = rows = [];
            rows.Add(new TextRow(_columns, [.. Enumerable.Range(0, file.CellsInRow).Select(file.Text)]));
        }
    }

    public IEnumerable<string> Keys => _rows.Keys;

    /// <summary>The rows of a key; empty when there are none.</summary>
    public IReadOnlyList<TextRow> this[string key] => _rows.GetValueOrDefault(key) ?? [];
}

public readonly struct TextRow(string[] columns, string[] cells)
{
    /// <summary>"" when the row has no such column.</summary>
    public string this[string column] =>
        Array.IndexOf(columns, column) is >= 0 and var i && i < cells.Length ? cells[i] : "";

    public IEnumerable<string> Texts => cells.Skip(1);
}
