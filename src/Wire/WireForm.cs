using System.Net;
using System.Text;

namespace EmberWilds.Wire;

/// <summary>Writes and reads the fields of a request as one text.</summary>
public static class WireForm
{
    private const string Special = "&;:<>=?'/\\!#%+$,{}|^[]@\"`";

    /// <summary>When a text has more fields, the last one holds all the rest.</summary>
    private const int MostFields = 200;

    /// <summary>How each byte of a text is written in a request.</summary>
    private static readonly string[] Written =
    [
        .. Enumerable
            .Range(0, 256)
            .Select(sign =>
                sign == ' ' ? "+"
                : sign is < 32 or > 126 || Special.Contains((char)sign) ? $"%{sign:x2}"
                : $"{(char)sign}"
            ),
    ];

    public static string Join(IEnumerable<KeyValuePair<string, string>> fields)
    {
        var text = new StringBuilder();
        foreach (var (name, value) in fields)
        {
            if (text.Length > 0)
                text.Append('&');
            Escape(value, text.Append(name).Append('='));
        }
        return text.ToString();
    }

    /// <summary>When a field comes twice, its last value counts.</summary>
    public static Dictionary<string, string> Split(string form)
    {
        var fields = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (string field in form.Split('&', MostFields, StringSplitOptions.RemoveEmptyEntries))
        {
            int at = field.IndexOf('=');
            if (at > 0)
                fields[field[..at]] = WebUtility.UrlDecode(field[(at + 1)..]);
        }
        return fields;
    }

    private static void Escape(string value, StringBuilder text)
    {
        foreach (byte sign in Encoding.UTF8.GetBytes(value))
            text.Append(Written[sign]);
    }
}
