using System.Globalization;
using System.Net;
using System.Text;

namespace EmberWilds.Wire;

/// <summary>The fields of a request as one text.</summary>
public static class WireForm
{
    private const string Escaped = "&;:<>=?'/\\!#%+$,{}|^[]@\"`";

    public static string Join(IEnumerable<KeyValuePair<string, string>> fields)
    {
        var text = new StringBuilder();
        foreach (var (name, value) in fields)
        {
            if (text.Length > 0) text.Append('&');
            Escape(value, text.Append(name).Append('='));
        }
        return text.ToString();
    }

    /// <summary>A field that comes twice has its last value.</summary>
    public static Dictionary<string, string> Split(string form)
    {
        var fields = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (string field in form.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            int at = field.IndexOf('=');
            if (at > 0) fields[field[..at]] = WebUtility.UrlDecode(field[(at + 1)..]);
        }
        return fields;
    }

    private static void Escape(string value, StringBuilder text)
    {
        foreach (byte sign in Encoding.UTF8.GetBytes(value))
        {
            if (sign == ' ') text.Append('+');
            else if (sign is < 32 or > 126 || Escaped.Contains((char)sign)) text.Append(CultureInfo.InvariantCulture, $"%{sign:x2}");
            else text.Append((char)sign);
        }
    }
}
