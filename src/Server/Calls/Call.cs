using System.Globalization;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Calls;

/// <summary>One request: what is asked, by whom, and what is needed to answer.</summary>
public sealed class Call(
    string name,
    IReadOnlyDictionary<string, string> fields,
    Session store,
    ServerSettings settings,
    long now
)
{
    public string Name => name;
    public Session Store => store;
    public ServerSettings Settings => settings;

    /// <summary>Whole seconds since 1970.</summary>
    public long Now => now;
    public long Today => Calendar.Day(now);

    public long Account { get; init; }

    /// <summary>The player who asks, as the login tells; never what a field says.</summary>
    public long Player { get; init; }

    /// <summary>A field that wasn't sent is empty.</summary>
    public string this[string field] => fields.GetValueOrDefault(field, "");

    /// <summary>A field that other players get to read: nobody fills their memory with it.</summary>
    public string Shown(string field, int longest = 2000) =>
        this[field] is var text && text.Length > longest ? text[..longest] : text;

    public bool Has(string field) => fields.ContainsKey(field);

    public long Number(string field, long otherwise = 0) =>
        long.TryParse(this[field], NumberStyles.Integer, CultureInfo.InvariantCulture, out long number)
            ? number
            : otherwise;

    /// <summary>How many rows a list may have.</summary>
    public long Length(string field, int most = 100) => Math.Clamp(Number(field, most), 0, most);
}
