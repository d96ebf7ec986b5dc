using System.Globalization;

namespace EmberWilds;

/// <summary>The fields of one saved item by their positions. What an older save lacks reads as "0".</summary>
public readonly struct SavedFields(string[] fields)
{
    public int Count => fields.Length;
    public string this[int position] => position < fields.Length ? fields[position] : "0";

    public int Int(int position) => int.Parse(this[position], CultureInfo.InvariantCulture);
    public float Float(int position) => float.Parse(this[position], CultureInfo.InvariantCulture);
    public bool Flag(int position) => this[position] == "1";

    public bool Has(int position) => this[position] is not ("0" or "");

    /// <summary>The key of a linked item, or "".</summary>
    public string Link(int position) => Has(position) ? this[position] : "";

    /// <summary>Fills a list that was saved as one field; a field without a list leaves it as it is.</summary>
    public void ReadList(int position, string[] into)
    {
        string field = this[position];
        if (field.IndexOf('#') < 1) return;
        string[] parts = field.Split('#');
        Array.Copy(parts, into, Math.Min(parts.Length, into.Length));
    }

    public void ReadList(int position, int[] into)
    {
        string field = this[position];
        if (field.IndexOf('#') < 1) return;
        string[] parts = field.Split('#');
        for (int i = 0; i < Math.Min(parts.Length, into.Length); i++) into[i] = int.Parse(parts[i], CultureInfo.InvariantCulture);
    }
}
