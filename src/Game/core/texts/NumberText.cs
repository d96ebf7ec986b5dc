using System.Globalization;

namespace EmberWilds;

/// <summary>Reads numbers that come as texts: from the save, the server and tables.</summary>
public static class NumberText
{
    /// <summary>Returns <paramref name="otherwise"/> when the text is missing or isn't a whole number.</summary>
    public static int ToWhole(this string? text, int otherwise = 0) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : otherwise;
}
