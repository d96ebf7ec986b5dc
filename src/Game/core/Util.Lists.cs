namespace EmberWilds;

public static partial class Util
{
    /// <summary>The value at an index; "0" if the array is shorter.</summary>
    public static string getValInArr(string[] values, int place) =>
        place < values.Length ? values[place] : Noted.None;

    /// <summary>Joins texts with a separator, which also follows the last text.</summary>
    public static string joinStr(string sep, List<object> list) =>
        string.Concat(list.Select(item => item + sep));

    public static string joinStr(params object[] items) => string.Concat(items);

    /// <summary>Whether one of the parts occurs in a text.</summary>
    public static bool hasSomeString(string parts, string text) => parts.Split(',').Any(text.Contains);

    public static bool isSameInList(List<int> list, int count, int number) =>
        list.Take(count).All(n => n == number);

    public static string getFirstByStrArr(string list) => list.Split(',', 2)[0];

    public static string delFirstByStrArr(string list) => list.Split(',', 2) is [_, var rest] ? rest : "";
}
