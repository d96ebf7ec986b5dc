using System.Globalization;

namespace EmberWilds;

/// <summary>The fields of a saved text, by position. A missing or damaged field gives a default value.</summary>
public readonly struct SavedRecord(string name, string[] fields)
{
    private readonly string[] _fields = fields;

    public SavedRecord(string name, string text, char separator = '|')
        : this(name, text.Split(separator)) { }

    public int Count => _fields.Length;

    public string Text(int position) => position < _fields.Length ? _fields[position] : "";

    /// <summary>The key of something that the record refers to; "0" for nothing.</summary>
    public string Key(int position) => Has(position) ? _fields[position] : Noted.None;

    public bool Has(int position) => Text(position) is not ("" or Noted.None);

    public string KeyOrEmpty(int position) => Has(position) ? _fields[position] : "";

    public int Int(int position, int otherwise = 0) => Whole(position, otherwise);

    public long Long(int position, long otherwise = 0) => Whole(position, otherwise);

    /// <summary>Returns a field as a number. A value below zero counts as damaged.</summary>
    public int Amount(int position, int otherwise = 0)
    {
        int amount = Int(position, otherwise);
        return amount >= 0 ? amount : Damaged(position, otherwise);
    }

    public List<int> Amounts()
    {
        var amounts = new List<int>(_fields.Length);
        if (_fields is [""])
            return amounts;
        for (int i = 0; i < _fields.Length; i++)
            amounts.Add(Amount(i));
        return amounts;
    }

    public float Float(int position, float otherwise = 0)
    {
        string field = Text(position);
        if (field.Length == 0)
            return otherwise;
        bool isNumber =
            float.TryParse(field, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            && float.IsFinite(value);
        return isNumber ? value : Damaged(position, otherwise);
    }

    public DateTime Time(int position, DateTime otherwise = default)
    {
        string field = Text(position);
        if (field.Length == 0)
            return otherwise;
        return DateTime.TryParse(field, CultureInfo.InvariantCulture, out var value)
            ? value
            : Damaged(position, otherwise);
    }

    public bool Flag(int position) => Text(position) == Noted.Yes;

    /// <summary>
    /// Fills <paramref name="into"/> from a list that was saved as one field. If the field has no list,
    /// <paramref name="into"/> stays as it is.
    /// </summary>
    public void ReadList(int position, string[] into)
    {
        string[] parts = Text(position).Split('#');
        if (parts.Length > 1)
            Array.Copy(parts, into, Math.Min(parts.Length, into.Length));
    }

    public void ReadList(int position, int[] into)
    {
        var list = Group(position, separator: '#');
        for (int i = 0; list.Count > 1 && i < Math.Min(list.Count, into.Length); i++)
            into[i] = list.Int(i, into[i]);
    }

    public SavedRecord Group(int position, char separator = '|') => new(name, Text(position), separator);

    /// <summary>
    /// Returns the records whose keys are in the fields. A key without a record is left out.
    /// </summary>
    public List<T> Rows<T>()
        where T : IGDEData
    {
        var rows = new List<T>();
        for (int i = 0; i < _fields.Length; i++)
        {
            if (_fields[i].Length == 0)
                continue;
            if (GdeRootUtil.getRootData<T>(_fields[i]) is { } row)
                rows.Add(row);
            else
                Damaged(i, "nothing");
        }
        return rows;
    }

    public T ValueByName<T>(int position, T otherwise = default)
        where T : struct, Enum =>
        Enum.TryParse(Text(position), out T value) && Enum.IsDefined(value)
            ? value
            : Damaged(position, otherwise);

    private T Whole<T>(int position, T otherwise)
        where T : IBinaryInteger<T>
    {
        string field = Text(position);
        if (field.Length == 0)
            return otherwise;
        return T.TryParse(field, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)
            ? value
            : Damaged(position, otherwise);
    }

    private T Damaged<T>(int position, T otherwise)
    {
        Log.Warn(
            $"{name}: field {position} of the save is damaged (\"{Text(position)}\"), {otherwise} instead"
        );
        return otherwise;
    }
}
