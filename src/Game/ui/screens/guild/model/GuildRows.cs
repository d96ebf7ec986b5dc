using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// Reads what the server tells of guilds and their members. When a field is damaged, the rest of its row is left out,
/// and the other rows are still read.
/// </summary>
public static class GuildRows
{
    /// <summary>The most characters that are read of a text. No name that the game accepts is longer.</summary>
    private const int LongestText = 64;

    /// <summary>The most rows that are read of a list.</summary>
    private const int MostRows = 200;

    /// <summary>Reads the rows of a list in their order; nothing when the list is missing.</summary>
    public static List<T> Of<T>(JsonElement reply, string list, Func<JsonElement, T> read) =>
        reply.Has(list) && reply.GetProperty(list) is { ValueKind: JsonValueKind.Array } rows
            ? [.. rows.EnumerateArray().Take(MostRows).Select(read)]
            : [];

    /// <summary>
    /// Reads fields up to the first damaged one. What was read before it stays. False when a field was
    /// damaged.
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

    /// <summary>Whether the server has done what it was asked for.</summary>
    public static bool IsDone(this JsonElement reply) =>
        reply.Has("ok") && reply.GetProperty("ok").ValueKind == JsonValueKind.True;

    /// <summary>Returns the text of a field. Fails when the field is missing.</summary>
    public static string RequiredText(this JsonElement row, string name, int longest = LongestText)
    {
        string text = row.GetProperty(name).ToString();
        return text.Length <= longest ? text : text[..longest];
    }

    /// <summary>Returns the text of a field; empty when the field is missing.</summary>
    public static string TextOrEmpty(this JsonElement row, string name) =>
        row.Has(name) ? row.RequiredText(name) : "";

    /// <summary>Returns the whole number in a field. Fails when it is missing or no whole number.</summary>
    public static int RequiredInteger(this JsonElement row, string name) =>
        int.TryParse(row.RequiredText(name), CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new FormatException($"{name} is no number");

    /// <summary>Returns the whole number in a field; 0 for what isn't a number. Fails only when the field is missing.</summary>
    public static int IntegerOrZero(this JsonElement row, string name) => row.RequiredText(name).ToWhole();

    /// <summary>Returns the number in a field. Fails when it is missing or no number.</summary>
    public static float RequiredNumber(this JsonElement row, string name) =>
        ToFraction(row.RequiredText(name)) is { } number
            ? (float)number
            : throw new FormatException($"{name} is no number");

    /// <summary>Returns the number in a field; 0 for what isn't a number. Fails only when the field is missing.</summary>
    public static double NumberOrZero(this JsonElement row, string name) =>
        ToFraction(row.RequiredText(name)) ?? 0;

    private static double? ToFraction(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number) && double.IsFinite(number)
            ? number
            : null;
}
