using System.Globalization;

namespace EmberWilds;

/// <summary>The fields of a saved text by position. One that is missing gives a default; one that is damaged too, with a line in the log.</summary>
public readonly struct SavedRecord(string name, string text, char separator = '|')
{
    private readonly string[] _fields = text.Split(separator);

    public int Count => _fields.Length;

    public string Text(int position) => position < _fields.Length ? _fields[position] : "";

    public int Int(int position, int otherwise = 0)
    {
        string field = Text(position);
        if (field.Length == 0) return otherwise;
        return int.TryParse(field, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value) ? value : Damaged(position, otherwise);
    }

    public long Long(int position, long otherwise = 0)
    {
        string field = Text(position);
        if (field.Length == 0) return otherwise;
        return long.TryParse(field, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long value) ? value : Damaged(position, otherwise);
    }

    /// <summary>A value that is saved by its name.</summary>
    public T Name<T>(int position, T otherwise = default) where T : struct, Enum =>
        Enum.TryParse(Text(position), out T value) && Enum.IsDefined(value) ? value : Damaged(position, otherwise);

    private T Damaged<T>(int position, T otherwise)
    {
        Log.Warn($"{name}: field {position} of the save is damaged (\"{Text(position)}\"), {otherwise} instead");
        return otherwise;
    }
}
