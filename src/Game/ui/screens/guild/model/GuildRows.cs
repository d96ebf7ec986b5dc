using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// Reads what the server tells of guilds and their members. When a field is damaged, the rest of its row is left out,
/// and the other rows are still read.
/// </summary>
public static class GuildRows
{
    /// <summary>Most of the server's texts are cut off after this many characters.</summary>
    private const int LongestText = 64;

    private const int MostRows = 200;

    public static List<T> Of<T>(JsonElement reply, string list, Func<JsonElement, T> read) =>
        reply.Has(list) && reply.GetProperty(list) is { ValueKind: JsonValueKind.Array } rows
            ? [.. rows.EnumerateArray().Take(MostRows).Select(read)]
            : [];

    /// <summary>
    /// Reads fields until one is damaged. What was read before it stays. Returns false when a field was damaged.
    /// </summary>
    public static bool ReadUntilBadField(Action fields)
    {
        try
        {
            fields();
            return true;
        }
        catch (Exception damage)
            when (damage
                    is FormatException
                        or OverflowException
                        or ArgumentOutOfRangeException
                        or KeyNotFoundException
                        or InvalidOperationException
            )
        {
            Log.Warn($"a row about guilds is damaged: {damage.Message}");
            return false;
        }
    }

    public static bool IsDone(this JsonElement reply) =>
        reply.Has("ok") && reply.GetProperty("ok").ValueKind == JsonValueKind.True;

    /// <summary>Fails when the field is missing.</summary>
    public static string RequiredText(this JsonElement row, string name, int longest = LongestText)
    {
        string text = row.GetProperty(name).ToString();
        return text.Length <= longest ? text : text[..longest];
    }

    public static string TextOrEmpty(this JsonElement row, string name) =>
        row.Has(name) ? row.RequiredText(name) : "";

    /// <summary>Fails when the field is missing or holds no whole number.</summary>
    public static int RequiredInteger(this JsonElement row, string name) =>
        int.TryParse(row.RequiredText(name), CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new FormatException($"{name} is no number");

    /// <summary>Returns 0 for what isn't a number, but fails when the field is missing.</summary>
    public static int IntegerOrZero(this JsonElement row, string name) => row.RequiredText(name).ToWhole();

    /// <summary>Fails when the field is missing or holds no number.</summary>
    public static float RequiredNumber(this JsonElement row, string name) =>
        ToFraction(row.RequiredText(name)) is { } number
            ? (float)number
            : throw new FormatException($"{name} is no number");

    /// <summary>Returns 0 for what isn't a number, but fails when the field is missing.</summary>
    public static double NumberOrZero(this JsonElement row, string name) =>
        ToFraction(row.RequiredText(name)) ?? 0;

    private static double? ToFraction(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number) && double.IsFinite(number)
            ? number
            : null;
}
