using nietras.SeparatedValues;

namespace Engine.Content;

/// <summary>Reads a table of comma-separated values row by row; cells become strings only when asked for.</summary>
public sealed class CsvFile : IDisposable
{
    private readonly SepReader _reader;

    public CsvFile(string path)
    {
        Path = path;
        // Rows may be short (trailing cells left out) or comments, so their length is no fault here.
        _reader = Sep.New(',').Reader(o => o with
        {
            Unescape = true,
            DisableColCountCheck = true,
            CreateToString = SepToString.PoolPerCol(maximumStringLength: 64),
        }).FromFile(path);
    }

    public string Path { get; }

    public IReadOnlyList<string> Columns => _reader.Header.ColNames;

    /// <summary>The line at which the current row begins, counted from 1.</summary>
    public int Line => _reader.Current.LineNumberFrom;

    /// <summary>How many cells the current row has.</summary>
    public int Count => _reader.Current.ColCount;

    public bool Read() => _reader.MoveNext();

    public ReadOnlySpan<char> this[int column] => _reader.Current[column].Span;

    public string Text(int column) => _reader.Current[column].ToString();

    public void Dispose() => _reader.Dispose();
}
