using System.Globalization;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Calls;

/// <remarks>Every field is read with bounds. A field that exceeds its bounds refuses the whole request.</remarks>
public sealed class Call(
    string name,
    IReadOnlyDictionary<string, string> fields,
    Session store,
    ServerSettings settings,
    long now,
    long player
) : Actor(store, settings, now, player)
{
    private const int LongestWord = 128;

    public string Name => name;

    /// <summary>0 or less when the login is unknown or has ended: see <see cref="Accounts.Logins.WhyEnded"/>.</summary>
    public long Account { get; init; }

    /// <summary>A field that wasn't sent is empty.</summary>
    /// <remarks>Texts with the character 0 are refused.</remarks>
    public string this[string field] =>
        Text(field, LongestWord) is var word && !word.Contains('\0') ? word : throw Refusal.OutOfRange(field);

    /// <summary>A field that wasn't sent is empty.</summary>
    public string Text(string field, int longest)
    {
        string text = fields.GetValueOrDefault(field, "");
        return text.Length <= longest ? text : throw Refusal.OutOfRange(field);
    }

    public bool IsYes(string field) => this[field] is "1" or "True";

    /// <summary>Also true for an empty field.</summary>
    public bool Has(string field) => fields.ContainsKey(field);

    public long Number(string field, long least, long most) =>
        long.TryParse(this[field], CultureInfo.InvariantCulture, out long number)
        && number >= least
        && number <= most
            ? number
            : throw Refusal.OutOfRange(field);

    public double Fraction(string field, double least, double most) =>
        double.TryParse(this[field], NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
        && number >= least
        && number <= most
            ? number
            : throw Refusal.OutOfRange(field);

    /// <summary>Returns 0 for a text that is no number.</summary>
    public long Id(string field) =>
        long.TryParse(this[field], CultureInfo.InvariantCulture, out long id) && id > 0 ? id : 0;

    public long RowLimit(string field, int most = 100) =>
        this[field].Length == 0 ? most : Math.Min(Number(field, least: 0, int.MaxValue), most);
}
