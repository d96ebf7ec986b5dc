using System.Globalization;

namespace EmberWilds;

// Numbers and rates as texts, and lists of chance
public static partial class ClacUtil
{
    /// <summary>At most 0, 1 or 2 decimals.</summary>
    public static string valRatePointTxt(float val, int pointCount) => pointCount switch
    {
        0 => val.ToString("0", CultureInfo.InvariantCulture),
        1 => val.ToString("0.#", CultureInfo.InvariantCulture),
        2 => val.ToString("0.##", CultureInfo.InvariantCulture),
        _ => "",
    };

    /// <summary>Per cent with exactly 1, 2 or 3 decimals; with any other number the whole number above.</summary>
    public static string valToRateTxtF(float val, int pointCount)
    {
        float percent = val * 100;
        if (pointCount is < 1 or > 3) return MathF.Ceiling(percent).ToString("0", CultureInfo.InvariantCulture) + "%";
        string text = percent.ToString("F" + pointCount, CultureInfo.InvariantCulture);
        return (text == "0.0" ? "0" : text) + "%";
    }

    /// <summary>So many numbers of a range, all different while it holds enough.</summary>
    public static List<int> GetRandomArray(int Number, int minNum, int maxNum) => GetRandomArray(Number, minNum, maxNum, []);

    /// <summary><paramref name="removeList"/> is never drawn; it has to leave enough of the range.</summary>
    public static List<int> GetRandomArray(int Number, int minNum, int maxNum, List<int> removeList)
    {
        var numbers = new List<int>(Number);
        int different = Math.Min(Number, maxNum - minNum + 1);
        while (numbers.Count < Number)
        {
            int number = Util.rndInt(minNum, maxNum + 1);
            if (removeList.Contains(number)) continue;
            if (numbers.Count >= different || !numbers.Contains(number)) numbers.Add(number);
        }
        return numbers;
    }
}
