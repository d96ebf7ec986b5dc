using System.Globalization;

namespace EmberWilds;

public static partial class ClacUtil
{
    /// <summary>A number as a text with at most 0, 1 or 2 decimals.</summary>
    public static string Rounded(float value, int decimals) => valRatePointTxt(value, decimals);

    public static string valRatePointTxt(float value, int decimals) =>
        decimals switch
        {
            0 => value.ToString("0", CultureInfo.InvariantCulture),
            1 => value.ToString("0.#", CultureInfo.InvariantCulture),
            2 => value.ToString("0.##", CultureInfo.InvariantCulture),
            _ => "",
        };

    /// <summary>A rate in percent with at most 1, 2 or 3 decimals. With any other number of decimals it is rounded up to a whole number.</summary>
    public static string PercentOf(float rate, int decimals = 1) => valToRateTxt(rate, decimals);

    public static string valToRateTxt(float rate, int decimals = 1) =>
        Percent(rate * 100, decimals is >= 1 and <= 3 ? "0." + new string('#', decimals) : null);

    /// <summary>A rate in percent with exactly 1, 2 or 3 decimals.</summary>
    public static string valToRateTxtF(float rate, int decimals) =>
        Percent(rate * 100, decimals is >= 1 and <= 3 ? "F" + decimals : null);

    private static string Percent(float percent, string? format)
    {
        string text = (format == null ? MathF.Ceiling(percent) : percent).ToString(
            format ?? "0",
            CultureInfo.InvariantCulture
        );
        return (text == "0.0" ? "0" : text) + "%";
    }

    /// <summary>Draws random numbers. They are all different if the range holds enough of them.</summary>
    public static List<int> DrawDifferent(int count, int least, int most) =>
        GetRandomArray(count, least, most);

    /// <summary>
    /// Draws random numbers, but never those in <paramref name="except"/>, which must leave enough of the range.
    /// </summary>
    public static List<int> DrawDifferent(int count, int least, int most, List<int> except) =>
        GetRandomArray(count, least, most, except);

    public static List<int> GetRandomArray(int count, int least, int most) =>
        GetRandomArray(count, least, most, []);

    public static List<int> GetRandomArray(int count, int least, int most, List<int> except)
    {
        var numbers = new List<int>(count);
        int different = Math.Min(count, most - least + 1);
        while (numbers.Count < count)
        {
            int number = Util.rndInt(least, most + 1);
            if (except.Contains(number))
                continue;
            if (numbers.Count >= different || !numbers.Contains(number))
                numbers.Add(number);
        }
        return numbers;
    }

    /// <summary>
    /// Shuffles a list. The last item never keeps its place, so a list of two items is always swapped.
    /// </summary>
    public static List<T> Shuffle<T>(List<T> list)
    {
        for (int i = 0; i < list.Count; i++)
        {
            int other = Util.rndInt(0, list.Count - 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
        return list;
    }

    /// <inheritdoc cref="Shuffle"/>
    public static List<int> ListRandom(List<int> myList) => Shuffle(myList);

    /// <inheritdoc cref="Shuffle"/>
    public static List<CollectObj> ListRandomItem(List<CollectObj> myList) => Shuffle(myList);
}
