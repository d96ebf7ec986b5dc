using System.Globalization;
using System.Text;

namespace EmberWilds;

// Each save writes a whole record from the model's fields. The zeros at the end of many records are room for fields to come
public static partial class SaveUtil
{
    private const string SixSpareFields = "|0|0|0|0|0|0";

    private static string SpareFields(int count) => string.Concat(Enumerable.Repeat("|0", count));

    private static string Load(string key) => ReadRecord(key);

    /// <param name="whenEmpty">What a new game has, with its fields in the order in which the record is saved.</param>
    private static string Saved(string key, string whenEmpty) =>
        Load(key) is { Length: > 0 } saved ? saved : whenEmpty;

    private static int Number(string key) => new SavedRecord(key, Load(key)).Amount(0);

    private static void Save(string key, string record) => WriteRecord(key, record);

    private static void Save(string key, int number) => Save(key, Text(number));

    private static void Save(string key, DateTime time) => Save(key, ClacUtil.timeToStr(time));

    private static void Append(string key, char separator, string entry) =>
        Save(key, Load(key) is { Length: > 0 } list ? list + separator + entry : entry);

    private static void Clear(params ReadOnlySpan<string> keys)
    {
        foreach (string key in keys)
            Save(key, "");
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Row(params int[] numbers) => string.Join('|', numbers);

    private static StringBuilder AddRow(StringBuilder record, char separator, params ReadOnlySpan<int> numbers)
    {
        for (int i = 0; i < numbers.Length; i++)
        {
            if (i > 0)
                record.Append(separator);
            record.Append(numbers[i]);
        }
        return record;
    }

    private static string Flag(bool isSet) => isSet ? Noted.Yes : Noted.No;

    private static string Zeros(int count) => string.Join('|', Enumerable.Repeat(0, count));

    /// <summary>The text with the separators replaced by their wide twins, which look the same. Names and other texts from people may hold any sign.</summary>
    private static string WithoutSeparators(string text, string separators)
    {
        const int toWideTwin = '｜' - '|';
        foreach (char separator in separators)
            text = text.Replace(separator, (char)(separator + toWideTwin));
        return text;
    }
}
