using System.Globalization;

namespace EmberWilds;

/// <summary>Reads numbers that come as texts: from the save, the server and tables.</summary>
public static class NumberText
{
    /// <summary>Reads a whole number. A text that is none, or is missing, counts as <paramref name="otherwise"/>.</summary>
    public static int ToWhole(this string? text, int otherwise = 0) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : otherwise;
}
