using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace EmberWilds;

public static class Replies
{
    private static readonly JsonSerializerOptions Lenient = new()
    {
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
    };

    public static bool Has(this JsonElement data, string name) =>
        data.ValueKind == JsonValueKind.Object
        && data.TryGetProperty(name, out var member)
        && member.ValueKind != JsonValueKind.Null;

    /// <summary>
    /// Returns a member as text. A boolean becomes "True" or "False". When the member is missing,
    /// <paramref name="otherwise"/> is returned.
    /// </summary>
    public static string Text(this JsonElement data, string name, string otherwise = "") =>
        data.Has(name) ? data.GetProperty(name).ToString() : otherwise;

    /// <summary>Returns a member as a whole number, and throws when it is missing or something else.</summary>
    public static long Number(this JsonElement data, string name) =>
        long.Parse(data.Text(name), CultureInfo.InvariantCulture);

    /// <summary>Whether a switch is on: its value is the boolean true or the text "open", but not the text "true".</summary>
    public static bool IsOn(this JsonElement data, string name) => data.Text(name) is "open" or "True";

    /// <summary>Returns a member that is a list; empty when it is missing.</summary>
    public static List<T> List<T>(this JsonElement data, string name) =>
        data.Has(name) ? data.GetProperty(name).EnumerateArray().Select(row => row.As<T>()).ToList() : [];

    /// <summary>Reads a record.</summary>
    public static T As<T>(this JsonElement data) => data.Deserialize<T>(Lenient)!;
}
