using System.Text;
using System.Text.Unicode;

namespace Engine;

/// <summary>The text that the store holds for one key.</summary>
internal sealed class StoredText
{
    private char[] _written = [];
    private int _length;
    private string? _text;

    public ReadOnlySpan<char> Characters => _text != null ? _text : _written.AsSpan(0, _length);

    public void Set(string text) => _text = text;

    public void Set(StringBuilder text)
    {
        _length = text.Length;
        if (_written.Length < _length)
            _written = new char[_length + _length / 4];
        text.CopyTo(0, _written, _length);
        _text = null;
    }

    /// <summary>False when the entry is damaged; its unreadable characters become \uFFFD.</summary>
    /// <param name="sum">The entry's checksum; null in stores of older versions.</param>
    public bool Read(ReadOnlySpan<byte> key, ReadOnlySpan<byte> value, long? sum)
    {
        bool isWhole =
            sum != null
                ? sum == EntrySum.Add(EntrySum.Add(sum: 0, key), value)
                : Utf8.IsValid(value) && !value.Contains((byte)0);
        string text = Encoding.UTF8.GetString(value);
        Set(isWhole ? text : text.TrimEnd('\0').Replace('\0', '\uFFFD'));
        return isWhole;
    }

    public override string ToString() => _text ??= new string(_written, 0, _length);
}
