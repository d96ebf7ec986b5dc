using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// What the game remembers between two starts, as texts by key. The changes of a frame are written once, at its end,
/// all of them or none. A change outside of frames is written before the call returns.
/// </summary>
public sealed partial class Preferences : IDisposable
{
    /// <summary>
    /// The key of a note about the last damage to the file. Its first line says when the damage was found, and the other
    /// lines name the spoilt entries.
    /// </summary>
    public const string DamageKey = "damaged_file";

    public static string DamageNote(string found, IEnumerable<string> spoiltKeys) =>
        string.Join('\n', spoiltKeys.Prepend(found));

    /// <summary>Entries that an earlier note names stay in the new one.</summary>
    public static string AddToDamageNote(string before, IEnumerable<string> spoiltKeys) =>
        DamageNote($"{DateTime.UtcNow:O}", before.Split('\n').Skip(1).Union(spoiltKeys));

    private readonly Dictionary<string, StoredText> _values = new(StringComparer.Ordinal);

    /// <summary>Functions that make the texts of changed values.</summary>
    private readonly Dictionary<string, Func<StringBuilder, bool>> _textsToMake = new(StringComparer.Ordinal);
    private readonly StoreFile? _file;
    private StringBuilder? _draft = new();

    /// <summary>A null path keeps everything in memory.</summary>
    /// <exception cref="StoreInUseException"/>
    public Preferences(string? path)
    {
        if (path == null)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var turn = StoreTurn.Take(path);
        _file = new StoreFile(path, _values);
    }

    public int ChangeCount { get; private set; }

    public IReadOnlyCollection<string> Keys
    {
        get
        {
            MakeAllTexts();
            return _values.Keys;
        }
    }

    public bool Has(string key)
    {
        MakeText(key);
        return _values.ContainsKey(key);
    }

    public string Get(string key, string otherwise = "")
    {
        MakeText(key);
        return Stored(key) ?? otherwise;
    }

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int v) ? v : otherwise;

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, string value) => Change(key, value);

    /// <summary>Sets a text that changes all the time in a fight. It becomes a string only when somebody reads it.</summary>
    public void Set(string key, StringBuilder value)
    {
        NoteForUndo(key);
        _textsToMake.Remove(key);
        if (Put(key, value))
            WriteUnlessHeld();
    }

    public void Delete(string key) => Change(key, value: null);

    /// <summary>
    /// Sets a long text that changes many times in a frame. <paramref name="write"/> runs once, when the value is
    /// read or written. If it returns false, the value stays as it was.
    /// </summary>
    public void SetLater(string key, Func<StringBuilder, bool> write)
    {
        NoteForUndo(key);
        _textsToMake[key] = write;
        WriteUnlessHeld();
    }

    public bool IsDue(string key) => _textsToMake.ContainsKey(key);

    private void Change(string key, string? value)
    {
        NoteForUndo(key);
        _textsToMake.Remove(key);
        if (Put(key, value))
            WriteUnlessHeld();
    }

    private string? Stored(string key) => _values.GetValueOrDefault(key)?.ToString();

    /// <summary>False when nothing has changed.</summary>
    private bool Put(string key, string? value)
    {
        bool isKnown = _values.TryGetValue(key, out var stored);
        if (value == null ? !isKnown : isKnown && stored!.Characters.SequenceEqual(value))
            return false;
        if (value == null)
            _values.Remove(key);
        else
            Place(key).Set(value);
        NoteChange(key);
        return true;
    }

    private bool Put(string key, StringBuilder value)
    {
        if (_values.TryGetValue(key, out var stored) && value.Equals(stored.Characters))
            return false;
        Place(key).Set(value);
        NoteChange(key);
        return true;
    }

    private StoredText Place(string key) =>
        _values.TryGetValue(key, out var known) ? known : _values[key] = new StoredText();

    private void NoteChange(string key)
    {
        _unwritten.Add(key);
        ChangeCount++;
    }

    private void MakeAllTexts()
    {
        while (_textsToMake.Count > 0)
            MakeText(_textsToMake.Keys.First());
    }

    private void MakeText(string key)
    {
        if (!_textsToMake.TryGetValue(key, out var write))
            return;
        NoteForUndo(key);
        _textsToMake.Remove(key);
        var draft = _draft ?? new StringBuilder();
        _draft = null;
        try
        {
            if (write(draft.Clear()))
                Put(key, draft);
        }
        catch (Exception error)
        {
            Log.Error($"the text of {key} can't be made, so it stays as it was", error);
        }
        _draft = draft;
    }

    /// <summary>Changes that a full disk has refused are tried once more. Changes of an unfinished frame are dropped.</summary>
    public void Dispose()
    {
        if (_isClosed)
            return;
        WriteUnlessHeld();
        _isClosed = true;
        _file?.Dispose();
    }
}
