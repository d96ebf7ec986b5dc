using System.Globalization;

namespace EmberWilds;

/// <summary>The values of one record as the master data holds them, asked for by the number of the field.</summary>
/// <remarks>A value that is missing or broken reads as 0, false or the empty text, and loading goes on.</remarks>
public sealed class FieldValues
{
    private readonly CsvFile _file;
    private readonly int[] _columns;

    public FieldValues(CsvFile file, string[] fields)
    {
        _file = file;
        var header = file.Columns.ToList();
        _columns = Array.ConvertAll(fields, header.IndexOf);
    }

    public int MissingColumns => _columns.Count(c => c < 0);

    public int Int(int field) =>
        int.TryParse(Cell(field), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value)
            ? value
            : 0;

    public float Float(int field)
    {
        var cell = Cell(field);
        if (cell is "0")
            return 0;
        return float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : 0;
    }

    public bool Flag(int field) => Cell(field) is "1" or "true";

    public string Text(int field) =>
        (uint)_columns[field] < (uint)_file.CellsInRow ? _file.Text(_columns[field]) : "";

    private ReadOnlySpan<char> Cell(int field) =>
        (uint)_columns[field] < (uint)_file.CellsInRow ? _file[_columns[field]] : default;
}
