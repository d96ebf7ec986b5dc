using nietras.SeparatedValues;

namespace Engine;

/// <summary>Reads a table of comma-separated values row by row; cells become strings only when asked for.</summary>
public sealed class CsvFile : IDisposable
{
    private static readonly string[] Short = [.. Enumerable.Range(0, 128).Select(c => ((char)c).ToString())];

    private readonly SepReader _reader;

    public CsvFile(string path)
    {
        Path = path;
        // Rows may be short (trailing cells left out) or comments, so their length is no fault here.
        _reader = Sep.New(',')
            .Reader(o => o with { Unescape = true, DisableColCountCheck = true })
            .FromFile(path);
    }

    public string Path { get; }

    public IReadOnlyList<string> Columns => _reader.Header.ColNames;

    /// <summary>The line at which the current row begins, counted from 1.</summary>
    public int Line => _reader.Current.LineNumberFrom;

    public int CellsInRow { get; private set; }

    public bool Read()
    {
        if (!_reader.MoveNext())
            return false;
        CellsInRow = _reader.Current.ColCount;
        return true;
    }

    public ReadOnlySpan<char> this[int column] => _reader.Current[column].Span;

    public string Text(int column)
    {
        var cell = this[column];
        return cell.Length == 0 ? ""
            : cell.Length == 1 && cell[0] < Short.Length ? Short[cell[0]]
            : cell.ToString();
    }

    public void Dispose() => _reader.Dispose();
}
