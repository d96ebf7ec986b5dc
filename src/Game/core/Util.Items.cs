using System.Globalization;

namespace EmberWilds;

public static partial class Util
{
    private const string LastItemKey = "item_local_key_idx";

    /// <summary>The parts of the item text that was read last.</summary>
    public static string[] attr = [];

    /// <summary>Makes an item from a text such as "food1*3".</summary>
    public static CollectObj? ToItemObj(string? text)
    {
        if (text is null or "" or Noted.None)
            return Unusable();
        attr = text.Split('*');
        if (attr is not [var key, var number] || number == "0")
            return null;
        return int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int count)
            ? new CollectObj(key, count)
            : Unusable();

        static CollectObj? Unusable()
        {
            Engine.Log.Error(" 道具为空，需要检查！");
            return null;
        }
    }

    /// <summary>
    /// Makes a key that no other item of this save has, from the server's day and a number. If the day has gone back
    /// since the last key, the new key keeps the later day.
    /// </summary>
    public static string genItemLocalKey()
    {
        string today = Registry.LastServerTime.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
        var last = ReadItemKey(SaveUtil.ReadRecord(LastItemKey));
        if (last.Number == 0)
            last = NewestInBag();
        var (day, number) = string.CompareOrdinal(last.Day, today) >= 0 ? last : (today, 0);
        string key = $"{day}^{number + 1}";
        SaveUtil.WriteRecord(LastItemKey, key);
        return key;
    }

    private static (string Day, int Number) NewestInBag() =>
        Registry.Player?.Bag?.Items.Select(item => ReadItemKey(item.OwnKey)).Append(("", 0)).Max() ?? ("", 0);

    private static (string Day, int Number) ReadItemKey(string key) =>
        key.Split('^') is [var day, var text]
        && int.TryParse(text, CultureInfo.InvariantCulture, out int number)
            ? (day, number)
            : ("", 0);

    public static int genEffectLocalKey() => Registry.effect_local_key++;
}
